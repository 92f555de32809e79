import type { Num } from '@/domain/records/envelope';
import { list, withData } from '@/domain/records/shape';
import type { Token } from '@/domain/records/token';
import { savedWalk, stepCounterInfo, type StepCountRecord } from '@/domain/walk';

import { endpoints } from './endpoints';
import { bearerHeaders, path, remove } from './request';
import { postTool } from './toolRequest';

const infoFrom = (url: string) => (token: Token) =>
  postTool(url, token, { current_trimesters: 0 }).then(withData(stepCounterInfo));

/** Her last walk, the steps of her week, what we recommend, and her SOS numbers. */
export const step_counter_info_api = infoFrom(endpoints.step_counter_info_api);

/** The same record from the version that keeps her walks. */
export const step_counter_info_api_v7 = infoFrom(endpoints.step_counter_info_api_v7);

export const save_user_step_count_api = (walk: StepCountRecord, token: Token) =>
  postTool(endpoints.save_user_step_count_api, token, walk);

/** Her last walks, 200 at most. */
export const step_counter_report_api = (token: Token) =>
  postTool(endpoints.step_counter_report_api, token, {
    type: 'day',
    offset: 0,
    limit: 200,
  }).then(withData(list(savedWalk)));

export const save_sos_number_api = (country_code: string, mobile_number: string, token: Token) =>
  postTool(endpoints.save_sos_number_api, token, { country_code, mobile_number });

export const delete_sos_number_api = (sos_key: Num, token: Token) =>
  remove(path(endpoints.delete_sos_number_api, sos_key), bearerHeaders(token));

/** The server tells her SOS numbers where she is. */
export const send_sos_messages_api = (latitude: number, longitude: number, token: Token) =>
  postTool(endpoints.send_sos_messages_api, token, {
    latitude,
    longitude,
    location_link: `?q=${latitude},${longitude}`,
  });
