import type { ModuleLaunchParams } from '@/domain/records/activities';
import type { MaybeRecordedEvent, RecordedEvent, WorkshopEvent } from '@/domain/records/classes';
import type { ActivityDetailItem, CommunityCategory, QuizAnswers } from '@/domain/records/content';
import type { Num } from '@/domain/records/envelope';
import type { Problem, ProblemVideo, UserContextParams } from '@/domain/records/user';

// Parameters that are too long for their row in the table of routes, or that several routes take.

/** Where the login stands among the first steps, when they lead to it. */
export interface LastStep {
  isFromPlanner?: 'yes';
  selected_week?: number;
  totalSteps: number;
  currentStep: number;
}

/** What she has typed at the login, for the questions that follow it. */
export interface AccountParams {
  country_dial_code?: string;
  /** Without the dial code. */
  mobile_number?: string;
  full_name?: string;
  /** Missing for an account that exists already. */
  city_update?: string;
  /** Whether the number is new. */
  isFromRegistration?: boolean;
  user_type?: string;
}

/** What a registration by e-mail asks for. It is handed on in memory, and never stored. */
export interface EmailForm {
  full_name: string;
  email: string;
  /** Without "+". */
  country_dial_code: string;
  mobile_number: string;
  passowrd: string;
  city: string;
}

export interface PlanParams {
  isFromScreen?: string;
  user_type?: string;
  user_lang?: string;
  isWorkshopBooked?: boolean;
}

export type ChangeDayParams = UserContextParams & { isOnboarding?: boolean };

/** A recipe brings its own content along. */
export type DetailsParams = ModuleLaunchParams & { itemData?: ActivityDetailItem; user_enter_day?: Num };

export interface QuizResultParams {
  /** "local": an earlier result is shown. */
  dataType?: string;
  itemResultList?: string;
  answeredList?: QuizAnswers;
  bmiStatus?: string;
  bmiDescription?: string;
  user_lang?: string;
}

export interface ReportParams {
  user_key?: Num;
  user_type?: string;
  current_day?: Num;
  /** The day on which she joined: the first for a pregnant user, the second for a planner. */
  user_enetr_pregnancy_day?: Num | null;
  user_enter_day?: Num | null;
}

export interface WorkshopChoiceParams {
  filteredEvents?: (WorkshopEvent & { isLive?: number })[];
  recordedEvent?: MaybeRecordedEvent;
  user_key?: Num;
  user_lang?: string;
}

export interface BookingParams {
  recordedEvent?: RecordedEvent;
  isFromIntermidiate?: string;
  /** In which she watches the workshop. */
  user_lang?: string;
  user_key?: Num;
  /** "Yes" changes the slot that she has booked. */
  isFromUpdate?: string;
  /** "yes": it belongs to the first steps, which end with the booking. */
  isFromOnboardingChoose?: string;
}

export interface BatchParams {
  from_screen?: 'dashboard_on_start' | 'menu' | 'dashboard';
  isShow?: 'all' | 'yoga' | 'weekly';
}

export interface SessionsParams {
  sessions_category_key?: Num;
  title?: string;
  user_lang?: string;
  /** From a pressed message: the session that plays at once. */
  sessions_detail_key?: Num;
  redirection_from?: string;
}

export interface StreamParams {
  title?: string;
  starttime?: string;
  externalRecordedWorkshopCategory?: string;
  userLeadKey?: Num;
  resumeTime?: number;
}

export interface BookParams {
  book_key?: Num;
  book_title?: string;
  current_day?: Num;
  user_lang?: string;
  user_type?: string;
}

export interface SolutionParams {
  dailyProblemId?: Problem['id'];
  dailyProblemTitle?: string;
  dailyProblemDescription?: string;
  /** The heading under which the problem stands. */
  dailyProblem?: unknown;
  dailyProblemBanner?: Problem['problem_banner'];
  dailyProblemVideo?: ProblemVideo[];
}

/** The category of the community whose posts are shown. */
export type ShownCategory = Pick<
  CommunityCategory,
  'category_key' | 'category_name' | 'alias' | 'safety_note'
>;

export interface NoticeParams {
  /** HTML. */
  description?: string | null;
  short_description?: string;
  title?: string;
  type?: string;
  image_url?: string | null;
  video_url?: string | null;
  /** Who opened it: the list, or a press on the phone's own notification. */
  fromScreen?: string;
  notification_id?: Num;
}

export interface AppointmentParams {
  /** "schedule": one of her appointments is to be moved. */
  isFromScreen?: string;
  user_appointment_key?: Num;
  user_key?: Num;
}

export interface WebPageParams {
  module_id?: string;
  module_name?: string;
  redirect_url?: string;
}
