import { useEffect, useEffectEvent, useState } from 'react';

import { feel, isTooFast, newPeriod, type StepPeriod } from '@/domain/stepDetection';
import type { Walked } from '@/domain/walk';
import { useLater } from '@/lib/useLater';
import { onAcceleration } from '@/platform/accelerometer';
import { LocalStore } from '@/platform/stores';

import { getPedometerData, updateSteps, usePedometer } from './pedometer';
import { countAnew } from './walkTimer';

const shownFor = 5000;

interface Counting {
  goal: number;
  onGoal: (walked: Walked, start: Date) => void;
}

/** Counts her steps while a walk runs and the screen is open. */
export function useStepCounting({ goal, onGoal }: Counting) {
  const { isTimerRunning } = usePedometer();
  const [notice, setNotice] = useState<'tooFast' | 'goal' | null>(null);
  const later = useLater();

  useEffect(() => {
    LocalStore.get('steps').then(
      (stored) => getPedometerData().steps === 0 && updateSteps(parseInt(stored, 10) || 0),
      () => undefined,
    );
  }, []);

  const show = (kind: 'tooFast' | 'goal') => {
    setNotice(kind);
    later(shownFor, () => setNotice((shown) => (shown === kind ? null : shown)));
  };
  const step = useEffectEvent((period: StepPeriod, now: number) => {
    updateSteps(getPedometerData().steps + 1);
    const walked = getPedometerData();
    if (walked.steps >= goal) {
      show('goal');
      countAnew(shownFor);
      onGoal(walked, new Date(period.start));
    } else if (isTooFast(period, now)) show('tooFast');
  });

  useEffect(() => {
    if (!isTimerRunning) return;
    let period = newPeriod(Date.now());
    return onAcceleration((acceleration) => {
      const now = Date.now();
      const before = period.steps;
      period = feel(period, acceleration, now);
      if (period.steps > before) step(period, now);
    });
  }, [isTimerRunning]);

  return { notice, closeNotice: () => setNotice(null) };
}
