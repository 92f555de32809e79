import { useEffect, useState } from 'react';

import { nextJoinedMoms } from '@/domain/workshops';
import { keep, kept } from '@/lib/kept';

/** How many moms join today, kept under a key of the screen's own: one more at each opening, half a second after it. */
export function useJoinedMoms(key: '@my_value' | '@my_value_onboard'): number {
  const [joinedMom, setJoinedMom] = useState(50);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let wanted = true;
    void kept(key).then((stored) => {
      if (!wanted) return;
      setJoinedMom(parseInt(stored, 10) || 50);
      timer = setTimeout(() => {
        const next = nextJoinedMoms(stored);
        setJoinedMom(next);
        void keep(key, String(next));
      }, 500);
    });
    return () => {
      wanted = false;
      clearTimeout(timer);
    };
  }, [key]);

  return joinedMom;
}
