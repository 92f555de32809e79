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
  /** The last strength that was felt, and its mean with the one before; none before the first sample. */
  strength?: number;
  mean?: number;
  /** Where the mean began its present rise. */
  low?: number;
}

/** A tenth of the earth's pull. */
const leastRise = 0.981;
const spacing = 400;

export const newPeriod = (now: number): StepPeriod => ({ start: now, steps: 0, lastStep: 0 });

/**
 * A step is a peak of the smoothed strength: high enough above where it rose from, and not too soon after the step before.
 * How strong a phone feels the earth's pull doesn't matter, for many feel it wrongly.
 */
export function feel(period: StepPeriod, { x, y, z }: Acceleration, now: number): StepPeriod {
  const strength = Math.hypot(x, y, z);
  const mean = (strength + (period.strength ?? strength)) / 2;
  const { mean: before = mean, low = mean } = period;
  const next = { ...period, strength, mean, low };
  if (mean >= before) return next;
  const isStep = before - low > leastRise && now - period.lastStep > spacing;
  return { ...next, low: mean, ...(isStep && { steps: period.steps + 1, lastStep: now }) };
}

const fastest = 90;

/** More than 90 steps a minute. The first nine tell nothing: what held before them holds on. */
export const isTooFast = ({ steps, start }: StepPeriod, now: number, before: boolean): boolean =>
  steps < 10 ? before : steps * 60_000 > fastest * (now - start);
