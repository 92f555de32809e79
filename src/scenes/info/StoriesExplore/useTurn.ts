import { useEffect, useEffectEvent, useState } from 'react';
import type { ViewToken } from 'react-native';

import { useMoving } from '@/features/reviews/useMoving';

const turnLasts = 7000;

/** Which of the cards in view plays: each for a while, and none while she scrolls. */
export function useTurn(isActive: boolean) {
  const [visible, setVisible] = useState<number[]>([]);
  const [turn, setTurn] = useState<number | null>(null);
  const { isMoving, moved } = useMoving();
  // A list keeps the first function that it is given.
  const [seen] = useState(
    () =>
      ({ viewableItems }: { viewableItems: ViewToken[] }) =>
        setVisible(viewableItems.flatMap(({ index }) => index ?? [])),
  );
  const current = turn !== null && visible.includes(turn) ? turn : visible[0];
  const isRunning = isActive && !isMoving && current !== undefined;

  const pass = useEffectEvent(() => setTurn(visible[(visible.indexOf(current!) + 1) % visible.length]!));
  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => pass(), turnLasts);
    return () => clearInterval(timer);
  }, [isRunning]);

  const scrolled = () => moved(() => setTurn(null));

  return { playing: isRunning ? current : undefined, seen, scrolled };
}
