import { useEffect } from 'react';

import { move, swing, useValue } from '@/components/story/motion';

/** Draws the eye for the first quarter of a minute: an opacity that comes and goes. */
export function useBlinking() {
  const fadeAnim = useValue(1);
  useEffect(() => {
    const blinking = swing(fadeAnim, 1, 0, 300);
    blinking.start();
    const timer = setTimeout(() => {
      blinking.stop();
      move(fadeAnim, 1, 100).start();
    }, 15_000);
    return () => {
      clearTimeout(timer);
      blinking.stop();
    };
  }, [fadeAnim]);
  return fadeAnim;
}
