import type { Flag, Maybe, Num } from './envelope';

export interface Tutorial {
  /** A video link. */
  url?: string;
  content?: string;
}

/** The running week of a planner's habit. */
export interface HabitWeek {
  key?: Num;
  /** Day of the seven-day course; 0 once it is over. */
  habit_day?: Num | null;
  /** Present once the course is over; 0 while her feedback is due. */
  is_feed_back?: Flag;
}

export interface QuestionCardVideo {
  video_url?: string;
  url?: string;
  link?: string;
}

/** One activity of a course day. */
export interface DayModuleItem {
  module_key?: Num;
  module_name?: string;
  module_image?: string;
  description?: string;
  /** Done only when the number 1. */
  is_done?: Flag;
  /** The activity's place in the programme: together with the user type it decides which screen opens. */
  list_index?: Num;
  /** Above 0: recommended, shown first in this order. */
  recomended_index?: Num | null;
  /** Its duration as shown, such as "10 min". */
  module_activity_time_tag?: string | null;
  text_color?: string | null;
  /** "iq", "pq", "eq" or "sq". */
  app_module_category_names?: string;
  tutorialsInfo?: Maybe<Tutorial[]>;
  qcard_details?: string | null;
  qcard_video_details?: Maybe<QuestionCardVideo> | string;
  /** Of a planner's habit: 0 until one is chosen for the week. */
  is_open_popup?: Maybe<HabitWeek> | Num;
  slug?: string;
}

/** What an activity screen is opened with. */
export interface ModuleLaunchParams {
  module_name?: string;
  module_key?: Num;
  tutorialsInfo?: DayModuleItem['tutorialsInfo'];
  qcard_details?: DayModuleItem['qcard_details'];
  qcard_video_details?: DayModuleItem['qcard_video_details'];

  user_key?: Num;
  user_type?: string;
  user_lang?: string;
  /** "DD-MM-YYYY" */
  lmp_label?: string;
  is_app_stop?: string;
  app_content?: string;
  current_trimesters?: Num;
  /** Her own day of the course. */
  current_day_change_next?: Num;

  /** The day whose content is shown. */
  current_day: Num;
  /** The day whose list the footer counts and the next activity is picked from. */
  list_day: Num;
  /** The activity's `list_index`. */
  screenPosition: number;
  /** Address of the activity's content call, the stem of the key its answers are stored under. */
  caching_key: string;
  fromStack?: string;
  /** Only in the records of the protected store. */
  token?: string;

  /** Day of the habit course that is shown. */
  habit_day?: Num;
  /** Day of the habit course that she has reached. */
  habit_day_original?: Num;
  habitImrovmentTitle?: string;
}

export interface OpinionOption {
  id?: Num;
}

/** An entry of a day's content, as far as every activity has it. */
export interface ContentEntry {
  key?: Num;
  is_done?: Flag;
  is_love_it?: Flag;
  /** The chosen opinion. */
  answer_id?: Num | null;
  data_categories?: string | null;
  OpinionDetail?: Maybe<{ answerDetail?: Maybe<OpinionOption[]> }[]>;
}

/** The fields of a completion, a like or an opinion. */
export interface CompleteBody {
  user_key?: Num;
  completedKey: '';
  current_day: Num;
  module_key?: Num;
  isLoveIt: '0' | '1';
  key: Num;
  answerId: Num;
  is_done: '0' | '1';
  type: string;
  data_categories: string;
  module_name: string;
}
