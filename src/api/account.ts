/*
 * Sends the app's requests about a user's account, her course and her partner. Each function puts
 * its arguments under the field names of the server, or into the address, and adds the token as a
 * header. Where a caller needs data from the answer, a shape given to withData describes it.
 * Requests that change the course itself pass their answer through forgetDaysAfter, since days
 * loaded earlier may no longer fit.
 */
import { activityReport, babyQualityCategory } from '@/domain/records/content';
import type { Num } from '@/domain/records/envelope';
import { anything, list, num, record, text, withData } from '@/domain/records/shape';
import type { Token } from '@/domain/records/token';

import { forgetDaysAfter } from './dayCache';
import { endpoints } from './endpoints';
import { bearerHeaders, get, path, post, user_timezones, type Field } from './request';

// Profile

export interface HealthDeclaration {
  full_name?: string;
  email?: string;
  mobile_number?: Num;
  device_id: string;
  /** The phone's model name. */
  device_model: string;
  /** "YYYY-MM-DD HH:mm:ss". */
  today_datetime: string;
}

/**
 * The profile fields are required even for a declaration, so a caller who only accepts that has to
 * pass them explicitly.
 */
interface ProfileChange {
  full_name: Field;
  country_code: Field;
  countryName: Field;
  stateCode: Field;
  stateName: Field;
  cityName: Field;
  is_declaration_accept?: Field;
  declaration_accept_details?: HealthDeclaration | '';
}

/** Changes the profile, or accepts the health declaration: then the profile's fields are "". */
export const updateProfileAPI = (change: ProfileChange, token: Token) =>
  post(endpoints.updateprofile, bearerHeaders(token), { ...change, user_timezones });

export const changeLanguageAPI = (token: Token, language: string) =>
  get(path(endpoints.changelanguage, language), bearerHeaders(token));

/**
 * Both entries of the new password are sent as they are; they are not compared here.
 */
export const changePasswordAPI = (
  old_password: string,
  new_password: string,
  confirm_password: string,
  token: Token,
) =>
  post(endpoints.change_password_api, bearerHeaders(token), { old_password, new_password, confirm_password });

export const logoutAPI = (token: Token) => post(endpoints.logoutapi, bearerHeaders(token));

export const deleteUserProfileAccount = (token: Token, user_key: Field) =>
  post(endpoints.delete_user_profile, bearerHeaders(token), { user_key });

export const rateReviewAPI = (user_key: Field, rating: Num, review_text: string, token: Token) =>
  post(endpoints.review_api, bearerHeaders(token), { user_key, rating, review_text });

// Course

export const changePregnancyStatus = (user_type: string, token: Token) =>
  post(endpoints.change_pregnancy_status, bearerHeaders(token), { user_type }).then(forgetDaysAfter);

/**
 * The type goes into the address of a GET, unlike in changePregnancyStatus, which posts it.
 * forgetDaysAfter runs only when the request succeeds; a rejected one skips it.
 */
export const upgradeToPregnant = (user_type: string, token: Token) =>
  get(path(endpoints.update_user_pregnancy_status, user_type), bearerHeaders(token)).then(forgetDaysAfter);

/**
 * The server's tests show what is_change_free_app_lmp does: a date sent with 0 leaves her single
 * change of the date unused, while one sent without the field uses it up.
 */
export const changeLMPDate = (
  user_key: Field,
  lmp_date: string,
  token: Token,
  is_change_free_app_lmp?: Num,
  user_type?: string,
  user_lang?: string,
) =>
  post(endpoints.change_lmp_date_api, bearerHeaders(token), {
    user_key,
    lmp_date,
    is_change_free_app_lmp,
    user_type,
    user_lang,
  }).then(forgetDaysAfter);

/** Pauses a running course, resumes a paused one. */
export const pauseResumeAppAPI = (token: Token, user_key: Num) =>
  get(path(endpoints.pause_app_api, user_key), bearerHeaders(token));

/** Her choice at the end of the course. */
export const completeAppAPI = (
  user_key: Field,
  request_type: string,
  lmp_date: string,
  rating: Num,
  review_text: string,
  token: Token,
) =>
  post(endpoints.complete_app_api, bearerHeaders(token), {
    user_key,
    request_type,
    lmp_date,
    rating,
    review_text,
  })
    .then(forgetDaysAfter)
    .then(withData(record({ external_reviewlink: text })));

/**
 * The chosen qualities are read as desire_baby_activitys_guns but saved as
 * desire_baby_activity_guns. Each spelling belongs to its own call, so the two must not be made
 * alike.
 */
export const getDesireBabyListAPI = (token: Token) =>
  get(endpoints.desirebaby, bearerHeaders(token)).then(
    withData(list(babyQualityCategory), { desire_baby_activitys_guns: text }),
  );

export const saveDesireBabyAPI = (
  desire_baby_activity: string,
  desire_baby_activity_guns: string,
  token: Token,
) =>
  post(endpoints.savedesirebaby, bearerHeaders(token), { desire_baby_activity, desire_baby_activity_guns });

/**
 * Binds the endpoint first and returns the request function, so both reports share their arguments
 * and the shape of their answer. The range is given in days of the course and not in dates.
 */
const reportAt = (endpoint: string) => (user_key: Field, from_day: Num, to_day: Num, token: Token) =>
  post(endpoint, bearerHeaders(token), { user_key, from_day, to_day }).then(withData(activityReport));

export const pregnantActivityReport = reportAt(endpoints.pregnant_activity_report_api);
export const plannerActivityReport = reportAt(endpoints.planner_activity_report_api);

// Partner

export const sendPartnerRequestAPI = (mobile_number: Num, token: Token) =>
  post(endpoints.send_partner_request_api, bearerHeaders(token), {
    mobile_number,
  }).then(withData(anything, { is_new_patner: num }));

/**
 * The number is sent with its country code in front and no plus sign: 91 and 9876543210 become
 * 919876543210. The caller must therefore pass it without the code, or the code would stand there
 * twice.
 */
export const savePartnerAPI = (full_name: string, number: Num, country_code: Num, token: Token) =>
  post(endpoints.save_partner_api, bearerHeaders(token), {
    full_name,
    mobile_number: `${country_code}${number}`,
    country_code,
  });

/**
 * Needs the key of the request, not the partner's number; it becomes part of the address.
 */
export const cancelSavePartnerAPI = (request_key: Num, token: Token) =>
  get(path(endpoints.cancel_request, request_key), bearerHeaders(token));

/**
 * An accepted request is sent as 'Completed', the same word that an invitation in the server's
 * world uses for its status.
 */
export const acceptRejectParentRequestAPI = (key: Field, status: 'Completed' | 'Rejected', token: Token) =>
  post(endpoints.accept_reject_request_api, bearerHeaders(token), { key, status });
