import type { Num } from './envelope';

export interface Doctor {
  health_hub_key: Num;
  doctor_name?: string | null;
  doctor_designation?: string | null;
  hospital_name?: string | null;
  website_name?: string | null;
  email?: string | null;
  description?: string | null;
  contact_no?: string | null;
  city?: string | null;
}

export interface DoctorAppointment {
  health_hub_key: Num;
  /** "YYYY-MM-DD HH:mm:ss", as her clock shows it. */
  appointment_date_time: string;
  appointment_notes: string;
}

export interface UpcomingAppointment extends Partial<DoctorAppointment> {
  health_hub_appointment_key: Num;
}
