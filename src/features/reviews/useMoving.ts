import { useEffect, useRef, useState } from 'react';

/** A list that has not moved for so long has come to rest. */
const rest = 150;

/** Whether a list is moving. `moved` is told of each of its steps; what the last one asks for is done at rest. */
export function useMoving() {
  const [isMoving, setMoving] = useState(false);
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(resting.current), []);

  const moved = (atRest: () => void) => {
    clearTimeout(resting.current);
    setMoving(true);
    resting.current = setTimeout(() => {
      setMoving(false);
      atRest();
    }, rest);
  };
  return { isMoving, moved };
}
