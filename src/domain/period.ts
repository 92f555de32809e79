import { addDays, firstOfMonth, type Day } from './day';

export const periods = ['Day', 'Weekly', 'Monthly', 'Custom'] as const;
export type Period = (typeof periods)[number];

/** Both ends belong to them. */
export interface Days {
  from: Day;
  to: Day;
}

/** What a history is to show. Her own days are "" until she has picked them, and stay under the other periods. */
export interface PeriodChoice extends Days {
  period: Period;
}

export const onlyToday: PeriodChoice = { period: 'Day', from: '', to: '' };

/** The days that a period shows; null while her own one lacks an end. */
export function daysOf({ period, from, to }: PeriodChoice, today: Day): Days | null {
  if (period === 'Day') return { from: today, to: today };
  if (period === 'Weekly') return { from: addDays(today, -6), to: today };
  if (period === 'Monthly') return { from: firstOfMonth(today), to: today };
  return from && to ? { from, to } : null;
}

export const isWithin = (day: Day, days: Days | null): boolean =>
  !!days && days.from <= day && day <= days.to;

const headings = { Day: 'Today', Weekly: 'Last 7 Days', Monthly: 'This Month', Custom: 'Filtered Data' };

/** `range` puts her own days into words. */
export function headingOf({ period, from, to }: PeriodChoice, range: (days: Days) => string): string {
  return period === 'Custom' && from && to ? `${headings.Custom} : ${range({ from, to })}` : headings[period];
}
