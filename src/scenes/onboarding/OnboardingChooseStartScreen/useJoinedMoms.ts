/*
 * Shows the stored number first, then half a second later stores and shows its successor: a stored
 * '51' reads 51, then 52.
 */
import { useEffect, useState } from 'react';

import { LocalStore } from '@/platform/stores';

import { lastJoined, nextJoined } from './joinedMoms';

const KEY = '@my_value_onboard';
const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** How many moms join today: one more at each opening, half a second after it. */
export function useJoinedMoms(): number {
  const [joinedMom, setJoinedMom] = useState(50);

  useEffect(() => {
    let wanted = true;
    async function generateJoinedMomCount() {
      setJoinedMom(lastJoined(await LocalStore.get(KEY)));
      await wait(500);
      // Leaving the screen during the wait ends the run here, so the stored number does not
      // advance.
      if (!wanted) return;
      const next = nextJoined(await LocalStore.get(KEY));
      await LocalStore.set(KEY, String(next));
      setJoinedMom(next);
    }
    // A storage failure is swallowed, and the last number set stays on show.
    generateJoinedMomCount().catch(() => undefined);
    return () => {
      wanted = false;
    };
  }, []);

  return joinedMom;
}
