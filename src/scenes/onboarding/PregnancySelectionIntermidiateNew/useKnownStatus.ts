import { useEffect, useEffectEvent } from 'react';

import { loadUserInfo } from '@/core/session/session';
import type { Status } from '@/domain/pregnancy';
import { isOnline, onConnectivity } from '@/platform/connectivity';

async function knownStatus(): Promise<Status | null> {
  const info = await loadUserInfo({ memory: 'no', endsOn: [] });
  const type = typeof info === 'object' && info.status === 200 ? info.data?.user_type : undefined;
  return type === 'pregnant' || type === 'planner' ? type : null;
}

/** Asks the server once, as soon as there is a connection, for the status that an account has already. */
export function useKnownStatus(hasAccount: boolean, onKnown: (status: Status) => void) {
  const known = useEffectEvent(onKnown);

  useEffect(() => {
    if (!hasAccount) return;
    let asked = false;
    let shown = true;
    const stop = onConnectivity((now) => {
      if (asked || !isOnline(now)) return;
      asked = true;
      void knownStatus().then((status) => status && shown && known(status));
    });
    return () => {
      shown = false;
      stop();
    };
  }, [hasAccount]);
}
