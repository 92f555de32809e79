/*
 * Checks how typed measures are cleaned and how damaged storage is read.
 */
import { measured, readMonths } from './months';

// In the last row the letter goes, "32." splits into "32" and an empty part, and so the point
// stays while typing goes on.
test.each([
  ['Weight', ' KG 58.5', ' KG 58.5'],
  ['Weight', '58,257', ' KG 58.25'],
  ['Weight', ' KG 58.5.', ' KG 58.5'],
  ['Weight', '5812', ' KG 581'],
  ['bellySize', '3a2.', ' inch 32.'],
] as const)('%s typed as "%s" reads "%s"', (field, typed, shown) =>
  expect(measured(field, typed)).toBe(shown),
);

test('what is damaged costs neither a month nor the measures beside it', () => {
  const read = readMonths('[null, {"id": "2", "month": {}, "bellySize": " inch 32", "Weight": {}}]');
  expect(read).toHaveLength(9);
  expect(read[1]).toMatchObject({ month: 'MONTH 2', bellySize: ' inch 32', Weight: '' });
  expect(readMonths('{')).toHaveLength(9);
});
