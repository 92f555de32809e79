import type { Flag, Maybe, Num, ResponseEnvelope } from './envelope';

/** Times are "YYYY-MM-DD HH:mm:ss" in the phone's own time; `start_time` and its like are texts to show. */
export interface YogaClassItem {
  class_key?: string;
  event_key?: string;
  id?: Num;
  starttime?: string;
  start_time?: string;
  end_time?: string;
  endtime?: string;
  end_date?: string;
  is_holiday?: Flag;
  is_day_holiday?: Flag;
  /** Why there is no class on a holiday. */
  holiday_tag?: string;
  link?: string;
  teacher_name?: string;
  designation?: string;
  profile_image?: string;
  /** "recoded" when the class is a recording. */
  live_yoga_detail_session_type?: string;
  live_yoga_schedule_session_type?: string;
  live_yoga_record_workshop_category?: string;
  is_yoga_recorded_class?: Flag;
}

export interface WeeklyClassItem {
  class_key?: string;
  event_key?: string;
  id?: Num;
  /** Only "Active" classes are listed. */
  class_status?: string;
  start_date?: string;
  starttime?: string;
  start_time?: string;
  endtime?: string;
  end_date?: string;
  end_time?: string;
  is_holiday?: Flag;
  is_day_holiday?: Flag;
  linkes?: string;
  video_url?: string;
  teacher_name?: string;
  designation?: string;
  profile_image?: string;
  expert_name?: string;
  expert_designation?: string;
  title?: string;
  class_title?: string;
  class_topic?: string;
  description?: string;
  material?: string;
  class_material?: string;
  /** "live", or "recoded" when the class is a recording. */
  weekly_session_type?: string;
  weekly_record_workshop_category?: string;
  is_weekly_recorded_class?: Flag;
  /** Set by the app on the class it makes of `classWebinarVideo`. */
  is_webinar_item?: boolean;
}

export interface YogaGroup {
  yogaList?: Maybe<YogaClassItem[]>;
  is_yoga_recorded_class?: Flag;
  /** For whom it is: 1, 2 or 3, and 0 for all. */
  user_trimester?: Num;
}

/** What comes with the yoga classes. */
export interface YogaClassExtras {
  /** The health declaration, a statement a line. */
  declaration?: string | null;
  is_declaration_accept?: Flag;
  commonInstructionsVideo?: Maybe<{ media_url?: string }[]>;
  /** Category of the recordings. */
  categoryKey?: Num;
}

export interface WeeklyGroup {
  scheduleList?: Maybe<WeeklyClassItem[]>;
  is_weekly_recorded_class?: Flag;
}

interface WebinarVideo {
  weely_class_details?: Maybe<WeeklyClassItem>;
}
/** `classWebinarVideo` of the user information: of a list the first entry counts. */
export type ClassWebinarVideo = Maybe<WebinarVideo | WebinarVideo[]>;

/** A workshop or event; an entry of the event banner has the same fields. */
export interface WorkshopEvent {
  /** "event" for a live workshop, "promotional" for a banner that only leads somewhere. */
  main_type?: string;
  event_key?: string;
  class_key?: string;
  title?: string;
  content?: string;
  image?: string;
  small_image?: string;
  large_image?: string;
  start_date?: string;
  end_date?: string;
  endtime?: string;
  event_start_date?: string;
  event_start_time?: string;
  event_end_time?: string;
  event_link?: string;
  redirection_url?: string;
  /** Above 0 when she has booked a seat. */
  is_notify?: Flag;
  is_redirect_external_url?: Flag;
  user_lead_id?: Num;
  external_recorded_workshop_category?: string;
}

export interface EventSlot {
  /** Present only once a slot is booked. */
  event_start_time?: string;
  event_start_date?: string;
  start_date?: string;
  end_date?: string;
  recorded_event_key?: string;
}

export interface RecordedEvent {
  event_key?: string;
  title?: string;
  small_image?: string;
  large_image?: string;
  recorded_link_1?: string;
  external_recorded_workshop_category?: string;
  user_slot_detail?: Maybe<EventSlot>;
}

/** An empty record, too, says that there is no recorded workshop. */
export type MaybeRecordedEvent = Maybe<RecordedEvent>;

export interface ClassSchedule {
  liveEvent?: Maybe<WorkshopEvent[]>;
  recodedEvent?: MaybeRecordedEvent;
  yogaClassSchedule?: Maybe<YogaClassExtras & { yogaSchedule?: Maybe<YogaGroup[]> }>;
  weeklyExpertClassSchedule?: Maybe<{ weeklyExpertClass?: Maybe<WeeklyGroup[]>; categoryKey?: Num }>;
}

/** `redirect_webinar_url` "0": recorded classes and workshops play inside the app. */
export type ClassScheduleResponse = ResponseEnvelope<ClassSchedule, { redirect_webinar_url?: Num }>;

/** One card of the live-now list: the source record with what the list adds to it. */
export type LiveSessionItem = Omit<WorkshopEvent & YogaClassItem & WeeklyClassItem, 'main_type'> & {
  main_type: 'event' | 'live_yoga_class' | 'live_weekly_class' | 'recorded_event';
  isLive: 1;
  isLiveNowGlobalLabel: string;
  class_type?: 'event' | 'live_yoga' | 'weekly_expert_class';
};
