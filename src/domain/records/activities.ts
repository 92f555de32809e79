import type { Token } from '@/domain/records/token';

import type { Num } from './envelope';
import { flag, list, num, onlyText, record, recordOr, text, type Read } from './shape';

export const tutorial = record({
  /** A video link. */
  url: text,
  content: text,
});
export type Tutorial = Read<typeof tutorial>;

/** The running week of a planner's habit. */
export const habitWeek = record({
  key: num,
  /** Day of the seven-day course; 0 once it is over. */
  habit_day: flag,
  /** Present once the course is over; 0 while her feedback is due. */
  is_feed_back: flag,
});
export type HabitWeek = Read<typeof habitWeek>;

export const questionCardVideo = record({
  video_url: text,
  url: text,
  link: text,
});

/** One activity of a course day. */
export const dayModuleItem = record({
  module_key: num,
  module_name: text,
  module_image: text,
  description: text,
  /** Done only when the number 1. */
  is_done: flag,
  /** The activity's place in the programme: together with the user type it decides which screen opens. */
  list_index: num,
  /** Above 0: recommended, shown first in this order. */
  recomended_index: flag,
  /** Its duration as shown, such as "10 min". */
  module_activity_time_tag: text,
  text_color: text,
  /** "iq", "pq", "eq" or "sq". */
  app_module_category_names: text,
  tutorialsInfo: list(tutorial),
  qcard_details: text,
  qcard_video_details: recordOr(questionCardVideo, onlyText),
  /** Of a planner's habit: 0 until one is chosen for the week. */
  is_open_popup: recordOr(habitWeek, flag),
  slug: text,
});
export type DayModuleItem = Read<typeof dayModuleItem>;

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
  token?: Token;

  /** Day of the habit course that is shown. */
  habit_day?: Num;
  /** Day of the habit course that she has reached. */
  habit_day_original?: Num;
  habitImrovmentTitle?: string;
}

export const opinionOption = record({
  id: num,
});

/** An entry of a day's content, as far as every activity has it. */
export const contentEntry = record({
  key: num,
  is_done: flag,
  is_love_it: flag,
  /** The chosen opinion. */
  answer_id: flag,
  data_categories: text,
  OpinionDetail: list(record({ answerDetail: list(opinionOption) })),
});
export type ContentEntry = Read<typeof contentEntry>;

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
