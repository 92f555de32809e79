/*
 * Shapes that read doctors and upcoming appointments, which share `health_hub_key`, and a plain
 * appointment type that has no reader.
 */
import type { Num } from './envelope';
import { always, num, record, text, type Read } from './shape';

export const doctor = record({
  health_hub_key: always(num),
  doctor_name: text,
  doctor_designation: text,
  hospital_name: text,
  website_name: text,
  email: text,
  description: text,
  contact_no: text,
  city: text,
});
export type Doctor = Read<typeof doctor>;

export interface DoctorAppointment {
  health_hub_key: Num;
  /** "YYYY-MM-DD HH:mm:ss", as her clock shows it. */
  appointment_date_time: string;
  appointment_notes: string;
}

/**
 * Its own key reads as "" when left out; `health_hub_key` may be undefined, so check it before
 * use.
 */
export const upcomingAppointment = record({
  health_hub_key: num,
  appointment_date_time: text,
  appointment_notes: text,
  health_hub_appointment_key: always(num),
});
export type UpcomingAppointment = Read<typeof upcomingAppointment>;
