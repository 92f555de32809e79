import { useEffect } from 'react';

import { fireToast } from '@/components/overlays/snackbar';
import { localDay } from '@/domain/day';
import { WaterKeys } from '@/domain/toolKeys';
import { goalError } from '@/domain/water';
import { usePersistenceState } from '@/features/tools/usePersistenceState';
import { keep, kept } from '@/lib/kept';
import { LocalStore } from '@/platform/stores';

const usualGoal = 2000;

/** True once a day: the first time that it is asked. */
export async function mayCongratulate(): Promise<boolean> {
  const today = localDay(new Date());
  if ((await kept(WaterKeys.goalShown)) === 'true' && (await kept('goalReachedOn')) === today) return false;
  await Promise.all([keep(WaterKeys.goalShown, 'true'), keep('goalReachedOn', today)]);
  return true;
}

/** The counter's other keys: two follow the goal, two keep the value that they were first given. */
async function storeBeside(goal: number) {
  for (const key of ['goal', 'glassGoal']) await keep(key, String(goal));
  for (const [key, first] of Object.entries({ glassCounter: usualGoal, circularProgress: 0 })) {
    if (!(await kept(key))) await keep(key, String(first));
  }
}

/** How much she wants to drink in a day. A new goal holds only once it is stored. */
export function useWaterGoal() {
  const [goal, setGoal, , isLoaded] = usePersistenceState(
    'WaterGoal',
    usualGoal,
    'number',
    (ml) => !goalError(ml, 0),
  );
  useEffect(() => {
    if (isLoaded) void storeBeside(goal);
  }, [isLoaded, goal]);

  const saveGoal = async (ml: number) => {
    try {
      await LocalStore.set('WaterGoal', String(ml));
    } catch {
      fireToast('Error', 'Failed to save goal. Please try again.');
      return false;
    }
    setGoal(ml);
    fireToast('Success', 'Goal saved successfully!');
    return true;
  };

  return { goal, saveGoal };
}
