import { parseStart, timeParts } from '@/domain/live';
import type { Announcement } from '@/domain/records/user';

export const hasEnd = (a: Announcement) => a.show_exp_date === 'Yes' && !!a.end_date_time;

/** Milliseconds to its end, which is written in UTC; null: it has none. One that can't be read has passed. */
export function msLeft(announcement: Announcement, now: Date): number | null {
  if (!hasEnd(announcement)) return null;
  const text = announcement.end_date_time!.trim();
  const end = parseStart(/(Z|[+-]\d\d:?\d\d)$/.test(text) ? text : `${text}Z`);
  return end ? end.getTime() - now.getTime() : 0;
}

/** What is shown at this moment, with the key of each slide. */
export const running = (announcements: Announcement[], now: Date) =>
  announcements
    .map((announcement, index) => {
      const { id, announcement_id, _id } = announcement;
      return { id: String(id ?? announcement_id ?? _id ?? `announcement_${index}`), announcement };
    })
    .filter(({ announcement }) => (msLeft(announcement, now) ?? 1) > 0);

/** "26h 3m 4s" */
export function countdown(ms: number): string {
  const { days, hours, minutes, seconds } = timeParts(ms);
  return `${days * 24 + hours}h ${minutes}m ${seconds}s`;
}
