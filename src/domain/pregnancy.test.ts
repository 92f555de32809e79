/*
 * Checks the pregnancy calendar: day counts, weeks, months, due dates and the texts made from
 * them. Results depend on which day counts as today, so some cases move the time zone of the whole
 * process through `phoneIn` before they make a date, and `afterAll` puts the zone back.
 */
import { runInThisContext } from 'node:vm';

import { localDay, utcDay } from './day';
import {
  calculateDateDifference,
  calculateDueDate,
  calculateEDD,
  dayWindow,
  generateTrimesterDetails,
  getMonthFromWeek,
  lmpContentLogicForAll,
  lmpFromWeeks,
  trimesterOfWeek,
  weekOfDay,
} from './pregnancy';

/** The clock of a phone there. Tests see a copy of `process.env`; only the real one moves the time zone. */
function phoneIn(zone: string, time: string): Date {
  runInThisContext(`process.env.TZ = ${JSON.stringify(zone)}`);
  // Must come after the zone is set: a time without an offset is read in the zone that holds at
  // that moment.
  return new Date(time);
}
const zoneBefore = process.env.TZ;
afterAll(() => {
  // An unset zone has to be deleted, since assigning undefined to an environment variable stores
  // the text "undefined".
  runInThisContext(zoneBefore ? `process.env.TZ = ${JSON.stringify(zoneBefore)}` : 'delete process.env.TZ');
});

// Each text is week/month. With shift 1, day 28 becomes 29 / 7, rounded up to week 5 and so month
// 2; day 280 lands in week 41, which has no month and gives 0.
test.each([
  [-1, ['0/0', '4/1', '4/1', '40/9']],
  [0, ['1/1', '4/1', '5/2', '40/9']],
  [1, ['1/1', '5/2', '5/2', '41/0']],
] as const)('weeks and months of days 1, 28, 29 and 280 with a shift of %i', (shift, expected) => {
  const weeks = [1, 28, 29, 280].map((day) => weekOfDay(day, shift));
  expect(weeks.map((week) => `${week}/${getMonthFromWeek(week)}`)).toEqual(expected);
});

test('takes weeks as the server sends them', () => {
  expect(['13', '14', '41', ''].map(getMonthFromWeek)).toEqual([3, 4, 0, 0]);
  expect(['13', '14', '26', '27', ''].map(trimesterOfWeek)).toEqual([1, 2, 2, 3, 1]);
});

// 03:00 in Kolkata is 21:30 UTC of the day before, and 20:00 in New York is 01:00 UTC of the next
// day, so the UTC day differs from the phone's in both.
describe.each([
  ['Asia/Kolkata', '2026-02-15T10:00:00', '2026-02-15', { '2025-05-12': 280, '2025-05-11': 'old' }],
  ['Asia/Kolkata', '2026-02-15T03:00:00', '2026-02-14', { '2025-05-11': 280, '2025-05-10': 'old' }],
  ['America/New_York', '2026-02-15T20:00:00', '2026-02-16', { '2025-05-12': 'old' }],
])('in %s at %s', (zone, time, lastDay, byUtcDay) => {
  let now: Date;
  // Set here and not in the body of `describe`: those bodies all run before the first test, and
  // the last zone would then hold for every row.
  beforeAll(() => {
    now = phoneIn(zone, time);
  });

  test('a calendar that counts by the UTC day', () => {
    expect(utcDay(now)).toBe(lastDay);
    for (const [lmp, result] of Object.entries(byUtcDay)) {
      expect([lmp, calculateDateDifference(lmp, utcDay(now))]).toEqual([lmp, result]);
    }
  });

  // The phone's day is 15 February in all three rows, so one list of results fits them. 18 January
  // is 28 days back, one too few.
  test('a calendar that counts by the phone’s day and wants 29 to 280 days', () => {
    const picks = ['2026-01-18', '2026-01-17', '2025-05-11', '2025-05-10'];
    expect(picks.map((lmp) => calculateDateDifference(lmp, localDay(now), 29, 280))).toEqual([
      'recent',
      30,
      281,
      'old',
    ]);
  });
});

test('the LMP from weeks and days, over the leap day and the clock change', () => {
  expect(lmpFromWeeks(0, 2, '2024-03-01')).toBe('2024-02-29');
  // 9 March 2025 has only 23 hours in New York; going back 48 hours from 00:30 would land on 7
  // March.
  expect(lmpFromWeeks(0, 3, localDay(phoneIn('America/New_York', '2025-03-10T00:30:00')))).toBe('2025-03-08');
});

test('due dates', () => {
  expect(calculateEDD('2023-05-25')).toBe('2024-02-29');
  expect(calculateDueDate('2024-01-01', '2024-05-01')).toBe('2024-11-16');
  expect(calculateDueDate('2024-01-01', '2025-05-01')).toBe('2025-05-01');
  expect(calculateDueDate(null, '2025-05-01')).toBe('2025-05-01');
});

// On 15 February an LMP of 1 January is 45 days old: 6 weeks and 3 days, in week 7. Week 41 has no
// month, so the card stays at the 9th.
test.each([
  ['pregnant', '2026-01-01', ['01 Jan, 2026', '08 Oct, 2026', '7', '6w & 3d', '2nd']],
  ['pregnant', '2025-05-11', ['11 May, 2025', '15 Feb, 2026', '41', '40w & 0d', '9th']],
  ['pregnant', '2026-02-16', ['16 Feb, 2026', '23 Nov, 2026', '1', '0w & 0d', '1st']],
  ['pregnant', '2026-02-30', ['', '', '', '', '']],
  ['pregnant', null, ['', '', '', '', '']],
  ['planner', '2026-01-01', ['', '', '', '', '']],
] as const)('the progress card of a %s user with the LMP %s', (status, lmp, texts) => {
  // The values come in the order in which the function writes its fields, so the rows above rely
  // on that order.
  expect(Object.values(lmpContentLogicForAll(status, lmp, '2026-02-15'))).toEqual(texts);
});

test('the months of the trimesters', () => {
  const rows = generateTrimesterDetails('2026-01-01');
  expect(rows.flatMap((row) => [row.month_1_D, row.month_2_D, row.month_3_D])).toEqual([
    'Jan 1st - Jan 28th',
    'Jan 29th - Feb 25th',
    'Feb 26th - Apr 1st',
    'Apr 2nd - Apr 29th',
    'Apr 30th - May 27th',
    'May 28th - Jul 1st',
    'Jul 2nd - Jul 29th',
    'Jul 30th - Sep 2nd',
    'Sep 3rd - Oct 7th',
  ]);
  expect(rows[0]?.month_3_H).toBe('Month 3: Weeks 9-13');
  expect(generateTrimesterDetails('')).toEqual([]);
});

// Near the end the strip gets shorter instead of moving back: day 280 shows 277 to 280 even with 7
// cells.
test.each([
  [1, 280, undefined, '1-6'],
  ['1', 280, 7, '1-7'],
  [280, 280, undefined, '277-280'],
  [280, 280, 7, '277-280'],
  [90, 90, undefined, '87-90'],
  [300, 280, undefined, '277-280'],
])('the strip on day %p of %i, cells %p, shows %s', (day, length, cells, expected) => {
  const { from, to } = dayWindow(day, length, cells);
  expect(`${from}-${to}`).toBe(expected);
});
