/*
 * Feeds made-up accelerometer samples through the step counter and compares the steps it finds,
 * then checks the pace rule on periods built by hand. Time is passed in as a number, so no clock
 * is involved.
 */
import { feel, isTooFast, newPeriod, type StepPeriod } from './stepDetection';

const start = 1_000_000;

/** Feels these strengths one after another, ten a second. */
const walk = (strengths: number[], from: StepPeriod = newPeriod(start)) =>
  strengths.reduce((period, z, place) => feel(period, { x: 0, y: 0, z }, start + place * 100), from);

/** The same stride over and over. */
const strides = (count: number, stride: number[]) => Array.from({ length: count }, () => stride).flat();

// In the heel and sole stride the smoothed strength peaks at 11.25 and again at 10.5. The second
// rise, from 9.5, is 1.0 and so above 0.981; only its distance of 300 ms from the first keeps it
// from counting.
test.each([
  ['a brisk walk', 40, strides(40, [9.1, 9, 11.8, 11.2, 8.9])],
  ['a slow, soft one', 40, strides(40, [9.6, 9.5, 9.4, 10.2, 11, 10.4, 9.8, 9.7])],
  [
    'a heel and a sole that come down one after the other',
    40,
    strides(40, [9, 12.5, 10, 9, 11.5, 9.5, 8, 8]),
  ],
  ['a phone that lies still', 0, strides(40, [9.7, 9.9, 9.8, 10, 9.75])],
  ['one that feels too much', 0, strides(40, [10.8, 11, 10.9, 11.1, 10.85])],
  ['one that is put down', 0, [12, 11, 10, 9.8, 9.8]],
])('%s: %i steps', (_name, steps, strengths) => {
  expect(walk(strengths).steps).toBe(steps);
});

test('two steps are more than 400 ms apart', () => {
  // A sample of 9 lowers the mean to (12 + 9) / 2 = 10.5, so the peak of 12 has just passed, and
  // the spacing alone decides.
  const falling: StepPeriod = { ...newPeriod(start), lastStep: start, strength: 12, mean: 12, low: 9 };
  const counted = (after: number) => feel(falling, { x: 0, y: 0, z: 9 }, start + after).steps;
  expect([counted(400), counted(401)]).toEqual([0, 1]);
});

// Ten steps in 6000 ms are 100 a minute, in 7000 ms about 86. With nine steps the earlier answer
// is handed back.
test.each([
  [10, 6000, false, true],
  [10, 7000, true, false],
  [9, 1000, false, false],
  [9, 9000, true, true],
])('%i steps in %i ms, after a pace that was too fast (%s): too fast is %s', (steps, after, before, now) => {
  expect(isTooFast({ ...newPeriod(start), steps }, start + after, before)).toBe(now);
});
