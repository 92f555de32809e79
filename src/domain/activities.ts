import { AppKeys } from './appKeys';
import type { Status } from './pregnancy';
import type { CompleteBody, ContentEntry, DayModuleItem, ModuleLaunchParams } from './records/activities';
import type { Num } from './records/envelope';
import { isOn, wholeNumber } from './records/values';

const DETAILS = 'ModuleDetailsScreenOuter';
const LANDING = 'ModuleLandingScreen';

/**
 * The programme's activities in the order of their `list_index`: link code, screen, endpoint of the content, name
 * sent when done, and the note under the footer (null: the footer's own, "": none).
 */
const PREGNANT = [
  [AppKeys.dear_mom, 'DeaMomScreen', 'dear_mom_api', 'dear_mom', 'dearmom'],
  [AppKeys.veduva_samvad, LANDING, 'veduvasamvad_api', 'pregnant_veduvasamvad', 'veduvasamvad'],
  [AppKeys.story, DETAILS, 'story_paid_api', 'pregnant_story', 'story'],
  [AppKeys.puzzle, 'PuzzleScreen', 'brain_activity_api', 'puzzle', null],
  [AppKeys.activity, DETAILS, 'activity_api', 'pregnant_activty', 'ativity'],
  [AppKeys.biography, DETAILS, 'biography_api', 'pregnant_biography', 'bigraphy'],
  [AppKeys.yoga, LANDING, 'yoga_api', 'pregnant_yoga', 'yoga'],
  [AppKeys.diet, 'DietHome', 'diet_api', 'diet_plan', 'diet'],
  [AppKeys.prayer, DETAILS, 'prayer_api', 'pregnant_prayer', 'prayer'],
  [AppKeys.shloka_duzir, 'TabStackShlokaDuzir', 'slokasavia_api', 'shloka_screen', 'shloksavia'],
  [AppKeys.video_audio, 'TabStackVideoAudio', 'video_api', 'video', 'videomusic'],
  [AppKeys.veduva_satsang, DETAILS, 'veduvasatsang_api', 'pregnant_satsang', 'satsant'],
] as const;

const PLANNER = [
  [AppKeys.couple_activity, DETAILS, 'couple_activity_api', 'planner_coupal', 'coupleactivity'],
  [AppKeys.guided_meditation, LANDING, 'guidedmeditation_api', 'planner_guided', 'guidedmeditation'],
  [AppKeys.reading, DETAILS, 'reading_api', 'planner_reading', 'reading'],
  [AppKeys.habit, DETAILS, 'habit_improvement_list_api', 'planner_habit', ''],
  [AppKeys.yoga_planner, LANDING, 'planner_yoga_api', 'planner_yoga', 'yogapranayam'],
  [AppKeys.diet_planner, 'DietHome', 'planner_diet_api', 'diet_plan', 'diet'],
  [AppKeys.music_video, 'TabStackVideoAudio', 'planner_video_api', 'video', 'videomusic'],
] as const;

type Row = (typeof PREGNANT)[number] | (typeof PLANNER)[number];

/** The codes of the activities that a screen shows. */
export type CodeOn<Route extends Row[1]> = Extract<Row, readonly [string, Route, ...unknown[]]>[0];

const activitiesOf = (userType: Status, rows: readonly Row[]) =>
  rows.map(([code, route, endpoint, moduleName, note], position) => ({
    userType,
    /** The `list_index` of its items. */
    position,
    code,
    route,
    endpoint,
    moduleName,
    noteKey: note && (`module_note_msg_${note}` as const),
  }));

export const ACTIVITIES = [...activitiesOf('pregnant', PREGNANT), ...activitiesOf('planner', PLANNER)];
export type Activity = (typeof ACTIVITIES)[number];

/** Who isn't a planner has the activities of a pregnant user. */
export const activityAt = (userType: string | undefined, position: Num | undefined): Activity | null =>
  ACTIVITIES.find(
    (a) => (a.userType === 'planner') === (userType === 'planner') && String(a.position) === String(position),
  ) ?? null;

/** Recommended items first, in their order; all others as the server sent them. */
export function orderDay(items: DayModuleItem[] = []): DayModuleItem[] {
  const rank = (item: DayModuleItem) => Math.max(wholeNumber(item.recomended_index), 0) || Infinity;
  return [...items].sort((a, b) => (rank(a) === rank(b) ? 0 : rank(a) - rank(b)));
}

export type Quotient = 'iq' | 'eq' | 'pq' | 'sq';

export const itemsOfQuotient = (items: DayModuleItem[], quotient: Quotient | 'all'): DayModuleItem[] =>
  items.filter((item) => quotient === 'all' || item.app_module_category_names === quotient);

/** `next` is the place of the first item not done, -1 without one. */
export function progress(items: DayModuleItem[]): { done: number; total: number; next: number } {
  const done = items.map((item) => item.is_done === 1);
  return { done: done.filter(Boolean).length, total: done.length, next: done.indexOf(false) };
}

/** What a day's activities take together; no screen shows it. */
export const dayMinutes = (items: DayModuleItem[]): number =>
  items.reduce((sum, item) => sum + wholeNumber(item.module_activity_time_tag), 0);

/** Days open one by one; also the days of a habit's course. */
export const isLocked = (day: Num | undefined, ownDay: Num | undefined): boolean =>
  wholeNumber(day) > wholeNumber(ownDay);

const isZero = (value: unknown) => value === 0 || value === '0' || value === '';

/**
 * What a tap on a planner's habit opens: the choice of the week's habit, the questions after its course, or the
 * course. From another activity (`inSheet`) there is no way to the questions.
 */
export function habitStep(
  popup: DayModuleItem['is_open_popup'],
  inSheet = false,
): 'choose' | 'feedback' | 'course' | 'none' {
  if (isZero(popup)) return 'choose';
  if (inSheet) return 'course';
  if (!popup || typeof popup !== 'object' || Array.isArray(popup) || !Object.keys(popup).length)
    return 'none';
  return isZero(popup.is_feed_back) && isZero(popup.habit_day) ? 'feedback' : 'course';
}

export type CompleteAction = 'done' | { like: boolean } | { answer: Num };

/** The entry as it stands once the server has taken the action. */
export function entryAfter<T extends ContentEntry>(action: CompleteAction, entry: T): T {
  if (action === 'done') return { ...entry, is_done: 1 };
  return 'like' in action
    ? { ...entry, is_love_it: action.like ? 1 : 0 }
    : { ...entry, answer_id: action.answer };
}

const withoutOpinion: string[] = [AppKeys.dear_mom, AppKeys.shloka_duzir];

const typeOf = (activity: Activity | null) =>
  activity?.route === 'DietHome' ? 'diet' : activity?.code === AppKeys.habit ? 'habit' : '';

/** The entry that "done" reports: the day's first. Veduva Samvad reports the categories of all its entries. */
export function entryOfDone<T extends ContentEntry>(
  entries: T[],
  { user_type, screenPosition }: Pick<ModuleLaunchParams, 'user_type' | 'screenPosition'>,
): T | undefined {
  const [first] = entries;
  if (!first || activityAt(user_type, screenPosition)?.code !== AppKeys.veduva_samvad) return first;
  const categories = entries
    .flatMap((entry) => String(entry.data_categories ?? '').split(','))
    .filter(Boolean);
  return { ...first, data_categories: [...new Set(categories)].join(',') };
}

/** What is sent for "done", a like or an opinion: always the entry's present state with the one change. */
export function completionBody(
  action: CompleteAction,
  entry: ContentEntry | undefined,
  launch: Pick<
    ModuleLaunchParams,
    'user_key' | 'current_day' | 'module_key' | 'user_type' | 'screenPosition'
  >,
  type?: string,
): CompleteBody {
  const activity = activityAt(launch.user_type, launch.screenPosition);
  const after = entryAfter(action, entry ?? {});
  const hasOpinion = !withoutOpinion.includes(activity?.code ?? '');
  const done = action === 'done' && entry;
  return {
    user_key: launch.user_key,
    completedKey: '',
    current_day: launch.current_day,
    module_key: launch.module_key,
    isLoveIt: hasOpinion && isOn(after.is_love_it) ? '1' : '0',
    key: after.key ?? '',
    answerId: (hasOpinion && isOn(after.answer_id) && after.answer_id) || 0,
    is_done: isOn(after.is_done) ? '1' : '0',
    type: action !== 'done' && 'answer' in action ? '' : (type ?? typeOf(activity)),
    data_categories: (done && entry.data_categories) || '',
    module_name: (done && activity?.moduleName) || '',
  };
}
