import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { liveYogaClassAPI, weeklyClassAPI, type MemoFlag } from '@/api';
import { useGlobal } from '@/core/globalState';
import { readUser } from '@/core/session/user';
import { whenOnline } from '@/core/whenOnline';
import {
  isClassOver,
  weeklyClasses,
  yogaGroupClasses,
  yogaGroups,
  type ClassItem,
  type Kind,
} from '@/domain/liveClasses';
import type { YogaClassExtras } from '@/domain/records/classes';
import type { Num } from '@/domain/records/envelope';
import { listOf, recordOf } from '@/domain/records/listOf';
import type { UserInfo } from '@/domain/records/user';
import { useClasses } from '@/features/classes/useClasses';
import { useNow } from '@/lib/useNow';
import { useReloadOnFocus } from '@/lib/useReloadOnFocus';

export interface Schedule {
  state: 'loading' | 'ready' | 'failed';
  classes: ClassItem[];
  /** For whom the yoga is. */
  trimester?: Num;
  extras: YogaClassExtras;
}

/** Ended classes leave the list this often. */
const SWEEP = 30_000;

/** Whether the phone is online, asked anew when she comes to the screen and for each new `subject`; null until known. */
function useOnlineFor(subject: unknown): boolean | null {
  const isFocused = useIsFocused();
  const [isOnline, setOnline] = useState<boolean | null>(null);
  useEffect(() => {
    if (!isFocused) return;
    let wanted = true;
    void whenOnline(() => true).then((online) => wanted && setOnline(online === true));
    return () => {
      wanted = false;
    };
  }, [isFocused, subject]);
  return isOnline;
}

/** What is left of a schedule by now; with nothing left it is as good as none. Of yoga the server drops what is over. */
function asOf(now: Date, kind: Kind, schedule: Schedule): Schedule {
  const classes = schedule.classes.filter((item) => kind === 'yoga' || !isClassOver(item, now));
  const isEmpty = schedule.state === 'ready' && classes.length === 0;
  return { ...schedule, state: isEmpty ? 'failed' : schedule.state, classes };
}

/** The classes that the dashboard has loaded. */
export function useSharedSchedule(kind: Kind): Schedule {
  const schedule = useGlobal('responseOfSchduledAPI')?.responseOfSchduledAPI.data;
  const info = useGlobal('userInfo');
  const isOnline = useOnlineFor(schedule);
  const now = useNow(SWEEP);
  const { weekly } = useClasses(info?.classWebinarVideo, now);

  const state = isOnline === null ? 'loading' : isOnline ? 'ready' : 'failed';
  if (!schedule) return { ...none, state };
  const [group] = yogaGroups(schedule);
  const section = kind === 'yoga' ? schedule.yogaClassSchedule : schedule.weeklyExpertClassSchedule;
  return asOf(now, kind, {
    state,
    classes: kind === 'yoga' ? yogaGroupClasses(group) : weekly,
    trimester: group?.user_trimester,
    extras: recordOf<YogaClassExtras>(section) ?? {},
  });
}

const none: Schedule = { state: 'loading', classes: [], extras: {} };
const failed: Schedule = { ...none, state: 'failed' };

async function askServer(kind: Kind, info: UserInfo, memory: MemoFlag): Promise<Schedule> {
  const token = (await readUser())?.token ?? '';
  if (kind === 'weekly') {
    const answer = await weeklyClassAPI(token, memory);
    if (answer.status !== 200) return failed;
    const classes = weeklyClasses(listOf(answer.data)[0]);
    return { state: 'ready', classes, extras: { categoryKey: answer.categoryKey } };
  }
  const answer = await liveYogaClassAPI(info.user_key, info.current_trimesters, token, memory);
  if (answer.status !== 200) return failed;
  const [group] = listOf(answer.data);
  return {
    state: 'ready',
    classes: yogaGroupClasses(group),
    trimester: group?.user_trimester,
    extras: answer,
  };
}

/** The classes as the server lists them for her, asked for by the screen itself. */
export function useOwnSchedule(kind: Kind, info: UserInfo): Schedule {
  const [schedule, setSchedule] = useState(none);
  const now = useNow(SWEEP);
  useReloadOnFocus(async () => {
    const memory = schedule === none ? 'no' : 'yes';
    setSchedule((await whenOnline(() => askServer(kind, info, memory).catch(() => failed))) ?? failed);
  });
  return asOf(now, kind, schedule);
}
