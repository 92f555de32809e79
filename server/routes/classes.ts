/*
 * Answers the routes for live classes, workshop seats, times of the recorded workshop, batches and
 * recordings. Reading handlers join the fixed content with what `../schedule` works out for the
 * user; booking handlers check the request and then write to `seats`, `slot`, `yogaBatch` or
 * `weeklyBatch` on the user. Seats are counted over all users, while the other choices concern
 * only the one who asks. Slot times go out through `shownTime` and are matched in that same form
 * when one is booked.
 */
import { randomInt } from 'node:crypto';

import { addDays } from '@/domain/day';
import { asLanguage } from '@/domain/language';
import type { ClassSchedule, WorkshopEvent, YogaClassExtras } from '@/domain/records/classes';
import type { BatchSchedule, SessionCategory, SessionItem, YogaExpertItem } from '@/domain/records/content';

import { drawing, page, portrait, scene, video } from '../addresses';
import { done, member, ok, refuse, text, type Call } from '../call';
import {
  HEALTH_DECLARATION,
  RECORDED_WORKSHOP,
  SESSIONS,
  SLOT_HOURS,
  TEACHERS,
  WEEKLY_BATCHES,
  WORKSHOPS,
  YOGA_BATCHES,
} from '../content/classes';
import { read } from '../content/words';
import { newKey } from '../keys';
import { recordedWorkshop, weeklyGroups, workshops, yogaGroups } from '../schedule';
import { addMinutes, localDate, localTime, shownTime } from '../time';
import { courseDay, type User } from '../user';

/** The language of workshops is chosen apart from that of the app. */
export const workshopLanguage = (user: User, { query }: Call) =>
  asLanguage(query.get('eventLang') ?? user.language);

/**
 * Shared by the schedule and the yoga route, so both carry the same declaration and video.
 */
const yogaExtras = (user: User): YogaClassExtras => ({
  declaration: read(HEALTH_DECLARATION, user.language),
  is_declaration_accept: user.healthDeclared ? 1 : 0,
  commonInstructionsVideo: [{ media_url: video('before-the-class') }],
  categoryKey: 'sessions_yoga',
});

const live_class_schedule_api = member((user, call) => {
  // Anything but a list counts as asking for nothing, and the schedule then goes out empty.
  const wanted = Array.isArray(call.body.required_fetch_data) ? call.body.required_fetch_data : [];
  const language = workshopLanguage(user, call);
  // Spreading `false` adds no keys, so a part that wasn't asked for is absent rather than empty.
  const schedule: ClassSchedule = {
    ...(wanted.includes('event') && {
      liveEvent: workshops(user, language),
      recodedEvent: recordedWorkshop(user, language),
    }),
    ...(wanted.includes('yoga') && {
      yogaClassSchedule: { yogaSchedule: yogaGroups(user), ...yogaExtras(user) },
    }),
    ...(wanted.includes('expert_class') && {
      weeklyExpertClassSchedule: { weeklyExpertClass: weeklyGroups(user), categoryKey: 'sessions_weekly' },
    }),
  };
  return ok(schedule, { redirect_webinar_url: '0' });
});

const live_yoga_api = member((user) => ok(yogaGroups(user), yogaExtras(user)));

const eventbannerapi = member((user, call) => {
  const language = workshopLanguage(user, call);
  const banner: WorkshopEvent = {
    main_type: 'promotional',
    event_key: 'banner_community',
    small_image: scene('people-hugging', 'two-hearts', 'speech-balloon'),
    image: scene('people-hugging', 'two-hearts', 'speech-balloon'),
    redirection_type: 'yes',
    redirection_to: 'external',
    redirection_url: page('The mothers’ community'),
  };
  return ok([...workshops(user, language), banner], { recordedEvent: recordedWorkshop(user, language) });
});

// Seats and slots

const bookseatapi = member((user, { world, body }) => {
  const workshop = WORKSHOPS.find(({ key }) => key === text(body.event_key));
  if (!workshop) return refuse('We do not know this workshop');
  // Stands before the count, so one who holds a seat in a full workshop hears that it is booked
  // already.
  if (user.seats.has(workshop.key)) return refuse('You have already booked a seat in this workshop');
  // No counter is kept: holders are counted afresh, so deleting an account frees its seat. With 50
  // seats the 51st user is refused.
  const taken = [...world.users.values()].filter(({ seats }) => seats.has(workshop.key)).length;
  if (taken >= workshop.seats) return refuse('All seats of this workshop are taken');
  user.seats.add(workshop.key);
  return done('Your seat is booked');
});

/**
 * Two digits, 9 as `09:00:00`, keep the starts comparable as plain text in `slotsOf`.
 */
const hour = (hours: number) => `${String(hours).padStart(2, '0')}:00:00`;

/** Start of each slot of a day that still lies ahead. */
const slotsOf = (user: User, date: string) =>
  SLOT_HOURS.map((hours) => `${date} ${hour(hours)}`).filter((start) => start > localTime(user.zone));

const get_event_slot = member((user, { body }) => ok(slotsOf(user, text(body.slot_date)).map(shownTime)));

const book_event_slot = member((user, call) => {
  const { body } = call;
  const date = text(body.slot_date);
  // The time is matched in the form `get_event_slot` gives out. A start already past isn't among
  // the slots, so `start` stays undefined and is refused below.
  const start = slotsOf(user, date).find((each) => shownTime(each) === text(body.slot_time));
  if (text(body.event_key) !== RECORDED_WORKSHOP.key) return refuse('We do not know this workshop');
  // Dates are compared as text, which needs year-first dates with padded parts. Today and the two
  // days after it can be booked.
  if (!start || date > addDays(localDate(user.zone), 2)) return refuse('This time can no longer be booked');
  const held = recordedWorkshop(user, user.language).user_slot_detail;
  const booking = held ? held.recorded_event_key : '';
  // Moving a booking needs its key; without this check a second booking would silently replace the
  // first.
  if (booking && text(body.recorded_event_key) !== booking) {
    return refuse('You have already booked a time. Please change that one.');
  }
  // A moved booking keeps its key, and only a first one gets a new key.
  user.slot = { key: booking || newKey('slot'), start };
  return done(booking ? 'Your time is changed' : 'Your time is booked');
});

// Batches

const get_schedule_batch = member((user) => {
  // Only the first weekly group is used: it lends its teachers, titles and dates to each weekly
  // batch below. With no group those lists are empty.
  const [weekly] = weeklyGroups(user);
  const days = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];
  // The fixed date merely carries a clock time through `shownTime`. Yoga ends after the batch's
  // own minutes, a weekly class at the next full hour: `17:00` gives 17 + 1, so `18:00:00`.
  return ok({
    yoga_schedule: YOGA_BATCHES.map((batch, i) => ({
      id: i + 1,
      key: batch.key,
      batch_name: read(batch.name, user.language),
      user_yoga_batch: batch.key === user.yogaBatch ? 1 : 0,
      yogaList: days.map((day_name, at) => ({
        id: at + 1,
        day_name,
        teacher_name: batch.teacher.name,
        designation: batch.teacher.title,
        start_time: shownTime(`2000-01-01 ${batch.start}:00`),
        end_time: shownTime(addMinutes(`2000-01-01 ${batch.start}:00`, batch.minutes)),
      })),
    })),
    weekly_class_schedule: WEEKLY_BATCHES.map((batch, i) => ({
      id: i + 1,
      key: batch.key,
      batch_name: read(batch.name, user.language),
      user_weekly_batch: batch.key === user.weeklyBatch ? 1 : 0,
      scheduleList: (weekly?.scheduleList ?? []).map((each, at) => ({
        id: at + 1,
        teacher_name: each.teacher_name,
        designation: each.designation,
        description: each.title,
        start_date: each.start_date?.slice(0, 10),
        start_time: shownTime(`2000-01-01 ${batch.start}:00`),
        end_time: shownTime(`2000-01-01 ${hour(Number(batch.start.slice(0, 2)) + 1)}`),
      })),
    })),
  } satisfies BatchSchedule);
});

const change_batch = member((user, { body }) => {
  const yoga = text(body.yoga_batch_key);
  const weekly = text(body.weekly_batch_key);
  // A blank key passes, as it means that this batch isn't to change.
  const known = (list: { key: string }[], key: string) => !key || list.some((batch) => batch.key === key);
  // Both keys are checked before either is stored, so a wrong one leaves both batches alone.
  if (!known(YOGA_BATCHES, yoga) || !known(WEEKLY_BATCHES, weekly))
    return refuse('We do not know this batch');
  if (!yoga && !weekly) return refuse('Please select a batch first');
  user.yogaBatch = yoga || user.yogaBatch;
  user.weeklyBatch = weekly || user.weeklyBatch;
  return done('Your batch is changed');
});

// Recordings

const sessionscategoryapi = member((user) =>
  ok(
    SESSIONS.map(({ key, title, icon }): SessionCategory => ({
      key,
      title: read(title, user.language),
      thumbnail_image: drawing(icon),
    })),
  ),
);

const sessiosndetailapi = member((user, { body }) => {
  // An unknown category gives an empty list, not a refusal.
  const category = SESSIONS.find(({ key }) => key === text(body.sessions_category_key));
  // Keys and videos follow the position: the second recording of `x` is `x_2` with video `x-2`.
  // Reordering the content therefore changes them.
  const recordings = (category?.recordings ?? []).map(([title, teacher], i): SessionItem => ({
    key: `${category?.key}_${i + 1}`,
    title: read(title, user.language),
    sub_title: teacher,
    thumbnail_image: portrait(category?.icon ?? '', 'clapper-board'),
    url: video(`${category?.key}-${i + 1}`),
  }));
  return ok(recordings, { current_day: courseDay(user) });
});

/**
 * `randomInt` leaves its upper bound out, so the pairing code runs from 100000 to 999999 and has
 * six digits.
 */
export const classRoutes = {
  live_class_schedule_api,
  live_yoga_api,
  Weekly_expertclass_api: member((user) => ok(weeklyGroups(user), { categoryKey: 'sessions_weekly' })),
  eventbannerapi,
  bookseatapi,
  get_event_slot,
  book_event_slot,
  now_recoded_event_api: member((user, { rest }) => ok(recordedWorkshop(user, asLanguage(rest[0])))),
  track_recorded_event: member(() => done('Saved')),
  user_attend_meeting: member(() => done('Saved')),
  get_schedule_batch,
  change_batch,
  sessionscategoryapi,
  sessiosndetailapi,
  class_watch_request_api: member(() =>
    ok({ pairing_code: String(randomInt(100_000, 1_000_000)), pairing_url: page('Watch on TV') }),
  ),
  list_yoga_expert: member(() =>
    ok(
      [TEACHERS.kavita, TEACHERS.farhan].map(({ key, name }): YogaExpertItem => ({
        teacher_key: key,
        full_name: name,
      })),
    ),
  ),
};
