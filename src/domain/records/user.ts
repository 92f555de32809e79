import type {
  ClassWebinarVideo,
  MaybeRecordedEvent,
  WeeklyClassItem,
  WorkshopEvent,
  YogaClassItem,
} from './classes';
import type { Flag, Maybe, Num, ResponseEnvelope } from './envelope';

/** A week of the onboarding story; the first of the list is her current one. */
export interface OnboardingWeekEntry {
  onboarding_week?: Num;
  onboarding_text_1?: string;
  onboarding_text_2?: string;
}

/** The signed-in user, kept in the protected store: the only place the bearer token comes from. */
export interface UserRecord {
  token: string;
  user_key: Num;
  full_name?: string;
  email?: string;
  /** Dial code and number. */
  mobile_number?: Num;
  /** "pregnant" or "planner"; empty until she has chosen. */
  user_type?: string;
  user_lang?: string;
  /** "YYYY-MM-DD"; empty until she has chosen. */
  lmp_date?: string | null;
  city_id?: Num;
  user_timezones?: string;
  desire_baby_activitys?: string;
  desire_baby_activitys_guns?: string;
  noboarding_week_info?: OnboardingWeekEntry[];
}

/** Stands in the place of the `UserRecord` until the one-time password is verified. */
export interface PendingUser {
  token: string;
  user_key: Num;
  email?: string;
  mobile_number: Num;
  mobile_number_without_code?: string;
  country_dial_code?: string;
  mobile_number_otp?: Num;
  noboarding_week_info?: OnboardingWeekEntry[];
}

export interface PartnerInfo {
  full_name?: string;
  email?: string;
  mobile_number?: Num;
  status?: string;
}

/** A request between partners, sent or received; only "Pending" ones are open. */
export interface PartnerRequest {
  key?: string;
  full_name?: string;
  mobile_number?: Num;
  status?: string;
}

/** The referral agent through whom she came. */
export interface AgentInfo {
  agent_key?: string;
  full_name?: string;
  designation?: string;
  hospital_name?: string;
  general_working_hours?: string;
  logo_name?: string;
  is_upload_logo?: Flag;
  is_show_abouts?: Flag;
  is_enable_appointment?: Flag;
}

export interface BabyInfo {
  /** With its unit. */
  baby_height?: string;
  /** With its unit. */
  baby_weight?: string;
  thumbnail_image?: string;
}

export interface ProblemVideo {
  video_url?: string;
  thumbnail_image?: string;
}

export interface Problem {
  id?: Num;
  problem_name?: string;
  /** HTML. */
  problem_description?: string;
  problem_banner?: string | string[] | null;
  daily_problem_videos?: ProblemVideo[] | null;
}

export interface ProblemGroup {
  daily_problem?: string;
  title?: string;
  daily_problem_data?: Problem[] | null;
}

/** A slide of the announcement slider. */
export interface Announcement {
  id?: Num;
  announcement_id?: Num;
  _id?: Num;
  description?: string;
  /** "Yes": it ends at `end_date_time`, a time in UTC. */
  show_exp_date?: string;
  end_date_time?: string | null;
  /** No text, no button. */
  cta_text?: string | null;
  /** "external", "webview" or "in_app". */
  cta_target?: string;
  target_url?: string;
  /** For "in_app": a link code. */
  app_screen?: string;
}

/** A video for her on the home screen. */
export interface TopBanner {
  /** "video", or a picture alone. */
  data_types?: string;
  thumbnail_image?: string | null;
  media_url?: string | null;
  /** Changes when the banner is to be shown for another day. */
  when_to_show?: Num;
}

export interface AppOffer {
  offer_image?: string;
  /** "outofapp": a tap opens `redirection_url`. */
  redirection_to?: string;
  redirection_url?: string;
}

export interface PackageTestimonial {
  /** "image" or "video". */
  testimonials_type?: string;
  package_banner_image?: string;
  testimonial_user_name?: string;
  testimonial_description?: string;
  /** "url": the video is at `video_url`, else at `testimonial_video`. */
  video_upload_type?: string;
  video_url?: string;
  testimonial_video?: string;
}

export interface BatchClass {
  id?: Num;
  teacher_name?: string;
  designation?: string;
  day_name?: string;
  description?: string;
  start_date?: string;
  start_time?: string;
  end_time?: string;
}

/** A group of classes at fixed times, daily yoga or weekly experts, as three answers write it. */
export interface Batch {
  id?: Num;
  key?: Num;
  batch_key?: Num;
  yoga_batch_key?: Num;
  batchId?: Num;
  batch_id?: Num;
  batch_name?: string;
  /** Its hours, as shown in the quick choice. */
  batch_time_tag?: string;
  batch_language_tag?: string;
  /** 1 when it is hers. */
  user_yoga_batch?: Flag;
  /** 1 when it is hers. */
  user_weekly_batch?: Flag;
  yogaList?: BatchClass[] | null;
  scheduleList?: BatchClass[] | null;
}

export interface UserInfo {
  // Who she is
  user_key?: Num;
  full_name?: string;
  email?: string;
  mobile_number?: Num;
  country_code?: Num;
  /** "pregnant" or "planner". */
  user_type?: string;
  user_lang?: string;
  /** 1 for the account's main user. */
  user_role_type?: Num;
  desire_baby_activitys?: string | null;
  desire_baby_activitys_guns?: string | null;
  agent_info?: Maybe<AgentInfo>;

  // Where she stands in the course
  /** Day of the course: pregnancy 1 to 280, planning 1 to 90; above that the course is over. */
  current_day?: Num;
  current_week?: Num;
  /** Sent back as it came. */
  current_trimesters?: Num;
  current_Trimesters?: Num;
  /** "YYYY-MM-DD". */
  lmp_date?: string | null;
  lmp_label?: string | null;
  /** "No" while she may still change her LMP once. */
  change_lmp_date?: string;
  user_enter_day?: Num | null;
  user_enetr_pregnancy_day?: Num | null;
  /** "No" (running), "Pause" or "Completed". */
  is_app_stop?: string;
  app_complete_popup?: Flag;
  current_app_duration?: string;
  package_duration?: string;
  /** Her course under the other status. */
  oppositeStatusDetail?: Maybe<{ user_type?: string; is_app_stop?: string }>;

  // Support, partner and counselling
  chat_number?: Num | null;
  call_number?: Num | null;
  support_email?: string | null;
  group_link?: string | null;
  whatsapp_counselor_support_number?: Num | null;
  is_disable_whatsapp_counselor_support?: Flag;
  book_counselling_number?: Num | null;
  /** Until when her counselling booking stands; empty, "0" or "null" without one. */
  is_submit_counseller_form?: Num | null;
  /** The linked partner. */
  partnerInfo?: Maybe<PartnerInfo>;
  /** The request she sent. */
  myRequest?: Maybe<PartnerRequest>;
  /** The request sent to her. */
  request_received?: Maybe<PartnerRequest>;

  // Baby, content and announcements
  babyInfo?: Maybe<BabyInfo>;
  dailyProblem?: Maybe<ProblemGroup[]>;
  trustFactors?: Maybe<{ name?: string }[]>;
  /** `description` is HTML. */
  dietTips?: Maybe<{ title?: string; description?: string }>;
  /** "Yes": screens show their optional blocks. */
  app_content?: string;
  inAppannouncement?: Maybe<Announcement[]>;
  topBanner?: Maybe<TopBanner>;
  inSectionAnnouncement?: Maybe<({ description?: string } | string)[]>;
  appOffers?: Maybe<AppOffer>;
  parenting_offer_list?: Maybe<{ discount_code?: string }[]>;
  packageTestimonial?: Maybe<PackageTestimonial[]>;
  shareCourcePdf?: Maybe<{ dodador?: Maybe<{ pdf_url?: string }> }>;
  unread_notification_count?: Num;

  // Classes and events
  eventDetail?: Maybe<WorkshopEvent[]>;
  liveYogaDetail?: Maybe<YogaClassItem[]>;
  weeklyExpertDetail?: Maybe<WeeklyClassItem[]>;
  recodedEvent?: MaybeRecordedEvent;
  classWebinarVideo?: ClassWebinarVideo;
  /** "0": a workshop marked for it plays in the app's own player. */
  redirect_webinar_url?: Num;
  /** 0: no batch chosen yet. */
  yoga_batch_schedul?: Flag;
  /** 0: no batch chosen yet. */
  weekly_class_batch_schedul?: Flag;
  yogaBatchDetails?: Maybe<Batch[]>;
  /** "0": watching on a big screen is offered. */
  disable_watch_on_big_screen?: Num;
  is_attended_daily_event?: Flag;

  // App version
  nextAppVersion?: string | null;
  /** "Yes": the app waits for its update. */
  force_update_app?: string;
  android_current_version?: string;
  ios_current_version?: string;
}

export type UserInfoResponse = ResponseEnvelope<UserInfo>;

/** What content screens are told about her by the screen that opens them. */
export interface UserContextParams {
  user_key?: Num;
  user_lang?: string;
  /** The programme that the opened screen is about. */
  user_type?: string;
  /** Her own programme. */
  actual_user_type?: string;
  current_day?: Num;
  current_week?: Num;
  lmp_date?: string | null;
  /** "DD-MM-YYYY" */
  lmp_label?: string;
  isGuestUser?: boolean;
  screenTitle?: string;
  is_app_stop?: string;
  /** `is_app_stop` of her other programme. */
  is_app_stop_previous?: string;
  current_app_duration?: string;
  full_name?: string;
  mobile_number?: Num;
  call_number?: Num | null;
  chat_number?: Num | null;
  support_email?: string | null;
  /** "yes" when a landing page opened the screen. */
  isFromLandingBox?: string;
  isFromWhichScreen?: string;
}
