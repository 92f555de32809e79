/*
 * Keeps the user's doctors and a single upcoming appointment, both in user.healthHub. An
 * appointment is stored only after all its checks have passed, so a refusal leaves the old one in
 * place.
 */
import { readDay } from '@/domain/day';

import { done, member, ok, refuse, text } from '../call';
import { newKey } from '../keys';

export const healthHubRoutes = {
  get_health_hubs_api: member(({ healthHub }) =>
    ok(healthHub.doctors, { upcommingAppointment: healthHub.appointment ?? '' }),
  ),

  delete_health_hub_api: member(({ healthHub }, { rest }) => {
    const others = healthHub.doctors.filter(({ health_hub_key }) => health_hub_key !== rest[0]);
    // A shorter list shows that a doctor was removed; an unknown key leaves the length as it was
    // and answers success false.
    const success = others.length < healthHub.doctors.length;
    healthHub.doctors = others;
    return { ...done(success ? 'The doctor is removed' : 'We do not know this doctor'), success };
  }),

  add_health_hub_appointment_api: member(({ healthHub }, { body }) => {
    const appointment = {
      health_hub_key: text(body.health_hub_key),
      appointment_date_time: text(body.appointment_date_time),
      appointment_notes: text(body.appointment_notes),
    };
    const changed = text(body.health_hub_appointment_key);
    if (!healthHub.doctors.some(({ health_hub_key }) => health_hub_key === appointment.health_hub_key))
      return refuse('Please choose one of your doctors');
    if (!readDay(appointment.appointment_date_time)) return refuse('Please choose a date and a time');
    // A given key must be that of the present appointment, which then keeps its key. Without a key
    // the appointment gets a new one and replaces any present one.
    if (changed && changed !== healthHub.appointment?.health_hub_appointment_key)
      return refuse('This appointment no longer exists');
    healthHub.appointment = {
      health_hub_appointment_key: changed || newKey('appointment'),
      ...appointment,
    };
    return done('Your appointment is saved');
  }),
};
