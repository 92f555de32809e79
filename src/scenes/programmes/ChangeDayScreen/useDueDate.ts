import { useEffect, useState } from 'react';

import { fireSnackbar } from '@/components/overlays/snackbar';
import { AppKeys } from '@/domain/appKeys';
import { showDay, type Day } from '@/domain/day';
import { kept } from '@/lib/kept';
import { LocalStore } from '@/platform/stores';
import { vibrate } from '@/platform/vibration';
import { SOMETHING_WENT_WRONG } from '@/texts/messages';

/** The due date that she has noted; it stays on the phone. */
export function useDueDate() {
  const [edd_label, setEddLabel] = useState('');
  useEffect(() => void kept(AppKeys.edd_date).then(setEddLabel), []);

  const note = (day: Day) => {
    const next = showDay(day, 'DD-MM-YYYY');
    const done = edd_label ? 'updated' : 'added';
    vibrate();
    setEddLabel(next);
    void LocalStore.set(AppKeys.edd_date, next).then(
      // It is true also once she has left the screen.
      () => setTimeout(() => fireSnackbar(`EDD ${done} successfully...`), 800),
      () => {
        setEddLabel(edd_label);
        fireSnackbar(SOMETHING_WENT_WRONG);
      },
    );
  };
  return { edd_label, note };
}
