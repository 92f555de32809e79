import { useRef, useState } from 'react';

import type { storyExplorerListAPI } from '@/api';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { readUser } from '@/core/session/user';
import { usePress } from '@/core/usePress';
import type { ModuleLaunchParams } from '@/domain/records/activities';
import type { ExploreDay } from '@/domain/records/content';
import { useReloadOnFocus } from '@/lib/useReloadOnFocus';

import { daysAfter, firstDays, type Days } from './days';

/** A first run with gaps is all there is. */
const wholeRun = 9;

/** The activity on other days of the course: at first those around her own, then the next ones at each call of `more`. */
export function useOtherDays(launch: ModuleLaunchParams, ask?: typeof storyExplorerListAPI) {
  const [entries, setEntries] = useState<ExploreDay[]>([]);
  const reached = useRef<Days>(null);
  const { busy, press } = usePress();

  const load = (days: Days) =>
    press(async () => {
      const user = await readUser();
      if (!ask || !user) return;
      const answer = await ask(launch.user_key, days.from, launch.module_key, user.token, days.to);
      if (answer.status === undefined) fireSnackbar(answer.message);
      if (answer.status !== 200) return;
      reached.current = days;
      setEntries((before) => [...before, ...(answer.data ?? [])]);
    });

  // What is there stays, so that she finds her place again.
  useReloadOnFocus(() => {
    if (!entries.length) void load(firstDays(launch.current_day_change_next));
  });

  const more = () => {
    if (reached.current && entries.length >= wholeRun) void load(daysAfter(reached.current));
  };
  return { entries, isLoadingMore: busy && entries.length > 0, more };
}
