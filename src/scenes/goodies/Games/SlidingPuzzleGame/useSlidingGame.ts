/*
 * Runs one sliding puzzle as reducer state: the returned handlers and a one-second clock send
 * actions to playOn, and the resulting state is spread into what the hook returns. The clock ticks
 * only while the status is 'playing' and the screen has focus. When the status turns to 'won', the
 * moves and the time left are appended to a stored list.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useReducer, useState } from 'react';

import { dealt, getRandomGrid, playOn, timeLimits, type Difficulty } from '@/domain/slidingPuzzle';
import { inTurn } from '@/lib/inTurn';
import { keep } from '@/lib/kept';
import { quietly } from '@/platform/quietly';
import { LocalStore } from '@/platform/stores';

import { drawImageSet } from './imageSets';

/** Appends to the list of all games won, oldest first. A list that can't be read stays as it is. */
const storeResult = (moves: number, time: number) =>
  inTurn('puzzleResults', async () => {
    // With nothing stored, '[]' is parsed instead, so a first win writes a list of one.
    const results: unknown = JSON.parse((await LocalStore.get('puzzleResults')) || '[]');
    if (!Array.isArray(results)) return;
    const result = { moves, time, date: new Date().toISOString() };
    await LocalStore.set('puzzleResults', JSON.stringify([...results, result]));
  });

export function useSlidingGame(difficulty: Difficulty) {
  const timeLimit = timeLimits[difficulty];
  // The initializer runs on mount only; a changed difficulty reaches the game with the next
  // 'deal'.
  const [game, step] = useReducer(playOn, timeLimit, (limit) => dealt(getRandomGrid(), limit));
  const [imageSet] = useState(drawImageSet);
  const { status } = game;
  const isFocused = useIsFocused();

  useEffect(() => {
    void keep('timeLimit', String(timeLimit));
    void keep('selectedImageSet', imageSet);
  }, [timeLimit, imageSet]);

  useEffect(() => {
    if (status !== 'playing' || !isFocused) return;
    const clock = setInterval(() => step({ type: 'tick' }), 1000);
    return () => clearInterval(clock);
  }, [status, isFocused]);

  // Reads the latest moves and timeLeft, so the effect below can depend on status alone.
  const won = useEffectEvent(() => void quietly(() => storeResult(game.moves, game.timeLeft)));
  useEffect(() => {
    if (status === 'won') won();
  }, [status]);

  return {
    ...game,
    imageSet,
    handleBoxPress: (cell: number) => step({ type: 'press', cell }),
    handleStartGame: () => step({ type: 'start' }),
    handlePauseGame: () => step({ type: 'pause' }),
    handleStopGame: () => step({ type: 'deal', board: getRandomGrid(), timeLimit }),
  };
}
