import { addDays, localDay, type Day } from './day';

export const shortestCycle = 20;

/** The next period comes two weeks after it. */
export const ovulationDay = (lmp: Day, cycleLength: number): Day => addDays(lmp, cycleLength - 14);

/** The first of the six fertile days; the ovulation day is the last. */
export const fertileFrom = (ovulation: Day): Day => addDays(ovulation, -5);

export const isCycleOver = (lmp: Day, cycleLength: number, today: Day) =>
  addDays(lmp, cycleLength + 1) === today;

export type DayKind = 'ovulation' | 'fertile' | 'normal';

const dayOfMonth = (day: Day) => Number(day.slice(8));

/** What each day of a month of `length` days is; the ovulation marks it by its number alone, whatever its month. */
export function monthOfCycle(length: number, ovulation: Day): DayKind[] {
  const last = dayOfMonth(ovulation);
  const first = dayOfMonth(fertileFrom(ovulation));
  return Array.from({ length }, (_, index) => {
    const day = index + 1;
    if (day === last) return 'ovulation';
    const isFertile = first > last ? day >= first || day < last : day >= first && day < last;
    return isFertile ? 'fertile' : 'normal';
  });
}

/** Her cycle's length after an edit: at most two digits. Null where it can only become one that is too short. */
export function typedLength(text: string): string | null {
  const digits = text.replace(/\D/g, '').slice(0, 2);
  return /^[01]/.test(digits) ? null : digits;
}

/** The day of a stored instant, as the phone shows it. */
export const dayOfInstant = (text: string): Day | null => (text && localDay(new Date(text))) || null;
