import { useEffect, useEffectEvent } from 'react';

import { reportError } from '@/platform/reporting';

import type { HomeUser } from './homeUser';

/**
 * Runs a step some time after each answer of the server has been applied. The steps stand apart: one that fails stops
 * no other, and none runs once the screen is gone or a newer answer has come.
 */
export function useAfterAnswer(
  user: HomeUser | null,
  milliseconds: number,
  step: (user: HomeUser) => unknown,
) {
  const run = useEffectEvent(async (answered: HomeUser) => {
    try {
      await step(answered);
    } catch (error) {
      reportError(error);
    }
  });

  useEffect(() => {
    if (!user) return;
    const timer = setTimeout(() => void run(user), milliseconds);
    return () => clearTimeout(timer);
  }, [user, milliseconds]);
}
