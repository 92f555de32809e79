import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useGlobal } from '@/core/globalState';
import { orderDay } from '@/domain/activities';
import type { UserInfo } from '@/domain/records/user';
import { isCourseOver } from '@/domain/userInfo';
import { useDayList } from '@/features/activities/dayList';
import { remindDaily } from '@/features/reminders/dailyReminders';
import { useLater } from '@/lib/useLater';
import { quietly } from '@/platform/quietly';

/**
 * Loads the shown day's activities: when the home screen has loaded her, picks a day, or an activity was done. While the
 * page is hidden all this adds up to one load at its next showing.
 */
export function useDayLoads(info: UserInfo | undefined, shownDay: number) {
  const isFocused = useIsFocused();
  const list = useDayList(shownDay);
  const user = useGlobal('allRequiredResponseMain');
  const pick = useGlobal('loadActivityModuleDay');
  const completion = useGlobal('loadActivityModuleFromDetail');
  const served = useRef<unknown[]>([]);
  const [failed, setFailed] = useState(false);
  /** The first list has stood for a moment. */
  const [isSettled, setSettled] = useState(false);
  const later = useLater();

  const load = async () => {
    setFailed(false);
    const answer = await list.reload();
    if (!answer || !info) return setFailed(true);
    void quietly(() => remindDaily(info, shownDay, orderDay(answer.data)));
    later(500, () => setSettled(true));
  };
  const loadNow = useEffectEvent(load);

  const isLoaded = info !== undefined && !isCourseOver(info);
  useEffect(() => {
    const wanted = [user, pick, completion];
    if (!isFocused || !isLoaded || wanted.every((cause, i) => cause === served.current[i])) return;
    const timer = setTimeout(() => {
      served.current = wanted;
      void loadNow();
    }, 900);
    return () => clearTimeout(timer);
  }, [isFocused, isLoaded, user, pick, completion]);

  return { ...list, failed: failed && !list.answer, load, isSettled };
}
