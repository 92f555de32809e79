/** 81 digits, row by row from the top; an empty cell holds 0. */
export type SudokuBoard = number[];

const cells = Array.from({ length: 81 }, (_, cell) => cell);
const digits = [1, 2, 3, 4, 5, 6, 7, 8, 9];

const rowOf = (cell: number) => Math.floor(cell / 9);
const columnOf = (cell: number) => cell % 9;
const sectOf = (cell: number) => Math.floor(rowOf(cell) / 3) * 3 + Math.floor(columnOf(cell) / 3);

/** The cells of the same row, column or box, the cell itself among them. */
const groupsOf = cells.map((cell) =>
  cells.filter((other) => [rowOf, columnOf, sectOf].some((group) => group(other) === group(cell))),
);

/** Every second box is shaded, which alone tells the boxes apart. */
export const isShaded = (cell: number) => sectOf(cell) % 2 === 0;

/** Whether the value stands nowhere yet in the cell's row, column and box. */
export const validateInput = (board: SudokuBoard, cell: number, value: number) =>
  groupsOf[cell]!.every((other) => board[other] !== value);

/** Fills the empty cells from the first on, trying the digits in the order that `order` gives them. */
function fill(board: SudokuBoard, order: (digits: number[]) => number[]): boolean {
  const cell = board.indexOf(0);
  if (cell < 0) return true;
  for (const digit of order(digits.filter((each) => validateInput(board, cell, each)))) {
    board[cell] = digit;
    if (fill(board, order)) return true;
  }
  board[cell] = 0;
  return false;
}

function shuffled<Item>(items: Item[], random: () => number): Item[] {
  const mixed = [...items];
  for (let i = mixed.length - 1; i > 0; i--) {
    const j = Math.floor(random() * (i + 1));
    [mixed[i], mixed[j]] = [mixed[j]!, mixed[i]!];
  }
  return mixed;
}

/** A complete board. */
export function generateAnswers(random: () => number = Math.random): SudokuBoard {
  const board = cells.map(() => 0);
  fill(board, (fitting) => shuffled(fitting, random));
  return board;
}

/** What a new puzzle gives away: each digit with an even chance. */
export const shownAtFirst = (answers: SudokuBoard, random: () => number = Math.random): string[] =>
  answers.map((digit) => (random() > 0.5 ? String(digit) : ''));

/** One empty cell, drawn at random, with its digit of the solution; null where the board is full. */
export function hintFor(board: SudokuBoard, solved: SudokuBoard, random: () => number = Math.random) {
  const emptyPositions = cells.filter((cell) => board[cell] === 0);
  const cell = emptyPositions[Math.floor(random() * emptyPositions.length)];
  return cell === undefined ? null : { cell, digit: solved[cell]! };
}

/** The board completed, or null when its digits allow no solution. */
export function getSolvedBoard(board: SudokuBoard): SudokuBoard | null {
  // Without this the search would go through all boards before it finds out.
  const clashes = cells.some((cell) =>
    groupsOf[cell]!.some((other) => other !== cell && board[cell]! > 0 && board[other] === board[cell]),
  );
  const solved = [...board];
  return !clashes && fill(solved, (fitting) => fitting) ? solved : null;
}
