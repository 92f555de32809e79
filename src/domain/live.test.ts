/*
 * Pins down how a start text is read and how a start and a moment become a phase, a countdown and
 * a label. In the second table the text goes through parseStart first and the result, null
 * included, is handed to livePhase and liveLabel, so an unreadable start is covered there too.
 */
import { clock, letteredClock, liveLabel, livePhase, parseStart, timeParts, wordedClock } from './live';

// 30 February has the right shape for the pattern, so a later check has to turn it down, while
// 25:00 already fails the pattern.
test.each([
  ['2025-01-05 10:00:00', new Date(2025, 0, 5, 10)],
  ['2025-01-05T10:00:00', new Date(2025, 0, 5, 10)],
  ['2025/01/05 10:00:00', new Date(2025, 0, 5, 10)],
  ['2025-01-05T10:00:00.000000Z', new Date(Date.UTC(2025, 0, 5, 10))],
  ['2025-01-05T10:00:00+0530', new Date(Date.UTC(2025, 0, 5, 4, 30))],
  ['2025-01-05', new Date(2025, 0, 5)],
  ['2025-02-30 10:00:00', null],
  ['0000-00-00 00:00:00', null],
  ['2025-01-05 25:00:00', null],
  ['2025-01-05 10:00:00 AM', null],
  ['05 Jan', null],
  ['', null],
  [null, null],
  [20250105, null],
])('reads %p as a start', (text, start) => {
  expect(parseStart(text)).toEqual(start);
});

// The day of the opening decides, not that of the start: 00:10 on the 6th opens at 23:55 on the
// 5th, so at 00:05 it is already over.
test.each([
  ['2025-01-05 10:00:00', '2025-01-05 08:42:55', 'ahead', '00:01:02:05', ''],
  ['2025-01-05 10:00:00', '2025-01-02 09:45:00', 'ahead', '03:00:00:00', ''],
  ['2025-01-05 10:00:00', '2025-01-05 09:45:00', 'live', '00:00:00:00', '• Live at 10:00 AM'],
  ['2025-01-05 10:00:00', '2025-01-05 10:00:00', 'live', '00:00:00:00', '• Live Now'],
  ['2025-01-05 10:00:00', '2025-01-05 23:59:59', 'live', '00:00:00:00', '• Live Now'],
  ['2025-01-05 10:00:00', '2025-01-06 00:00:00', 'over', '00:00:00:00', ''],
  ['2025-01-06 00:10:00', '2025-01-05 23:55:01', 'live', '00:00:00:00', '• Live at 10:00 AM'],
  ['2025-01-06 00:10:00', '2025-01-06 00:05:00', 'over', '00:00:00:00', ''],
  ['', '2025-01-05 10:00:00', 'over', '00:00:00:00', ''],
])('a start at %s seen at %s is %s', (text, time, phase, left, label) => {
  const now = new Date(time);
  const start = parseStart(text);
  expect(livePhase(start, now).phase).toBe(phase);
  expect(clock(livePhase(start, now).msToOpen)).toBe(left);
  expect(liveLabel(start, '10:00 AM', now)).toBe(label);
});

test('the ways to write the time left', () => {
  // The start at 13:19:20 opens at 13:04:20, which is 3 days and 03:04:05 after this moment.
  const left = livePhase(new Date('2026-02-18T13:19:20'), new Date('2026-02-15T10:00:15')).msToOpen;
  expect(wordedClock(left)).toBe('3 day : 3 hours : 4 min : 5 sec');
  expect(letteredClock(left)).toBe('03d : 03h : 04m : 05s');
  expect(timeParts(-1)).toEqual({ days: 0, hours: 0, minutes: 0, seconds: 0 });
});
