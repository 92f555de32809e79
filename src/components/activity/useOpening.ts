/*
 * Starts out true and turns false 500 ms after mounting; an earlier unmount cancels the timer.
 */
import { useEffect, useState } from 'react';

const lasts = 500;

/** True while a screen slides in. */
export function useOpening() {
  const [isOpening, setOpening] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setOpening(false), lasts);
    return () => clearTimeout(timer);
  }, []);
  return isOpening;
}
