/*
 * Each change of the remaining seconds arms one one-second timeout, and the cleanup clears it on
 * unmount or before the next one.
 */
import { useEffect, useEffectEvent, useState } from 'react';

/** Counts the seconds down to 0, where `onEnd` runs. */
export function useCountdown(seconds: number, onEnd: () => void): number {
  const [left, setLeft] = useState(seconds);
  const end = useEffectEvent(onEnd);

  useEffect(() => {
    if (left === 0) return end();
    const timer = setTimeout(() => setLeft(left - 1), 1000);
    return () => clearTimeout(timer);
  }, [left]);

  return left;
}
