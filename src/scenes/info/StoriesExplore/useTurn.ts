import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ViewToken } from 'react-native';

const turnLasts = 7000;
/** A list that has not moved for so long has come to rest. */
const rest = 150;

/** Which of the cards in view plays: each for a while, and none while she scrolls. */
export function useTurn(isActive: boolean) {
  const [visible, setVisible] = useState<number[]>([]);
  const [turn, setTurn] = useState<number | null>(null);
  const [isMoving, setMoving] = useState(false);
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

  const resting = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(resting.current), []);
  const scrolled = () => {
    clearTimeout(resting.current);
    setMoving(true);
    setTurn(null);
    resting.current = setTimeout(() => setMoving(false), rest);
  };

  return { playing: isRunning ? current : undefined, seen, scrolled };
}
