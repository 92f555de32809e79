import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { shortestCycle } from '@/domain/cycle';
import { dayOfInstant, type Day } from '@/domain/day';
import { kept } from '@/lib/kept';
import { LocalStore } from '@/platform/stores';

import { addEntry } from './cycleHistory';

/** What the ovulation calculator reckons from; it stays on the phone. */
export interface Cycle {
  /** The first day of her last period. */
  lmp: Day | null;
  /** Its usual length in days, as she typed it. */
  cycleDay: string;
  isDataFilled: boolean;
}

/** An entry of which a half can't be read is asked for again. */
export async function readCycle(): Promise<Cycle> {
  const [selectedDate, length = '', isFilled] = await Promise.all(
    ['selectedDate', 'cycleDay', 'isDataFilled'].map(kept),
  );
  const lmp = dayOfInstant(selectedDate) || null;
  const cycleDay = /^\d\d$/.test(length) && Number(length) >= shortestCycle ? length : '';
  return { lmp, cycleDay, isDataFilled: isFilled === 'true' && !!lmp && !!cycleDay };
}

/** Keeps the entry and adds it to the history; what fails is thrown, and she is asked for her data again. */
export async function saveCycle(lmp: Day, cycleDay: string): Promise<void> {
  // Noon stays on the same day where the clock changes.
  await LocalStore.set('selectedDate', new Date(`${lmp}T12:00:00`).toISOString());
  await LocalStore.set('cycleDay', cycleDay);
  await LocalStore.set('isDataFilled', 'true');
  try {
    await addEntry(cycleDay, lmp);
  } catch (failure) {
    await LocalStore.set('isDataFilled', 'false');
    throw failure;
  }
}

/** Read anew whenever she comes back to the screen; null until then. */
export function useCycle(): Cycle | null {
  const isFocused = useIsFocused();
  const [cycle, setCycle] = useState<Cycle | null>(null);
  useEffect(() => {
    if (isFocused) void readCycle().then(setCycle);
  }, [isFocused]);
  return cycle;
}
