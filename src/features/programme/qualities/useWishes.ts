import { useState } from 'react';

import { useLater } from '@/lib/useLater';
import { useSound } from '@/lib/useSound';

import { FULL } from './ring';

const bell: number = require('@/assets/sounds/bell_sound_quality.wav');

/** What she has picked, and how the screen is glad with her: at every tap, and most of all at the fourth wish. */
export function useWishes<Pick>(saved: Pick[]) {
  const [own, setOwn] = useState<{ picks: Pick[]; taps: number; isHappy: boolean } | null>(null);
  const [isCelebrating, setCelebrating] = useState(false);
  const sound = useSound(bell);
  const later = useLater();
  const { picks, taps, isHappy } = own ?? { picks: saved, taps: 0, isHappy: false };

  const toggleSelection = (pick: Pick) => {
    const isPick = !picks.includes(pick);
    const next = isPick ? [...picks, pick] : picks.filter((each) => each !== pick);
    setOwn({ picks: next, taps: taps + 1, isHappy: isPick });
    if (next.length !== FULL) return;
    setCelebrating(true);
    sound.play();
    later(1000, () => setCelebrating(false));
  };

  return { picks, taps, isHappy, isCelebrating, toggleSelection };
}
