import { courseLength } from '@/domain/pregnancy';

/** The days that a report can be about: from the one on which she joined to the present one. */
export interface ReportDays {
  entry: number;
  current: number;
}

const isBetween = (text: string, from: number, to: number) =>
  /^\d+$/.test(text) && Number(text) >= from && Number(text) <= to;

/** What is wrong with the days that she typed, or nothing. */
export function filterProblem(fromText: string, toText: string, { entry, current }: ReportDays) {
  const [from, to] = [fromText.trim(), toText.trim()];
  const last = Math.min(current, courseLength('pregnant'));
  if (!from) return 'Please enter from day';
  if (!isBetween(from, entry, last)) return 'Please enter valid from day';
  if (!to) return 'Please enter to day';
  return isBetween(to, Number(from), last) ? null : 'Please enter valid to day';
}
