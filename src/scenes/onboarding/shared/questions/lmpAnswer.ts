import type { Day } from '@/domain/day';
import { lmpFromWeeks, weekOfDay } from '@/domain/pregnancy';
import type { PickedLmp } from '@/features/programme/LmpSheet';

/** What she has said of her last period, by the calendar or by weeks and days of pregnancy. */
export interface LmpAnswer {
  picked: PickedLmp | null;
  /** Both null or both set: week 0 goes with a day of 1 to 6, week 40 with day 0 only. */
  weeks: number | null;
  days: number | null;
  /** The week that the login greets her with. */
  week: number;
  /** Said in weeks and days: the calendar reckons the month a day later. */
  byWeeks: boolean;
  /** The last date that she has settled on; it stays to be seen when a later one is refused. */
  settled: Day;
}

export const noAnswer: LmpAnswer = {
  picked: null,
  weeks: null,
  days: null,
  week: 0,
  byWeeks: false,
  settled: '',
};

const counted = (weeks: number, days: number, week: number, today: Day): LmpAnswer => {
  const lmp = lmpFromWeeks(weeks, days, today);
  return { picked: { lmp, day: 7 * weeks + days }, weeks, days, week, byWeeks: true, settled: lmp };
};

/** Another week starts at its first day. */
export const pickWeek = (weeks: number, today: Day): LmpAnswer =>
  counted(weeks, weeks === 0 ? 1 : 0, weeks, today);

export const pickDay = ({ weeks, week }: LmpAnswer, days: number, today: Day): LmpAnswer =>
  weeks === null ? counted(0, days, 1, today) : counted(weeks, days, week, today);

export function pickDate(answer: LmpAnswer, picked: PickedLmp | null): LmpAnswer {
  if (!picked) return { ...noAnswer, settled: answer.settled };
  const { day } = picked;
  return {
    ...answer,
    picked,
    weeks: Math.floor(day / 7),
    days: day % 7,
    week: weekOfDay(day),
    byWeeks: false,
  };
}

export const settle = (answer: LmpAnswer): LmpAnswer => ({
  ...answer,
  settled: answer.picked?.lmp ?? answer.settled,
});

const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, i) => from + i);

export const weeksToPick = range(0, 40);
export const daysToPick = ({ weeks }: LmpAnswer): number[] => range(weeks ? 0 : 1, 6);
