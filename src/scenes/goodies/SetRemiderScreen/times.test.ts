import { nextAt, readSelection, timesOf, toggled } from './times';

it.each([
  ['24:00', new Date(2026, 1, 15, 15), new Date(2026, 1, 16)],
  ['6:00', new Date(2026, 1, 15, 6), new Date(2026, 1, 16, 6)],
  ['6:00', new Date(2026, 1, 15, 5, 59), new Date(2026, 1, 15, 6)],
])('%s at %s comes next at %s', (time, now, next) => expect(nextAt(time, now)).toEqual(next));

it('keeps the order of her choice; damaged, it is none', () => {
  const stored = toggled(readSelection('{"morning":["9:00","8:00","77:00"]}'), 'morning', '7:00');
  expect(timesOf(toggled(stored, 'morning', '8:00'))).toEqual(['9:00', '7:00']);
  expect(['', '{', 'null', '{"night":"22:00"}'].flatMap((text) => timesOf(readSelection(text)))).toEqual([]);
});
