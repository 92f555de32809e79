import { useEffect, useRef, useState } from 'react';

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
  const wasTooFast = useRef(false);
  /** Where she last reached a goal. While the server hasn't taken the count it goes on, and the next goal lies as far beyond. */
  const reached = useRef(0);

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
    if (steps < reached.current) reached.current = 0;
    const isFast = isTooFast(period, now, wasTooFast.current);
    if (steps >= reached.current + goal) {
      reached.current = steps;
      show('goal');
      onGoal(new Date(period.start));
    } else if (isFast && !wasTooFast.current) show('tooFast');
    wasTooFast.current = isFast;
  });

  return { notice, closeNotice: () => setNotice(null) };
}
