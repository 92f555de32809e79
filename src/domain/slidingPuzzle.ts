/** Sixteen cells, row by row from the top: the tiles 1 to 15, and 0 for the gap. */
export type SlidingBoard = number[];

const solved: SlidingBoard = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 0];

/** How many seconds she has. */
export const timeLimits = { easy: 120, medium: 60, hard: 30 };
export type Difficulty = keyof typeof timeLimits;

export const asDifficulty = (text: string | undefined): Difficulty | null =>
  text && Object.hasOwn(timeLimits, text) ? (text as Difficulty) : null;

export const isSolved = (board: SlidingBoard) => board.every((tile, cell) => tile === solved[cell]);

/** The cells above, right of, below and left of a cell. */
function getNextdoorBoxes(cell: number): number[] {
  const column = cell % 4;
  return [
    ...(cell >= 4 ? [cell - 4] : []),
    ...(column < 3 ? [cell + 1] : []),
    ...(cell < 12 ? [cell + 4] : []),
    ...(column > 0 ? [cell - 1] : []),
  ];
}

const swapBoxes = (board: SlidingBoard, a: number, b: number) =>
  board.map((tile, cell) => (cell === a ? board[b]! : cell === b ? board[a]! : tile));

/** Dealt by sliding, so that it can be put back in order. */
export function getRandomGrid(random: () => number = Math.random): SlidingBoard {
  let board = solved;
  let gap = board.indexOf(0);
  for (let moves = 0; moves < 1000; moves++) {
    const around = getNextdoorBoxes(gap);
    const next = around[Math.floor(around.length * random())]!;
    board = swapBoxes(board, gap, next);
    gap = next;
  }
  return isSolved(board) ? getRandomGrid(random) : board;
}

export interface SlidingGame {
  board: SlidingBoard;
  moves: number;
  /** In seconds. */
  timeLeft: number;
  /** "stopped": she ran out of time. */
  status: 'ready' | 'playing' | 'paused' | 'stopped' | 'won';
}

export type SlidingStep =
  | { type: 'deal'; board: SlidingBoard; timeLimit: number }
  | { type: 'start' }
  | { type: 'pause' }
  | { type: 'tick' }
  | { type: 'press'; cell: number };

export const dealt = (board: SlidingBoard, timeLimit: number): SlidingGame => ({
  board,
  moves: 0,
  timeLeft: timeLimit,
  status: 'ready',
});

/** After a win the game can be started again: it goes on from the board in order. */
export function playOn(game: SlidingGame, step: SlidingStep): SlidingGame {
  if (step.type === 'deal') return dealt(step.board, step.timeLimit);
  if (step.type === 'start') return { ...game, status: 'playing' };
  if (game.status !== 'playing') return game;
  if (step.type === 'pause') return { ...game, status: 'paused' };
  if (step.type === 'tick') {
    return game.timeLeft > 0 ? { ...game, timeLeft: game.timeLeft - 1 } : { ...game, status: 'stopped' };
  }
  const gap = game.board.indexOf(0);
  if (!getNextdoorBoxes(gap).includes(step.cell)) return game;
  const board = swapBoxes(game.board, gap, step.cell);
  return { ...game, board, moves: game.moves + 1, status: isSolved(board) ? 'won' : 'playing' };
}
