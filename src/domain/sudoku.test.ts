/*
 * Checks the generator, the solver and the hints against the rule that a digit stands once in its
 * row, column and box. Most boards are random, so the tests check what must hold for any of them
 * and not fixed digits.
 */
import { generateAnswers, getSolvedBoard, hintFor, shownAtFirst, validateInput } from './sudoku';

const isComplete = (board: number[]) =>
  board.length === 81 &&
  board.every((digit, cell) => {
    // The cell is emptied first because its groups include the cell itself: its own digit would
    // count as a clash.
    const rest = board.with(cell, 0);
    return digit >= 1 && digit <= 9 && validateInput(rest, cell, digit);
  });

test('every puzzle has a whole solution and gives about half of it away', () => {
  const puzzles = Array.from({ length: 40 }, () => generateAnswers());
  expect(puzzles.every(isComplete)).toBe(true);
  expect(new Set(puzzles.map(String)).size).toBe(40);

  const shown = puzzles.flatMap((answers) => {
    const texts = shownAtFirst(answers);
    expect(texts.every((text, cell) => !text || Number(text) === answers[cell])).toBe(true);
    return texts.filter(Boolean);
  });
  // Passes when the share lies within 0.05 of one half.
  expect(shown.length / (40 * 81)).toBeCloseTo(0.5, 1);
});

// Empty cells hold 0, so 0 is found among the neighbours and refused, while NaN equals nothing and
// fits everywhere.
test.each([
  ['the row', 8, 5, false],
  ['the column', 72, 5, false],
  ['the box', 20, 5, false],
  ['none of them', 40, 5, true],
  ['another digit', 8, 6, true],
  ['0, which is no digit', 8, 0, false],
  ['a cleared cell', 8, NaN, true],
])('a digit that stands already: %s', (_where, cell, value, fits) => {
  const board = Array<number>(81).fill(0).with(0, 5);
  expect(validateInput(board, cell, value)).toBe(fits);
});

test('a board is completed around its digits; clashing ones are found out at once', () => {
  const answers = generateAnswers();
  const begun = answers.map((digit, cell) => (cell % 3 ? digit : 0));
  const solved = getSolvedBoard(begun)!;
  expect(isComplete(solved)).toBe(true);
  // Only the given digits are compared, for the emptied columns may have more than one solution.
  expect(solved.filter((_, cell) => cell % 3)).toEqual(answers.filter((_, cell) => cell % 3));
  expect(getSolvedBoard(Array<number>(81).fill(0).with(0, 5).with(8, 5))).toBeNull();
});

test('a hint is for an empty cell; a full board gets none', () => {
  const answers = generateAnswers();
  const board = answers.with(7, 0).with(60, 0);
  // With cells 7 and 60 empty, floor(0.99 * 2) = 1 picks the second.
  expect(hintFor(board, answers, () => 0.99)).toEqual({ cell: 60, digit: answers[60] });
  expect(hintFor(answers, answers)).toBeNull();
});
