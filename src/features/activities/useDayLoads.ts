import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useGlobal } from '@/core/globalState';
import { orderDay } from '@/domain/activities';
import type { DayModuleItem } from '@/domain/records/activities';
import type { UserInfo } from '@/domain/records/user';
import { isCourseOver } from '@/domain/userInfo';
import { useReturnOnline } from '@/lib/useReturnOnline';

import { useDayList } from './dayList';

interface Options {
  /** Milliseconds between the cause of a load and its request. */
  after?: number;
  onLoaded?(items: DayModuleItem[]): void;
}

/**
 * Loads a day's activities: when a home screen has loaded her, she picks a day, or an activity was done. While the page
 * is hidden all this adds up to one load at its next showing.
 */
export function useDayLoads(info: UserInfo, day: number, { after = 900, onLoaded }: Options = {}) {
  const isFocused = useIsFocused();
  const list = useDayList(day);
  const answers = useGlobal('homeAnswers');
  const pick = useGlobal('loadActivityModuleDay');
  const completion = useGlobal('loadActivityModuleFromDetail');
  const served = useRef<unknown[]>([]);
  const [failedKey, setFailedKey] = useState('');
  const { key } = list;

  const load = async () => {
    setFailedKey('');
    const answer = await list.reload();
    if (answer) onLoaded?.(orderDay(answer.data));
    if (!answer) setFailedKey(key);
  };
  const loadNow = useEffectEvent(load);

  const isWanted = isFocused && !isCourseOver(info);
  useEffect(() => {
    const causes = [key, answers, pick, completion];
    if (!isWanted || causes.every((cause, i) => cause === served.current[i])) return;
    const timer = setTimeout(() => {
      served.current = causes;
      void loadNow();
    }, after);
    return () => clearTimeout(timer);
  }, [isWanted, key, answers, pick, completion, after]);

  const failed = failedKey === key && !list.answer;
  useReturnOnline(failed, load);
  return { ...list, failed, load };
}
