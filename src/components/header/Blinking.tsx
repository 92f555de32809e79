import { useEffect, useState, type ReactNode } from 'react';

import { Fade } from '@/components/Fade';

const half = 300;
const lasts = 15_000;

/** Draws the eye to what it holds for the first quarter of a minute. */
export function Blinking({ children }: { children: ReactNode }) {
  const [turns, setTurns] = useState(0);
  useEffect(() => {
    if (turns >= lasts / half) return;
    const timer = setTimeout(() => setTurns(turns + 1), half);
    return () => clearTimeout(timer);
  }, [turns]);
  return (
    <Fade shown={turns % 2 === 0} duration={half}>
      {children}
    </Fade>
  );
}
