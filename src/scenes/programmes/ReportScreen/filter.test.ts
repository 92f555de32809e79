import { filterProblem } from './filter';

test.each([
  ['9', '10', null],
  ['2', ' 20 ', null],
  ['10', '9', 'wrong_to'],
  ['1', '5', 'wrong_from'],
  ['21', '21', 'wrong_from'],
  ['3', '21', 'wrong_to'],
  ['3', '1.5', 'wrong_to'],
  [' ', '', 'no_from'],
  ['3', ' ', 'no_to'],
])('from "%s" to "%s" on day 20 of who joined on day 2: %s', (from, to, problem) => {
  expect(filterProblem(from, to, { entry: 2, current: 20 })).toBe(problem);
});

test('no day lies beyond the pregnancy', () => {
  expect(filterProblem('3', '281', { entry: 1, current: 290 })).toBe('wrong_to');
});
