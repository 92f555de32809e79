import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

interface Pace {
  /** From one entry's coming to the next one's, in milliseconds. */
  period: number;
  /** Of an entry's coming and of its going. */
  fade: number;
  /** The first entry comes like the others; otherwise it stands from the start, for a whole period. */
  fadesIn?: boolean;
  /** The entry that is shown stays. */
  rests?: boolean;
}

/**
 * The position in a list whose entries are shown in turn; while the current one fades away, `isShown` is false.
 * Nothing turns on a screen that is not in front.
 */
export function useRotation(length: number, { period, fade, fadesIn, rests }: Pace) {
  // Odd steps show an entry, the even ones between them let it go.
  const [step, setStep] = useState(fadesIn ? 0 : 1);
  const isShown = step % 2 === 1;
  const isInFront = useIsFocused();
  const stays = isShown && (rests || !isInFront);
  const shownFor = step === 1 && !fadesIn ? period : period - fade;
  const wait = step === 0 ? 0 : isShown ? shownFor : fade;

  useEffect(() => {
    if (stays) return;
    const timer = setTimeout(() => setStep(step + 1), wait);
    return () => clearTimeout(timer);
  }, [step, stays, wait]);

  return { position: Math.floor(Math.max(step - 1, 0) / 2) % (length || 1), isShown };
}
