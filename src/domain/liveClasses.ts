import dayjs from 'dayjs';

import { isUnchosen } from './batches';
import { joinReminder, liveLabel, livePhase, opensToday, parseStart } from './live';
import type {
  ClassSchedule,
  ClassWebinarVideo,
  WeeklyClassItem,
  WeeklyGroup,
  YogaClassItem,
  YogaGroup,
} from './records/classes';
import type { Num } from './records/envelope';
import type { LocalNotificationRequest } from './records/localNotification';
import type { UserInfo } from './records/user';

export type Kind = 'yoga' | 'weekly';
export type ClassOf = { yoga: YogaClassItem; weekly: WeeklyClassItem };
export type ClassItem = ClassOf[Kind];
/** Both kinds write the same things under other names; what a class lacks is simply absent. */
type AnyClass = YogaClassItem & WeeklyClassItem;

const MINUTE = 60_000;

const startText = (kind: Kind, item: AnyClass) => (kind === 'yoga' ? item.starttime : item.start_date);
const startOf = (kind: Kind, item: AnyClass) => parseStart(startText(kind, item));
/** Classes whose start can't be read come last. */
const startMs = (kind: Kind, item: AnyClass) => startOf(kind, item)?.getTime() ?? Infinity;
const byStart = <K extends Kind>(kind: K, list: ClassOf[K][]) =>
  [...list].sort((a, b) => startMs(kind, a) - startMs(kind, b) || 0);
const firstFrom = <K extends Kind>(kind: K, list: ClassOf[K][], ms: number) =>
  byStart(kind, list).find((item) => startOf(kind, item) && startMs(kind, item) >= ms);

const linkOf = (kind: Kind, item: AnyClass) =>
  String((kind === 'yoga' ? item.link : item.linkes) ?? '').trim();

const dayFlags = (item: ClassItem) =>
  [item.is_holiday, item.is_day_holiday].map((flag) => (flag === undefined ? NaN : Number(flag)));

/** No class on that day. A class without the marks is neither on a holiday nor surely held. */
export const isHoliday = (item: ClassItem): boolean => dayFlags(item).includes(1);
export const isHeld = (item: ClassItem): boolean => dayFlags(item).every((flag) => flag === 0);

/** The groups of the daily yoga; none where the first one has no class. */
export function yogaGroups(schedule?: ClassSchedule): YogaGroup[] {
  const groups = schedule?.yogaClassSchedule?.yogaSchedule ?? [];
  return groups[0]?.yogaList?.length ? groups : [];
}

/** Of the weekly groups the first one counts, if it has a class. */
export function weeklyGroup(schedule?: ClassSchedule): WeeklyGroup | null {
  const group = schedule?.weeklyExpertClassSchedule?.weeklyExpertClass?.[0];
  return group?.scheduleList?.length ? group : null;
}

/** A group's classes in the server's order; each carries the group's mark for recorded classes. */
export const yogaGroupClasses = (group?: YogaGroup): YogaClassItem[] =>
  (group?.yogaList ?? []).map((item) =>
    group?.is_yoga_recorded_class === 1 ? { ...item, is_yoga_recorded_class: 1 } : item,
  );

/** The classes of all groups by start. */
export const yogaClasses = (groups: YogaGroup[] = []): YogaClassItem[] =>
  byStart('yoga', groups.flatMap(yogaGroupClasses));

/** The group's active classes in the server's order, the webinar in front unless the group lists it, too. */
export function weeklyClasses(
  group?: WeeklyGroup | null,
  webinar?: WeeklyClassItem | null,
): WeeklyClassItem[] {
  const all = group?.scheduleList ?? [];
  const active = all
    .filter((item) => item.class_status === 'Active')
    .map((item) => (group?.is_weekly_recorded_class === 1 ? { ...item, is_weekly_recorded_class: 1 } : item));
  if (!webinar) return active;
  const isWebinar = (item: WeeklyClassItem) =>
    String(item.class_key) === String(webinar.class_key) &&
    startMs('weekly', item) === startMs('weekly', webinar);
  return all.some(isWebinar) ? active : [webinar, ...active];
}

/**
 * The expert class that the user information announces, as a weekly class. Once it is `over`, the class lists
 * leave it out for good: they write "1" under `markKey` and look there first. `remind`: it may have reminders.
 */
export function webinarClass(
  value: ClassWebinarVideo | undefined,
  now: Date,
): { item: WeeklyClassItem; markKey: string; over: boolean; remind: boolean } | null {
  const sent = value?.[0]?.weely_class_details;
  const start = parseStart(sent?.start_date);
  if (!sent || !start) return null;

  const sentEnd = parseStart(sent.endtime);
  const end = sentEnd && sentEnd > start ? sentEnd : new Date(start.getTime() + 60 * MINUTE);
  const stamp = (time: Date) => dayjs(time).format('YYYY-MM-DD HH:mm:ss');
  const keyPart = sent.class_key || sent.video_url || sent.linkes || 'default_webinar';
  return {
    item: {
      ...sent,
      start_date: stamp(start),
      starttime: stamp(start),
      start_time: dayjs(start).format('hh:mm A'),
      endtime: stamp(end),
      end_time: dayjs(end).format('hh:mm A'),
      linkes: sent.linkes || sent.video_url,
      teacher_name: sent.teacher_name || sent.expert_name,
      designation: sent.designation || sent.expert_designation,
      description: sent.description || sent.class_title || sent.class_topic || 'Live Expert Class',
      material: sent.material || sent.class_material,
      weekly_session_type: sent.weekly_session_type || 'live',
      class_key: sent.class_key || `webinar_${start.getTime()}`,
      class_status: 'Active',
      is_webinar_item: true,
    },
    markKey: `@CLASS_WEBINAR_REMOVED_${keyPart}_${sent.start_date}`,
    over: end <= now,
    remind: !sentEnd || sentEnd >= now,
  };
}

/** `heldOnly`: a class without day-off marks doesn't count. `todayDecides`: only today's first class can be live. */
export function findLive<K extends Kind>(
  kind: K,
  list: ClassOf[K][],
  now: Date,
  { heldOnly = false, todayDecides = false } = {},
): { item: ClassOf[K]; label: string } | null {
  const today = list.filter(
    (item) => (heldOnly ? isHeld(item) : !isHoliday(item)) && opensToday(startOf(kind, item), now),
  );
  const item = (todayDecides ? today.slice(0, 1) : today).find(
    (one) => livePhase(startOf(kind, one), now).phase === 'live',
  );
  return item ? { item, label: liveLabel(startOf(kind, item), item.start_time, now, '⦿') } : null;
}

/**
 * How the first class of a schedule stands: it counts down to its opening, and from then on it can be joined for as
 * long as the server lists it.
 */
export function classOpening(
  kind: Kind,
  item: ClassItem,
  now: Date,
): { phase: 'off' | 'ahead' | 'live'; msToOpen: number } {
  if (isHoliday(item)) return { phase: 'off', msToOpen: 0 };
  const { phase, msToOpen } = livePhase(startOf(kind, item), now);
  return { phase: phase === 'ahead' ? 'ahead' : 'live', msToOpen };
}

/** A class whose end the server names and that is over. */
export function isClassOver({ endtime, end_time }: ClassItem, now: Date): boolean {
  const end = parseStart(endtime || end_time);
  return !!end && end <= now;
}

/** The next class that is held, counting one that began less than 15 minutes ago; with none ahead, the first. */
export function findNext<K extends Kind>(kind: K, list: ClassOf[K][], now: Date): ClassOf[K] | null {
  const held = list.filter(isHeld);
  return firstFrom(kind, held, now.getTime() - 15 * MINUTE) ?? firstFrom(kind, held, 0) ?? null;
}

/** The badge of a day on which no class is held. */
export function dayOff(yoga: YogaClassItem[], now: Date): '' | 'Holiday' | 'Weekly Break' {
  const today = yoga.filter((item) => opensToday(startOf('yoga', item), now));
  if (!today[0] || !today.every(isHoliday)) return '';
  return Number(today[0].is_day_holiday) === 1 ? 'Weekly Break' : 'Holiday';
}

const isRecorded = (item: AnyClass) =>
  [
    item.live_yoga_detail_session_type,
    item.live_yoga_schedule_session_type,
    item.weekly_session_type,
  ].includes('recoded') ||
  item.is_yoga_recorded_class === 1 ||
  item.is_weekly_recorded_class === 1;

export type JoinStep =
  | { to: 'batch' | 'schedule' | 'signIn' }
  | { to: 'link'; link: string }
  | { to: 'player'; title: string; starttime: string; externalRecordedWorkshopCategory: string };

/** Where a press on a class leads; the options switch off what some screens leave out. */
export function joinStep(
  kind: Kind,
  live: ClassItem | null,
  user: Pick<UserInfo, 'yoga_batch_schedul' | 'weekly_class_batch_schedul' | 'redirect_webinar_url'> & {
    isGuest: boolean;
  },
  { askBatch = true, askGuest = true, inApp = true } = {},
): JoinStep {
  const batch = kind === 'yoga' ? user.yoga_batch_schedul : user.weekly_class_batch_schedul;
  if (askBatch && !user.isGuest && isUnchosen(batch)) return { to: 'batch' };
  if (!live) return { to: 'schedule' };
  if (askGuest && user.isGuest) return { to: 'signIn' };

  const item: AnyClass = live;
  if (inApp && isRecorded(item) && Number(user.redirect_webinar_url || 0) === 0) {
    return {
      to: 'player',
      title: `Live ${kind} class`,
      starttime: startText(kind, item) ?? '',
      externalRecordedWorkshopCategory:
        (kind === 'yoga' ? item.live_yoga_record_workshop_category : item.weekly_record_workshop_category) ??
        '',
    };
  }
  return { to: 'link', link: linkOf(kind, item) };
}

/** What a request to watch on a big screen names the class. */
export const CLASS_TYPES = { yoga: 'live_yoga', weekly: 'weekly_expert_class' } as const;

export const isWatchOnTvOffered = (disable_watch_on_big_screen?: Num | null): boolean =>
  String(disable_watch_on_big_screen) === '0';

const WEEKLY_REMINDER = {
  type: 'weekly_join',
  anHourBefore: 'Expert Lecture will be live in 1 hour',
  getReady: 'Get Ready for Weekly class. Class will start at ',
};
const REMINDERS = {
  yoga: {
    ids: ['17', '11'],
    type: 'yoga_join',
    anHourBefore: 'Yoga class will be live in 1 hour',
    getReady: 'Get Ready for Yoga class. Class will start at ',
  },
  weekly: { ids: ['18', '12'], ...WEEKLY_REMINDER },
  webinar: { ids: ['19', '16'], ...WEEKLY_REMINDER },
} as const;

/** Each id takes the earliest reminder still ahead, so the two of a kind may belong to different classes. */
export function classReminders(
  kind: Kind | 'webinar',
  list: ClassItem[],
  now: Date,
): { set: LocalNotificationRequest[]; cancel: string[] } {
  const { ids, type, anHourBefore, getReady } = REMINDERS[kind];
  const as = kind === 'yoga' ? 'yoga' : 'weekly';
  const classes = (list as AnyClass[]).filter((item) =>
    kind === 'yoga' ? isHeld(item) : !isHoliday(item) && !!item.is_webinar_item === (kind === 'webinar'),
  );
  const set: LocalNotificationRequest[] = [];
  const cancel: string[] = [];
  const plan = (id: string, lead: number, title: (startTime: string) => string) => {
    const item: AnyClass | undefined = firstFrom(as, classes, now.getTime() + lead);
    if (!item) {
      cancel.push(id);
      return;
    }
    const date = new Date(startMs(as, item) - lead);
    set.push(
      joinReminder(
        { id, date, channelId: 'local_noti_addons' },
        { type, title: title(item.start_time ?? ''), event_link: linkOf(as, item) },
      ),
    );
  };
  plan(ids[0], 60 * MINUTE, () => anHourBefore);
  plan(ids[1], 15 * MINUTE, (startTime) => getReady + startTime);
  return { set, cancel };
}
