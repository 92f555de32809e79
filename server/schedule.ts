/*
 * Works out the timetables of yoga classes, expert classes and workshops for one user. The usual
 * times come from the batches and the content; entries in user.starts can replace the first one of
 * each kind. Times are handled as local text with date and clock in fixed places, so comparing two
 * texts compares the moments. Only yogaGroups changes the user: through nextYoga it stores the
 * start of the next class, which later calls then keep showing.
 */
import { addDays } from '@/domain/day';
import type { Language } from '@/domain/language';
import type {
  EventSlot,
  RecordedEvent,
  WeeklyClassItem,
  WeeklyGroup,
  WorkshopEvent,
  YogaClassItem,
  YogaGroup,
} from '@/domain/records/classes';

import { page, portrait, scene, video } from './addresses';
import {
  EXPERT_TOPICS,
  RECORDED_WORKSHOP,
  WEEKLY_BATCHES,
  WORKSHOPS,
  YOGA_BATCHES,
  type Teacher,
  type YogaBatch,
} from './content/classes';
import { html, read } from './content/words';
import { addMinutes, localDate, localTime, shownTime } from './time';
import type { User } from './user';

const MINUTE = 60_000;
const SOON = 8 * MINUTE;

const teacherFields = ({ name, title, face }: Teacher) => ({
  teacher_name: name,
  designation: title,
  profile_image: portrait(face),
});

/**
 * A class that ends at this very second already counts as over.
 */
const isOver = (start: string, minutes: number, user: User) =>
  addMinutes(start, minutes) <= localTime(user.zone);

/** Whoever looks finds a class that is about to start; it stays until it has ended. */
function nextYoga(user: User, minutes: number): string {
  // Without a stored start this is 0, a moment long past, so the first call plans a class.
  const planned = user.starts.yoga ?? 0;
  // A 45-minute class planned for 10:00 stays until 10:45; a call at that moment plans the next
  // one for 10:53. Storing it keeps the start from moving along with each request.
  if (planned + minutes * MINUTE <= Date.now()) user.starts.yoga = wholeMinute(Date.now() + SOON);
  // A class opens a quarter of an hour ahead, and is over when the day of its opening is.
  const earliest = `${localDate(user.zone)} 00:15:00`;
  const next = localTime(user.zone, user.starts.yoga);
  // Shortly after midnight a planned 00:09 is given as 00:15, while 10:53 stays as it is. Only the
  // returned text differs; user.starts.yoga keeps its value.
  return next < earliest ? earliest : next;
}

/**
 * Drops the seconds, so 10:53:42 becomes 10:53:00.
 */
const wholeMinute = (ms: number) => Math.floor(ms / MINUTE) * MINUTE;

/** "07:00 AM - 07:45 AM" */
export function batchHours({ start, minutes }: YogaBatch): string {
  // The day is only there because addMinutes and shownTime work on a full date and time; it does
  // not appear in the result.
  const from = `2000-01-01 ${start}:00`;
  return `${shownTime(from)} - ${shownTime(addMinutes(from, minutes))}`;
}

/**
 * A date without a time is read as UTC, which is why the weekday is taken in UTC too.
 */
const isSunday = (date: string) => new Date(date).getUTCDay() === 0;

export function yogaGroups(user: User) {
  // A missing or unknown batch key falls back to the first batch.
  const batch = YOGA_BATCHES.find(({ key }) => key === user.yogaBatch) ?? YOGA_BATCHES[0]!;
  const next = nextYoga(user, batch.minutes);
  const yogaList = [0, 1, 2, 3, 4, 5, 6].map((days): YogaClassItem => {
    const date = addDays(next.slice(0, 10), days);
    // The first class takes the start from nextYoga, and the six after it the regular hour of the
    // batch, counted from the day of that first class.
    const start = days ? `${date} ${batch.start}:00` : next;
    const end = addMinutes(start, batch.minutes);
    // The first class is never a holiday, even on a Sunday, so there is always one to join.
    const isOff = days && isSunday(date) ? 1 : 0;
    return {
      class_key: `yoga_${date}`,
      id: `yoga_${date}`,
      starttime: start,
      start_time: shownTime(start),
      end_time: shownTime(end),
      endtime: end,
      end_date: end,
      is_holiday: isOff,
      is_day_holiday: isOff,
      link: page('Live yoga class'),
      ...teacherFields(batch.teacher),
      live_yoga_detail_session_type: 'live',
      live_yoga_schedule_session_type: 'live',
      live_yoga_record_workshop_category: '',
    };
  });
  return [{ yogaList, is_yoga_recorded_class: 0 }] satisfies YogaGroup[];
}

/**
 * Days from the first class to each topic, by position. EXPERT_TOPICS must not grow longer than
 * this list, since the lookup below takes for granted that an entry exists. The first value is not
 * read, as the first topic uses its own start.
 */
const WEEKLY_DAYS = [0, 3, 5, 8];
const WEEKLY_MINUTES = 60;

export function weeklyGroups(user: User) {
  const batch = WEEKLY_BATCHES.find(({ key }) => key === user.weeklyBatch) ?? WEEKLY_BATCHES[0]!;
  const today = `${localDate(user.zone)} ${batch.start}:00`;
  // With a batch at 18:00, today's class is shown until 19:00 and tomorrow's from then on.
  const usual = isOver(today, WEEKLY_MINUTES, user) ? addMinutes(today, 24 * 60) : today;
  // A stored start wins over the usual time, but only for the first topic; the others keep the
  // hour of the batch on days counted from it.
  const first = user.starts.weekly ? localTime(user.zone, user.starts.weekly) : usual;
  const scheduleList = EXPERT_TOPICS.map((topic, i): WeeklyClassItem => {
    const start = i ? `${addDays(first.slice(0, 10), WEEKLY_DAYS[i]!)} ${batch.start}:00` : first;
    const end = addMinutes(start, WEEKLY_MINUTES);
    return {
      class_key: topic.key,
      id: topic.key,
      class_status: 'Active',
      start_date: start,
      starttime: start,
      start_time: shownTime(start),
      endtime: end,
      end_date: end,
      end_time: shownTime(end),
      is_holiday: 0,
      is_day_holiday: 0,
      linkes: page('Live class with an expert'),
      video_url: '',
      ...teacherFields(topic.teacher),
      expert_name: topic.teacher.name,
      expert_designation: topic.teacher.title,
      title: read(topic.title, user.language),
      description: read(topic.title, user.language),
      class_topic: topic.about,
      material: '',
      weekly_session_type: 'live',
      weekly_record_workshop_category: '',
    };
  });
  return [{ scheduleList, is_weekly_recorded_class: 0 }] satisfies WeeklyGroup[];
}

export function workshops(user: User, language: Language): WorkshopEvent[] {
  return WORKSHOPS.map((workshop, i): WorkshopEvent => {
    // The days are counted from the user's today at each call, so a workshop keeps its distance
    // instead of drawing nearer.
    const usual = `${addDays(localDate(user.zone), workshop.inDays)} ${workshop.time}:00`;
    // Only the first workshop can be moved by user.starts.
    const start = i === 0 && user.starts.workshop ? localTime(user.zone, user.starts.workshop) : usual;
    const end = addMinutes(start, workshop.minutes);
    return {
      main_type: 'event',
      event_key: workshop.key,
      title: read(workshop.title, language),
      content: html(read(workshop.about, language)),
      image: scene(...workshop.icons),
      small_image: scene(...workshop.icons),
      large_image: scene(...workshop.icons),
      start_date: start,
      end_date: end,
      endtime: end,
      event_start_date: start.slice(0, 10),
      event_start_time: shownTime(start),
      event_end_time: shownTime(end),
      event_link: page(read(workshop.title, language)),
      redirection_url: page(read(workshop.title, language)),
      is_notify: user.seats.has(workshop.key) ? 1 : 0,
      is_redirect_external_url: 0,
      user_lead_id: user.key,
      external_recorded_workshop_category: '',
    };
  });
}

export function recordedWorkshop(
  user: User,
  language: Language,
): RecordedEvent & { user_slot_detail: EventSlot | '' } {
  const { key, title, icons, minutes } = RECORDED_WORKSHOP;
  const { slot } = user;
  // A booked slot counts until the recording would have ended. After that the answer holds an
  // empty text for it, though user.slot itself is left as it was.
  const booked = slot && !isOver(slot.start, minutes, user) ? slot : null;
  return {
    event_key: key,
    title: read(title, language),
    small_image: scene(...icons),
    large_image: scene(...icons),
    recorded_link_1: video('welcome-workshop'),
    external_recorded_workshop_category: '',
    user_slot_detail: booked
      ? {
          recorded_event_key: booked.key,
          start_date: booked.start,
          end_date: addMinutes(booked.start, minutes),
          event_start_date: booked.start.slice(0, 10),
          event_start_time: shownTime(booked.start),
        }
      : '',
  };
}
