import { useEffect, useEffectEvent, useState } from 'react';

import { music } from '@/assets/music';
import { useSound } from '@/lib/useSound';
import { keepAwake } from '@/platform/keepAwake';

const anyPiece = () => music[Math.floor(Math.random() * music.length)]!;

/** Counts the time of a practice up to its length, with quiet music where it has no video of its own. */
export function usePractice({ length, hasMusic }: { length: number; hasMusic: boolean }) {
  const [seconds, setSeconds] = useState(0);
  /** When the counter would have begun without its pauses; null while it stands. */
  const [since, setSince] = useState<number | null>(null);
  const [piece] = useState(anyPiece);
  const sound = useSound(hasMusic ? piece : null, { loop: true });

  const stop = () => {
    setSince(null);
    sound.stop();
  };
  const start = () => {
    setSince(Date.now() - seconds * 1000);
    if (hasMusic) sound.play();
  };

  // Time that passes while the phone sleeps counts as well.
  const tick = useEffectEvent((from: number) => {
    const passed = Math.round((Date.now() - from) / 1000);
    const isOver = length > 0 && passed >= length;
    setSeconds(isOver ? 0 : passed);
    if (isOver) stop();
  });
  useEffect(() => {
    if (since === null) return;
    const timer = setInterval(() => tick(since), 1000);
    const release = keepAwake();
    return () => {
      clearInterval(timer);
      release();
    };
  }, [since]);
  // Behind other apps the phone stops the timer, but the music goes on telling how far it has come.
  const silence = useEffectEvent(sound.stop);
  useEffect(() => {
    if (since !== null && length > 0 && Date.now() >= since + length * 1000) silence();
  }, [since, length, sound.position]);

  return {
    seconds,
    isRunning: since !== null,
    toggle: since === null ? start : stop,
    /** From its first second on; null without music. */
    music: hasMusic && seconds > 0 ? { isOn: sound.isPlaying, toggle: sound.toggle } : null,
  };
}
