/*
 * Checks that goalOf splits at the first colon only and trims both parts.
 */
import { goalOf } from './goalText';

test.each([
  ['Deep roots', 'Deep roots', ''],
  [' Deep roots : values: all of them', 'Deep roots', 'values: all of them'],
])('"%s" is the goal "%s" with "%s" beneath', (text, title, description) => {
  expect(goalOf('sq', text)).toEqual({ id: 'sq', title, description });
});
