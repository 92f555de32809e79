import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';

dayjs.extend(advancedFormat);

/**
 * A calendar day, "YYYY-MM-DD". Days are reckoned between midnights UTC, so that neither the clock change nor
 * the phone's time zone can shift one. What can't be read stays empty: `addDays('', 1)` is ''.
 */
export type Day = string;

export type DayForm =
  | 'DD-MM-YYYY'
  | 'DD-MM-YY'
  | 'DD/MM/YY'
  | 'DD/MM/YYYY'
  | 'DD/MM/YYYY, ddd'
  | 'DD MMM, YYYY'
  | 'MMM DD, YYYY'
  | 'MMM DD'
  | 'MMM Do'
  | 'MMM-DD'
  | 'MMM-D'
  | 'MMM'
  | 'MMMM YYYY'
  | 'D MMMM'
  | 'dddd D MMMM YYYY';

const DAY_MS = 86_400_000;

const midnight = (day: Day) => Date.parse(`${day}T00:00:00Z`);
const dayOf = (ms: number): Day => (Number.isNaN(ms) ? '' : new Date(ms).toISOString().slice(0, 10));

/** The day that the phone shows. */
export const localDay = (now: Date): Day => dayOf(Date.UTC(now.getFullYear(), now.getMonth(), now.getDate()));

/** The day that the phone showed at a date and time, with or without its zone; "" where the text names none. */
export const dayOfInstant = (text = ''): Day => localDay(dayjs(text).toDate());

export const utcDay = (now: Date): Day => dayOf(now.getTime());

const ISO = /^(\d{4})[-/](\d\d)[-/](\d\d)(?:[T ]\d\d:\d\d(?::\d\d(?:\.\d+)?)?(Z|[+-]\d\d:?\d\d)?)?$/;

/**
 * Reads "YYYY-MM-DD", alone or before a time of day, and "DD-MM-YYYY"; null for a day that doesn't exist. Of a moment
 * with its zone it is the phone's own day.
 */
export function readDay(text?: string | null): Day | null {
  const iso = ISO.exec(text ?? '');
  const shown = /^(\d\d)[-/](\d\d)[-/](\d{4})$/.exec(text ?? '');
  const day = iso ? iso.slice(1, 4).join('-') : shown ? shown.slice(1).reverse().join('-') : '';
  if (!day || dayOf(midnight(day)) !== day) return null;
  return iso?.[4] ? dayOfInstant(text!) || null : day;
}

export const addDays = (day: Day, n: number): Day => dayOf(midnight(day) + n * DAY_MS);

export const firstOfMonth = (day: Day): Day => `${day.slice(0, 8)}01`;

export const daysBetween = (from: Day, to: Day): number => (midnight(to) - midnight(from)) / DAY_MS;

/** A moment of the server as a text to read; "" for a missing or impossible one. */
export function showMoment(text: string | undefined, form: string): string {
  const moment = dayjs(text);
  return text && moment.isValid() ? moment.format(form) : '';
}

/** The day as a text to read, months in English; "" for a missing or impossible one. */
export function showDay(text: string | null | undefined, form: DayForm): string {
  const day = readDay(text);
  return day ? dayjs(`${day}T12:00:00`).format(form) : '';
}
