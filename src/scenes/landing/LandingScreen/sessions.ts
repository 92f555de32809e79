import type { DashboardUser } from '@/core/session/useDashboardUser';
import { showDay } from '@/domain/day';
import { hoursOf, liveLabel, parseStart } from '@/domain/live';
import { dayOff, findLive, weeklyClasses, type Kind } from '@/domain/liveClasses';
import type { UserInfo } from '@/domain/records/user';
import { hasSeat } from '@/domain/workshops';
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

/** What a card tells of a workshop or a class. */
export interface SessionEntry {
  kind: Kind | 'workshop';
  title: string;
  /** Who holds it. */
  by: string;
  date: string;
  start: string;
  /** From its start to its end. */
  hours: string;
  isLive: boolean;
  /** Says that it is live, or why it isn't held today. */
  badge: string;
  isOff?: boolean;
  isBooked?: boolean;
}

const shownDay = (moment?: string) => showDay(moment, 'DD/MM/YYYY');

/** The workshop, the yoga classes and the weekly classes, in this order. */
export function entriesOf({ workshop, yoga, weekly, live }: Sessions, now: Date): SessionEntry[] {
  const ofClass = (kind: Kind, item: Sessions[Kind][number]) => {
    const label = live[kind]?.item === item ? live[kind].label : '';
    return {
      kind,
      by: item.teacher_name ? `By ${item.teacher_name}` : '',
      start: item.start_time ?? '',
      hours: hoursOf(item.start_time, item.end_time, 'To'),
      isLive: label !== '',
      badge: label,
    };
  };
  const off = dayOff(yoga.slice(0, 1), now);

  return [
    ...(workshop ? [workshop] : []).map((item) => ({
      kind: 'workshop' as const,
      title: item.title ?? '',
      by: 'By Tavomi',
      date: shownDay(item.start_date),
      start: item.event_start_time ?? '',
      hours: hoursOf(item.event_start_time, item.event_end_time, 'To'),
      isLive: live.workshop !== '',
      badge: live.workshop && '⦿ Live Now',
      isBooked: hasSeat(item),
    })),
    ...yoga.map((item, place) => ({
      ...ofClass('yoga', item),
      title: YOGA_TITLE,
      date: shownDay(item.starttime),
      ...(place === 0 && off && { badge: off, isOff: true }),
    })),
    ...weekly.map((item) => ({
      ...ofClass('weekly', item),
      title: item.description ?? '',
      date: shownDay(item.start_date),
    })),
  ];
}

/** The words on a card's button. */
export function actionOf({ kind, isLive, isBooked }: SessionEntry) {
  if (isLive) return 'Click here to join';
  if (kind !== 'workshop') return 'View Class Schedule';
  return isBooked ? 'Seat booked' : 'Book Now';
}

/** A workshop for which she may still choose another time. */
export const canChangeTime = ({ kind, isLive, isBooked }: SessionEntry) =>
  kind === 'workshop' && !isLive && !isBooked;

/**
 * Joins the live class or opens its schedule; the card of a class that isn't live leads to the schedule `only`. The
 * landing pages ask for no batch, and nothing plays in the app.
 */
export function openClass(kind: Kind, user: DashboardUser, only?: 'schedule') {
  const live = only ? null : sessionsOf(user.info, new Date()).live[kind];
  return joinClass(kind, live?.item ?? null, user, { askBatch: false, inApp: false });
}
