/*
 * Checks how an answer changes as weeks, days and dates are picked, settled or refused, all
 * against one fixed day.
 */
import { daysToPick, noAnswer, pickDate, pickDay, pickWeek, settle, type LmpAnswer } from './lmpAnswer';

const today = '2026-02-15';
/**
 * 12 weeks are day 84. The LMP itself counts as day 1, so it lies 83 days before today, on
 * 2025-11-24; the later cases expect that date as the settled one.
 */
const twelve = pickWeek(12, today);
/**
 * Flattens an answer to a row; without a picked date the first two entries are undefined.
 */
const told = ({ picked, weeks, days, week, settled }: LmpAnswer) => [
  picked?.lmp,
  picked?.day,
  weeks,
  days,
  week,
  settled,
];

test.each([
  ['week 0 is today', pickWeek(0, today), ['2026-02-15', 1, 0, 1, 0, '2026-02-15']],
  ['a day before any week', pickDay(noAnswer, 3, today), ['2026-02-13', 3, 0, 3, 1, '2026-02-13']],
  ['a day of a week', pickDay(twelve, 3, today), ['2025-11-21', 87, 12, 3, 12, '2025-11-21']],
  ['another week starts anew', pickWeek(40, today), ['2025-05-12', 280, 40, 0, 40, '2025-05-12']],
  [
    'a date that is not settled yet',
    pickDate(twelve, { lmp: '2026-01-17', day: 30 }),
    ['2026-01-17', 30, 4, 2, 5, '2025-11-24'],
  ],
  [
    'a settled date',
    settle(pickDate(twelve, { lmp: '2026-01-17', day: 30 })),
    ['2026-01-17', 30, 4, 2, 5, '2026-01-17'],
  ],
  ['a refused date', pickDate(twelve, null), [undefined, undefined, null, null, 0, '2025-11-24']],
])('%s', (_name, answer, expected) => expect(told(answer)).toEqual(expected));

test('day 0 belongs to every week but the first', () => {
  expect([noAnswer, pickWeek(0, today), twelve].map((answer) => daysToPick(answer)[0])).toEqual([1, 1, 0]);
});
