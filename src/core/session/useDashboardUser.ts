import { useEffect, useState } from 'react';

import { AppKeys } from '@/domain/appKeys';
import type { UserInfo } from '@/domain/records/user';
import { isGuest } from '@/domain/userInfo';
import { LocalStore } from '@/platform/stores';

import { useGlobal } from '../globalState';

export interface DashboardUser {
  info: UserInfo;
  isGuest: boolean;
}

/** Whom the dashboard is about, once the home screen has loaded her. */
export function useDashboardUser(): DashboardUser | null {
  const info = useGlobal('allRequiredResponseMain')?.allRequiredResponse.data;
  const [islog, setIslog] = useState<string | null>(null);
  useEffect(() => void LocalStore.get(AppKeys.ISLOG).then(setIslog, () => setIslog('')), []);
  return info && islog !== null ? { info, isGuest: isGuest(islog) } : null;
}
