import { SharedKeys } from '@/domain/appKeys';
import type { Num } from '@/domain/records/envelope';
import type { UserRecord } from '@/domain/records/user';
import { LocalStore } from '@/platform/stores';

import { endpoints } from './endpoints';
import { postWithPerformance } from './performance';
import { bearerHeaders, get, jsonHeaders, path, post, user_timezones, type Field } from './request';

export type SendTo = 'whatsapp' | 'sms';

export interface SignInData extends Partial<UserRecord> {
  chat_number?: Num;
  /** 0: a guest whose number is not verified. */
  is_verify?: Num;
}

interface SignInExtras {
  /** Present when the number is not registered yet. */
  is_newuser?: Num;
  chat_number?: Num;
}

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
  postWithPerformance<SignInData, SignInExtras>({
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
  });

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
  postWithPerformance<SignInData, SignInExtras>({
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
  });

export const sendOtpDataAPI = (user_key: Field, mobile_number: Field, send_to: SendTo, token: string) =>
  postWithPerformance<unknown, SignInExtras>({
    apiName: 'send_otp_data_api',
    url: endpoints.send_otp,
    headers: bearerHeaders(token),
    data: { user_key, mobile_number, send_to },
  });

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
  postWithPerformance<SignInData>({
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
  });

export const guestRegister = (
  user_lang: string,
  user_type: string,
  lmp_date: Field,
  device_id: string,
  app_version: string,
  fcm_token: string,
  device_type: string,
) =>
  post<SignInData>(endpoints.guest_register, jsonHeaders, {
    user_lang,
    user_type,
    lmp_date,
    device_id,
    app_version,
    user_timezones,
    fcm_token,
    device_type,
  });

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
  post<SignInData>(endpoints.register, jsonHeaders, {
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
  });

export const loginDataAPI = (
  user_name: string,
  password: string,
  device_type: string,
  device_id: string,
  fcm_token: string,
  app_version: string,
  country_code: Field,
) =>
  post<SignInData>(endpoints.login, jsonHeaders, {
    user_name,
    password,
    device_type,
    device_id,
    fcm_token,
    app_version,
    country_code,
    user_timezones,
  });

export const checkUserNameAPI = (email: string, mobile_number: Field) =>
  post(endpoints.check_username_api, jsonHeaders, { email, mobile_number });

export const sendForgotOtpDataAPI = (user_key: Field, send_to: SendTo) =>
  post(endpoints.send_forgot_otp_api, jsonHeaders, { user_key, send_to });

export const verifyForgotOtpDataAPI = (user_key: Field, otp_number: Field) =>
  post(endpoints.forgot_verify_otp_api, jsonHeaders, { user_key, otp_number });

export const checkDeviceIdExists = (device_id: string, ref_code: Field) =>
  post(endpoints.check_device_id_exist, jsonHeaders, { device_id, ref_code });

export const getDynamicLocation = (url: string) => get(url, jsonHeaders);

export interface LanguageItem {
  /** "english", "hindi", "gujarati" or "marathi". */
  alies_name?: string;
  /** Its name in its own script. */
  display_language?: string;
  language_name?: string;
}

export const getLanguageAPI = () => get<LanguageItem[]>(endpoints.language, jsonHeaders);

export const getCityListBySearch = (text: string) =>
  get<{ city_name?: string }[]>(path(endpoints.search_city, text), jsonHeaders);
