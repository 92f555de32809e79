import { useEffect, useState } from 'react';

class Timers {
  private running = new Set<ReturnType<typeof setTimeout>>();

  start = (milliseconds: number, work: () => unknown) => {
    const timer = setTimeout(() => {
      this.running.delete(timer);
      void work();
    }, milliseconds);
    this.running.add(timer);
  };

  stop = () => {
    this.running.forEach(clearTimeout);
    this.running.clear();
  };
}

/** Gives `later(milliseconds, work)`; what has not run by the time the screen goes never does. */
export function useLater() {
  const [timers] = useState(() => new Timers());
  useEffect(() => timers.stop, [timers]);
  return timers.start;
}
