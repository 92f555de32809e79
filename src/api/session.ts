/*
 * Sends the calls by which a user gets into the app: login, registration, one-time codes, guest
 * entry and the forgotten password, with the languages and cities to choose from. Whatever opens a
 * session is read with `signInData`, so the token and the profile have the same shape whichever
 * way she came in. `sendOtpDataAPI` and `verifyOtpDataAPI` need a token and send it as bearer; the
 * other calls go out with `jsonHeaders` alone. The calls that go through `postWithPerformance` are
 * measured as well.
 */
import { SharedKeys } from '@/domain/appKeys';
import type { Num } from '@/domain/records/envelope';
import { anything, list, num, record, text, withData, type Read } from '@/domain/records/shape';
import { token } from '@/domain/records/token';
import type { Token } from '@/domain/records/token';
import { onboardingWeekEntry } from '@/domain/records/user';
import { LocalStore } from '@/platform/stores';

import { endpoints } from './endpoints';
import { postWithPerformance } from './performance';
import { bearerHeaders, get, jsonHeaders, path, post, user_timezones, type Field } from './request';

export type SendTo = 'whatsapp' | 'sms';

/**
 * The keys are looked up in the reply as they are spelled here, so correcting an odd spelling
 * would lose the value.
 */
const signInData = record({
  token,
  user_key: num,
  full_name: text,
  email: text,
  mobile_number: num,
  user_type: text,
  user_lang: text,
  lmp_date: text,
  city_id: num,
  user_timezones: text,
  desire_baby_activitys: text,
  desire_baby_activitys_guns: text,
  noboarding_week_info: list(onboardingWeekEntry),
  chat_number: num,
  /** 0: a guest whose number is not verified. */
  is_verify: num,
});
export type SignInData = Read<typeof signInData>;

/**
 * These stand beside `data` in the reply, not inside it, which is why only `.fields` is handed to
 * `withData` as its second argument. `chat_number` is read in both places.
 */
const signInExtras = record({
  /** Present when the number is not registered yet. */
  is_newuser: num,
  chat_number: num,
});

/** What every sign-in says about the phone. */
interface Device {
  device_type: string;
  device_id: string;
  fcm_token: string;
  app_version: string;
}

interface Login extends Device {
  mobile_number: Field;
  country_code: Field;
  user_lang: string;
  ref_code?: Field;
}

/**
 * Shares its endpoint with `loginDataAPI`: this body names a mobile number, the other one a user
 * name and a password. `user_timezones` is the zone taken at the start of the app, not a value
 * from the caller.
 */
export const loginNewDataAPI = (login: Login) =>
  postWithPerformance({
    apiName: 'login_new_data_api',
    url: endpoints.login,
    headers: jsonHeaders,
    data: { ...login, user_timezones },
  }).then(withData(signInData, signInExtras.fields));

interface Registration extends Login {
  full_name: string;
  send_to: SendTo;
  user_type?: string;
  lmp_date?: string;
  city?: string;
}

/**
 * Only an empty `user_type` becomes "pregnant". An undefined one stays undefined, and
 * `JSON.stringify` then leaves the field out of the body; any other value is sent as it is.
 */
export const registerNewDataAPI = (registration: Registration) =>
  postWithPerformance({
    apiName: 'register_new_data_api',
    url: endpoints.register,
    headers: jsonHeaders,
    data: {
      ...registration,
      user_type: registration.user_type === '' ? 'pregnant' : registration.user_type,
      user_timezones,
    },
  }).then(withData(signInData, signInExtras.fields));

/**
 * `data` is taken with `anything`, so its shape is not checked here; only the two extras have
 * readers of their own.
 */
export const sendOtpDataAPI = (user_key: Field, mobile_number: Field, send_to: SendTo, token: Token) =>
  postWithPerformance({
    apiName: 'send_otp_data_api',
    url: endpoints.send_otp,
    headers: bearerHeaders(token),
    data: { user_key, mobile_number, send_to },
  }).then(withData(anything, signInExtras.fields));

/**
 * Each name is a key of `SharedKeys` and, except for `pn_advertising_id`, also the name of the
 * field that is sent. A name added here therefore goes into the body of `verifyOtpDataAPI` without
 * further code.
 */
const DEVICE_FACTS = [
  'pn_advertising_id',
  'application_tracking_enabled',
  'advertiser_tracking_enabled',
  'os_version',
  'model_name',
  'locale',
  'screen_width',
  'screen_height',
  'screen_density',
  'external_storage_gb',
  'free_space_external_storage',
] as const;

/** What the sign-in screen has stored about the phone; "" where it found nothing. */
async function deviceFacts() {
  const stored = await Promise.all(
    DEVICE_FACTS.map(async (fact) => [fact, await LocalStore.get(SharedKeys[fact])] as const),
  );
  // These three are taken out because they are sent in another form: the id under the name
  // `madid`, the two flags as numbers. A stored "1" becomes 1, and everything else, such as "0",
  // "true" or nothing, becomes 0. The other facts keep their name and their stored value.
  const { pn_advertising_id, application_tracking_enabled, advertiser_tracking_enabled, ...facts } =
    Object.fromEntries(stored);
  return {
    madid: pn_advertising_id,
    application_tracking_enabled: application_tracking_enabled === '1' ? 1 : 0,
    advertiser_tracking_enabled: advertiser_tracking_enabled === '1' ? 1 : 0,
    ...facts,
  };
}

interface OtpCheck extends Device {
  mobile_number: Field;
  otp_number: Field;
  country_code: Field;
  ref_code: Field;
  meta_event_id: string;
}

/**
 * The facts are read from the store at the moment of the check, so they must have been stored
 * before this is called. They are spread after `check` and would win over a field of the same
 * name. Unlike login and registration by number, this reads no `is_newuser`.
 */
export const verifyOtpDataAPI = async (check: OtpCheck, token: Token) =>
  postWithPerformance({
    apiName: 'verify_otp_data_api',
    url: endpoints.verify_otp,
    headers: bearerHeaders(token),
    data: { ...check, ...(await deviceFacts()), user_timezones },
  }).then(withData(signInData));

interface Guest extends Device {
  user_lang: string;
  user_type: string;
  lmp_date: Field;
}

/**
 * Needs neither a number nor a token, yet the reply is read like any other sign-in; `is_verify`
 * tells the guest from a verified user.
 */
export const guestRegister = (guest: Guest) =>
  post(endpoints.guest_register, jsonHeaders, { ...guest, user_timezones }).then(withData(signInData));

interface PasswordRegistration extends Device {
  full_name: string;
  email: string;
  /**
   * Sent twice: as a field of its own and as the start of `mobile_number`. With 91 and 12345 the
   * body holds `country_code` 91 and `mobile_number` "9112345".
   */
  country_code: Num;
  /** Without the dial code, which goes before it when it is sent. */
  mobile_number: Num;
  password: string;
  city: string;
}

/** Registration with a password, from the earlier sign-up screens. */
export const registerAPI = (registration: PasswordRegistration) =>
  post(endpoints.register, jsonHeaders, {
    ...registration,
    mobile_number: `${registration.country_code}${registration.mobile_number}`,
    user_timezones,
  }).then(withData(signInData));

interface PasswordLogin extends Device {
  user_name: string;
  password: string;
  country_code: Field;
}

export const loginDataAPI = (login: PasswordLogin) =>
  post(endpoints.login, jsonHeaders, { ...login, user_timezones }).then(withData(signInData));

export const checkUserNameAPI = (email: string, mobile_number: Field) =>
  post(endpoints.check_username_api, jsonHeaders, { email, mobile_number });

/**
 * Goes without a token, so `user_key` names the account. `verifyForgotOtpDataAPI` takes the same
 * key together with the code she types.
 */
export const sendForgotOtpDataAPI = (user_key: Field, send_to: SendTo) =>
  post(endpoints.send_forgot_otp_api, jsonHeaders, { user_key, send_to });

export const verifyForgotOtpDataAPI = (user_key: Field, otp_number: Field) =>
  post(endpoints.forgot_verify_otp_api, jsonHeaders, { user_key, otp_number });

export const checkDeviceIdExists = (device_id: string, ref_code: Field) =>
  post(endpoints.check_device_id_exist, jsonHeaders, { device_id, ref_code });

/**
 * Takes a whole URL from the caller instead of an entry of `endpoints`. As with every `get`, a
 * body that is not a JSON record comes back as a failure.
 */
export const getDynamicLocation = (url: string) => get(url, jsonHeaders);

const languageItem = record({
  /** "english", "hindi", "gujarati" or "marathi". */
  alies_name: text,
  /** Its name in its own script. */
  display_language: text,
  language_name: text,
});
export type LanguageItem = Read<typeof languageItem>;

export const getLanguageAPI = () => get(endpoints.language, jsonHeaders).then(withData(list(languageItem)));

/**
 * The typed text becomes one encoded segment: "new delhi" is sent as "new%20delhi", and a slash in
 * it cannot lengthen the path.
 */
export const getCityListBySearch = (typed: string) =>
  get(path(endpoints.search_city, typed), jsonHeaders).then(withData(list(record({ city_name: text }))));
