/*
 * Checks the day strip at the start, in the middle and near the end of both courses, with each
 * cell written as day:distance.
 */
import { cellsAround } from './cells';

// In the second row the strip can't start before day 1, so day 4 takes the middle place and has 0
// as well as her own day 3. In the last two rows the distances are switched off.
test.each([
  [1, 'pregnant', '1:0 2:2 3:1 4:0 5:1 6:2 7:3'],
  [3, 'planner', '1:3 2:2 3:0 4:0 5:1 6:2 7:3'],
  [100, 'pregnant', '97:3 98:2 99:1 100:0 101:1 102:2 103:3'],
  [278, 'pregnant', '275:0 276:0 277:0 278:0 279:0 280:0'],
  [90, 'planner', '87:0 88:0 89:0 90:0'],
] as const)('the days around day %i of a %s, each with its distance', (ownDay, status, expected) => {
  const cells = cellsAround(ownDay, status).map(({ day, distance }) => `${day}:${distance}`);
  expect(cells.join(' ')).toBe(expected);
});
