import { useState } from 'react';

import { liveYogaClassAPI, weeklyClassAPI, type MemoFlag } from '@/api';
import { useGlobal } from '@/core/globalState';
import { useAnswer, whenOffline, type LoadState } from '@/core/useAnswer';
import { livePhase, parseStart } from '@/domain/live';
import {
  isClassOver,
  weeklyClasses,
  yogaGroupClasses,
  yogaGroups,
  type ClassItem,
  type Kind,
} from '@/domain/liveClasses';
import type { WeeklyGroup, YogaClassExtras, YogaGroup } from '@/domain/records/classes';
import type { Answer, Num } from '@/domain/records/envelope';
import type { Token } from '@/domain/records/token';
import type { UserInfo } from '@/domain/records/user';
import { loadClassSchedule } from '@/features/classes/classSchedule';
import { useClasses } from '@/features/classes/useClasses';
import { workshopLanguage } from '@/features/workshops/workshopLanguage';
import { useNow } from '@/lib/useNow';

export interface Schedule {
  /** A list without classes is as good as none: it has failed. */
  state: LoadState;
  retry(): unknown;
  classes: ClassItem[];
  /** For whom the yoga is. */
  trimester?: Num;
  extras: YogaClassExtras;
}

/** What is over leaves the list this often. */
const SWEEP = 30_000;

/** Of an earlier day, and not still held: the server has dropped it since it was last asked. */
function isOfThePast({ starttime, endtime }: ClassItem, now: Date) {
  const [start, end] = [starttime, endtime].map(parseStart);
  return !!start && livePhase(start, now).phase === 'over' && !(end && end > now);
}

/** The classes that the dashboard has loaded. Only while it has none does the screen ask for them. */
export function useSharedSchedule(kind: Kind, info: UserInfo): Schedule {
  const shared = useGlobal('responseOfSchduledAPI')?.responseOfSchduledAPI;
  const now = useNow(SWEEP);
  const { weekly } = useClasses(info.classWebinarVideo, now);
  const [group] = yogaGroups(shared?.data);
  const comingAt = (time: Date): ClassItem[] =>
    kind === 'yoga'
      ? yogaGroupClasses(group).filter((item) => !isOfThePast(item, time))
      : weekly.filter((item) => !isClassOver(item, time));
  const classes = comingAt(now);
  const section = kind === 'yoga' ? shared?.data?.yogaClassSchedule : shared?.data?.weeklyExpertClassSchedule;

  const { state, failure, isAsking, retry } = useAnswer(
    async () =>
      shared && comingAt(new Date()).length > 0 ? shared : loadClassSchedule(info, await workshopLanguage()),
    ({ data }) => data,
    { opening: 500, onFocus: 500, say: whenOffline },
  );

  const stateOf = (): LoadState => {
    if (state === 'loading' || (state === 'failed' && failure?.why === 'offline')) return state;
    if (classes.length > 0) return 'ready';
    if (isAsking) return 'loading';
    return failure || section ? 'failed' : 'empty';
  };
  return { state: stateOf(), retry, classes, trimester: group?.user_trimester, extras: section ?? {} };
}

type OwnAnswer = Answer<(YogaGroup & WeeklyGroup)[], YogaClassExtras>;

/** The classes as the server lists them for her, asked for by the screen itself: those of yoga at each visit. */
export function useOwnSchedule(kind: Kind, info: UserInfo): Schedule {
  const [extras, setExtras] = useState<YogaClassExtras>({});
  const [memory, setMemory] = useState<MemoFlag>('no');

  const ask = async (token: Token) => {
    const answer: OwnAnswer = await (kind === 'yoga'
      ? liveYogaClassAPI(info.user_key, info.current_trimesters, token, memory)
      : weeklyClassAPI(token, 'no'));
    // The recordings need their category also when there is no class to show.
    if (answer.status === 200) setExtras(answer);
    else if (answer.status !== undefined && answer.categoryKey) {
      setExtras((last) => ({ ...last, categoryKey: answer.categoryKey }));
    }
    return answer;
  };
  const { state, value, retry } = useAnswer(
    ask,
    ({ data }) => {
      const group = data?.[0];
      const classes: ClassItem[] = kind === 'yoga' ? yogaGroupClasses(group) : weeklyClasses(group);
      return classes.length > 0 ? { classes, trimester: group?.user_trimester } : undefined;
    },
    { opening: 300, onFocus: kind === 'yoga' && 300, say: whenOffline, onValue: () => setMemory('yes') },
  );
  return { state, retry, classes: [], ...value, extras };
}
