import dayjs from 'dayjs';

import { dayOfInstant, type Day } from './day';
import { always, list, num, record, text, type Read } from './records/shape';

/** One walk, as the server keeps it. */
export const stepCountRecord = record({
  /** "07:05:09 - 07:41:30" */
  times: always(text),
  steps: always(num),
  kims: always(num),
  calorie: always(num),
});
export type StepCountRecord = Read<typeof stepCountRecord>;

export const savedWalk = record({
  ...stepCountRecord.fields,
  step_counter_key: always(text),
  /** A date with its time. */
  created_at: text,
});
export type SavedWalk = Read<typeof savedWalk>;

export const daySteps = record({
  /** "Sun" to "Sat" */
  day_name: always(text),
  total_steps: always(num),
});
export type DaySteps = Read<typeof daySteps>;

/** Who is told when she calls for help. */
export const sosNumber = record({
  sos_key: num,
  /** Without its "+". */
  country_code: always(text),
  mobile_number: always(text),
});
export type SosNumber = Read<typeof sosNumber>;

export const mostSosNumbers = 3;

export const stepCounterInfo = record({
  weekData: list(daySteps),
  recommendation: record({ recommendation_step: text, disclaimer: text }),
  userLastStep: stepCountRecord,
  user_sos_number: list(sosNumber),
});
export type StepCounterInfo = Read<typeof stepCounterInfo>;

const metresAStep = 0.67;
const caloriesAHundredSteps = 4.3225;

export const kilometres = (steps: number): string => ((steps * metresAStep) / 1000).toFixed(2);
export const calories = (steps: number): string => ((steps / 100) * caloriesAHundredSteps).toFixed(2);

export interface Walked {
  steps: number;
  distance: string;
}

export const walkRecord = ({ steps, distance }: Walked, start: Date, end: Date): StepCountRecord => ({
  times: [start, end].map((moment) => dayjs(moment).format('HH:mm:ss')).join(' - '),
  steps,
  kims: distance,
  calorie: Math.trunc(Number(calories(steps))),
});

/** The day of a walk on her own calendar; '' where the server names none. */
export const dayOfWalk = ({ created_at }: SavedWalk): Day => dayOfInstant(created_at);

/** "6:07 PM" */
export const formatTime12hr = (moment: Date): string => dayjs(moment).format('h:mm A');

/** The number with which the recommendation begins; 0 without one. */
export const recommendedSteps = (recommendation = ''): number => parseInt(recommendation, 10) || 0;

const weekdays = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];

/** The steps of each weekday, from Sunday on; "-" on a day without any. */
export function weekSteps(week: DaySteps[]): { day: string; steps: string }[] {
  const totals = new Map(week.map(({ day_name, total_steps }) => [day_name, total_steps]));
  return weekdays.map((day) => ({ day, steps: String(Number(totals.get(day)) || '-') }));
}

/** Why she can't be reminded at this time; '' when she can. */
export function reminderError(time: Date | null, now: Date): string {
  if (!time) return 'Please pick a time first';
  if (time < now) return 'Please select a future time today';
  return dayjs(time).isAfter(now, 'day') ? 'Please select a time today, not tomorrow.' : '';
}
