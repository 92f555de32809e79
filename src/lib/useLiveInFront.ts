import { useSyncExternalStore } from 'react';

import type { LiveValue } from './liveValue';
import { useIsInFront } from './useIsInFront';

const unheard = () => () => undefined;

/** For a value that ticks: a screen behind another isn't drawn for it, and catches up when it is back. */
export const useLiveInFront = <T extends object>(live: LiveValue<T>): T =>
  useSyncExternalStore(useIsInFront() ? live.subscribe : unheard, live.get);
