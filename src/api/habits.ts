import type {
  AssessmentFeedbackItem,
  DiaryEntry,
  ExploreDay,
  ActivityDetailItem,
  HabitAnswer,
  HabitChoice,
  HabitFeedbackAnswer,
  HabitFeedbackQuestion,
} from '@/domain/records/content';
import type { Maybe, Num } from '@/domain/records/envelope';

import { endpoints } from './endpoints';
import { bearerHeaders, get, path, post, type Field } from './request';

// A planner's habit of the week

export const habitImprovmentListAPI = (user_key: Field, current_day: Num, module_key: Field, token: string) =>
  post<HabitChoice[]>(endpoints.habit_improvement_list_api, bearerHeaders(token), {
    user_key,
    current_day,
    module_key,
  });

/** Chooses the habit `key`. With answers it gives back what they mean, without them the day in `data`. */
export const selectUserImprovmentHabitAPI = (
  user_key: Field,
  current_day: Num,
  module_key: Field,
  key: Field,
  token: string,
  assessment_detail?: HabitAnswer[],
) =>
  post<AssessmentFeedbackItem[] | { habit_day?: Num }, { habit_day?: Num }>(
    endpoints.select_user_improvement_habit_api,
    bearerHeaders(token),
    { user_key, current_day, module_key, key, assessment_detail },
  );

export const userHabitImprovmentData = (
  user_key: Field,
  current_day: Num,
  module_key: Field,
  token: string,
  habit_day: Num,
) =>
  post<ActivityDetailItem[], { habit_title?: string; exploreData?: Maybe<ExploreDay[]> }>(
    endpoints.user_improvement_habit_data_api,
    bearerHeaders(token),
    { user_key, current_day, module_key, habit_day },
  );

export const habitFeedbackListAPI = (key: Field, token: string) =>
  post<HabitFeedbackQuestion[]>(endpoints.habit_feedback_list_api, bearerHeaders(token), { key });

export const userHabitFeedbackAPI = (key: Field, feedback_detail: HabitFeedbackAnswer[], token: string) =>
  post(endpoints.user_habit_feedback_api, bearerHeaders(token), { key, feedback_detail });

export const userHabitFeedbackAPIForSkip = (key: Field, token: string) =>
  post(endpoints.user_habit_feedback_api, bearerHeaders(token), { key });

// What she writes about an activity

export const saveUserModuleDiary = (
  user_course_day: Num,
  app_module_key: Field,
  diary_text: string,
  token: string,
) =>
  post(endpoints.save_user_module_diary_api, bearerHeaders(token), {
    user_course_day,
    app_module_key,
    diary_text,
  });

export const getUserModuleDiary = (offset: Num, limit: Num, app_module_key: Field, token: string) =>
  post<DiaryEntry[] | { data?: DiaryEntry[] }>(endpoints.get_user_module_diary_api, bearerHeaders(token), {
    offset,
    limit,
    app_module_key,
  });

export const updateDiaryData = (user_diary_key: Field, diary_text: string, token: string) =>
  post(endpoints.update_user_module_diary_api, bearerHeaders(token), { user_diary_key, diary_text });

export const removeDiaryData = (user_diary_key: Num, token: string) =>
  get(path(endpoints.delete_user_module_diary_api, user_diary_key), bearerHeaders(token));
