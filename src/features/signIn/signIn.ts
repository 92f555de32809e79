import { StackActions } from '@react-navigation/native';
import { useEffect } from 'react';

import {
  loginNewDataAPI,
  registerNewDataAPI,
  sendOtpDataAPI,
  verifyOtpDataAPI,
  type SendTo,
  type SignInData,
} from '@/api';
import { bqLogEvent } from '@/core/analytics';
import { navigate, navigationRef } from '@/core/navigation/navigationRef';
import type { LastStep } from '@/core/navigation/params';
import { readPendingUser, readUser, storePendingUser, storeUser } from '@/core/session/user';
import { AppKeys, SharedKeys } from '@/domain/appKeys';
import { referralToSend } from '@/domain/linkCodes';
import type { Answer, Num } from '@/domain/records/envelope';
import type { Token } from '@/domain/records/token';
import type { OnboardingWeekEntry, PendingUser, UserRecord } from '@/domain/records/user';
import { isNothing } from '@/domain/userInfo';
import { keep } from '@/lib/kept';
import { useLater } from '@/lib/useLater';
import { wait } from '@/lib/wait';
import { appVersion, getDeviceIdPn, osName } from '@/platform/device';
import { storedOrNull } from '@/platform/localStore';
import { requestPermission } from '@/platform/notifications';
import { getPushToken } from '@/platform/push';
import { logRegistration } from '@/platform/reporting';
import { LocalStore } from '@/platform/stores';
import { notificationRationale } from '@/texts/messages';

import { refusal, type Refused } from './useStep';

export type { SendTo };

/** A number as she typed it, and the dial code of its country without "+". */
export interface Phone {
  dial: string;
  number: string;
}

/** A code is on its way to her; `chat_number` is where support answers when none arrives. */
export interface CodeSent {
  chat_number?: Num;
  message?: string;
}

export interface NewAccount {
  phone: Phone;
  full_name: string;
  /** Missing for an account that exists already. */
  city?: string;
  /** "pregnant" or "planner". */
  user_type: string;
  /** "YYYY-MM-DD"; a planner's is today. */
  lmp_date: string;
}

/** Asks for the notifications' permission and keeps the push token, which every request of the sign-in sends. */
export function usePushToken() {
  const later = useLater();
  useEffect(() => {
    later(300, async () => {
      await requestPermission(notificationRationale);
      const token = await getPushToken();
      if (token) await keep(SharedKeys.fcmToken, token);
    });
  }, [later]);
}

/** As it is sent: dial code and number. */
export const written = ({ dial, number }: Phone) => `${dial}${number}`;

/** What the requests of the sign-in say about this phone, and with it her language and who has sent her. */
export async function phoneFacts() {
  const [device_id, fcm_token, user_lang, code] = await Promise.all([
    getDeviceIdPn(),
    LocalStore.get(SharedKeys.fcmToken),
    LocalStore.get(AppKeys.SELECTED_LANGUAGE),
    storedOrNull(SharedKeys.ref_code),
  ]);
  const device = { device_type: osName, device_id, fcm_token, app_version: appVersion };
  return { device, user_lang, ref_code: referralToSend(code) };
}

/**
 * Keeps what the check of the code needs. Only a new registration's record holds a list of story weeks, were it empty:
 * that tells later that she has still to see her story, also when she had to ask for her code a second time.
 */
export async function keepPending(answer: Answer<SignInData>, phone: Phone, weeks?: OnboardingWeekEntry[]) {
  const { data } = answer;
  if (!data?.token || !data.user_key) return refusal({});
  const before = await readPendingUser();
  const isSame = String(before?.user_key) === String(data.user_key);
  await storePendingUser({
    user_key: data.user_key,
    mobile_number: data.mobile_number ?? written(phone),
    mobile_number_without_code: phone.number,
    country_dial_code: phone.dial,
    token: data.token,
    mobile_number_otp: written(phone),
    email: data.email,
    noboarding_week_info: weeks ?? (isSame ? before?.noboarding_week_info : undefined),
  });
  return null;
}

/** Opens the screen on which she types the code. */
export const openCodeScreen = ({ chat_number }: CodeSent) =>
  navigate('OtpVerificationScreen', { chat_number });

/** Sends a code to the number whose sign-in is pending, or to the one that takes its place. */
export async function sendCode(mobile_number: Num, sendTo: SendTo): Promise<CodeSent | Refused> {
  const pending = await readUser();
  if (!pending) return refusal({});
  const answer = await sendOtpDataAPI(pending.user_key, mobile_number, sendTo, pending.token);
  return answer.status === 200 ? answer : refusal(answer);
}

/** Registers a number, which also sends its code. A number that is known already gets its code all the same. */
export async function register(account: NewAccount, sendTo: SendTo): Promise<CodeSent | Refused> {
  const { phone, full_name, user_type, lmp_date, city } = account;
  const { device, user_lang, ref_code } = await phoneFacts();
  const answer = await registerNewDataAPI({
    ...device,
    user_lang,
    ref_code,
    full_name: full_name.trim(),
    mobile_number: written(phone),
    country_code: phone.dial,
    send_to: sendTo,
    user_type,
    lmp_date,
    city: city?.trim(),
  });
  switch (answer.status) {
    case 200: {
      const refused = await keepPending(answer, phone, answer.data?.noboarding_week_info ?? []);
      if (refused) return refused;
      await wait(500);
      return { chat_number: answer.data?.chat_number };
    }
    case 101:
      return (await keepPending(answer, phone)) ?? sendCode(written(phone), sendTo);
    default:
      return refusal(answer);
  }
}

export const userRecord = (data: SignInData, token: Token, user_key: Num): UserRecord => ({
  user_key,
  full_name: data.full_name,
  email: data.email,
  mobile_number: data.mobile_number,
  user_type: data.user_type,
  user_lang: data.user_lang,
  lmp_date: data.lmp_date,
  city_id: data.city_id,
  user_timezones: data.user_timezones,
  desire_baby_activitys: data.desire_baby_activitys,
  desire_baby_activitys_guns: data.desire_baby_activitys_guns,
  token,
});

/** Who has proved her number, and whether she has just registered. */
export interface Proved {
  user: UserRecord;
  isNew: boolean;
}

/** What the server knows of a number: its user, a user who has still to prove it, or nobody. */
export async function login(phone: Phone): Promise<Proved | 'unproved' | 'unknown' | Refused> {
  const { device, user_lang, ref_code } = await phoneFacts();
  const answer = await loginNewDataAPI({
    ...device,
    user_lang,
    ref_code,
    mobile_number: written(phone),
    country_code: phone.dial,
  });
  if (answer.status === 101) return (await keepPending(answer, phone)) ?? 'unproved';
  if (answer.status !== 200) return refusal(answer);
  if ('is_newuser' in answer) return 'unknown';
  const { data } = answer;
  if (!data?.token || !data.user_key) return refusal({});
  const user = userRecord(data, data.token, data.user_key);
  await storeUser(user);
  return { user, isNew: false };
}

/** Keeps who has proved her number. A corrected one may turn out to belong to an account that exists already. */
async function admit(user: UserRecord, pending: PendingUser): Promise<Proved> {
  await storeUser(user);
  const isRegistered = String(user.user_key) === String(pending.user_key);
  return { user, isNew: isRegistered && pending.noboarding_week_info !== undefined };
}

/** Who has proved this number on this phone already, though the answer that said so was lost. */
export async function provedBefore(pending: PendingUser, phone: Phone): Promise<Proved | null> {
  const found = await login(phone);
  if (typeof found !== 'object' || !('user' in found)) return null;
  return admit({ ...found.user, noboarding_week_info: pending.noboarding_week_info }, pending);
}

const newEventId = () => `${Date.now()}-${Math.random().toString(36).slice(2, 9)}`;

/** Checks the code that she was sent. */
export async function proveNumber(
  pending: PendingUser,
  mobile_number: Num,
  dial: string,
  code: string,
): Promise<Proved | Refused> {
  const { device, ref_code } = await phoneFacts();
  const eventId = newEventId();
  const answer = await verifyOtpDataAPI(
    {
      ...device,
      ref_code,
      mobile_number,
      country_code: dial,
      otp_number: code,
      meta_event_id: eventId,
    },
    pending.token,
  );
  if (answer.status !== 200) return refusal(answer);
  const { data } = answer;
  // Taken for an account without a status, an empty answer would have her LMP overwritten.
  if (!data) return refusal({});
  const weeks = isNothing(data.noboarding_week_info)
    ? pending.noboarding_week_info
    : data.noboarding_week_info;
  const user = userRecord(data, pending.token, data.user_key ?? pending.user_key);
  const proved = await admit({ ...user, noboarding_week_info: weeks }, pending);
  void logRegistration({ method: 'phone', contentType: 'register', currency: 'INR', eventId });
  void bqLogEvent('signup_completed', { flow_name: 'auth_flow' });
  return proved;
}

/** Back to the login as she left it, with its number; it may say that one step is left. */
export const returnToLogin = (lastStep?: LastStep) =>
  navigationRef.dispatch(StackActions.popTo('Loginscreen', lastStep && { isFromLmp: 'yes', ...lastStep }));
