/*
 * Checks where playback starts: what the clock says of a start time, what the stored record says,
 * and how `startAt` picks between them by policy. The current moment is passed in, so the date of
 * the run doesn't matter. The time zone does: `streamOrigin` is expected to write the offset
 * +05:30.
 */
import {
  elapsedSince,
  mediaTime,
  positionKeys,
  positionRecord,
  startAt,
  storedPosition,
  streamOrigin,
} from './playback';

// A start still to come (19:00) gives 0, not a negative number. 25:70 has the form of a time but
// names none, so it gives null.
test.each([
  ['2025-01-05 18:45:00', 300],
  ['2025-01-05T18:45:00', 300],
  ['18:45', 300],
  ['18:49:58', 2],
  ['9:50', 9 * 3600],
  ['19:00', 0],
  ['2025/01/05 18:45', 300],
  ['25:70', null],
  ['10', null],
  ['', null],
])('at 18:50 a stream that began %p stands at %p', (start, seconds) => {
  expect(elapsedSince(start, new Date(2025, 0, 5, 18, 50).getTime())).toBe(seconds);
});

test.each(['13:15:00Z', '18:45:00+05:30', '18:45:00+0530', '18:15:00+05', '08:15:00-05:00'])(
  'a start at %s is the same instant everywhere',
  (time) => {
    expect(elapsedSince(`2025-01-05T${time}`, Date.UTC(2025, 0, 5, 13, 20))).toBe(300);
  },
);

test('a stream begins 15 minutes before its workshop', () => {
  expect(streamOrigin('2025-01-01 00:05:00')).toBe('2024-12-31 23:50:00+05:30');
  // 01:10Z less 15 minutes is 00:55Z, hence 900 seconds at 01:10Z.
  expect(elapsedSince(streamOrigin(' 2025-10-26 01:10:00Z '), Date.UTC(2025, 9, 26, 1, 10))).toBe(900);
  expect(['soon', ''].map(streamOrigin)).toEqual(['soon', '']);
});

describe('the stored position', () => {
  const written = Date.UTC(2025, 0, 5);
  const aMinuteLater = written + 60_000;

  test('goes on only in an endless stream', () => {
    expect(storedPosition(positionRecord(100, 600, written), aMinuteLater)).toBe(100);
    expect(storedPosition(positionRecord(100, 0, written), aMinuteLater)).toBe(160);
  });

  // A `positionMs` of 0 counts as missing, and a position must be a number: the text "9" is not
  // taken.
  test.each([
    ['{"position":12.5,"durationSec":600}', 12.5],
    ['{"positionMs":0,"position":"9"}', null],
    ['{"posi', null],
    ['null', null],
    ['', null],
    [null, null],
  ])('of %p is %p', (json, position) => {
    expect(storedPosition(json, aMinuteLater)).toBe(position);
  });

  test('is also looked for under the plain link', () => {
    expect(positionKeys('https://x/a b?c#d')).toEqual([
      '@hlspos:https%3A%2F%2Fx%2Fa%20b%3Fc%23d',
      '@hlspos:https%3A%2F%2Fx%2Fa%20b',
    ]);
  });
});

// A clock of 0 is a reading and wins over the stored 100; only null falls through. With 600
// seconds the limit is 590: 589 stays, 590 begins anew. Duration 0 has no end, so 700 stays.
test.each([
  ['prefer-start', 300, 100, 600, 300],
  ['prefer-start', 0, 100, 600, 0],
  ['prefer-start', null, 100, 600, 100],
  ['prefer-resume', 300, 100, 600, 100],
  ['prefer-resume', 300, null, 600, 300],
  ['ignore-resume', 300, 100, 600, 300],
  ['ignore-resume', null, 100, 600, 0],
  ['prefer-start', 589, null, 600, 589],
  ['prefer-start', 590, null, 600, 0],
  ['prefer-start', 700, null, 600, 0],
  ['prefer-start', 700, null, 0, 700],
] as const)(
  '%s with clock %p and stored %p of %p s starts at %p',
  (policy, clock, stored, duration, start) => {
    expect(startAt({ policy, clock, stored, duration })).toBe(start);
  },
);

test('a handed stream goes on at the furthest point', () => {
  expect(startAt({ policy: 'furthest', handed: 105, clock: 1800, stored: null, duration: 0 })).toBe(1800);
  expect(startAt({ policy: 'furthest', handed: 105, clock: null, stored: 90, duration: 0 })).toBe(105);
});

test('time is shown in minutes and seconds', () => {
  expect([mediaTime(65.7), mediaTime(3600), mediaTime(), mediaTime(NaN)]).toEqual([
    '1:05',
    '60:00',
    '0:00',
    '0:00',
  ]);
});
