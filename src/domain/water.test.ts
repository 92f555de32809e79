/*
 * Checks the water tool's reading of amounts and timestamps, its limits for a glass and a goal,
 * and the next time a reminder falls due. An empty text stands for "no error" in the limit checks.
 */
import {
  dayOfDrink,
  drinkTime,
  glassError,
  goalError,
  goesBackTo,
  nextAt,
  totalMl,
  type WaterRecord,
} from './water';

const drink = (day: string, water_ml: WaterRecord['water_ml'] = 250): WaterRecord => ({
  water_counter_key: `${day} ${water_ml}`,
  water_ml,
  created_at: `${day} 09:15:00`,
});

it.each([
  [0, 5, '12:05 AM'],
  [12, 0, '12:00 PM'],
  [13, 7, '01:07 PM'],
])('%i:%i is %s', (hour, minute, text) => expect(drinkTime(new Date(2026, 1, 15, hour, minute))).toBe(text));

// The amounts may come as text, which a plain "+" would join instead of adding.
it('adds up numbers and texts', () =>
  expect(totalMl([drink('2026-02-15', '250'), drink('2026-02-15', 150.5)])).toBe(400.5));

// India is 5:30 ahead of UTC, so 18:31 UTC is 00:01 on the next day there. A stamp without a zone
// keeps its own day, and an unreadable one gives ''.
it.each([
  ['2026-02-14T18:31:00.000Z', '2026-02-15'],
  ['2026-02-14 23:59:00', '2026-02-14'],
  ['soon', ''],
])('a glass stamped %s was drunk on "%s" in India', (created_at, day) =>
  expect(dayOfDrink({ ...drink(''), created_at })).toBe(day),
);

it('a list goes back to a day when it holds an earlier one, newest first', () => {
  const list = ['2026-02-15', '2026-02-10'].map((day) => drink(day));
  expect(goesBackTo('2026-02-11', list)).toBe(true);
  expect(goesBackTo('2026-02-10', list)).toBe(false);
  // Both entries are earlier than the day asked for, yet the answer is false, because the list
  // runs oldest first.
  expect(goesBackTo('2026-02-16', [...list].reverse())).toBe(false);
  expect(goesBackTo('2026-02-10', [])).toBe(false);
});

it('a glass holds 100 to 1000 ml; a goal is above what she has drunk', () => {
  // Both ends of the range are allowed.
  expect([99, 100, 1000, 1001].map((ml) => glassError(ml) === '')).toEqual([false, true, true, false]);
  expect(glassError(0)).toMatch(/valid/);
  expect([99, 100, 5000, 5001].map((ml) => goalError(ml, 0) === '')).toEqual([false, true, true, false]);
  // A goal equal to the intake is refused too.
  expect(goalError(500, 500)).toMatch(/current intake/);
});

// "24:00" means the midnight that ends the day. At exactly 6:00 the next one is a day away; a
// minute before, it is still today's.
it.each([
  ['24:00', new Date(2026, 1, 15, 15), new Date(2026, 1, 16)],
  ['6:00', new Date(2026, 1, 15, 6), new Date(2026, 1, 16, 6)],
  ['6:00', new Date(2026, 1, 15, 5, 59), new Date(2026, 1, 15, 6)],
])('%s at %s comes next at %s', (time, now, next) => expect(nextAt(time, now)).toEqual(next));
