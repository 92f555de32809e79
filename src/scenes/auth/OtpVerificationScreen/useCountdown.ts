import { useEffect, useState } from 'react';

/** A text message may take its time. */
const waitFor = (dial: string) => (dial === '91' ? 180 : 60);

/** Seconds until another code may be asked for; the last one is not waited for. */
export function useCountdown() {
  const [endsAt, setEndsAt] = useState(0);
  const [now, setNow] = useState(0);
  const left = Math.ceil((endsAt - now) / 1000);
  const timer = left > 1 ? left : 0;
  const isRunning = timer > 0;

  useEffect(() => {
    if (!isRunning) return;
    const interval = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(interval);
  }, [isRunning, endsAt]);

  const restart = (dial: string) => {
    setNow(Date.now());
    setEndsAt(Date.now() + waitFor(dial) * 1000);
  };
  return { timer, restart };
}
