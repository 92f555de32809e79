/*
 * Keeps the step goal in two stages, the one being chosen and the one saved, and mirrors both on
 * the phone. `choose` changes the first; `save` goes through `choose` and then sets the second.
 */
import { useEffect, useState } from 'react';

import { keep, kept } from '@/lib/kept';
import { quietly } from '@/platform/quietly';
import { LocalStore } from '@/platform/stores';

const usual = 200;
const change = 50;

/** `goal` counts at once; `saved` is what the ring shows and what the next visit begins with. */
export function useStepGoal() {
  const [goal, setGoal] = useState(usual);
  const [saved, setSaved] = useState(usual);
  const [isApplied, setApplied] = useState(false);

  const choose = (steps: number) => {
    setGoal(steps);
    void keep('recommendationStep', String(steps));
    if (steps === usual) markApplied(false);
  };
  const markApplied = (applied: boolean) => {
    setApplied(applied);
    void keep('isApplied', String(applied));
  };
  const save = (steps = goal) => {
    choose(steps);
    setSaved(steps);
    void keep('stepGoal', String(steps));
  };

  useEffect(() => {
    // Text without a number gives NaN and '-5' gives 0; both fall back to 200.
    const restore = async () => {
      // A goal that can't be read just now is not written over.
      const stored = Math.max(parseInt(await LocalStore.get('stepGoal'), 10), 0) || usual;
      const applied = (await kept('isApplied')) === 'true';
      setGoal(stored);
      setSaved(stored);
      setApplied(applied && stored !== usual);
      void keep('stepGoal', String(stored));
      void keep('recommendationStep', String(stored));
    };
    void quietly(restore);
  }, []);

  return {
    goal,
    saved,
    isApplied,
    // From 250 it goes to 200, where `choose` also clears `isApplied`; at 200 it stays.
    less: () => choose(goal > usual ? goal - change : goal),
    more: () => choose(goal + change),
    // Wrapped so that an argument from the caller, such as a press event, isn't taken for the
    // steps.
    save: () => save(),
    apply: (steps: number) => {
      save(steps);
      markApplied(steps !== usual);
    },
    reset: () => save(usual),
  };
}

export type StepGoal = ReturnType<typeof useStepGoal>;
