/*
 * Picks the hashtag shown in the header from the user's type and durations.
 */
import type { UserInfo } from '@/domain/records/user';

const byDuration: Partial<Record<string, string>> = {
  month_app: '#Monthly',
  three_month_app: '#Quarterly',
  complete_app: '#TillBirth',
};

/** The tag that tells her plan. */
export function planTag(info: Pick<UserInfo, 'user_type' | 'current_app_duration' | 'package_duration'>) {
  if (info.user_type === 'planner') return '#PrepPlan';
  // An empty current duration falls back to the package's; an unlisted one does not, and gives
  // '#ProudParents'.
  return byDuration[info.current_app_duration || info.package_duration || ''] ?? '#ProudParents';
}
