import { useEffect, useState } from 'react';

import { AppKeys } from '@/domain/appKeys';
import { isGuest } from '@/domain/userInfo';
import { kept } from '@/lib/kept';

/** Whether she looks around without an account; null until the phone has told. */
export function useIsGuest(): boolean | null {
  const [guest, setGuest] = useState<boolean | null>(null);
  useEffect(() => void kept(AppKeys.ISLOG).then((islog) => setGuest(isGuest(islog))), []);
  return guest;
}
