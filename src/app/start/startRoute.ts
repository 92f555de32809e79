import {
  goToDashboardDrawer,
  goToGeneratingPlan,
  goToLMPPregnancyStatusSelectionChanged,
  goToLoginscreen,
  goToNewLanguageScreen,
  goToOnBoardingChoose,
  goToOnboardingStory,
} from '@/core/navigation/navHelpers';
import type { Navigation } from '@/core/navigation/routes';
import { AppKeys } from '@/domain/appKeys';
import type { UserRecord } from '@/domain/records/user';
import { isNothing } from '@/domain/userInfo';
import { LocalStore, TokenStore } from '@/platform/stores';

export type StartRoute = 'dashboard' | 'story' | 'chooser' | 'plan' | 'language' | 'status' | 'login';

/** Where a launch leads, from the stored flags alone. A flag that can't be read counts as empty. */
export async function startRoute(read: (key: string) => Promise<string>): Promise<StartRoute> {
  const flag = (key: string) => read(key).catch(() => '');
  const isYes = async (key: string) => (await flag(key)) === 'yes';

  if ((await flag(AppKeys.ISLOG)) === 'Yes') {
    const planned = await isYes(AppKeys.intermidiate_new);
    if (planned && (await isYes(AppKeys.onboardingchoose_option))) return 'dashboard';
    if (await isYes(AppKeys.onboardnew_register)) return 'story';
    return planned ? 'chooser' : 'plan';
  }
  if (!(await flag(AppKeys.SELECTED_LANGUAGE))) return 'language';
  if (await flag(AppKeys.selected_pregnancy_status)) return 'login';
  return (await flag(AppKeys.selected_pregnancy_status_intermidiate)) ? 'login' : 'status';
}

/** The story that a new registration has still to see: a planner's, or her own weeks', or none. */
async function openStory(navigation: Navigation) {
  const record = await TokenStore.get(AppKeys.REGISTER_RESPONSE)
    .then(JSON.parse)
    .catch(() => null);
  const weeks: UserRecord['noboarding_week_info'] = record?.noboarding_week_info;
  const params = { noboarding_week_info: weeks };
  const status =
    record?.user_type || (await LocalStore.get(AppKeys.selected_pregnancy_status).catch(() => ''));
  if (status === 'planner') goToOnboardingStory(navigation, 'OnboardingPlanning', params);
  else if (Array.isArray(weeks) && !isNothing(weeks))
    goToOnboardingStory(navigation, 'OnboardingGujarati', params);
  else goToOnBoardingChoose(navigation);
}

const go: Record<StartRoute, (navigation: Navigation) => unknown> = {
  dashboard: goToDashboardDrawer,
  story: openStory,
  chooser: goToOnBoardingChoose,
  plan: (navigation) => setTimeout(() => goToGeneratingPlan(navigation), 100),
  language: goToNewLanguageScreen,
  status: goToLMPPregnancyStatusSelectionChanged,
  login: goToLoginscreen,
};

/** Chooses the start route and opens it; done once the route stands. */
export async function openStartRoute(navigation: Navigation) {
  await go[await startRoute(LocalStore.get)](navigation);
}
