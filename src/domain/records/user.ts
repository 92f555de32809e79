import { recordedEvent, webinarVideo, weeklyClassItem, workshopEvent, yogaClassItem } from './classes';
import type { Num, ResponseEnvelope } from './envelope';
import { flag, list, num, oneOrMore, record, recordOr, text, type Read } from './shape';
import type { Token } from './token';

/** A week of the onboarding story; the first of the list is her current one. */
export const onboardingWeekEntry = record({
  onboarding_week: num,
  onboarding_text_1: text,
  onboarding_text_2: text,
});
export type OnboardingWeekEntry = Read<typeof onboardingWeekEntry>;

/** The signed-in user, kept in the protected store: the only place the bearer token comes from. */
export interface UserRecord {
  token: Token;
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
  /** "Yes": a registration by e-mail shows the disclosure first. */
  prominent_screen?: string;
}

/** Stands in the place of the `UserRecord` until the one-time password is verified. */
export interface PendingUser {
  token: Token;
  user_key: Num;
  email?: string;
  mobile_number: Num;
  mobile_number_without_code?: string;
  country_dial_code?: string;
  mobile_number_otp?: Num;
  noboarding_week_info?: OnboardingWeekEntry[];
}

export const partnerInfo = record({
  full_name: text,
  email: text,
  mobile_number: num,
  status: text,
});

/** A request between partners, sent or received; only "Pending" ones are open. */
export const partnerRequest = record({
  key: text,
  full_name: text,
  mobile_number: num,
  status: text,
});
export type PartnerRequest = Read<typeof partnerRequest>;

/** The referral agent through whom she came. */
export const agentInfo = record({
  agent_key: text,
  full_name: text,
  designation: text,
  hospital_name: text,
  general_working_hours: text,
  logo_name: text,
  is_upload_logo: flag,
  is_show_abouts: flag,
  is_enable_appointment: flag,
});
export type AgentInfo = Read<typeof agentInfo>;

export const babyInfo = record({
  /** With its unit. */
  baby_height: text,
  /** With its unit. */
  baby_weight: text,
  thumbnail_image: text,
});
export type BabyInfo = Read<typeof babyInfo>;

export const problemVideo = record({
  video_url: text,
  thumbnail_image: text,
});
export type ProblemVideo = Read<typeof problemVideo>;

export const problem = record({
  id: num,
  problem_name: text,
  /** HTML. */
  problem_description: text,
  problem_banner: oneOrMore(text),
  daily_problem_videos: list(problemVideo),
});
export type Problem = Read<typeof problem>;

export const problemGroup = record({
  daily_problem: text,
  title: text,
  daily_problem_data: list(problem),
});
export type ProblemGroup = Read<typeof problemGroup>;

/** A slide of the announcement slider. */
export const announcement = record({
  id: num,
  announcement_id: num,
  _id: num,
  description: text,
  /** "Yes": it ends at `end_date_time`, a time in UTC. */
  show_exp_date: text,
  end_date_time: text,
  /** No text, no button. */
  cta_text: text,
  /** "external", "webview" or "in_app". */
  cta_target: text,
  target_url: text,
  /** For "in_app": a link code. */
  app_screen: text,
});
export type Announcement = Read<typeof announcement>;

/** A video for her on the home screen. */
export const topBanner = record({
  /** "video", or a picture alone. */
  data_types: text,
  thumbnail_image: text,
  media_url: text,
  /** Changes when the banner is to be shown for another day. */
  when_to_show: num,
});
export type TopBanner = Read<typeof topBanner>;

export const appOffer = record({
  offer_image: text,
  /** "outofapp": a tap opens `redirection_url`. */
  redirection_to: text,
  redirection_url: text,
});

export const packageTestimonial = record({
  /** "image" or "video". */
  testimonials_type: text,
  package_banner_image: text,
  testimonial_user_name: text,
  testimonial_description: text,
  /** "url": the video is at `video_url`, else at `testimonial_video`. */
  video_upload_type: text,
  video_url: text,
  testimonial_video: text,
});
export type PackageTestimonial = Read<typeof packageTestimonial>;

export const batchClass = record({
  id: num,
  teacher_name: text,
  designation: text,
  day_name: text,
  description: text,
  start_date: text,
  start_time: text,
  end_time: text,
});
export type BatchClass = Read<typeof batchClass>;

/** A group of classes at fixed times, daily yoga or weekly experts, as three answers write it. */
export const batch = record({
  id: num,
  key: num,
  batch_key: num,
  yoga_batch_key: num,
  batchId: num,
  batch_id: num,
  batch_name: text,
  /** Its hours, as shown in the quick choice. */
  batch_time_tag: text,
  batch_language_tag: text,
  /** 1 when it is hers. */
  user_yoga_batch: flag,
  /** 1 when it is hers. */
  user_weekly_batch: flag,
  yogaList: list(batchClass),
  scheduleList: list(batchClass),
});
export type Batch = Read<typeof batch>;

export const userInfo = record({
  // Who she is
  user_key: num,
  full_name: text,
  email: text,
  mobile_number: num,
  country_code: num,
  /** "pregnant" or "planner". */
  user_type: text,
  user_lang: text,
  /** 1 for the account's main user. */
  user_role_type: num,
  desire_baby_activitys: text,
  desire_baby_activitys_guns: text,
  agent_info: agentInfo,

  // Where she stands in the course
  /** Day of the course: pregnancy 1 to 280, planning 1 to 90; above that the course is over. */
  current_day: num,
  current_week: num,
  /** Sent back as it came. */
  current_trimesters: num,
  current_Trimesters: num,
  /** "YYYY-MM-DD". */
  lmp_date: text,
  lmp_label: text,
  /** "No" while she may still change her LMP once. */
  change_lmp_date: text,
  user_enter_day: flag,
  user_enetr_pregnancy_day: flag,
  /** "No" (running), "Pause" or "Completed". */
  is_app_stop: text,
  app_complete_popup: flag,
  current_app_duration: text,
  package_duration: text,
  /** Her course under the other status. */
  oppositeStatusDetail: record({ user_type: text, is_app_stop: text }),

  // Support, partner and counselling
  chat_number: flag,
  call_number: flag,
  support_email: text,
  group_link: text,
  whatsapp_counselor_support_number: flag,
  is_disable_whatsapp_counselor_support: flag,
  book_counselling_number: flag,
  /** Until when her counselling booking stands; empty, "0" or "null" without one. */
  is_submit_counseller_form: flag,
  /** The linked partner. */
  partnerInfo: partnerInfo,
  /** The request she sent. */
  myRequest: partnerRequest,
  /** The request sent to her. */
  request_received: partnerRequest,

  // Baby, content and announcements
  babyInfo: babyInfo,
  dailyProblem: list(problemGroup),
  trustFactors: list(record({ name: text })),
  /** `description` is HTML. */
  dietTips: record({ title: text, description: text }),
  /** "Yes": screens show their optional blocks. */
  app_content: text,
  inAppannouncement: list(announcement),
  topBanner: topBanner,
  inSectionAnnouncement: list(recordOr(record({ description: text }), text)),
  appOffers: appOffer,
  parenting_offer_list: list(record({ discount_code: text })),
  packageTestimonial: list(packageTestimonial),
  shareCourcePdf: record({ dodador: record({ pdf_url: text }) }),
  unread_notification_count: num,

  // Classes and events
  eventDetail: list(workshopEvent),
  liveYogaDetail: list(yogaClassItem),
  weeklyExpertDetail: list(weeklyClassItem),
  recodedEvent: recordedEvent,
  classWebinarVideo: oneOrMore(webinarVideo),
  /** "0": a workshop marked for it plays in the app's own player. */
  redirect_webinar_url: num,
  /** 0: no batch chosen yet. */
  yoga_batch_schedul: flag,
  /** 0: no batch chosen yet. */
  weekly_class_batch_schedul: flag,
  yogaBatchDetails: list(batch),
  /** "0": watching on a big screen is offered. */
  disable_watch_on_big_screen: num,
  is_attended_daily_event: flag,

  // App version
  nextAppVersion: text,
  /** "Yes": the app waits for its update. */
  force_update_app: text,
  android_current_version: text,
  ios_current_version: text,
});
export type UserInfo = Read<typeof userInfo>;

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
