/*
 * Follows a cycle from its first day to the ovulation day, the fertile days and its end, then the
 * marks in a month's calendar and the typing of the length.
 */
import { fertileFrom, isCycleOver, monthOfCycle, ovulationDay, typedLength } from './cycle';

// For 28 days from 1 March, ovulation is 14 days on, the 15th; fertile days begin five earlier,
// the 10th; the cycle is over 29 days on, the 30th.
test.each([
  ['2025-03-01', 28, '2025-03-10', '2025-03-15', '2025-03-30'],
  ['2025-03-01', 20, '2025-03-02', '2025-03-07', '2025-03-22'],
  ['2024-12-28', 30, '2025-01-08', '2025-01-13', '2025-01-28'],
  ['2025-03-01', 99, '2025-05-20', '2025-05-25', '2025-06-09'],
])('a cycle from %s with %d days', (lmp, length, from, ovulation, over) => {
  expect(ovulationDay(lmp, length)).toBe(ovulation);
  expect(fertileFrom(ovulation)).toBe(from);
  expect(isCycleOver(lmp, length, over)).toBe(true);
  expect(isCycleOver(lmp, length, ovulation)).toBe(false);
});

// Columns: today, the days in its month, the ovulation day, then the day numbers expected as
// fertile and as ovulation.
test.each([
  ['within the month', '2025-03-12', 31, '2025-03-15', [10, 11, 12, 13, 14], 15],
  ['that lead into the next month', '2026-12-26', 31, '2027-01-02', [28, 29, 30, 31], undefined],
  ['that began in the month before', '2025-02-20', 28, '2025-02-02', [1], 2],
  ['of a month long past', '2026-12-26', 31, '2026-11-02', [], undefined],
  ['of the same month a year ago', '2026-03-12', 31, '2025-03-15', [], undefined],
  ['without an entry', '2025-04-30', 30, '', [], undefined],
])('the fertile days %s', (_where, today, length, ovulation, fertile, day) => {
  const month = monthOfCycle(today, ovulation);
  const numbers = (kind: string) => month.flatMap((each, index) => (each === kind ? [index + 1] : []));
  expect(month).toHaveLength(length);
  expect(numbers('fertile')).toEqual(fertile);
  expect(numbers('ovulation')).toEqual(day ? [day] : []);
});

// Null refuses the edit. A lone "2" passes because it can still grow to 20 or more, and "" lets
// her clear the field.
test.each([
  ['', ''],
  ['2', '2'],
  ['28', '28'],
  ['2a', '2'],
  ['1', null],
  ['0', null],
  ['19', null],
  ['99', '99'],
])('the typed length "%s" becomes %p', (text, length) => expect(typedLength(text)).toBe(length));
