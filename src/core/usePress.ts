import { useRef, useState } from 'react';

import { whenOnline } from './whenOnline';

/** What a press starts: only online, not twice at once, and `busy` while it runs. */
export function usePress(ifOffline?: () => void) {
  const [busy, setBusy] = useState(false);
  const running = useRef(false);

  async function press<Result>(work: () => Promise<Result>): Promise<Result | undefined> {
    if (running.current) return undefined;
    running.current = true;
    const begin = () => {
      setBusy(true);
      return work();
    };
    return whenOnline(begin, ifOffline).finally(() => {
      running.current = false;
      setBusy(false);
    });
  }

  return { busy, press };
}
