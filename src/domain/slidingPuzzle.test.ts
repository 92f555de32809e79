/*
 * Checks the puzzle's rules by dealing random boards and by running lists of steps through the
 * reducer. Each case of the table starts from a newly dealt game, so no state passes from one case
 * to the next.
 */
import { dealt, getRandomGrid, isSolved, playOn, type SlidingStep } from './slidingPuzzle';

/**
 * The gap is in cell 14, so a press on cell 15 wins in one move.
 */
const nearlyDone = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 0, 15];
const after = (steps: SlidingStep[], board = nearlyDone, timeLimit = 2) =>
  steps.reduce(playOn, dealt(board, timeLimit));
const press = (cell: number): SlidingStep => ({ type: 'press', cell });
const start: SlidingStep = { type: 'start' };
const tick: SlidingStep = { type: 'tick' };

test('a dealt board has every tile, is out of order and can be solved', () => {
  for (let round = 0; round < 50; round++) {
    const board = getRandomGrid();
    expect([...board].sort((a, b) => a - b)).toEqual(Array.from({ length: 16 }, (_, tile) => tile));
    expect(isSolved(board)).toBe(false);
    // Counts the pairs of tiles in the wrong order. A slide along a row leaves the count alone;
    // one up or down passes three tiles and shifts the gap by a row, so count plus gap row stays
    // odd or even. On the board in order it is 0 + 3, hence odd.
    const pairs = board.flatMap((tile, i) => board.slice(i + 1).filter((later) => later && later < tile));
    const gapRow = Math.floor(board.indexOf(0) / 4);
    expect((pairs.length + gapRow) % 2).toBe(1);
  }
});

// Presses on 10 and 11 bring the gap to the end of its row, so cell 12 is refused and the moves
// stay at 2.
test.each([
  ['nothing moves before the start', [press(15)], { status: 'ready', moves: 0, board: nearlyDone }],
  ['only a tile beside the gap moves', [start, press(12), press(9)], { moves: 0, board: nearlyDone }],
  ['a row does not go on in the next one', [start, press(10), press(11), press(12)], { moves: 2 }],
  ['the last tile wins and stops the clock', [start, tick, press(15), tick], { status: 'won', timeLeft: 1 }],
  [
    'nothing moves in a pause, and its time is kept',
    [start, tick, { type: 'pause' }, tick, press(15)],
    { timeLeft: 1, moves: 0 },
  ],
  ['at 0 she has one more second', [start, tick, tick], { status: 'playing', timeLeft: 0 }],
  ['then the time is up', [start, tick, tick, tick], { status: 'stopped', timeLeft: 0 }],
  [
    'after a win she can play on',
    [start, press(15), start, press(14), press(15)],
    { status: 'won', moves: 3 },
  ],
] satisfies [string, SlidingStep[], object][])('%s', (_name, steps, expected) => {
  expect(after(steps)).toMatchObject(expected);
});
