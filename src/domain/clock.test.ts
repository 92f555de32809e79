/*
 * Checks the clock texts at the edges where a unit carries over, such as 3599 to 3600 seconds.
 */
import { hoursMinutesSeconds, minutesAndSeconds } from './clock';

test.each([
  [3599, '00:59:59'],
  [3600, '01:00:00'],
  [360_000, '100:00:00'],
])('%i seconds show as %s', (seconds, text) => expect(hoursMinutesSeconds(seconds)).toBe(text));

test('minutes and seconds', () =>
  expect([120, 59, 0].map((seconds) => minutesAndSeconds(seconds))).toEqual(['02:00', '00:59', '00:00']));
