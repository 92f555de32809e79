import { withData } from '@/domain/records/shape';
import type { Token } from '@/domain/records/token';
import { userInfo } from '@/domain/records/user';

import { endpoints } from './endpoints';
import { responseMemo, type MemoFlag } from './memo';
import { postWithPerformance } from './performance';
import { deviceBearerHeaders, post } from './request';

const SECTIONS = [
  'babyInfo',
  'partnerInfo',
  'request_received',
  'myRequest',
  'dailyProblem',
  'oppositeStatusDetail',
  'trustFactors',
  'eventDetail',
  'liveYogaDetail',
  'weeklyExpertDetail',
];

const userInfoMemo = responseMemo(withData(userInfo));
const userInfoMemo2 = responseMemo(withData(userInfo));
const userInfoMemoOnboard = responseMemo(withData(userInfo));

/** For what changes something about her. */
export const forgetUserInfo = userInfoMemo2.forget;
/** Whether no newer answer has come, and she has changed nothing since this one was asked for. */
export const isNewestUserInfo = userInfoMemo2.holds;

/** `ref_code` is credited once, `fcm_token` replaces the push token the server knows; both are mostly "". */
export async function userInfoAPI(
  token: Token,
  ref_code: string,
  user_timezones: string,
  memo?: MemoFlag,
  fcm_token?: string,
) {
  const headers = await deviceBearerHeaders(token);
  return userInfoMemo(token, memo, () =>
    postWithPerformance({
      apiName: 'user_info_api',
      url: endpoints.userinfo,
      headers,
      data: { ref_code, user_timezones, response_request: SECTIONS, fcm_token },
    }),
  );
}

/** The home screen's own call: `suffix` names the language of the events. */
export async function userInfoAPI2(
  token: Token,
  ref_code: string,
  user_timezones: string,
  memo?: MemoFlag,
  suffix = '',
) {
  const headers = await deviceBearerHeaders(token);
  return userInfoMemo2(token, memo, () =>
    postWithPerformance({
      apiName: 'user_info_api_2',
      url: endpoints.userinfo + suffix,
      headers,
      data: { ref_code, user_timezones, response_request: SECTIONS },
    }),
  );
}

export async function userInfoAPIOnboard(
  token: Token,
  ref_code: string,
  user_timezones: string,
  memo?: MemoFlag,
  fcm_token?: string,
) {
  const headers = await deviceBearerHeaders(token);
  return userInfoMemoOnboard(token, memo, () =>
    post(endpoints.userinfo, headers, {
      ref_code,
      user_timezones,
      response_request: ['eventDetail'],
      fcm_token,
    }),
  );
}
