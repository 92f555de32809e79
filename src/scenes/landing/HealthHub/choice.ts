import dayjs from 'dayjs';

import { localDay, readDay, type Day } from '@/domain/day';
import type { Num } from '@/domain/records/envelope';
import type { DoctorAppointment, UpcomingAppointment } from '@/domain/records/healthHub';

/** What the sheets hold of an appointment; "" is not chosen yet. */
export interface Choice {
  doctor: Num;
  day: Day;
  /** "HH:mm:ss" */
  time: string;
  note: string;
}

export const noChoice: Choice = { doctor: '', day: '', time: '', note: '' };

export function choiceOf({
  health_hub_key,
  appointment_date_time = '',
  appointment_notes,
}: UpcomingAppointment): Choice {
  const time = /[T ](\d\d:\d\d)(:\d\d)?/.exec(appointment_date_time);
  return {
    doctor: health_hub_key ?? '',
    day: readDay(appointment_date_time.slice(0, 10)) ?? '',
    time: time ? time[1] + (time[2] ?? ':00') : '',
    note: appointment_notes ?? '',
  };
}

export const pickedDay = (moment: Date): Partial<Choice> => ({ day: localDay(moment) });
export const pickedTime = (moment: Date): Partial<Choice> => ({ time: dayjs(moment).format('HH:mm:00') });

/** When it is, on her clock; null until both the day and the time are chosen. */
export const momentOf = ({ day, time }: Choice): Date | null =>
  day && time ? new Date(`${day}T${time}`) : null;

/** As the server takes it; null while something is missing. */
export const requestOf = (choice: Choice): DoctorAppointment | null =>
  choice.doctor && momentOf(choice)
    ? {
        health_hub_key: choice.doctor,
        appointment_date_time: `${choice.day} ${choice.time}`,
        appointment_notes: choice.note,
      }
    : null;
