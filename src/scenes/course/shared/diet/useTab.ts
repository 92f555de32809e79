import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { analyticsForScreen } from '@/core/analytics';
import { osName } from '@/platform/device';

/** Loads a tab once, or (`again`) each time it comes to the front. Tells whether she has to wait. */
export function useTab(name: string, again: boolean, load: () => Promise<unknown>): boolean {
  const [isBusy, setBusy] = useState(true);
  const isFocused = useIsFocused();
  const isVisit = !again || isFocused;

  useEffect(() => void analyticsForScreen(name, name, osName), [name]);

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
