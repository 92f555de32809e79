import {
  goToDashboardDrawer,
  goToGeneratingPlan,
  goToLMPPregnancyStatusSelectionChanged,
  goToLoginscreen,
  goToNewLanguageScreen,
  goToOnBoardingChoose,
  goToOnboardingStory,
} from '@/core/navigation/navHelpers';
import { navigationRef } from '@/core/navigation/navigationRef';
import type { Navigation } from '@/core/navigation/routes';
import { AppKeys } from '@/domain/appKeys';
import type { UserRecord } from '@/domain/records/user';
import { isNothing } from '@/domain/userInfo';
import { kept } from '@/lib/kept';
import { wait } from '@/lib/wait';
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
  const status = record?.user_type || (await kept(AppKeys.selected_pregnancy_status));
  if (status === 'planner') goToOnboardingStory(navigation, 'OnboardingPlanning', params);
  else if (Array.isArray(weeks) && !isNothing(weeks))
    goToOnboardingStory(navigation, 'OnboardingGujarati', params);
  else goToOnBoardingChoose(navigation);
}

const go: Record<StartRoute, (navigation: Navigation) => unknown> = {
  dashboard: goToDashboardDrawer,
  story: openStory,
  chooser: goToOnBoardingChoose,
  plan: (navigation) => wait(100).then(() => goToGeneratingPlan(navigation)),
  language: goToNewLanguageScreen,
  status: goToLMPPregnancyStatusSelectionChanged,
  login: goToLoginscreen,
};

/** Chooses the start route and opens it. */
export async function openStartRoute(navigation: Navigation) {
  await go[await startRoute(LocalStore.get)](navigation);
}

/** A flow's code comes after its route. Until its navigator is mounted, what is opened in it takes its first screen's place. */
export function flowStands(): boolean {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  return root?.routes[root.index]?.state?.stale === false;
}

/** The navigation has no event for a navigator that mounts. */
export async function untilFlowStands() {
  while (!flowStands()) await wait(100);
}
