/*
 * Runs one list of days through `daysOf` and `isWithin` for each period and checks which days
 * stay, both ends included.
 */
import { daysOf, isWithin } from './period';

it.each([
  ['Day', ['2026-02-15']],
  ['Weekly', ['2026-02-15', '2026-02-09']],
  ['Monthly', ['2026-02-15', '2026-02-09', '2026-02-08', '2026-02-01']],
  ['Custom', ['2026-02-08', '2026-02-01', '2026-01-31']],
] as const)('%s', (period, shown) => {
  // The last entry, an empty day, sorts before every date, so no range takes it in.
  const days = ['2026-02-16', '2026-02-15', '2026-02-09', '2026-02-08', '2026-02-01', '2026-01-31', ''];
  const range = daysOf({ period, from: '2026-01-31', to: '2026-02-08' }, '2026-02-15');
  expect(days.filter((day) => isWithin(day, range))).toEqual(shown);
});
