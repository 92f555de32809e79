import { useEffect, useState } from 'react';

import { isTooFast } from '@/domain/stepDetection';
import { WalkKeys } from '@/domain/toolKeys';
import { kept } from '@/lib/kept';
import { useLater } from '@/lib/useLater';

import { getPedometerData, updateSteps, usePedometer } from './pedometer';
import { useSteps } from '../shared/useSteps';

/** How long a notice stands. */
export const shownFor = 5000;

interface Counting {
  goal: number;
  /** `start`: since when steps were counted without a break. */
  onGoal: (start: Date) => void;
}

/** Counts her steps while a walk runs and the screen is open. */
export function useStepCounting({ goal, onGoal }: Counting) {
  const { isTimerRunning } = usePedometer();
  const [notice, setNotice] = useState<'tooFast' | 'goal' | null>(null);
  const later = useLater();

  useEffect(() => {
    void kept(WalkKeys.steps).then((stored) => {
      if (getPedometerData().steps === 0) updateSteps(Math.max(parseInt(stored, 10) || 0, 0));
    });
  }, []);

  const show = (kind: 'tooFast' | 'goal') => {
    setNotice(kind);
    later(shownFor, () => setNotice((shown) => (shown === kind ? null : shown)));
  };
  useSteps(isTimerRunning, (period, now) => {
    const steps = getPedometerData().steps + 1;
    updateSteps(steps);
    if (steps >= goal) {
      show('goal');
      onGoal(new Date(period.start));
    } else if (isTooFast(period, now)) show('tooFast');
  });

  return { notice, closeNotice: () => setNotice(null) };
}
