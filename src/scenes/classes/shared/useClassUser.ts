import { useEffect, useState } from 'react';

import { useGlobal } from '@/core/globalState';
import type { DashboardUser } from '@/core/session/useDashboardUser';
import { AppKeys } from '@/domain/appKeys';
import type { Kind } from '@/domain/liveClasses';
import type { UserInfo } from '@/domain/records/user';
import { isGuest } from '@/domain/userInfo';
import { LocalStore, TokenStore } from '@/platform/stores';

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
  const info = useGlobal('allRequiredResponseMain')?.allRequiredResponse.data;
  const [opening, setOpening] = useState<DashboardUser | null>(null);
  useEffect(() => {
    const islog = LocalStore.get(AppKeys.ISLOG).catch(() => '');
    void Promise.all([readRecord(kind), islog]).then(([record, log]) =>
      setOpening({ info: record, isGuest: isGuest(log) }),
    );
  }, [kind]);
  return opening && { ...opening, info: { ...opening.info, ...info, ...params } };
}
