import dayjs from 'dayjs';

import { hoursMinutesSeconds } from './clock';
import { addDays, type Day, localDay, readDay } from './day';
import { joinReminder, livePhase, opensToday, parseStart } from './live';
import type { EventSlot, MaybeRecordedEvent, WorkshopEvent } from './records/classes';
import type { LocalNotificationRequest } from './records/localNotification';

const startOf = (e: WorkshopEvent) => parseStart(e.start_date);
const startMs = (e: WorkshopEvent) => Number(startOf(e));
const soonest = (events: WorkshopEvent[]): WorkshopEvent | null =>
  events.filter(startOf).sort((a, b) => startMs(a) - startMs(b))[0] ?? null;

/** A workshop in which she holds a seat; also tells it of the data of a pending reminder. */
export const hasSeat = (e: Pick<WorkshopEvent, 'is_notify'>): boolean => Number(e.is_notify) > 0;

/** Her slot of the recorded workshop, once she has booked one. */
export function bookedSlot(r: MaybeRecordedEvent | undefined): EventSlot | null {
  const slot = r?.user_slot_detail;
  return slot?.event_start_time ? slot : null;
}

export function recordedPhase(
  r: MaybeRecordedEvent | undefined,
  now: Date,
): { phase: 'none' | 'unbooked' | 'waiting' | 'running'; msLeft: number } {
  const slot = bookedSlot(r);
  if (!slot) return { phase: r ? 'unbooked' : 'none', msLeft: 0 };
  const msTo = (text?: string) => Math.max((parseStart(text)?.getTime() ?? 0) - now.getTime(), 0);
  return msTo(slot.start_date) > 0
    ? { phase: 'waiting', msLeft: msTo(slot.start_date) }
    : { phase: 'running', msLeft: msTo(slot.end_date) };
}

const atSecond10 = (date: Date) => new Date(new Date(date).setSeconds(10, 0));

/** "10": the workshop she joins next, today only. One for a seat yields only to another seat's. */
function workshopReminder(
  events: WorkshopEvent[],
  now: Date,
  seatPending: boolean,
): LocalNotificationRequest | null {
  const ahead = events.filter(
    (e) => livePhase(startOf(e), now).phase === 'ahead' && opensToday(startOf(e), now),
  );
  const event = soonest(ahead.filter(hasSeat)) ?? (seatPending ? null : ahead.at(-1));
  if (!event) return null;
  return joinReminder(
    {
      id: '10',
      date: atSecond10(new Date(now.getTime() + livePhase(startOf(event), now).msToOpen)),
      channelId: 'local_noti_event',
    },
    {
      type: 'event_join',
      title: event.title ?? '',
      event_link: event.event_link ?? '',
      is_notify: hasSeat(event) ? '1' : '0',
    },
  );
}

/** "15": her slot of the recorded workshop. Moved to a later day, it no longer starts today. */
function slotReminder(
  r: MaybeRecordedEvent | undefined,
  now: Date,
): LocalNotificationRequest | 'moved' | null {
  const start = parseStart(bookedSlot(r)?.start_date);
  if (!start || start <= now) return null;
  if (localDay(start) !== localDay(now)) return 'moved';
  return joinReminder(
    { id: '15', date: atSecond10(start), channelId: 'local_noti_addons' },
    {
      type: 'recorded_join_free',
      title: 'Dodador workshop will be live anytime, Get ready',
      event_link: r?.recorded_link_1 ?? '',
    },
  );
}

/**
 * The reminders to renew after each schedule; what is neither set nor cancelled stays as it is.
 * `seatPending`: the pending "10" is for a seat, which `hasSeat` reads from its data.
 */
export function reminders(
  events: WorkshopEvent[],
  r: MaybeRecordedEvent | undefined,
  now: Date,
  seatPending: boolean,
): { set: LocalNotificationRequest[]; cancel: string[] } {
  const slot = slotReminder(r, now);
  const set = [workshopReminder(events, now, seatPending), slot === 'moved' ? null : slot];
  return { set: set.filter((request) => request !== null), cancel: slot === 'moved' ? ['15'] : [] };
}

export interface DayChip {
  id: number;
  day: Day;
  dayName: string;
  dayDuration: 'Today' | 'Tomorrow' | '';
}

const weekday = (day: Day) => dayjs(`${day}T12:00:00`).format('dddd');

const chipsOf = (days: Day[], today: Day): DayChip[] =>
  days.map((day, i) => ({
    id: i + 1,
    day,
    dayName: weekday(day),
    dayDuration: day === today ? 'Today' : day === addDays(today, 1) ? 'Tomorrow' : '',
  }));

/** The days on which the recorded workshop can be booked: today and the next two. */
export const slotChips = (today: Day): DayChip[] =>
  chipsOf([today, addDays(today, 1), addDays(today, 2)], today);

/** The days offered above the workshops: today, tomorrow and the next Sunday, as far as they have any, each once. */
export function dayChips(events: WorkshopEvent[], now: Date): DayChip[] {
  const today = localDay(now);
  const days = events
    .flatMap((e) => startOf(e) ?? [])
    .map(localDay)
    .sort();
  const sunday = days.find((day) => day >= today && weekday(day) === 'Sunday');
  const offered = [...new Set([today, addDays(today, 1), sunday ?? today])].filter((day) =>
    days.includes(day),
  );
  return chipsOf(offered, today);
}

const dayOfEvent = (e: WorkshopEvent) => readDay(e.event_start_date) ?? readDay(e.start_date);

/** The day whose workshops stand for the chosen one: itself, else the next with any, else the first. */
export function shownDay(events: WorkshopEvent[], day: Day): Day | null {
  const days = events.flatMap((e) => dayOfEvent(e) ?? []).sort();
  return days.find((d) => d >= day) ?? days[0] ?? null;
}

export function eventsOfDay(events: WorkshopEvent[], day: Day): WorkshopEvent[] {
  const shown = shownDay(events, day);
  return shown ? events.filter((e) => dayOfEvent(e) === shown) : [];
}

/** The booked workshop that the Learn tab counts down to: the next one, else the earliest of the past. */
export function bookedMasterclass(events: WorkshopEvent[], now: Date): WorkshopEvent | null {
  const booked = events.filter(hasSeat);
  return soonest(booked.filter((e) => startMs(e) >= now.getTime())) ?? soonest(booked);
}

/** "01:02:05"; hours run on beyond a day. */
export const watchedTime = (ms: number): string => hoursMinutesSeconds(ms / 1000);

/** The number of "moms joining today" for the next visit; `stored` is that of the last one. */
export function nextJoinedMoms(stored: string | null): number {
  const next = stored ? parseInt(stored, 10) + 1 : 51;
  return next <= 95 ? next : 50;
}
