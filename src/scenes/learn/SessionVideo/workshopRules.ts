import { parseStart } from '@/domain/live';
import type { Num } from '@/domain/records/envelope';
import { workshopLinks, type WorkshopData, type WorkshopLinks } from '@/domain/records/workshopStream';

/** A moment that the server gives in milliseconds, or as a text in UTC unless it names a zone. */
export const utcTime = (sent: Num = ''): number | null =>
  Number(sent) || (parseStart(/Z$|[+-]\d\d:?\d\d$/.test(`${sent}`) ? sent : `${sent}Z`)?.getTime() ?? null);

/** "HH:mm:ss" in milliseconds; what can't be read counts as nothing. */
export const offsetOf = (time = '') => {
  const [hours = 0, minutes = 0, seconds = 0] = time.split(':').map((part) => Number(part) || 0);
  return ((hours * 60 + minutes) * 60 + seconds) * 1000;
};

export function linksOf({ workshop_link }: WorkshopData): WorkshopLinks {
  if (typeof workshop_link !== 'string') return workshop_link ?? {};
  try {
    return workshopLinks(JSON.parse(workshop_link));
  } catch {
    return {};
  }
}

/** Where the helpline leads, from its time in the workshop on. */
export function helpline(data: WorkshopData, now: number): string | undefined {
  const start = utcTime(data.start_date_time);
  const link = linksOf(data).help_line_link;
  return link && start !== null && now >= start + offsetOf(link.time) ? link.url : undefined;
}

export const isOver = (data: WorkshopData | undefined, now: number) => {
  const end = utcTime(data?.actual_end_date_time);
  return end !== null && now >= end;
};

/** The start that she was told; the clip and the poll are for those who come before it. */
export const startOf = (starttime?: string, data?: WorkshopData) =>
  starttime ? (parseStart(starttime)?.getTime() ?? null) : utcTime(data?.start_date_time);

/** Names a workshop and its hour in the keys of the store. */
export const getIntroKeySlug = (category?: string, start = '') =>
  `${category || 'default'}|${start}`.replace(/[^\w-]+/g, '_');
