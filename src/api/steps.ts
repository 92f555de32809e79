import { list, withData } from '@/domain/records/shape';
import { savedWalk, stepCounterInfo, type StepCountRecord } from '@/domain/walk';

import { endpoints } from './endpoints';
import { bearerHeaders, post } from './request';

/** Her last walk, the steps of her week, and what we recommend. */
export const step_counter_info_api = (token: string) =>
  post(endpoints.step_counter_info_api, bearerHeaders(token), { current_trimesters: 0 }).then(
    withData(stepCounterInfo),
  );

export const save_user_step_count_api = (walk: StepCountRecord, token: string) =>
  post(endpoints.save_user_step_count_api, bearerHeaders(token), walk);

/** Her last walks, 200 at most. */
export const step_counter_report_api = (token: string) =>
  post(endpoints.step_counter_report_api, bearerHeaders(token), {
    type: 'day',
    offset: 0,
    limit: 200,
  }).then(withData(list(savedWalk)));
