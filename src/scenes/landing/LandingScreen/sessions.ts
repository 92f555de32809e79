import type { DashboardUser } from '@/core/session/useDashboardUser';
import { liveLabel, parseStart } from '@/domain/live';
import { findLive, weeklyClasses, type Kind } from '@/domain/liveClasses';
import type { UserInfo } from '@/domain/records/user';
import { joinClass } from '@/features/classes/joinClass';

export const YOGA_TITLE = 'Daily Live Yoga Class';

/** The first workshop and the classes that the user information tells of, and which of them are live. */
export function sessionsOf(
  { eventDetail = [], liveYogaDetail = [], weeklyExpertDetail }: UserInfo,
  now: Date,
) {
  const workshop = eventDetail[0]?.main_type === 'event' ? eventDetail[0] : undefined;
  const weekly = weeklyClasses({ scheduleList: weeklyExpertDetail });
  return {
    workshop,
    yoga: liveYogaDetail,
    weekly,
    live: {
      workshop: liveLabel(parseStart(workshop?.start_date), workshop?.event_start_time, now),
      yoga: findLive('yoga', liveYogaDetail.slice(0, 1), now, { heldOnly: true }),
      weekly: findLive('weekly', weekly, now, { todayDecides: true }),
    },
  };
}

export type Sessions = ReturnType<typeof sessionsOf>;

/** Joins the live class or opens its schedule. The landing pages ask for no batch, and nothing plays in the app. */
export const openClass = (kind: Kind, user: DashboardUser) =>
  joinClass(kind, sessionsOf(user.info, new Date()).live[kind]?.item ?? null, user, {
    askBatch: false,
    inApp: false,
  });
