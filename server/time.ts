/**
 * Handles clock times as text in one fixed form, so that the other functions can cut them by
 * position.
 */
const MINUTE = 60_000;

/** "YYYY-MM-DD HH:mm:ss" as the clocks in `zone` show it. */
export function localTime(zone: string, at = Date.now()): string {
  // Swedish formatting happens to have exactly this form.
  return new Date(at).toLocaleString('sv-SE', { timeZone: zone });
}

export const localDate = (zone: string, at?: number) => localTime(zone, at).slice(0, 10);

/**
 * Reckons as if in UTC, so the server's own zone can't shift the result.
 */
export const addMinutes = (time: string, minutes: number) =>
  new Date(Date.parse(`${time.replace(' ', 'T')}Z`) + minutes * MINUTE)
    .toISOString()
    .slice(0, 19)
    .replace('T', ' ');

/** "07:30 PM" */
export function shownTime(time: string): string {
  // Hours 0 and 12 both show as 12.
  const hours = Number(time.slice(11, 13));
  return `${String(hours % 12 || 12).padStart(2, '0')}:${time.slice(14, 16)} ${hours < 12 ? 'AM' : 'PM'}`;
}

export function asZone(text: unknown): string | undefined {
  if (typeof text !== 'string' || !text) return undefined;
  try {
    new Intl.DateTimeFormat('en', { timeZone: text });
    return text;
  } catch {
    return undefined;
  }
}
