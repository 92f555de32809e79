import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { useScreenView } from '../activity/useScreenView';

/** Loads a tab once, or (`again`) each time it comes to the front. Tells whether she has to wait. */
export function useTab(name: string, again: boolean, load: () => Promise<unknown>): boolean {
  const [isBusy, setBusy] = useState(true);
  const isFocused = useIsFocused();
  const isVisit = !again || isFocused;

  useScreenView(name);

  const start = useEffectEvent(async () => {
    await load();
    setBusy(false);
  });
  useEffect(() => {
    if (!isVisit) return;
    const timer = setTimeout(start, again ? 500 : 0);
    return () => {
      clearTimeout(timer);
      // The next visit begins with waiting.
      setBusy(true);
    };
  }, [isVisit, again]);

  return isBusy;
}
