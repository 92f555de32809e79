/*
 * Pins the order in which the start fields count and the wording of playback errors.
 */
import { givenStart, playbackError } from './streamStart';

/**
 * Built in local time, as the local start strings are read, so "10:00" is 30 seconds ago in
 * whichever zone the tests run.
 */
const now = new Date(2025, 0, 5, 10, 0, 30).getTime();

test.each([
  [{ startAtSec: 0, startTimeHms: '1:30' }, 0],
  [{ startAtSec: -1, startTimeHms: '1:30' }, 5400],
  [{ startTimeHms: '90' }, 324_000],
  [{ startTimeHms: '1:-5', startTimeLocalHms: '10:00' }, 30],
  [{ startTimeLocalHms: '10', startTimeUtc: '2025-01-05 09:00:30' }, 3600],
  [{ startTimeLocalHms: '11:00', startTimeUtc: '2025-01-05 09:00:30' }, 0],
  [{ startTimeUtc: 'soon' }, null],
  [{}, null],
])('the start %j is at %p s', (start, seconds) => {
  expect(givenStart(start, now)).toBe(seconds);
});

// "404 after SSL" fits two text signs and its code has a hint as well: the first text sign wins.
test.each([
  [undefined, -1004, 'Playback error (Network unreachable / timeout)'],
  ['No route', 7, 'No route'],
  ['404 after SSL', -110, '404 after SSL (TLS/SSL trust issue)'],
])('%p with code %p reads %p', (text, code, shown) => {
  expect(playbackError(text, code)).toBe(shown);
});
