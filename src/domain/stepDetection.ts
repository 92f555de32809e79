import type { OsName } from './osName';

/** What the accelerometer feels along its three axes, in m/s². */
export interface Acceleration {
  x: number;
  y: number;
  z: number;
}

/** A stretch of counting without a break; times in milliseconds. */
export interface StepPeriod {
  start: number;
  steps: number;
  lastStep: number;
  /** The last five strengths, oldest first; none before the first sample. */
  window: number[];
  /** How far their mean lies from rest. */
  deviation: number;
  /** The highest deviation of the present rise; 0 while there is none. */
  peak: number;
}

const gravity = 9.81;
const leastPeak = { android: 1.5, ios: 0.08 * gravity };
const spacing = 400;

export const newPeriod = (now: number): StepPeriod => ({
  start: now,
  steps: 0,
  lastStep: 0,
  window: [],
  deviation: 0,
  peak: 0,
});

/** A step is a peak of the smoothed deviation: high enough, and not too soon after the step before. */
export function feel(period: StepPeriod, { x, y, z }: Acceleration, now: number, os: OsName): StepPeriod {
  const strength = Math.hypot(x, y, z);
  // The first sample only tells where the phone starts from.
  if (period.window.length === 0) {
    return { ...period, window: Array<number>(5).fill(strength), deviation: Math.abs(strength - gravity) };
  }
  const window = [...period.window.slice(1), strength];
  const mean = window.reduce((sum, each) => sum + each, 0) / window.length;
  const next = { ...period, window, deviation: Math.abs(mean - gravity) };
  if (next.deviation > period.deviation) return { ...next, peak: Math.max(period.peak, next.deviation) };
  if (next.deviation === period.deviation) return next;
  const isStep = period.peak > leastPeak[os] && now - period.lastStep > spacing;
  return { ...next, peak: 0, ...(isStep && { steps: period.steps + 1, lastStep: now }) };
}

const fastest = 90;

/** More than 90 steps a minute; the first nine tell nothing. */
export const isTooFast = ({ steps, start }: StepPeriod, now: number): boolean =>
  steps >= 10 && steps * 60_000 > fastest * (now - start);
