import { useEffect, useEffectEvent } from 'react';

import { isOnline, onConnectivity } from '@/platform/connectivity';

/** While `isWaiting`: runs when the phone, having been offline, is online again. */
export function useReturnOnline(isWaiting: boolean, work: () => unknown) {
  const isBack = useEffectEvent(work);
  useEffect(() => {
    if (!isWaiting) return;
    let wasOffline = false;
    return onConnectivity((state) => {
      if (isOnline(state) && wasOffline) isBack();
      wasOffline = !isOnline(state);
    });
  }, [isWaiting]);
}
