import { useEffect, useEffectEvent } from 'react';

import { feel, newPeriod, type StepPeriod } from '@/domain/stepDetection';
import { onAcceleration } from '@/platform/accelerometer';
import { keepAwake } from '@/platform/keepAwake';

/** Tells of each of her steps while `isOn`. The screen stays on meanwhile: with it the phone turns off the sensor. */
export function useSteps(isOn: boolean, onStep: (period: StepPeriod, now: number) => void) {
  const step = useEffectEvent(onStep);
  useEffect(() => {
    if (!isOn) return;
    const letSleep = keepAwake();
    let period = newPeriod(Date.now());
    const stop = onAcceleration((acceleration) => {
      const now = Date.now();
      const before = period.steps;
      period = feel(period, acceleration, now);
      if (period.steps > before) step(period, now);
    });
    return () => {
      stop();
      letSleep();
    };
  }, [isOn]);
}
