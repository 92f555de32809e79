import { useEffect, useState, type ReactNode } from 'react';

import { Repeating } from './Repeating';

interface Props {
  /** From seen to unseen, in milliseconds. */
  half?: number;
  lasts?: number;
  children: ReactNode;
}

/** Draws the eye to what it holds, for the first quarter of a minute unless told otherwise. */
export function Blinking({ half = 300, lasts = 15_000, children }: Props) {
  const [isOver, setOver] = useState(false);
  useEffect(() => {
    if (lasts === Infinity) return;
    const timer = setTimeout(() => setOver(true), lasts);
    return () => clearTimeout(timer);
  }, [lasts]);
  return (
    <Repeating duration={2 * half} opacity={[1, 0, 1]} isOn={!isOver}>
      {children}
    </Repeating>
  );
}
