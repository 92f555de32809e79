import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { localDay } from '@/domain/day';

import { useForeground } from './useForeground';

/** The focus that comes with the opening is no return. */
const reloadAfter = 400;

/** Loads when the screen opens, and anew whenever she comes back to it. */
export function useReloadOnFocus(load: () => void) {
  const isFocused = useIsFocused();
  const loadedAt = useRef(0);
  const reload = () => {
    if (Math.abs(Date.now() - loadedAt.current) < reloadAfter) return;
    loadedAt.current = Date.now();
    load();
  };
  const focused = useEffectEvent(reload);
  useEffect(() => {
    if (isFocused) focused();
  }, [isFocused]);
  // Left open overnight, the page shows yesterday.
  useForeground(() => {
    if (localDay(new Date(loadedAt.current)) !== localDay(new Date())) reload();
  }, isFocused);
}
