/*
 * Checks which message filterProblem gives for a pair of typed days, and that it gives null when
 * both are usable.
 */
import { filterProblem } from './filter';

test.each([
  ['9', '10', null],
  ['2', ' 20 ', null],
  ['10', '9', 'Please enter valid to day'],
  ['1', '5', 'Please enter valid from day'],
  ['21', '21', 'Please enter valid from day'],
  ['3', '21', 'Please enter valid to day'],
  ['3', '1.5', 'Please enter valid to day'],
  [' ', '', 'Please enter from day'],
  ['3', ' ', 'Please enter to day'],
])('from "%s" to "%s" on day 20 of who joined on day 2: %s', (from, to, problem) => {
  expect(filterProblem(from, to, { entry: 2, current: 20 })).toBe(problem);
});

test('no day lies beyond the pregnancy', () => {
  // The present day, 290, would allow 281, so it is the length of the course that refuses it.
  expect(filterProblem('3', '281', { entry: 1, current: 290 })).toBe('Please enter valid to day');
});
