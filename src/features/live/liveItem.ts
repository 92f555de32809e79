import type { DashboardUser } from '@/core/session/useDashboardUser';
import type { Kind } from '@/domain/liveClasses';
import type { LiveSessionItem } from '@/domain/records/classes';
import { joinClass } from '@/features/classes/joinClass';
import { joinWorkshop } from '@/features/workshops/joinWorkshop';

const kinds: Partial<Record<LiveSessionItem['main_type'], Kind>> = {
  live_yoga_class: 'yoga',
  live_weekly_class: 'weekly',
};

/** Which live class it is; nothing for a workshop. */
export const kindOf = (item: LiveSessionItem): Kind | undefined => kinds[item.main_type];

export function titleOf(item: LiveSessionItem, userType?: string) {
  if (item.main_type === 'live_weekly_class') return item.description;
  if (item.main_type !== 'live_yoga_class') return item.title;
  return userType === 'planner' ? 'Pre-pregnancy yoga class' : 'Pregnancy yoga class';
}

/** Takes her into what is live; a guest who has to sign in first is brought back to `parentScreen`. */
export function joinLive(item: LiveSessionItem, user: DashboardUser, parentScreen: string) {
  const kind = kindOf(item);
  return kind
    ? joinClass(kind, item, user, { askBatch: false, askGuest: false })
    : joinWorkshop(item, user, parentScreen);
}
