import type { Num, ResponseEnvelope } from './envelope';
import { flag, list, num, record, text, type Read } from './shape';

/** Times are "YYYY-MM-DD HH:mm:ss" in the phone's own time; `start_time` and its like are texts to show. */
export const yogaClassItem = record({
  class_key: text,
  event_key: text,
  id: num,
  starttime: text,
  start_time: text,
  end_time: text,
  endtime: text,
  end_date: text,
  is_holiday: flag,
  is_day_holiday: flag,
  /** Why there is no class on a holiday. */
  holiday_tag: text,
  link: text,
  teacher_name: text,
  designation: text,
  profile_image: text,
  /** "recoded" when the class is a recording. */
  live_yoga_detail_session_type: text,
  live_yoga_schedule_session_type: text,
  live_yoga_record_workshop_category: text,
  is_yoga_recorded_class: flag,
});
export type YogaClassItem = Read<typeof yogaClassItem>;

export const weeklyClassItem = record({
  class_key: text,
  event_key: text,
  id: num,
  /** Only "Active" classes are listed. */
  class_status: text,
  start_date: text,
  starttime: text,
  start_time: text,
  endtime: text,
  end_date: text,
  end_time: text,
  is_holiday: flag,
  is_day_holiday: flag,
  linkes: text,
  video_url: text,
  teacher_name: text,
  designation: text,
  profile_image: text,
  expert_name: text,
  expert_designation: text,
  title: text,
  class_title: text,
  class_topic: text,
  description: text,
  material: text,
  class_material: text,
  /** "live", or "recoded" when the class is a recording. */
  weekly_session_type: text,
  weekly_record_workshop_category: text,
  is_weekly_recorded_class: flag,
});
export type WeeklyClassItem = Read<typeof weeklyClassItem> & {
  /** Set by the app on the class it makes of `classWebinarVideo`. */
  is_webinar_item?: boolean;
};

export const yogaGroup = record({
  yogaList: list(yogaClassItem),
  is_yoga_recorded_class: flag,
  /** For whom it is: 1, 2 or 3, and 0 for all. */
  user_trimester: num,
});
export type YogaGroup = Read<typeof yogaGroup>;

/** What comes with the yoga classes. */
export const yogaClassExtras = record({
  /** The health declaration, a statement a line. */
  declaration: text,
  is_declaration_accept: flag,
  commonInstructionsVideo: list(record({ media_url: text })),
  /** Category of the recordings. */
  categoryKey: num,
});
export type YogaClassExtras = Read<typeof yogaClassExtras>;

export const weeklyGroup = record({
  scheduleList: list(weeklyClassItem),
  is_weekly_recorded_class: flag,
});
export type WeeklyGroup = Read<typeof weeklyGroup>;

export const webinarVideo = record({
  weely_class_details: weeklyClassItem,
});
/** `classWebinarVideo` of the user information: of a list the first entry counts. */
export type ClassWebinarVideo = Read<typeof webinarVideo>[];

/** A workshop or event; an entry of the event banner has the same fields. */
export const workshopEvent = record({
  /** "event" for a live workshop, "promotional" for a banner that only leads somewhere. */
  main_type: text,
  event_key: text,
  class_key: text,
  title: text,
  content: text,
  image: text,
  small_image: text,
  large_image: text,
  start_date: text,
  end_date: text,
  endtime: text,
  event_start_date: text,
  event_start_time: text,
  event_end_time: text,
  event_link: text,
  /** Of a promotion: "yes" when it leads somewhere, "inapp" when that is not `redirection_url`. */
  redirection_type: text,
  redirection_to: text,
  redirection_url: text,
  /** Above 0 when she has booked a seat. */
  is_notify: flag,
  is_redirect_external_url: flag,
  user_lead_id: num,
  external_recorded_workshop_category: text,
});
export type WorkshopEvent = Read<typeof workshopEvent>;

export const eventSlot = record({
  /** Present only once a slot is booked. */
  event_start_time: text,
  event_start_date: text,
  start_date: text,
  end_date: text,
  recorded_event_key: text,
});
export type EventSlot = Read<typeof eventSlot>;

export const recordedEvent = record({
  event_key: text,
  title: text,
  small_image: text,
  large_image: text,
  recorded_link_1: text,
  external_recorded_workshop_category: text,
  user_slot_detail: eventSlot,
});
export type RecordedEvent = Read<typeof recordedEvent>;

/** Null while there is no recorded workshop. */
export type MaybeRecordedEvent = RecordedEvent | null;

export const classSchedule = record({
  liveEvent: list(workshopEvent),
  recodedEvent: recordedEvent,
  yogaClassSchedule: record({ ...yogaClassExtras.fields, yogaSchedule: list(yogaGroup) }),
  weeklyExpertClassSchedule: record({ weeklyExpertClass: list(weeklyGroup), categoryKey: num }),
});
export type ClassSchedule = Read<typeof classSchedule>;

/** `redirect_webinar_url` "0": recorded classes and workshops play inside the app. */
export type ClassScheduleResponse = ResponseEnvelope<ClassSchedule, { redirect_webinar_url?: Num }>;

/** One card of the live-now list: the source record with what the list adds to it. */
export type LiveSessionItem = Omit<WorkshopEvent & YogaClassItem & WeeklyClassItem, 'main_type'> & {
  main_type: 'event' | 'live_yoga_class' | 'live_weekly_class' | 'recorded_event';
  isLive: 1;
  isLiveNowGlobalLabel: string;
  class_type?: 'event' | 'live_yoga' | 'weekly_expert_class';
};
