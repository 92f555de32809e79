import { twoDigits } from './clock';
import { localDay, readDay } from './day';
import type { LocalNotificationRequest } from './records/localNotification';

const MINUTE = 60_000;
const OPENS_BEFORE_START = 15 * MINUTE;

// The phone's engine would take any two digits for an hour, a minute or a second.
const START =
  /^(\d{4}([-/])\d\d\2\d\d)(?:[T ]((?:[01]\d|2[0-3]):[0-5]\d)(:[0-5]\d)?(?:\.\d+)?(?:(Z)|([+-]\d\d):?(\d\d))?)?$/;

/** A start or an end as the server writes it: in the phone's own time unless the text carries an offset. */
export function parseStart(text: unknown): Date | null {
  const match = typeof text === 'string' ? START.exec(text) : null;
  const day = readDay(match?.[1]);
  if (!match || !day) return null;
  const [time = '00:00', seconds = ':00', utc = '', hours, minutes] = match.slice(3);
  const start = new Date(`${day}T${time}${seconds}${hours ? `${hours}:${minutes}` : utc}`);
  return Number.isNaN(start.getTime()) ? null : start;
}

const openingOf = (start: Date) => new Date(start.getTime() - OPENS_BEFORE_START);

/** Whether a class or workshop opens on the day that the phone shows. */
export const opensToday = (start: Date | null, now: Date): boolean =>
  !!start && localDay(openingOf(start)) === localDay(now);

/** Classes and workshops open 15 minutes before their start and are live until midnight of that day. */
export function livePhase(
  start: Date | null,
  now: Date,
): { phase: 'ahead' | 'live' | 'over'; msToOpen: number } {
  const msToOpen = start ? Math.max(openingOf(start).getTime() - now.getTime(), 0) : 0;
  if (msToOpen > 0) return { phase: 'ahead', msToOpen };
  return { phase: opensToday(start, now) ? 'live' : 'over', msToOpen };
}

/** "• Live at 10:00 AM", from the start on "• Live Now"; "" unless live. */
export function liveLabel(
  start: Date | null,
  shownTime: string | null | undefined,
  now: Date,
  mark: '•' | '⦿' = '•',
): string {
  if (!start || livePhase(start, now).phase !== 'live') return '';
  return now < start ? `${mark} Live at ${shownTime ?? ''}` : `${mark} Live Now`;
}

export function timeParts(ms: number): { days: number; hours: number; minutes: number; seconds: number } {
  const all = Math.max(Math.floor(ms / 1000), 0) || 0;
  return {
    days: Math.floor(all / 86_400),
    hours: Math.floor(all / 3600) % 24,
    minutes: Math.floor(all / 60) % 60,
    seconds: all % 60,
  };
}

/** "01:02:03:04": days, hours, minutes, seconds. */
export const clock = (ms: number): string => Object.values(timeParts(ms)).map(twoDigits).join(':');

/** "01d : 02h : 03m : 04s" */
export function letteredClock(ms: number): string {
  const [days, hours, minutes, seconds] = clock(ms).split(':');
  return `${days}d : ${hours}h : ${minutes}m : ${seconds}s`;
}

/** "1 day : 2 hours : 3 min : 4 sec" */
export function wordedClock(ms: number): string {
  const { days, hours, minutes, seconds } = timeParts(ms);
  return `${days} day : ${hours} hours : ${minutes} min : ${seconds} sec`;
}

/** The reminder of a class or workshop that she can join; `more` comes back with the press beside the rest. */
export function joinReminder(
  { id, date, channelId }: { id: string; date: Date; channelId: 'local_noti_event' | 'local_noti_addons' },
  {
    type,
    title,
    event_link,
    ...more
  }: { type: string; title: string; event_link: string; is_notify?: string },
): LocalNotificationRequest {
  const message = 'Kindly join...!';
  return {
    id,
    date,
    channelId,
    title,
    message,
    bigText: message,
    userInfo: {
      type,
      title,
      description: message,
      short_description: message,
      image_name: '',
      video_url: '',
      event_link,
      ...more,
    },
    allowWhileIdle: true,
    smallIcon: 't_notification',
    priority: 'high',
  };
}

/** "07:00 AM to 08:00 AM", of as much as is known. */
export const hoursOf = (start: string | undefined, end: string | undefined, between: 'to' | 'To' | '-') =>
  [start, end].filter(Boolean).join(` ${between} `);
