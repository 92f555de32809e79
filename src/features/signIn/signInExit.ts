import { changeLMPDate } from '@/api';
import { goToDashboardDrawer, goToOnboardingStory } from '@/core/navigation/navHelpers';
import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import { storeUser } from '@/core/session/user';
import { AppKeys } from '@/domain/appKeys';
import type { UserRecord } from '@/domain/records/user';
import { isNothing } from '@/domain/userInfo';
import { wait } from '@/lib/wait';
import { LocalStore } from '@/platform/stores';

import type { Phone, Proved } from './signIn';
import { refusal, type Refused } from './useStep';

/** What she chose before she signed in: "" where she has not chosen. */
export async function chosenBefore() {
  const [user_type, lmp_date] = await Promise.all([
    LocalStore.get(AppKeys.selected_pregnancy_status),
    LocalStore.get(AppKeys.lmpDate),
  ]);
  return { user_type, lmp_date };
}

type Exit = 'pregnancyStory' | 'plannerStory' | 'dashboard' | 'update' | 'choice';
type Choice = Awaited<ReturnType<typeof chosenBefore>>;

/** What follows a proved number or a complete account. */
export function exitOf({ user, isNew }: Proved, chosen: Choice): Exit {
  if (!user.user_type || !user.lmp_date) return chosen.user_type && chosen.lmp_date ? 'update' : 'choice';
  if (isNew && user.user_type === 'planner') return 'plannerStory';
  return isNew && !isNothing(user.noboarding_week_info) ? 'pregnancyStory' : 'dashboard';
}

const signedIn = () => LocalStore.set(AppKeys.ISLOG, 'Yes');

/** She is signed in, and has nothing of the onboarding left to see. */
export async function openDashboard() {
  await signedIn();
  await wait(600);
  await LocalStore.set(AppKeys.intermidiate_new, 'yes');
  await LocalStore.set(AppKeys.onboardingchoose_option, 'yes');
  goToDashboardDrawer(navigationRef);
}

async function openStory(story: 'OnboardingGujarati' | 'OnboardingPlanning', user: UserRecord) {
  // Whoever was signed in before has left these, and with them a start would pass the story by.
  await LocalStore.remove(AppKeys.intermidiate_new);
  await LocalStore.remove(AppKeys.onboardingchoose_option);
  await LocalStore.set(AppKeys.onboardnew_register, 'yes');
  await signedIn();
  goToOnboardingStory(navigationRef, story, { noboarding_week_info: user.noboarding_week_info });
}

/** Asks a user whose record lacks her status or her LMP. */
async function openChoice(user: UserRecord, phone: Phone) {
  await LocalStore.set(AppKeys.selected_pregnancy_status_intermidiate, 'yes');
  navigate('PregnancySelectionIntermidiate', {
    country_dial_code: phone.dial,
    mobile_number: phone.number,
    full_name: user.full_name,
    isFromRegistration: false,
  });
}

/** Tells the server what she chose before she signed in. */
async function sendChoice(user: UserRecord, { user_type, lmp_date }: Choice): Promise<Refused | null> {
  const language = await LocalStore.get(AppKeys.SELECTED_LANGUAGE);
  const answer = await changeLMPDate(user.user_key, lmp_date, user.token, 0, user_type, language);
  if (answer.status !== 200) return refusal(answer);
  await storeUser({ ...user, user_type, lmp_date });
  return null;
}

/** The one way out of sign-in, for everyone who has proved her number. */
export async function enter(proved: Proved, phone: Phone): Promise<Refused | void> {
  const chosen = await chosenBefore();
  const { user } = proved;
  switch (exitOf(proved, chosen)) {
    case 'pregnancyStory':
      return openStory('OnboardingGujarati', user);
    case 'plannerStory':
      return openStory('OnboardingPlanning', user);
    case 'choice':
      return openChoice(user, phone);
    case 'update':
      return (await sendChoice(user, chosen)) ?? openDashboard();
    case 'dashboard':
      return openDashboard();
  }
}
