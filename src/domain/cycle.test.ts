import { fertileFrom, isCycleOver, monthOfCycle, ovulationDay, typedLength } from './cycle';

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

test.each([
  ['within a month', 31, '2025-03-15', [10, 11, 12, 13, 14], 15],
  ['over the end of a month', 31, '2025-02-02', [1, 28, 29, 30, 31], 2],
  ['over the end of a shorter one', 30, '2025-02-02', [1, 28, 29, 30], 2],
  ['without an entry', 31, '', [], undefined],
])('the fertile days %s', (_where, length, ovulation, fertile, day) => {
  const month = monthOfCycle(length, ovulation);
  const numbers = (kind: string) => month.flatMap((each, index) => (each === kind ? [index + 1] : []));
  expect(month).toHaveLength(length);
  expect(numbers('fertile')).toEqual(fertile);
  expect(numbers('ovulation')).toEqual(day ? [day] : []);
});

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
