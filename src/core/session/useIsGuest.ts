import { useEffect, useState } from 'react';

import { AppKeys } from '@/domain/appKeys';
import { isGuest } from '@/domain/userInfo';
import { LocalStore } from '@/platform/stores';

/** Whether she looks around without an account; null until the phone has told. */
export function useIsGuest(): boolean | null {
  const [guest, setGuest] = useState<boolean | null>(null);
  useEffect(() => {
    LocalStore.get(AppKeys.ISLOG)
      .catch(() => '')
      .then((islog) => setGuest(isGuest(islog)));
  }, []);
  return guest;
}
