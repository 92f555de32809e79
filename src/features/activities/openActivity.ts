import { StackActions } from '@react-navigation/native';

import { endpoints } from '@/api/endpoints';
import { EventBus } from '@/core/events';
import { getGlobal, setGlobal, setIsFromDietTabsAction } from '@/core/globalState';
import { navigationRef, openOverDashboard, routesInFront } from '@/core/navigation/navigationRef';
import type { ScreenProps } from '@/core/navigation/routes';
import { askSignIn } from '@/core/session/guest';
import { usePress } from '@/core/usePress';
import { activityAt, habitStep, type Activity } from '@/domain/activities';
import { AppKeys, SharedKeys } from '@/domain/appKeys';
import { showDay } from '@/domain/day';
import type { DayModuleItem, HabitWeek, ModuleLaunchParams } from '@/domain/records/activities';
import type { Num } from '@/domain/records/envelope';
import type { UserInfo } from '@/domain/records/user';
import { wholeNumber } from '@/domain/records/values';
import { isGuest, isPaused } from '@/domain/userInfo';
import { keep, kept } from '@/lib/kept';
import { quietly } from '@/platform/quietly';
import { TokenStore } from '@/platform/stores';
import { vibrate } from '@/platform/vibration';

import { loadDay, shownDay } from './dayList';

export interface OpenOptions {
  /** Whose list the item is from; without it, the day that the dashboard shows. */
  day?: Num;
  /** Without checks an activity opens also offline, for a guest and in a paused course. */
  checks?: boolean;
  /** Takes the place of the activity that is open. */
  replace?: boolean;
  vibrate?: boolean;
  /** Opened for a diet instead of its home. */
  dietRoute?: 'TabStackDiet' | 'TabStackDietPlanner';
}

const launchOf = (item: DayModuleItem, activity: Activity, info: UserInfo, day: Num): ModuleLaunchParams => ({
  module_name: item.module_name,
  module_key: item.module_key,
  tutorialsInfo: item.tutorialsInfo,
  qcard_details: item.qcard_details,
  qcard_video_details: item.qcard_video_details,
  user_key: info.user_key,
  user_type: info.user_type,
  user_lang: info.user_lang,
  lmp_label: showDay(info.lmp_date, 'DD-MM-YYYY'),
  is_app_stop: info.is_app_stop,
  app_content: info.app_content,
  current_trimesters: info.current_trimesters,
  current_day_change_next: info.current_day,
  current_day: day,
  list_day: day,
  screenPosition: activity.position,
  caching_key: endpoints[activity.endpoint],
  fromStack: 'Dashboard',
});

/** Their record waits in the protected store; that of the other screens with tabs, in memory. */
const isStoreFed = (route: string) => /^TabStack(ShlokaDuzir|Diet)/.test(route);

/** Screens with tabs find the record where all their tabs can read it; the others are given it by their route. */
async function handOver(route: string, launch: ModuleLaunchParams) {
  const record = JSON.stringify(launch);
  if (isStoreFed(route)) await TokenStore.set(AppKeys.MODULE_DETAIL, record);
  else if (/^(TabStack|DietHome)/.test(route)) setIsFromDietTabsAction(record);
  else return launch;
  return {};
}

/** The route of an activity with tabs. */
export type TabbedRoute = ScreenProps<
  'TabStackShlokaDuzir' | 'TabStackVideoAudio' | 'DietHome' | 'TabStackDiet' | 'TabStackDietPlanner'
>['route'];

/** The record that a screen was opened with; null where it was opened without one. */
export async function readLaunch(route: TabbedRoute): Promise<ModuleLaunchParams | null> {
  const given = route.params ?? {};
  if (given.caching_key) return given as ModuleLaunchParams;
  const record = isStoreFed(route.name)
    ? await TokenStore.get(AppKeys.MODULE_DETAIL)
    : getGlobal('isFromDietTabsAction');
  return (await quietly(() => JSON.parse(record || 'null'))) ?? null;
}

/** Whether the screen is in front already, but with another activity or another day. */
async function showsAnother(screen: string, { module_key, current_day }: ModuleLaunchParams) {
  const front = routesInFront().find(({ name }) => name === screen);
  if (!front) return false;
  const shown = await readLaunch(front as TabbedRoute);
  return shown?.module_key !== module_key || String(shown?.current_day) !== String(current_day);
}

/** Opens the activity's screen over the present one, or in its place. */
export async function openLaunch(
  launch: ModuleLaunchParams,
  { replace, dietRoute }: Pick<OpenOptions, 'replace' | 'dietRoute'> = {},
) {
  const activity = activityAt(launch.user_type, launch.screenPosition);
  if (!activity) return;
  const screen = (activity.route === 'DietHome' && dietRoute) || activity.route;
  const isAnother = !replace && (await showsAnother(screen, launch));
  const params = await handOver(screen, launch);
  if (replace) navigationRef.dispatch(StackActions.replace(screen, params));
  else if (isAnother) navigationRef.dispatch(StackActions.push(screen, params));
  else openOverDashboard(screen, params);
}

/** Opens the habit's course at its day; later days stay locked. */
export const openHabitCourse = (
  launch: ModuleLaunchParams,
  habit_day: Num,
  options?: Pick<OpenOptions, 'replace'>,
) => openLaunch({ ...launch, habit_day, habit_day_original: habit_day }, options);

const habitDay = (item: DayModuleItem) => wholeNumber((item.is_open_popup as HabitWeek)?.habit_day) || 1;

async function route(item: DayModuleItem, info: UserInfo, options: OpenOptions) {
  const activity = activityAt(info.user_type, item.list_index);
  if (!activity) return;
  const { replace = false } = options;
  const launch = launchOf(item, activity, info, options.day ?? shownDay());
  if (activity.code !== AppKeys.habit) return openLaunch(launch, options);
  const step = habitStep(item.is_open_popup, replace);
  if (step === 'course') return openHabitCourse(launch, habitDay(item), options);
  const from = routesInFront().at(-1)?.key;
  if (step !== 'none') setGlobal({ habitRequest: { step, item, launch, replace, from } });
}

/** What a tap on an activity does, from wherever it is tapped. */
export async function openActivity(item: DayModuleItem, options: OpenOptions = {}) {
  const info = getGlobal('userInfo');
  if (!info) return;
  const { checks = !options.replace } = options;
  if (options.vibrate) vibrate();
  if (!options.replace) {
    void keep(`${SharedKeys.newactivity}${info.current_day}`, 'added');
  }
  if (checks && isPaused(info)) return EventBus.emit(AppKeys.live_class_events, { name: 'pause_dialog' });
  if (checks && isGuest(await kept(AppKeys.ISLOG))) {
    const code = activityAt(info.user_type, item.list_index)?.code;
    return askSignIn({ isFromActivityModuleAction: { parentScreen: 'HomeScreen', code } });
  }
  await route(item, info, options);
}

/** Gives what opens an activity. A second tap waits for nothing: it is passed over while the first is at work. */
export function useOpenActivity(options: OpenOptions = {}) {
  const { press } = usePress();
  const checks = options.checks ?? !options.replace;
  return (item: DayModuleItem) =>
    void (checks ? press(() => openActivity(item, options)) : openActivity(item, options));
}

/** Opens an activity of the shown day by its kind, as a tap on its card does; a day without it opens nothing. */
export async function openFromDay({ position }: Activity, options?: OpenOptions) {
  const answer = await loadDay(shownDay());
  const item = answer?.data?.find(({ list_index }) => String(list_index) === String(position));
  if (item) await openActivity(item, options);
}
