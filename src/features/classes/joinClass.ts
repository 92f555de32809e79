import { fireSnackbar } from '@/components/overlays/snackbar';
import { openOverDashboard } from '@/core/navigation/navigationRef';
import { askSignIn } from '@/core/session/guest';
import { readUser } from '@/core/session/user';
import { AppKeys } from '@/domain/appKeys';
import { joinStep, type ClassItem, type Kind } from '@/domain/liveClasses';
import type { UserInfo } from '@/domain/records/user';
import { currentConnectivity, isOnline } from '@/platform/connectivity';
import { openOutside } from '@/platform/links';
import { quietly } from '@/platform/quietly';
import { TokenStore } from '@/platform/stores';
import { NO_INTERNET } from '@/texts/messages';

export interface JoinOptions {
  /** Without a batch of hers she chooses one first. */
  askBatch?: boolean;
  /** A guest signs in before she joins a live class. */
  askGuest?: boolean;
  /** Recordings play in the app. */
  inApp?: boolean;
  onlineOnly?: boolean;
  /** Said when the live class has no link. */
  emptyLink?: string;
  /** Opened while no class is live. */
  scheduleRoute?: ScheduleRoute;
}

type ScheduleRoute =
  'LiveDailyYoga' | 'YogaSchedule' | 'WeeklyExpertSession' | 'TabStackLiveYoga' | 'TabStackWeeklyClass';

/** The screens that show a kind's schedule. They read `record` when they open, which tells them of her. */
const schedules = {
  yoga: {
    route: 'LiveDailyYoga',
    intent: 'yogaclass',
    key: AppKeys.YOGA_LIVE,
    record: [
      ...['token', 'user_key', 'current_trimesters', 'current_day', 'user_lang', 'user_type'],
      ...['is_app_stop', 'full_name', 'mobile_number', 'email'],
    ],
  },
  weekly: {
    route: 'WeeklyExpertSession',
    intent: 'weeklyclass',
    key: AppKeys.WEEKLY_LIVE,
    record: [
      ...['token', 'current_day', 'current_day_change_next', 'user_key', 'user_lang', 'user_type'],
      ...['is_app_stop'],
    ],
  },
} as const;

async function openSchedule(kind: Kind, info: UserInfo, route: ScheduleRoute = schedules[kind].route) {
  const known = { ...info, token: (await readUser())?.token, current_day_change_next: info.current_day };
  const { key, record } = schedules[kind];
  await quietly(() => TokenStore.set(key, JSON.stringify(known, [...record])));
  openOverDashboard(route, { user_key: info.user_key });
}

/** Joins the live class, or opens the schedule of its kind while none is live. */
export async function joinClass(
  kind: Kind,
  live: ClassItem | null,
  { info, isGuest }: { info: UserInfo; isGuest: boolean },
  { onlineOnly, emptyLink = 'Link is not exists', scheduleRoute, ...options }: JoinOptions = {},
) {
  if (onlineOnly && !isOnline(await currentConnectivity())) return fireSnackbar(NO_INTERNET);
  const step = joinStep(kind, live, { ...info, isGuest }, options);
  switch (step.to) {
    case 'batch':
      return openOverDashboard('ChnageBatch', { from_screen: 'dashboard', isShow: kind });
    case 'schedule':
      return openSchedule(kind, info, scheduleRoute);
    case 'signIn':
      return askSignIn({
        isFromClassesAction: { parentScreen: 'LandingScreen', sectionName: schedules[kind].intent },
      });
    case 'player': {
      const { title, starttime, externalRecordedWorkshopCategory } = step;
      return openOverDashboard('SessionVideo', { title, starttime, externalRecordedWorkshopCategory });
    }
    case 'link':
      if (!step.link) return fireSnackbar(emptyLink);
      if (!(await openOutside(step.link))) fireSnackbar('Link is not exists');
  }
}
