import { useEffect, useState } from 'react';

import { LocalStore } from '@/platform/stores';

const usual = 200;
const change = 50;

const keep = (key: string, value: number | boolean) =>
  void LocalStore.set(key, String(value)).catch(() => undefined);

/** `goal` counts at once; `saved` is what the ring shows and what the next visit begins with. */
export function useStepGoal() {
  const [goal, setGoal] = useState(usual);
  const [saved, setSaved] = useState(usual);
  const [isApplied, setApplied] = useState(false);

  const choose = (steps: number) => {
    setGoal(steps);
    keep('recommendationStep', steps);
    if (steps === usual) markApplied(false);
  };
  const markApplied = (applied: boolean) => {
    setApplied(applied);
    keep('isApplied', applied);
  };
  const save = (steps = goal) => {
    choose(steps);
    setSaved(steps);
    keep('stepGoal', steps);
  };

  useEffect(() => {
    const restore = async () => {
      const stored = Number(await LocalStore.get('stepGoal')) || usual;
      const applied = (await LocalStore.get('isApplied')) === 'true';
      setGoal(stored);
      setSaved(stored);
      setApplied(applied && stored !== usual);
      keep('stepGoal', stored);
      keep('recommendationStep', stored);
    };
    restore().catch(() => undefined);
  }, []);

  return {
    goal,
    saved,
    isApplied,
    less: () => choose(goal > usual ? goal - change : goal),
    more: () => choose(goal + change),
    save: () => save(),
    apply: (steps: number) => {
      save(steps);
      markApplied(steps !== usual);
    },
    reset: () => save(usual),
  };
}

export type StepGoal = ReturnType<typeof useStepGoal>;
