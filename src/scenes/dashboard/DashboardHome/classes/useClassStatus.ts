/*
 * Fetches the yoga and the expert schedules and derives from them, for a given moment, what is
 * live, what comes next and whether today is a day off. Both answers are asked for by `useRenewed`
 * rather than at once, and each new one is also handed to the reminders. `statusAt` does the
 * derivation without state of its own: once per render with the `now` passed in, and again at each
 * press with the current time. The two loads are merged into a single state, failure and retry for
 * the sections that show them.
 */
import { liveYogaClassAPI, weeklyClassAPI } from '@/api';
import { useAnswer, type LoadState } from '@/core/useAnswer';
import { dayOff, findLive, findNext, weeklyClasses, yogaGroupClasses, type Kind } from '@/domain/liveClasses';
import type { ClassSchedule, WeeklyGroup, YogaGroup } from '@/domain/records/classes';
import { joinClass } from '@/features/classes/joinClass';
import { remindOfClasses } from '@/features/reminders/reminders';
import { quietly } from '@/platform/quietly';

import type { HomeUser } from '../../shared/homeUser';
import { useRenewed } from '../useRenewed';

const scheduleRoutes = { yoga: 'TabStackLiveYoga', weekly: 'TabStackWeeklyClass' } as const;

/** Of each day's yoga only the first class counts, of the expert classes only the first that is held. */
function statusAt(now: Date, yogaDays: YogaGroup[], [weeklyGroup]: WeeklyGroup[]) {
  // A day without classes adds nothing: days with 3, 0 and 2 classes give two entries. Live and
  // day off are judged by this list, while the next class is sought among all classes of the first
  // day alone.
  const firsts = yogaDays.flatMap((day) => yogaGroupClasses(day).slice(0, 1));
  const yoga = findNext('yoga', yogaGroupClasses(yogaDays[0]), now);
  const weekly = weeklyClasses(weeklyGroup).slice(0, 1);
  return {
    yoga: {
      live: findLive('yoga', firsts, now, { heldOnly: true }),
      next: yoga && { ...yoga, start: yoga.starttime },
      dayOff: dayOff(firsts, now),
    },
    weekly: {
      live: findLive('weekly', weekly, now),
      next: weekly[0] && { ...weekly[0], start: weekly[0].start_date },
      dayOff: '',
    },
  };
}

/**
 * The promise is dropped on purpose: setting reminders must not hold up the showing of the
 * schedule.
 */
const remind = (schedule: ClassSchedule) => void quietly(() => remindOfClasses(schedule));

/** Her daily yoga and her weekly expert class: when the next one is, and whether it is live. */
export function useClassStatus(answered: HomeUser, now: Date) {
  const { user_key, current_trimesters } = answered.info;
  const yoga = useAnswer(
    (token) => liveYogaClassAPI(user_key, current_trimesters, token),
    ({ data }) => data,
    { isWanted: false, onValue: (yogaSchedule) => remind({ yogaClassSchedule: { yogaSchedule } }) },
  );
  const weekly = useAnswer(
    (token) => weeklyClassAPI(token),
    ({ data }) => data,
    {
      isWanted: false,
      onValue: (weeklyExpertClass) => remind({ weeklyExpertClassSchedule: { weeklyExpertClass } }),
    },
  );
  const retry = () => Promise.all([yoga.retry(), weekly.retry()]);
  useRenewed(answered, 500, retry);

  // Until an answer is there, or where there is none, an empty list stands in, so `yogaDays[0]`
  // and `weeklyGroup` are then undefined.
  const at = (time: Date) => statusAt(time, yoga.value ?? [], weekly.value ?? []);
  const kinds = at(now);
  const states = [yoga.state, weekly.state];
  // Loading outranks failure: with yoga failed and weekly still loading the state is 'loading',
  // and turns to 'failed' only once neither loads.
  const state: LoadState = states.includes('loading')
    ? 'loading'
    : states.includes('failed')
      ? 'failed'
      : 'ready';

  // `open` works the status out afresh because `now` may be older than the press; a class that has
  // begun since the last render is still joined as live.
  return {
    ...kinds,
    isLive: kinds.yoga.live !== null || kinds.weekly.live !== null,
    of: { state, failure: yoga.failure ?? weekly.failure, retry },
    /** To the choice of a batch, else into the live class, else to the schedule. */
    open: (kind: Kind) =>
      void joinClass(kind, at(new Date())[kind].live?.item ?? null, answered, {
        askGuest: false,
        inApp: false,
        scheduleRoute: scheduleRoutes[kind],
      }),
  };
}

export type ClassStatus = ReturnType<typeof useClassStatus>;
