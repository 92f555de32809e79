/*
 * Sends the requests for the habit of the week and for the diary about activities. Each call
 * carries the bearer token and goes through `post` or `get`, which hand back a failure as an
 * answer with a message, so callers look at the answer and need no `catch`. Where the reply holds
 * content, `withData` gets a reader for `data` and, if needed, readers for the fields beside it.
 * The plain writes hand the answer back without reading more of it.
 */
import {
  activityDetailItem,
  assessmentFeedbackItem,
  diaryEntry,
  exploreDay,
  habitChoice,
  habitFeedbackQuestion,
  type HabitAnswer,
  type HabitFeedbackAnswer,
} from '@/domain/records/content';
import type { Num } from '@/domain/records/envelope';
import { list, num, record, recordOr, text, withData } from '@/domain/records/shape';
import type { Token } from '@/domain/records/token';

import { endpoints } from './endpoints';
import { bearerHeaders, get, path, post, type Field } from './request';

// A planner's habit of the week

export const habitImprovmentListAPI = (user_key: Field, current_day: Num, module_key: Field, token: Token) =>
  post(endpoints.habit_improvement_list_api, bearerHeaders(token), {
    user_key,
    current_day,
    module_key,
  }).then(withData(list(habitChoice)));

/** Chooses the habit `key`. With answers it gives back what they mean, without them the day in `data`. */
export const selectUserImprovmentHabitAPI = (
  user_key: Field,
  current_day: Num,
  module_key: Field,
  key: Field,
  token: Token,
  assessment_detail?: HabitAnswer[],
) =>
  post(endpoints.select_user_improvement_habit_api, bearerHeaders(token), {
    user_key,
    current_day,
    module_key,
    key,
    assessment_detail,
  }).then(withData(recordOr(record({ habit_day: num }), list(assessmentFeedbackItem)), { habit_day: num }));

/**
 * Here `data` is the list of activities, while the title and the explore days stand beside it in
 * the answer. `habit_day` goes out together with `current_day`, not in its place; it is the field
 * that `selectUserImprovmentHabitAPI` reads from its reply.
 */
export const userHabitImprovmentData = (
  user_key: Field,
  current_day: Num,
  module_key: Field,
  token: Token,
  habit_day: Num,
) =>
  post(endpoints.user_improvement_habit_data_api, bearerHeaders(token), {
    user_key,
    current_day,
    module_key,
    habit_day,
  }).then(withData(list(activityDetailItem), { habit_title: text, exploreData: list(exploreDay) }));

export const habitFeedbackListAPI = (key: Field, token: Token) =>
  post(endpoints.habit_feedback_list_api, bearerHeaders(token), { key }).then(
    withData(list(habitFeedbackQuestion)),
  );

export const userHabitFeedbackAPI = (key: Field, feedback_detail: HabitFeedbackAnswer[], token: Token) =>
  post(endpoints.user_habit_feedback_api, bearerHeaders(token), { key, feedback_detail });

/**
 * Uses the endpoint of `userHabitFeedbackAPI`; the missing `feedback_detail` is the only
 * difference. Passing an empty list to the other function would send `[]`, which is not the same
 * body.
 */
export const userHabitFeedbackAPIForSkip = (key: Field, token: Token) =>
  post(endpoints.user_habit_feedback_api, bearerHeaders(token), { key });

// What she writes about an activity

export const saveUserModuleDiary = (
  user_course_day: Num,
  app_module_key: Field,
  diary_text: string,
  token: Token,
) =>
  post(endpoints.save_user_module_diary_api, bearerHeaders(token), {
    user_course_day,
    app_module_key,
    diary_text,
  });

/**
 * The entries may come as a bare list or under a `data` of their own inside a record, so
 * `recordOr` gets a reader for both shapes.
 */
export const getUserModuleDiary = (offset: Num, limit: Num, app_module_key: Field, token: Token) =>
  post(endpoints.get_user_module_diary_api, bearerHeaders(token), {
    offset,
    limit,
    app_module_key,
  }).then(withData(recordOr(record({ data: list(diaryEntry) }), list(diaryEntry))));

export const updateDiaryData = (user_diary_key: Field, diary_text: string, token: Token) =>
  post(endpoints.update_user_module_diary_api, bearerHeaders(token), { user_diary_key, diary_text });

/**
 * The deletion is a GET with the key in the URL, where the other calls here post a body. For the
 * key 42 the URL ends in "/42".
 */
export const removeDiaryData = (user_diary_key: Num, token: Token) =>
  get(path(endpoints.delete_user_module_diary_api, user_diary_key), bearerHeaders(token));
