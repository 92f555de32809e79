import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

/** The focus that comes with the opening is no return. */
const reloadAfter = 400;

/** Loads when the screen opens, and anew whenever she comes back to it. */
export function useReloadOnFocus(load: () => void) {
  const isFocused = useIsFocused();
  const loadedAt = useRef(0);
  const focused = useEffectEvent(() => {
    if (Date.now() - loadedAt.current < reloadAfter) return;
    loadedAt.current = Date.now();
    load();
  });
  useEffect(() => {
    if (isFocused) focused();
  }, [isFocused]);
}
