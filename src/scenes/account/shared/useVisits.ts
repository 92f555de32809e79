import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Loads a moment after the page has opened, and again each time she comes back to it. */
export function useVisits(wait: number, load: () => unknown) {
  const isFocused = useIsFocused();
  const start = useEffectEvent(load);
  useEffect(() => {
    if (!isFocused) return;
    const timer = setTimeout(() => void start(), wait);
    return () => clearTimeout(timer);
  }, [isFocused, wait]);
}
