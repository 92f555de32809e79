/*
 * Fetches what the days of the course show. Most of the functions come from small builders that
 * take an endpoint and a reader and give back a function with the user, day, module and token as
 * arguments. `dayContent` sends a request each time, while `dayContentThrough` hands the request
 * to one of two functions of `dayCache`, which store good answers per endpoint, day and language.
 * `explorer` asks for a span of days in the same manner. Completions go out through
 * `completeActivityAPI`, which does not touch the store itself: the kept day stays until
 * `forgetDayContent` is called for the same endpoint, day and language.
 */
import { dayModuleItem, tutorial, type CompleteBody } from '@/domain/records/activities';
import {
  activityDetailItem,
  audioCategory,
  babyInfoScreen,
  dietPlanSection,
  exploreDay,
  introDayItem,
  pregnancyDay,
  puzzleItem,
  recipe,
  shlokaItem,
  tipItem,
  withDiary,
} from '@/domain/records/content';
import type { Answer, Num } from '@/domain/records/envelope';
import { list, record, withData } from '@/domain/records/shape';
import type { Token } from '@/domain/records/token';
import { babyInfo } from '@/domain/records/user';

import { dayCacheKey, fetchAndKeep, keptOrFetched } from './dayCache';
import { endpoints } from './endpoints';
import { postWithPerformance } from './performance';
import { bearerHeaders, get, path, post, type Field } from './request';

/**
 * `babyInfoScreen` is read in addition to the list of modules. `response_request` may be one name
 * or several and is passed on unchanged.
 */
export const appModuleAPI = (
  user_key: Field,
  current_day: Num,
  token: Token,
  response_request?: string | string[],
) =>
  postWithPerformance({
    apiName: 'app_module_api',
    url: endpoints.appmoduleapi,
    headers: bearerHeaders(token),
    data: { user_key, current_day, response_request },
  }).then(withData(list(dayModuleItem), { babyInfoScreen: list(babyInfoScreen) }));

// What the activities of a day show

const dayContent =
  <Result>(endpoint: string, read: (answer: Answer) => Result) =>
  (user_key: Field, current_day: Num, module_key: Field, token: Token) =>
    post(endpoint, bearerHeaders(token), { user_key, current_day, module_key }).then(read);

/**
 * Takes the caching function as a parameter, as `fetchAndKeep` and `keptOrFetched` have the same
 * signature. `user_lang` goes into the key but not into the body. For the yoga endpoint, day 45
 * and "en" the key ends in `/v11/yoga_api_45_en`, which is the form that the clean-up in
 * `dayCache` looks for; a language code with capitals or a hyphen would not be found by it. The
 * result must be a list of objects, because the cache keeps an answer after looking for content in
 * its `data`.
 */
const dayContentThrough =
  (cache: typeof fetchAndKeep) =>
  <Result extends Answer<object[]>>(endpoint: string, read: (answer: Answer) => Result) =>
  (user_key: Num, current_day: Num, module_key: Field, token: Token, user_lang: string) =>
    cache({
      key: dayCacheKey(endpoint, current_day, user_lang),
      user: user_key,
      // Runs when the cache calls it. With `keptOrFetched` and a good kept answer it does not run
      // at all.
      ask: () => post(endpoint, bearerHeaders(token), { user_key, current_day, module_key }),
      read,
    });

/**
 * A kept answer is stored after reading and read again when it is served, so a reader used with
 * the cache must accept its own output. A reader that renames or converts a field would lose it on
 * the second pass.
 */
const details = withData(list(activityDetailItem));
/**
 * For activities on which she can write: the diary fields are read in addition to the list.
 */
const detailsWithDiary = withData(list(activityDetailItem), withDiary.fields);

/** Answers what the phone has kept, also without a connection. */
const keptContent = dayContentThrough(keptOrFetched);
/** Shows what she has just written, so it always asks. */
const freshContent = dayContentThrough(fetchAndKeep);

/**
 * `fetchAndKeep` writes to the store but does not answer from it, so these four have nothing to
 * fall back on when the request fails.
 */
export const dearMomAPILocal = freshContent(endpoints.dear_mom_api, detailsWithDiary);
export const veduvasamvadAPILocal = freshContent(endpoints.veduvasamvad_api, details);
export const storyPaidAPILocal = freshContent(endpoints.story_paid_api, detailsWithDiary);
export const biographyAPILocal = freshContent(endpoints.biography_api, detailsWithDiary);

/**
 * The first opening of day 45 asks the server and keeps the answer. For the next 30 days the
 * phone's copy is served without a request. After that the server is asked again, and the old copy
 * serves only if the new answer has no status. An answer without content is not kept, so the next
 * opening asks once more. A copy kept for another user is passed over.
 */
export const brainActivityAPILocal = keptContent(endpoints.brain_activity_api, withData(list(puzzleItem)));
export const activityAPILocal = keptContent(endpoints.activity_api, details);
export const yogaAPILocal = keptContent(endpoints.yoga_api, details);
export const prayerAPILocal = keptContent(endpoints.prayer_api, details);
export const slokasaviaAPI = keptContent(endpoints.slokasavia_api, withData(list(shlokaItem)));
export const videoAPI = keptContent(endpoints.video_api, details);
export const veduvasatsangAPILocal = keptContent(endpoints.veduvasatsang_api, details);
export const coupleActivityAPI = keptContent(endpoints.couple_activity_api, details);
export const guidedMeditationAPI = keptContent(endpoints.guidedmeditation_api, details);
export const readingAPI = keptContent(endpoints.reading_api, details);
export const plannerVideoAPI = keptContent(endpoints.planner_video_api, details);
export const plannerYogaAPI = keptContent(endpoints.planner_yoga_api, details);

/**
 * From here on the functions use no store: each call is a request and nothing is kept for later.
 * They take no language for that reason.
 */
export const dietAPI = dayContent(endpoints.diet_api, withData(list(dietPlanSection), withDiary.fields));
export const receipeAPI = dayContent(endpoints.recipe_api, withData(list(recipe)));
export const nutritionAPI = dayContent(endpoints.nutrition_api, withData(list(dietPlanSection)));
/**
 * Differs from `dietAPI` in the endpoint alone, so both screens can treat the answer alike.
 */
export const plannerDietAPI = dayContent(
  endpoints.planner_diet_api,
  withData(list(dietPlanSection), withDiary.fields),
);
export const plannerReceipeAPI = dayContent(endpoints.planner_recipe_api, withData(list(recipe)));
export const plannerNutritionAPI = dayContent(
  endpoints.planner_nutrition_api,
  withData(list(dietPlanSection)),
);
export const audioListAPI = dayContent(endpoints.audio_list_api, withData(list(audioCategory)));
/**
 * Through `keptContent` the same videos would come back for that day for up to 30 days; here each
 * call asks again.
 */
export const randomVideoYoutube = dayContent(endpoints.random_video_api, details);
/**
 * The `data` is an object with the list inside it, not a list, so this reader would not fit
 * `dayContentThrough`.
 */
export const getTutorialListAPI = dayContent(
  endpoints.tutorial_list_api,
  withData(record({ tutorialsInfo: list(tutorial) })),
);

/**
 * These eight ask the same endpoints with the same readers as their `Local` namesakes, but go past
 * the store: they neither serve the kept copy nor refresh it. When a reader changes, change it in
 * both places.
 */
export const veduvasamvadAPI = dayContent(endpoints.veduvasamvad_api, details);
export const storyPaidAPI = dayContent(endpoints.story_paid_api, detailsWithDiary);
export const brainActivityAPI = dayContent(endpoints.brain_activity_api, withData(list(puzzleItem)));
export const activityAPI = dayContent(endpoints.activity_api, details);
export const biographyAPI = dayContent(endpoints.biography_api, detailsWithDiary);
export const yogaAPI = dayContent(endpoints.yoga_api, details);
export const prayerAPI = dayContent(endpoints.prayer_api, details);
export const veduvasatsangAPI = dayContent(endpoints.veduvasatsang_api, details);

// Other days of an activity

const explorer =
  (endpoint: string) => (user_key: Field, from_day: Num, module_key: Field, token: Token, to_day: Num) =>
    post(endpoint, bearerHeaders(token), { user_key, from_day, module_key, to_day }).then(
      withData(list(exploreDay)),
    );

/**
 * Mind the order of the arguments: `to_day` comes last, after the token. For days 10 to 20 the
 * call is `(user_key, 10, module_key, token, 20)`; both ends are sent as they are, without a check
 * that the first is the smaller.
 */
export const storyExplorerListAPI = explorer(endpoints.story_explorer_list);
export const activityExplorerListAPI = explorer(endpoints.activity_explorer_list);
export const biographyExplorerListAPI = explorer(endpoints.biography_explorer_list);
export const paryerExplorerListAPI = explorer(endpoints.prayer_explorer_list);
export const veduvasatsangExplorerListAPI = explorer(endpoints.veduvasatsang_explorer_list);
export const coupleActivityExplorerAPI = explorer(endpoints.couple_activity_explorer_list);
export const readingExplorerAPI = explorer(endpoints.reading_explorer_list);

/** Records a completion, a like or a chosen opinion. */
export const completeActivityAPI = (body: CompleteBody, token: Token) =>
  post(endpoints.complete_activity, bearerHeaders(token), body);

// Around the day

export const paidTipsDetailsAPI = (user_key: Field, current_day: Num, token: Token) =>
  post(endpoints.paid_tips_api, bearerHeaders(token), { user_key, current_day }).then(
    withData(list(tipItem)),
  );

/**
 * Depends on the user and the day alone, so it takes no `module_key` and cannot be built with
 * `dayContent`.
 */
export const fruitsImageAPi = (user_key: Field, current_day: Num, token: Token) =>
  post(endpoints.fruits_images_api, bearerHeaders(token), { user_key, current_day }).then(
    withData(list(introDayItem)),
  );

/**
 * The day is part of the path and no user key is sent; the token is all that tells who asks.
 */
export const getPregnancyDayInfo = (token: Token, day: Num) =>
  get(path(endpoints.getpregnancydaysapi, day), bearerHeaders(token)).then(withData(list(pregnancyDay)));

/**
 * Counts in weeks, unlike its neighbours. The number goes into the path unconverted, so the caller
 * must not pass a day.
 */
export const getBabySizeAPI = (token: Token, week: Num) =>
  get(path(endpoints.getbabysizeapi, week), bearerHeaders(token)).then(withData(list(babyInfo)));
