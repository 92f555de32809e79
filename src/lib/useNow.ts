import { useEffect, useRef, useState } from 'react';

import { useForeground } from './useForeground';
import { useIsInFront } from './useIsInFront';

/** The time, read anew every so many milliseconds; null: it stands still, as it does on a screen behind another. */
export function useNow(period: number | null): Date {
  const [now, setNow] = useState(() => new Date());
  const isInFront = useIsInFront();
  const hasRested = useRef(false);
  // While the phone slept, the timer did, too.
  useForeground(() => setNow(new Date()), period !== null && isInFront);
  useEffect(() => {
    if (!isInFront) hasRested.current = true;
    if (period === null || !isInFront) return;
    const look = () => setNow(new Date());
    if (hasRested.current) look();
    const timer = setInterval(look, period);
    return () => clearInterval(timer);
  }, [period, isInFront]);
  return now;
}
