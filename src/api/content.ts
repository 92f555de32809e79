import type { DayModuleItem } from '@/domain/records/activities';
import type {
  ActivityDetailItem,
  AudioCategory,
  BabyInfoScreen,
  DietPlanSection,
  ExploreDay,
  IntroDayItem,
  PregnancyDay,
  PuzzleItem,
  Recipe,
  ShlokaItem,
  TipItem,
  WithDiary,
} from '@/domain/records/content';
import type { Maybe, Num } from '@/domain/records/envelope';
import type { BabyInfo } from '@/domain/records/user';

import { dayCacheKey, fetchAndKeep, keptOrFetched } from './dayCache';
import { endpoints } from './endpoints';
import { postWithPerformance } from './performance';
import { bearerHeaders, get, path, post, type Field } from './request';

export const appModuleAPI = (
  user_key: Field,
  current_day: Num,
  token: string,
  response_request?: string | string[],
) =>
  postWithPerformance<DayModuleItem[], { babyInfoScreen?: Maybe<BabyInfoScreen[]> }>({
    apiName: 'app_module_api',
    url: endpoints.appmoduleapi,
    headers: bearerHeaders(token),
    data: { user_key, current_day, response_request },
  });

// What the activities of a day show

const dayContent =
  <T, More = object>(endpoint: string) =>
  (user_key: Field, current_day: Num, module_key: Field, token: string) =>
    post<T, More>(endpoint, bearerHeaders(token), { user_key, current_day, module_key });

const dayContentThrough =
  (cache: typeof fetchAndKeep) =>
  <T, More = object>(endpoint: string) =>
  (user_key: Num, current_day: Num, module_key: Field, token: string, user_lang: string) =>
    cache(dayCacheKey(endpoint, current_day, user_lang), user_key, () =>
      dayContent<T, More>(endpoint)(user_key, current_day, module_key, token),
    );

/** Answers what the phone has kept, also without a connection. */
const keptContent = dayContentThrough(keptOrFetched);
/** Shows what she has just written, so it always asks. */
const freshContent = dayContentThrough(fetchAndKeep);

export const dearMomAPILocal = freshContent<ActivityDetailItem[], WithDiary>(endpoints.dear_mom_api);
export const veduvasamvadAPILocal = freshContent<ActivityDetailItem[]>(endpoints.veduvasamvad_api);
export const storyPaidAPILocal = freshContent<ActivityDetailItem[], WithDiary>(endpoints.story_paid_api);
export const biographyAPILocal = freshContent<ActivityDetailItem[], WithDiary>(endpoints.biography_api);

export const brainActivityAPILocal = keptContent<PuzzleItem[]>(endpoints.brain_activity_api);
export const activityAPILocal = keptContent<ActivityDetailItem[]>(endpoints.activity_api);
export const yogaAPILocal = keptContent<ActivityDetailItem[]>(endpoints.yoga_api);
export const prayerAPILocal = keptContent<ActivityDetailItem[]>(endpoints.prayer_api);
export const slokasaviaAPI = keptContent<ShlokaItem[]>(endpoints.slokasavia_api);
export const videoAPI = keptContent<ActivityDetailItem[]>(endpoints.video_api);
export const veduvasatsangAPILocal = keptContent<ActivityDetailItem[]>(endpoints.veduvasatsang_api);
export const coupleActivityAPI = keptContent<ActivityDetailItem[]>(endpoints.couple_activity_api);
export const guidedMeditationAPI = keptContent<ActivityDetailItem[]>(endpoints.guidedmeditation_api);
export const readingAPI = keptContent<ActivityDetailItem[]>(endpoints.reading_api);
export const plannerVideoAPI = keptContent<ActivityDetailItem[]>(endpoints.planner_video_api);
export const plannerYogaAPI = keptContent<ActivityDetailItem[]>(endpoints.planner_yoga_api);

export const dietAPI = dayContent<DietPlanSection[], WithDiary>(endpoints.diet_api);
export const receipeAPI = dayContent<Recipe[]>(endpoints.recipe_api);
export const nutritionAPI = dayContent<DietPlanSection[]>(endpoints.nutrition_api);
export const plannerDietAPI = dayContent<DietPlanSection[], WithDiary>(endpoints.planner_diet_api);
export const plannerReceipeAPI = dayContent<Recipe[]>(endpoints.planner_recipe_api);
export const plannerNutritionAPI = dayContent<DietPlanSection[]>(endpoints.planner_nutrition_api);
export const audioListAPI = dayContent<AudioCategory[]>(endpoints.audio_list_api);
export const randomVideoYoutube = dayContent<ActivityDetailItem[]>(endpoints.random_video_api);
export const getTutorialListAPI = dayContent<Pick<DayModuleItem, 'tutorialsInfo'>>(
  endpoints.tutorial_list_api,
);

export const veduvasamvadAPI = dayContent<ActivityDetailItem[]>(endpoints.veduvasamvad_api);
export const storyPaidAPI = dayContent<ActivityDetailItem[], WithDiary>(endpoints.story_paid_api);
export const brainActivityAPI = dayContent<PuzzleItem[]>(endpoints.brain_activity_api);
export const activityAPI = dayContent<ActivityDetailItem[]>(endpoints.activity_api);
export const biographyAPI = dayContent<ActivityDetailItem[], WithDiary>(endpoints.biography_api);
export const yogaAPI = dayContent<ActivityDetailItem[]>(endpoints.yoga_api);
export const prayerAPI = dayContent<ActivityDetailItem[]>(endpoints.prayer_api);
export const veduvasatsangAPI = dayContent<ActivityDetailItem[]>(endpoints.veduvasatsang_api);

// Other days of an activity

const explorer =
  (endpoint: string) => (user_key: Field, from_day: Num, module_key: Field, token: string, to_day: Num) =>
    post<ExploreDay[]>(endpoint, bearerHeaders(token), { user_key, from_day, module_key, to_day });

export const storyExplorerListAPI = explorer(endpoints.story_explorer_list);
export const activityExplorerListAPI = explorer(endpoints.activity_explorer_list);
export const biographyExplorerListAPI = explorer(endpoints.biography_explorer_list);
export const paryerExplorerListAPI = explorer(endpoints.prayer_explorer_list);
export const veduvasatsangExplorerListAPI = explorer(endpoints.veduvasatsang_explorer_list);
export const coupleActivityExplorerAPI = explorer(endpoints.couple_activity_explorer_list);
export const readingExplorerAPI = explorer(endpoints.reading_explorer_list);

/** Records a completion, a like or a chosen opinion. */
export const completeActivityAPI = (
  user_key: Field,
  completedKey: '',
  current_day: Num,
  module_key: Field,
  isLoveIt: '0' | '1',
  key: Field,
  answerId: Num,
  is_done: '0' | '1',
  type: string,
  token: string,
  data_categories: string,
  module_name: string,
) =>
  post(endpoints.complete_activity, bearerHeaders(token), {
    user_key,
    completedKey,
    current_day,
    module_key,
    isLoveIt,
    key,
    answerId,
    is_done,
    type,
    data_categories,
    module_name,
  });

// Around the day

export const paidTipsDetailsAPI = (user_key: Field, current_day: Num, token: string) =>
  post<TipItem[]>(endpoints.paid_tips_api, bearerHeaders(token), { user_key, current_day });

export const fruitsImageAPi = (user_key: Field, current_day: Num, token: string) =>
  post<IntroDayItem[]>(endpoints.fruits_images_api, bearerHeaders(token), { user_key, current_day });

export const getPregnancyDayInfo = (token: string, day: Num) =>
  get<PregnancyDay[]>(path(endpoints.getpregnancydaysapi, day), bearerHeaders(token));

export const getBabySizeAPI = (token: string, week: Num) =>
  get<BabyInfo[]>(path(endpoints.getbabysizeapi, week), bearerHeaders(token));
