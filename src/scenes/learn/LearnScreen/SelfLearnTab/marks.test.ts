/*
 * Checks that stored marks are read back, that unusable text gives none, and that counting stops
 * at the list's length.
 */
import { countMarks, safeParseMap } from './marks';

test('what is stored of the places seen', () => {
  expect(safeParseMap('{"0":true,"3":true}')).toEqual({ 0: true, 3: true });
  for (const text of ['', 'null', '3', '[true]', '{broken']) expect(safeParseMap(text)).toEqual({});
});

// Length 3 covers places 0, 1 and 2. Of these 0 and 2 are true, while "7" and "x" lie outside,
// which leaves 2.
test('only places that the list still has count', () => {
  expect(countMarks(safeParseMap('{"0":true,"1":false,"2":true,"7":true,"x":true}'), 3)).toBe(2);
});
