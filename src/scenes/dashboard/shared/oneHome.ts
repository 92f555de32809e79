import { useEffect } from 'react';

import { LiveValue, useLive } from '@/lib/liveValue';

// Two home screens at work would both ask her the same questions and follow the same links.

const other = new LiveValue({ isOpen: false });

/** While this screen is open, the home tab beneath it rests. */
export function useAsOnlyHome() {
  useEffect(() => {
    other.set({ isOpen: true });
    return () => other.set({ isOpen: false });
  }, []);
}

export const useIsHomeTaken = () => useLive(other).isOpen;
