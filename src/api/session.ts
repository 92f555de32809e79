import { SharedKeys } from '@/domain/appKeys';
import type { Num } from '@/domain/records/envelope';
import { anything, list, num, record, text, withData, type Read } from '@/domain/records/shape';
import { onboardingWeekEntry } from '@/domain/records/user';
import { LocalStore } from '@/platform/stores';

import { endpoints } from './endpoints';
import { postWithPerformance } from './performance';
import { bearerHeaders, get, jsonHeaders, path, post, user_timezones, type Field } from './request';

export type SendTo = 'whatsapp' | 'sms';

const signInData = record({
  token: text,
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

const signInExtras = record({
  /** Present when the number is not registered yet. */
  is_newuser: num,
  chat_number: num,
});

export const loginNewDataAPI = (
  mobile_number: Field,
  device_type: string,
  device_id: string,
  fcm_token: string,
  app_version: string,
  country_code: Field,
  user_lang: string,
  ref_code?: Field,
) =>
  postWithPerformance({
    apiName: 'login_new_data_api',
    url: endpoints.login,
    headers: jsonHeaders,
    data: {
      mobile_number,
      device_type,
      device_id,
      fcm_token,
      app_version,
      user_timezones,
      country_code,
      user_lang,
      ref_code,
    },
  }).then(withData(signInData, signInExtras.fields));

export const registerNewDataAPI = (
  full_name: string,
  mobile_number: Field,
  device_type: string,
  device_id: string,
  fcm_token: string,
  app_version: string,
  country_code: Field,
  user_lang: string,
  ref_code: Field,
  send_to: SendTo,
  user_type?: string,
  lmp_date?: string,
  city?: string,
) =>
  postWithPerformance({
    apiName: 'register_new_data_api',
    url: endpoints.register,
    headers: jsonHeaders,
    data: {
      full_name,
      mobile_number,
      device_type,
      device_id,
      fcm_token,
      app_version,
      user_timezones,
      country_code,
      user_lang,
      ref_code,
      send_to,
      user_type: user_type === '' ? 'pregnant' : user_type,
      lmp_date,
      city,
    },
  }).then(withData(signInData, signInExtras.fields));

export const sendOtpDataAPI = (user_key: Field, mobile_number: Field, send_to: SendTo, token: string) =>
  postWithPerformance({
    apiName: 'send_otp_data_api',
    url: endpoints.send_otp,
    headers: bearerHeaders(token),
    data: { user_key, mobile_number, send_to },
  }).then(withData(anything, signInExtras.fields));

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
  const { pn_advertising_id, application_tracking_enabled, advertiser_tracking_enabled, ...facts } =
    Object.fromEntries(stored);
  return {
    madid: pn_advertising_id,
    application_tracking_enabled: application_tracking_enabled === '1' ? 1 : 0,
    advertiser_tracking_enabled: advertiser_tracking_enabled === '1' ? 1 : 0,
    ...facts,
  };
}

export const verifyOtpDataAPI = async (
  mobile_number: Field,
  otp_number: Field,
  token: string,
  device_type: string,
  device_id: string,
  fcm_token: string,
  app_version: string,
  country_code: Field,
  ref_code: Field,
  meta_event_id: string,
) =>
  postWithPerformance({
    apiName: 'verify_otp_data_api',
    url: endpoints.verify_otp,
    headers: bearerHeaders(token),
    data: {
      mobile_number,
      otp_number,
      device_type,
      device_id,
      fcm_token,
      app_version,
      country_code,
      ref_code,
      user_timezones,
      ...(await deviceFacts()),
      meta_event_id,
    },
  }).then(withData(signInData));

export const guestRegister = (
  user_lang: string,
  user_type: string,
  lmp_date: Field,
  device_id: string,
  app_version: string,
  fcm_token: string,
  device_type: string,
) =>
  post(endpoints.guest_register, jsonHeaders, {
    user_lang,
    user_type,
    lmp_date,
    device_id,
    app_version,
    user_timezones,
    fcm_token,
    device_type,
  }).then(withData(signInData));

/** Registration with a password, from the earlier sign-up screens. */
export const registerAPI = (
  full_name: string,
  email: string,
  country_code: Num,
  mobile_number: Num,
  password: string,
  city: string,
  device_type: string,
  device_id: string,
  fcm_token: string,
  app_version: string,
) =>
  post(endpoints.register, jsonHeaders, {
    full_name,
    email,
    mobile_number: `${country_code}${mobile_number}`,
    password,
    city,
    device_type,
    device_id,
    fcm_token,
    app_version,
    country_code,
    user_timezones,
  }).then(withData(signInData));

export const loginDataAPI = (
  user_name: string,
  password: string,
  device_type: string,
  device_id: string,
  fcm_token: string,
  app_version: string,
  country_code: Field,
) =>
  post(endpoints.login, jsonHeaders, {
    user_name,
    password,
    device_type,
    device_id,
    fcm_token,
    app_version,
    country_code,
    user_timezones,
  }).then(withData(signInData));

export const checkUserNameAPI = (email: string, mobile_number: Field) =>
  post(endpoints.check_username_api, jsonHeaders, { email, mobile_number });

export const sendForgotOtpDataAPI = (user_key: Field, send_to: SendTo) =>
  post(endpoints.send_forgot_otp_api, jsonHeaders, { user_key, send_to });

export const verifyForgotOtpDataAPI = (user_key: Field, otp_number: Field) =>
  post(endpoints.forgot_verify_otp_api, jsonHeaders, { user_key, otp_number });

export const checkDeviceIdExists = (device_id: string, ref_code: Field) =>
  post(endpoints.check_device_id_exist, jsonHeaders, { device_id, ref_code });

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

export const getCityListBySearch = (typed: string) =>
  get(path(endpoints.search_city, typed), jsonHeaders).then(withData(list(record({ city_name: text }))));
