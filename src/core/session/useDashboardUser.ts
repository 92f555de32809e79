import type { UserInfo } from '@/domain/records/user';

import { useGlobal } from '../globalState';
import { useIsGuest } from './useIsGuest';

export interface DashboardUser {
  info: UserInfo;
  isGuest: boolean;
}

/** Whom the dashboard is about, once the server has told of her. */
export function useDashboardUser(): DashboardUser | null {
  const info = useGlobal('userInfo');
  const isGuest = useIsGuest();
  return info && isGuest !== null ? { info, isGuest } : null;
}
