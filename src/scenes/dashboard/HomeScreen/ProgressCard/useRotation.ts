import { useEffect, useEffectEvent, useState } from 'react';

import { move, useValue } from '@/components/story/motion';

const period = 7000;
const fade = 500;

/** Shows the entries of a list in turn: the position of the current one, and the opacity at which it comes and goes. */
export function useRotation(length: number) {
  const [position, setPosition] = useState(0);
  const opacity = useValue(1);

  const next = useEffectEvent(() =>
    move(opacity, 0, fade).start(({ finished }) => {
      if (!finished) return;
      setPosition((current) => (current + 1) % length);
      move(opacity, 1, fade).start();
    }),
  );

  useEffect(() => {
    const timer = setInterval(() => next(), period);
    return () => {
      clearInterval(timer);
      opacity.stopAnimation();
    };
  }, [opacity]);

  return { position, opacity };
}
