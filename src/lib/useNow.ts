import { useEffect, useState } from 'react';

/** The time, read anew every so many milliseconds; null: it stands still. */
export function useNow(period: number | null): Date {
  const [now, setNow] = useState(() => new Date());
  useEffect(() => {
    if (period === null) return;
    const timer = setInterval(() => setNow(new Date()), period);
    return () => clearInterval(timer);
  }, [period]);
  return now;
}
