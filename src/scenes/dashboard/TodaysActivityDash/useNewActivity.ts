import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { SharedKeys } from '@/domain/appKeys';
import type { Num } from '@/domain/records/envelope';
import { LocalStore } from '@/platform/stores';

/** Whether she has yet to open an activity of her day; asked again whenever the page shows. */
export function useNewActivity(ownDay: Num | undefined) {
  const isFocused = useIsFocused();
  const [isNew, setNew] = useState(false);

  useEffect(() => {
    if (!isFocused || ownDay === undefined) return;
    let isCurrent = true;
    LocalStore.get(`${SharedKeys.newactivity}${ownDay}`).then(
      (mark) => isCurrent && setNew(!mark),
      () => undefined,
    );
    return () => {
      isCurrent = false;
    };
  }, [isFocused, ownDay]);

  return isNew;
}
