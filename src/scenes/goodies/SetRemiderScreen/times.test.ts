/*
 * Checks that toggling and dropping unknown hours leave the remaining order alone, and that
 * damaged text yields no hours.
 */
import { readSelection, timesOf, toggled } from './times';

it('keeps the order of her choice; damaged, it is none', () => {
  const stored = toggled(readSelection('{"morning":["9:00","8:00","77:00"]}'), 'morning', '7:00');
  expect(timesOf(toggled(stored, 'morning', '8:00'))).toEqual(['9:00', '7:00']);
  expect(['', '{', 'null', '{"night":"22:00"}'].flatMap((text) => timesOf(readSelection(text)))).toEqual([]);
});
