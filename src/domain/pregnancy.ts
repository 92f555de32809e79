import { addDays, type Day, daysBetween, readDay, showDay } from './day';
import type { Num } from './records/envelope';

export type Status = 'pregnant' | 'planner';

export const courseLength = (status: Status): number => (status === 'pregnant' ? 280 : 90);

/** The days that a strip shows around the current one; `cells` fixes how many at most. */
export function dayWindow(day: Num, length: number, cells = 0): { from: number; to: number } {
  const current = Math.min(Math.max(Number(day) || 1, 1), length);
  const from = Math.max(current - 3, 1);
  return { from, to: Math.min(cells ? from + cells - 1 : current + 5, length) };
}

/** `shift` is what some calendars are off by: one LMP may show another week there. */
export const weekOfDay = (day: number, shift: -1 | 0 | 1 = 0): number => Math.ceil((day + shift) / 7);

const LAST_WEEK_OF_MONTH = [4, 8, 13, 17, 21, 26, 30, 35, 40];

/** 1 to 9; 0 for a week outside 1 to 40. */
export const getMonthFromWeek = (week: Num): number =>
  Number(week) < 1 ? 0 : LAST_WEEK_OF_MONTH.findIndex((last) => Number(week) <= last) + 1;

export const trimesterOfWeek = (week: Num): 1 | 2 | 3 => (Number(week) > 26 ? 3 : Number(week) > 13 ? 2 : 1);

/** The LMP of a woman who is in day `days` after `weeks` whole weeks. */
export const lmpFromWeeks = (weeks: number, days: number, today: Day): Day =>
  addDays(today, 1 - (7 * weeks + days));

const ageOf = (lmp: Day, today: Day) => Math.max(daysBetween(lmp, today), 0);

/** The day of pregnancy that a picked LMP gives, or why it can't be taken: its age is outside `min` to `max`. */
export function calculateDateDifference(lmp: Day, today: Day, min = 0, max = 279): number | 'recent' | 'old' {
  const age = ageOf(lmp, today);
  if (age < min) return 'recent';
  return age <= max ? age + 1 : 'old';
}

export const calculateEDD = (lmp: Day): Day => addDays(lmp, 280);

/** The last day that she may pick as her due date. */
export function calculateDueDate(lmp: Day | null, today: Day): Day {
  const last = addDays(lmp ?? '', 320);
  return last > today ? last : today;
}

export interface ProgressTexts {
  lmp_show_label: string;
  pregnancy_due_date: string;
  pregnancy_week: string;
  pregnancy_week_days_display: string;
  pregnancy_month: string;
}

const ORDINALS = ['1st', '2nd', '3rd', '4th', '5th', '6th', '7th', '8th', '9th'];

/** The texts of the progress card; all empty for a planner and without an LMP. */
export function lmpContentLogicForAll(status: Status, lmp: Day | null, today: Day): ProgressTexts {
  const first = status === 'pregnant' && readDay(lmp);
  if (!first) {
    return {
      lmp_show_label: '',
      pregnancy_due_date: '',
      pregnancy_week: '',
      pregnancy_week_days_display: '',
      pregnancy_month: '',
    };
  }
  const age = ageOf(first, today);
  const week = weekOfDay(age + 1);
  return {
    lmp_show_label: showDay(first, 'DD MMM, YYYY'),
    pregnancy_due_date: showDay(calculateEDD(first), 'DD MMM, YYYY'),
    pregnancy_week: String(week),
    pregnancy_week_days_display: `${Math.floor(age / 7)}w & ${age % 7}d`,
    pregnancy_month: ORDINALS[getMonthFromWeek(week) - 1] ?? '9th',
  };
}

/** `month_1_H` to `month_3_H` head the trimester's months, `month_1_D` to `month_3_D` are their dates. */
export type TrimesterRow = { id: 1 | 2 | 3; title: string; color: string; textColor: string } & Record<
  `month_${1 | 2 | 3}_${'H' | 'D'}`,
  string
>;

const TRIMESTERS = [
  { id: 1, title: 'FIRST TRIMESTER', color: '#F4EFF8', textColor: '#CA8EF9' },
  { id: 2, title: 'SECOND TRIMESTER', color: '#FCBC0314', textColor: '#FCBC03' },
  { id: 3, title: 'THIRD TRIMESTER', color: '#EDF1F7', textColor: '#678DC2' },
] as const;

export function generateTrimesterDetails(lmp: Day | null): TrimesterRow[] {
  const start = readDay(lmp);
  if (!start) return [];

  const weeks = (month: number) => ({
    first: (LAST_WEEK_OF_MONTH[month - 2] ?? 0) + 1,
    last: LAST_WEEK_OF_MONTH[month - 1] ?? 0,
  });
  const heading = (month: number) => `Month ${month}: Weeks ${weeks(month).first}-${weeks(month).last}`;
  const dates = (month: number) => {
    const { first, last } = weeks(month);
    return [7 * (first - 1), 7 * last - 1].map((n) => showDay(addDays(start, n), 'MMM Do')).join(' - ');
  };

  return TRIMESTERS.map((trimester) => {
    const month = 3 * trimester.id - 2;
    return {
      ...trimester,
      month_1_H: heading(month),
      month_1_D: dates(month),
      month_2_H: heading(month + 1),
      month_2_D: dates(month + 1),
      month_3_H: heading(month + 2),
      month_3_D: dates(month + 2),
    };
  });
}
