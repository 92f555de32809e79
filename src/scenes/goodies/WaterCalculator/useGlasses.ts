/*
 * Keeps the glasses, the target, the last reset and the last celebrated target in storage, and
 * derives the rest from them. evaluateDay decides what has to change, and evaluate writes only the
 * fields it returns. That happens when the app comes to the foreground and after relevant changes,
 * but not before all four values are loaded. Pouring and celebrating are plain state and are gone
 * when the screen closes.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { fireSnackbar } from '@/components/overlays/snackbar';
import { ToolKeys } from '@/features/tools/toolStore';
import { usePersistenceState } from '@/features/tools/usePersistenceState';
import { useForeground } from '@/lib/useForeground';

import { evaluateDay } from './evaluateDay';
import { GoodiesConfig } from '../shared/goodiesConfig';

const { MIN_WATER_GLASS_LIMIT, MAX_WATER_GLASS_LIMIT } = GoodiesConfig;
/**
 * Both limits are themselves allowed, as in the buttons that change the target.
 */
const isTarget = (glasses: number) => glasses >= MIN_WATER_GLASS_LIMIT && glasses <= MAX_WATER_GLASS_LIMIT;
/**
 * In milliseconds; after this the still picture returns.
 */
const animationLasts = 4500;

/** The glasses of the day, their target, and what is shown when one of them changes. */
export function useGlasses() {
  const [target, setTarget, , hasTarget] = usePersistenceState(ToolKeys.WATER_TARGET, 8, 'number', isTarget);
  const [count, setCount, , hasCount] = usePersistenceState(
    ToolKeys.WATER_TARGET_COMPLETED,
    0,
    'number',
    (glasses) => glasses >= 0,
  );
  const [lastReset, setLastReset, , hasReset] = usePersistenceState(ToolKeys.WATER_RESET_TOKEN, 0, 'number');
  const [celebrated, setCelebrated, , hasCelebrated] = usePersistenceState(
    ToolKeys.RIBBON_WATER_TARGET,
    8,
    'number',
  );
  const isLoaded = hasTarget && hasCount && hasReset && hasCelebrated;
  const isReached = target === count;

  const [isCelebrating, setCelebrating] = useState(false);
  // An absent field means no change, so it is compared with undefined: a count of 0 is a real
  // reset and must be stored.
  const evaluate = () => {
    const change = evaluateDay({ target, count, lastReset, celebrated }, new Date());
    if (change.count !== undefined) setCount(change.count);
    if (change.lastReset !== undefined) setLastReset(change.lastReset);
    if (change.celebrated === undefined) return;
    setCelebrated(change.celebrated);
    setCelebrating(true);
  };
  useForeground(evaluate, isLoaded);
  // Lets the effect below call the latest evaluate without listing it as a dependency, which would
  // restart the effect on every render.
  const settle = useEffectEvent(evaluate);
  // It listens to isReached, not to count, so a glass matters only when it reaches or leaves the
  // target. Its own writes run it again, and it comes to rest once evaluateDay returns nothing to
  // change.
  useEffect(() => {
    if (!isLoaded) return;
    const timer = setTimeout(() => settle(), 0);
    return () => clearTimeout(timer);
  }, [isLoaded, target, isReached, lastReset, celebrated]);

  /** The glass that is being filled or emptied; each press begins a new one. */
  const [pouring, setPouring] = useState<{ isIncreasing: boolean; press: number } | null>(null);
  const presses = useRef(0);
  // A new press replaces pouring, which clears the old timer and gives the new glass its full
  // time.
  useEffect(() => {
    if (!pouring) return;
    const timer = setTimeout(() => setPouring(null), animationLasts);
    return () => clearTimeout(timer);
  }, [pouring]);
  const pour = (glasses: 1 | -1) => {
    setPouring({ isIncreasing: glasses > 0, press: ++presses.current });
    setCount((now) => now + glasses);
  };

  return {
    isLoaded,
    target,
    count,
    remaining: target - count,
    isReached,
    pouring,
    isCelebrating,
    endCelebration: () => setCelebrating(false),
    increaseDrinkCount: () => (count < target ? pour(1) : fireSnackbar('You can not drink more than target')),
    decreaseDrinkCount: () => (count > 0 ? pour(-1) : fireSnackbar('You can not drink less than 0')),
    increaseTarget: () =>
      target < MAX_WATER_GLASS_LIMIT
        ? setTarget(target + 1)
        : fireSnackbar(`${MAX_WATER_GLASS_LIMIT} glasses are plenty for a day`),
    decreaseTarget: () =>
      target > MIN_WATER_GLASS_LIMIT
        ? setTarget(target - 1)
        : fireSnackbar(`Please drink at least ${MIN_WATER_GLASS_LIMIT} glasses a day`),
  };
}
