import dayjs from 'dayjs';

import { localDay, type Day } from './day';
import type { Maybe, Num } from './records/envelope';

/** One walk, as the server keeps it. */
export interface StepCountRecord {
  /** "07:05:09 - 07:41:30" */
  times: string;
  steps: Num;
  kims: Num;
  calorie: Num;
}

export interface SavedWalk extends StepCountRecord {
  step_counter_key: string;
  /** A date with its time. */
  created_at?: string;
}

export interface DaySteps {
  /** "Sun" to "Sat" */
  day_name: string;
  total_steps: Num;
}

export interface StepCounterInfo {
  weekData?: Maybe<DaySteps[]>;
  recommendation?: Maybe<{ recommendation_step?: string; disclaimer?: string }>;
  userLastStep?: Maybe<StepCountRecord>;
}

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
export function dayOfWalk({ created_at }: SavedWalk): Day {
  const moment = dayjs(created_at ?? null);
  return moment.isValid() ? localDay(moment.toDate()) : '';
}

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
