import { useEffect, useEffectEvent, useRef } from 'react';

import { useIsInFront } from '@/lib/useIsInFront';
import { reportError } from '@/platform/reporting';

import type { HomeUser } from './homeUser';

/**
 * Runs a step some time after each answer of the server has been applied. The steps stand apart: one that fails stops
 * no other, and none runs once the screen is gone or a newer answer has come. What asks or leads her somewhere waits
 * while she is elsewhere; what only loads runs `alsoBehind` other screens.
 */
export function useAfterAnswer(
  user: HomeUser | null,
  milliseconds: number,
  step: (user: HomeUser) => unknown,
  { alsoBehind = false } = {},
) {
  const run = useEffectEvent(async (answered: HomeUser) => {
    try {
      await step(answered);
    } catch (error) {
      reportError(error);
    }
  });

  const isTime = useIsInFront() || alsoBehind;
  const served = useRef<HomeUser>(null);
  useEffect(() => {
    if (!user || !isTime || served.current === user) return;
    const timer = setTimeout(() => {
      served.current = user;
      void run(user);
    }, milliseconds);
    return () => clearTimeout(timer);
  }, [user, isTime, milliseconds]);
}
