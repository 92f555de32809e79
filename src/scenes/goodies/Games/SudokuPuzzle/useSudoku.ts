import { useState } from 'react';

import {
  generateAnswers,
  getSolvedBoard,
  hintFor,
  shownAtFirst,
  validateInput,
  type SudokuBoard,
} from '@/domain/sudoku';
import { useLater } from '@/lib/useLater';

interface Puzzle {
  /** What stands in each cell, row by row. */
  valMatrix: string[];
  /** The cells whose digit stood already in their row, column or box when it was typed. */
  clashes: number[];
  /** None until a new puzzle has come. */
  answers: SudokuBoard | null;
  errorText?: string;
}

const empty: Puzzle = { valMatrix: Array<string>(81).fill(''), clashes: [], answers: null };

function drawn(): Puzzle {
  const answers = generateAnswers();
  return { valMatrix: shownAtFirst(answers), clashes: [], answers };
}

const getBoard = (valMatrix: string[]): SudokuBoard =>
  valMatrix.map((text) => (text ? parseInt(text, 10) : 0));

export function useSudoku() {
  const [puzzle, setPuzzle] = useState(drawn);
  const later = useLater();

  const onChangeText = (cell: number, text: string) =>
    setPuzzle((before) => {
      const fits = validateInput(getBoard(before.valMatrix), cell, parseInt(text, 10));
      const others = before.clashes.filter((clash) => clash !== cell);
      return {
        ...before,
        valMatrix: before.valMatrix.map((old, place) => (place === cell ? text : old)),
        clashes: fits ? others : [...others, cell],
      };
    });

  const newGame = () => {
    setPuzzle(empty);
    later(400, () => setPuzzle(drawn()));
  };

  const solve = () =>
    setPuzzle((before) => {
      const solved = before.answers ?? getSolvedBoard(getBoard(before.valMatrix));
      return solved
        ? { ...before, valMatrix: solved.map(String), clashes: [] }
        : { ...before, errorText: 'Invalid puzzle. Remove inputs.' };
    });

  /** Gives one digit away. No control asks for it. */
  const getHint = () => {
    const board = getBoard(puzzle.valMatrix);
    const solved = puzzle.answers ?? getSolvedBoard(board);
    const hint = solved && hintFor(board, solved);
    if (hint) onChangeText(hint.cell, String(hint.digit));
  };

  return { ...puzzle, onChangeText, newGame, solve, getHint };
}
