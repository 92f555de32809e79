import { useEffect, useState } from 'react';

const period = 7000;
export const fade = 500;

/** The position in a list whose entries are shown in turn; while the current one fades away, `isShown` is false. */
export function useRotation(length: number) {
  const [position, setPosition] = useState(0);
  const [isShown, setShown] = useState(true);

  useEffect(() => {
    const timer = setInterval(() => setShown(false), period);
    return () => clearInterval(timer);
  }, []);

  useEffect(() => {
    if (isShown) return;
    const timer = setTimeout(() => {
      setPosition((current) => (current + 1) % length);
      setShown(true);
    }, fade);
    return () => clearTimeout(timer);
  }, [isShown, length]);

  return { position, isShown };
}
