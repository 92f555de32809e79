import { useEffect, useState, type ReactNode } from 'react';

import { Fade } from './Fade';

interface Props {
  /** From seen to unseen, in milliseconds. */
  half?: number;
  lasts?: number;
  children: ReactNode;
}

/** Draws the eye to what it holds, for the first quarter of a minute unless told otherwise. */
export function Blinking({ half = 300, lasts = 15_000, children }: Props) {
  const [turns, setTurns] = useState(0);
  useEffect(() => {
    if (turns >= lasts / half) return;
    const timer = setTimeout(() => setTurns(turns + 1), half);
    return () => clearTimeout(timer);
  }, [turns, half, lasts]);
  return (
    <Fade shown={turns % 2 === 0} duration={half}>
      {children}
    </Fade>
  );
}
