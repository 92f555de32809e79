import { useEffect, useState } from 'react';

import { useGlobal } from '@/core/globalState';
import type { DashboardUser } from '@/core/session/useDashboardUser';
import { useIsGuest } from '@/core/session/useIsGuest';
import { AppKeys } from '@/domain/appKeys';
import type { Kind } from '@/domain/liveClasses';
import type { UserInfo } from '@/domain/records/user';
import { TokenStore } from '@/platform/stores';

const recordKeys = { yoga: AppKeys.YOGA_LIVE, weekly: AppKeys.WEEKLY_LIVE };

async function readRecord(kind: Kind): Promise<UserInfo> {
  try {
    return JSON.parse(await TokenStore.get(recordKeys[kind])) ?? {};
  } catch {
    return {};
  }
}

/** Whom a class screen is about: what its opener has left for it, and over that what the dashboard knows by now. */
export function useClassUser(kind: Kind, params?: UserInfo): DashboardUser | null {
  const info = useGlobal('userInfo');
  const isGuest = useIsGuest();
  const [left, setLeft] = useState<UserInfo | null>(null);
  useEffect(() => void readRecord(kind).then(setLeft), [kind]);
  return left && isGuest !== null ? { info: { ...left, ...info, ...params }, isGuest } : null;
}
