/*
 * Registers a visitor as a guest with the server, stores the user that comes back and opens the
 * dashboard. enterAsGuest sends registerGuest through the runner of useStep, whose busy flag is
 * passed on to the screen. A refusal is returned before anything about the user is stored.
 */
import { guestRegister } from '@/api';
import { goToDashboardDrawer } from '@/core/navigation/navHelpers';
import { navigationRef } from '@/core/navigation/navigationRef';
import { storeUser } from '@/core/session/user';
import { AppKeys } from '@/domain/appKeys';
import { phoneFacts, usePushToken, userRecord } from '@/features/signIn/signIn';
import { refusal, useStep, type Refused } from '@/features/signIn/useStep';
import { keep } from '@/lib/kept';
import { wait } from '@/lib/wait';
import { vibrate } from '@/platform/vibration';

import type { StoredAnswers } from './useStoredAnswers';

type Guest = Pick<StoredAnswers, 'language' | 'user_type' | 'lmp_date'>;

async function registerGuest({ language, user_type, lmp_date }: Guest): Promise<Refused | void> {
  const { device } = await phoneFacts();
  const answer = await guestRegister({ ...device, user_lang: language, user_type, lmp_date });
  if (answer.status !== 200) return refusal(answer);
  const { data } = answer;
  // A 200 without a token or a user key is refused as well, because the user record is built from
  // both.
  if (!data?.token || !data.user_key) return refusal({});
  await storeUser(userRecord(data, data.token, data.user_key));
  // String makes the number 0 and the text '0' both count as unverified; without a mobile number
  // is_verify is not looked at.
  const isVerified = !!data.mobile_number && String(data.is_verify) !== '0';
  await keep(AppKeys.purpose_screen, isVerified ? 'no' : 'yes');
  if (isVerified) await keep(AppKeys.ISLOG, 'Yes');
  await wait(600);
  goToDashboardDrawer(navigationRef);
}

/** Lets a visitor onto the dashboard without a sign-in. Only one whose number the server has verified counts as signed in. */
export function useGuestRegistration() {
  const { busy, run } = useStep();
  usePushToken();

  const enterAsGuest = (guest: Guest) => {
    vibrate();
    void run(() => registerGuest(guest));
  };
  return { busy, enterAsGuest };
}
