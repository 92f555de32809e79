import { feel, isTooFast, newPeriod, type StepPeriod } from './stepDetection';

const start = 1_000_000;
/** A period that has felt rest long enough to know it. */
const rested: StepPeriod = { ...newPeriod(start), window: [9.81, 9.81, 9.81, 9.81, 9.81] };

/** Feels strengths, each at its time after the start; gives the steps counted. */
const steps = (from: StepPeriod, strengths: [strength: number, at: number][]) =>
  strengths.reduce((period, [z, at]) => feel(period, { x: 0, y: 0, z }, start + at, 'android'), from).steps;

/** A jolt, which lifts the mean by a fifth of its own height and lets it fall again five samples later. */
const jolt = (height: number, at: number): [number, number][] => [
  [9.81 + height * 5, at - 100],
  ...[0, 0, 0, 0].map((_, index): [number, number] => [9.81, at - 80 + index]),
  [9.81, at],
];

test.each<[name: string, counted: number, from: StepPeriod, strengths: [number, number][]]>([
  ['rest', 0, rested, jolt(0, 500)],
  ['a jolt', 1, rested, jolt(2, 500)],
  ['a jolt that is too weak', 0, rested, jolt(1.4, 500)],
  ['two jolts, 400 ms apart', 1, rested, [...jolt(2, 500), ...jolt(2, 900)]],
  ['two jolts, 401 ms apart', 2, rested, [...jolt(2, 500), ...jolt(2, 901)]],
  ['the first moment of a period, with the phone at rest', 0, newPeriod(start), jolt(0, 500)],
  ['the first moment of a period, as her press on the button fades', 0, newPeriod(start), jolt(0.5, 500)],
])('%s: %i', (_name, counted, from, strengths) => {
  expect(steps(from, strengths)).toBe(counted);
});

test.each([
  ['android', 1.5],
  ['ios', 0.08 * 9.81],
] as const)('on %s a peak has to pass %d, not to reach it', (os, threshold) => {
  const falling = (peak: number) =>
    feel({ ...rested, peak, deviation: peak }, { x: 0, y: 0, z: 9.81 }, start, os);
  expect([falling(threshold).steps, falling(threshold + 0.01).steps]).toEqual([0, 1]);
});

test.each([
  [10, 6000, true],
  [10, 7000, false],
  [9, 1000, false],
])('%i steps in %i ms are too fast: %s', (count, after, expected) => {
  expect(isTooFast({ ...newPeriod(start), steps: count }, start + after)).toBe(expected);
});
