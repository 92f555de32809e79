import { useEffect, useState } from 'react';

class Timers {
  private running = new Set<ReturnType<typeof setTimeout>>();
  private isOver = false;

  start = (milliseconds: number, work: () => unknown) => {
    if (this.isOver) return;
    const timer = setTimeout(() => {
      this.running.delete(timer);
      void work();
    }, milliseconds);
    this.running.add(timer);
  };

  /** Gives the function that ends it. */
  open = () => {
    this.isOver = false;
    return () => {
      this.isOver = true;
      this.running.forEach(clearTimeout);
      this.running.clear();
    };
  };
}

/** Gives `later(milliseconds, work)`; what has not run by the time the screen goes never does. */
export function useLater() {
  const [timers] = useState(() => new Timers());
  useEffect(() => timers.open(), [timers]);
  return timers.start;
}
