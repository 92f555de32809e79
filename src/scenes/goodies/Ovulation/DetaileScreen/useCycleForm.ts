/*
 * Holds the cycle form: it loads the stored day and length on mount, filters typing, and on submit
 * checks, saves and then calls `saved`. Each refusal or failure is told by a snackbar and leaves
 * the entered values in place.
 */
import { useEffect, useRef, useState } from 'react';

import { fireSnackbar } from '@/components/overlays/snackbar';
import type { TextInputRef } from '@/components/Text';
import { shortestCycle, typedLength } from '@/domain/cycle';
import type { Day } from '@/domain/day';
import { SOMETHING_WENT_WRONG } from '@/texts/messages';

import { readCycle, saveCycle } from '../cycle';

const tooShort = 'Please enter a valid cycle length (20 or above)';

/** Starts from what is stored; `saved` runs once the entry stands in the history. */
export function useCycleForm(saved: () => void) {
  const [lmp, setLmp] = useState<Day | null>(null);
  const [cycleDay, setCycleDay] = useState('');
  const [isSaving, setIsSaving] = useState(false);
  const lengthInput = useRef<TextInputRef>(null);

  useEffect(() => {
    void readCycle().then((stored) => {
      setLmp(stored.lmp);
      setCycleDay(stored.cycleDay);
      // Focuses the length only when a day is already stored; otherwise the day is still to be
      // chosen.
      if (stored.lmp) lengthInput.current?.focus();
    });
  }, []);

  const handleInputChange = (text: string) => {
    const length = typedLength(text);
    // A refused text isn't stored, so the controlled field keeps its former value.
    if (length === null) fireSnackbar(tooShort);
    else setCycleDay(length);
  };

  const handleCalculatePress = async () => {
    if (!lmp) return fireSnackbar('Please select your LMP date');
    if (!cycleDay) return fireSnackbar('Please enter your cycle length');
    if (Number(cycleDay) < shortestCycle) return fireSnackbar(tooShort);
    if (isSaving) return;
    setIsSaving(true);
    try {
      await saveCycle(lmp, cycleDay);
      saved();
    } catch {
      fireSnackbar(SOMETHING_WENT_WRONG);
    }
    // Reached after success and failure alike, so a failed save can be tried again.
    setIsSaving(false);
  };

  return { lmp, setLmp, cycleDay, isSaving, lengthInput, handleInputChange, handleCalculatePress };
}
