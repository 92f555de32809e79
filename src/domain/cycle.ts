import { addDays, firstOfMonth, type Day } from './day';

export const shortestCycle = 20;

/** The next period comes two weeks after it. */
export const ovulationDay = (lmp: Day, cycleLength: number): Day => addDays(lmp, cycleLength - 14);

/** The first of the six fertile days; the ovulation day is the last. */
export const fertileFrom = (ovulation: Day): Day => addDays(ovulation, -5);

export const isCycleOver = (lmp: Day, cycleLength: number, today: Day) =>
  addDays(lmp, cycleLength + 1) === today;

export type DayKind = 'ovulation' | 'fertile' | 'normal';

/** What each day of the month of `today` is. An ovulation in another month marks only its days that lie in this one. */
export function monthOfCycle(today: Day, ovulation: Day): DayKind[] {
  const first = firstOfMonth(today);
  return Array.from({ length: 31 }, (_, index) => addDays(first, index))
    .filter((day) => firstOfMonth(day) === first)
    .map((day) => {
      if (day === ovulation) return 'ovulation';
      return fertileFrom(ovulation) <= day && day < ovulation ? 'fertile' : 'normal';
    });
}

/** Her cycle's length after an edit: at most two digits. Null where it can only become one that is too short. */
export function typedLength(text: string): string | null {
  const digits = text.replace(/\D/g, '').slice(0, 2);
  return /^[01]/.test(digits) ? null : digits;
}
