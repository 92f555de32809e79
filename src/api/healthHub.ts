import type { Num } from '@/domain/records/envelope';
import {
  doctor,
  upcomingAppointment,
  type DoctorAppointment,
  type UpcomingAppointment,
} from '@/domain/records/healthHub';
import { list, withData } from '@/domain/records/shape';
import type { Token } from '@/domain/records/token';

import { endpoints } from './endpoints';
import { bearerHeaders, exchange, path } from './request';
import { postTool } from './toolRequest';

/** All her doctors, and her next appointment with one of them. */
export const get_health_hubs_api = (token: Token) =>
  postTool(endpoints.get_health_hubs_api, token, { offset: 0, limit: '' }).then(
    withData(list(doctor), { upcommingAppointment: upcomingAppointment }),
  );

/** Tells whether the doctor is deleted; null when the request failed. */
export const delete_health_hub_api = async (health_hub_key: Num, token: Token): Promise<boolean | null> => {
  const url = path(endpoints.delete_health_hub_api, health_hub_key);
  const { answer, success } = await exchange('DELETE', url, bearerHeaders(token));
  return success ? 'success' in answer && answer.success === true : null;
};

/** Books an appointment, or changes the one whose key is given. Tells whether the server has taken it. */
export const add_health_hub_appointment_api = async (
  appointment: DoctorAppointment & Partial<UpcomingAppointment>,
  token: Token,
): Promise<boolean> =>
  (await postTool(endpoints.add_health_hub_appointment_api, token, appointment)).status === 200;
