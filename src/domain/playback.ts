import dayjs from 'dayjs';

import { twoDigits } from './clock';
import { localDay } from './day';
import { parseStart } from './live';

const secondsSince = (from: number, now: number) => Math.max(Math.floor((now - from) / 1000), 0);

/** A day and its time as `parseStart` reads them; the offset may lack its minutes. */
function readInstant(text: string): Date | null {
  const [, time, zone = ''] =
    /^(\d{4}\S+[ T]\d\d:\d\d(?::\d\d)?)(Z|[+-]\d\d(?::?\d\d)?)?$/.exec(text.toUpperCase()) ?? [];
  return time ? parseStart(time + zone + (zone.length === 3 ? ':00' : '')) : null;
}

/** "H:mm" or "HH:mm:ss" of today. */
function readTimeOfDay(text: string, now: Date): Date | null {
  const [, hours, rest] = /^(\d?\d)(:\d\d(?::\d\d)?)$/.exec(text) ?? [];
  return hours ? parseStart(`${localDay(now)} ${hours.padStart(2, '0')}${rest}`) : null;
}

/** Where a running stream stands: the whole seconds since its start; null when that can't be read. */
export function elapsedSince(start: string, now: number): number | null {
  const from = readInstant(start.trim()) ?? readTimeOfDay(start.trim(), new Date(now));
  return from && secondsSince(from.getTime(), now);
}

/** The second 0 of a workshop's stream: 15 minutes before the workshop begins. */
export function streamOrigin(starttime: string): string {
  const start = readInstant(starttime.trim());
  if (!start) return starttime;
  // With its offset: when the clocks go back, a local time names two moments.
  return dayjs(start).subtract(15, 'minute').format('YYYY-MM-DD HH:mm:ssZ');
}

/** The store keys of a video's position: where it is written, and where an older one may stand. */
export const positionKeys = (url: string): [key: string, older: string] => [
  `@hlspos:${encodeURIComponent(url)}`,
  `@hlspos:${encodeURIComponent(url.replace(/[?#].*$/, ''))}`,
];

/** The record of a position in seconds; a `duration` of 0 marks an endless stream. */
export function positionRecord(position: number, duration: number, now: number): string {
  const positionMs = Math.max(Math.round(position * 1000), 0);
  return JSON.stringify({
    positionMs,
    position: positionMs / 1000,
    updatedAt: now,
    durationSec: duration,
  });
}

function parseRecord(json: string | null): Record<string, unknown> {
  try {
    return Object(JSON.parse(json || '{}'));
  } catch {
    return {};
  }
}

const positive = (value: unknown) => (typeof value === 'number' && value > 0 ? value : null);

/** The stored position in seconds. An endless stream has gone on since. */
export function storedPosition(json: string | null, now: number): number | null {
  const { positionMs, position, updatedAt, durationSec } = parseRecord(json);
  const ms = positive(positionMs);
  const at = ms ? ms / 1000 : positive(position);
  const since = positive(updatedAt);
  return at && since && !positive(durationSec) ? at + secondsSince(since, now) : at;
}

export type Policy = 'prefer-start' | 'prefer-resume' | 'ignore-resume' | 'furthest';

/** Where playback begins, in seconds; who had reached the last ten seconds begins anew. */
export function startAt(o: {
  policy: Policy;
  /** Where the stream stands by its start time. */
  clock: number | null;
  stored: number | null;
  /** Where the player that handed the stream over would be now. */
  handed?: number | null;
  /** 0 for an endless stream. */
  duration: number;
}): number {
  const { clock, stored, handed, duration } = o;
  const target = {
    'prefer-start': clock ?? stored,
    'prefer-resume': stored ?? clock,
    'ignore-resume': clock,
    furthest: Math.max(clock ?? 0, stored ?? 0, handed ?? 0),
  }[o.policy];
  return !target || (duration > 0 && target >= duration - 10) ? 0 : target;
}

/** "1:05"; minutes without padding, also beyond an hour. */
export function mediaTime(sec = 0): string {
  const all = Number.isFinite(sec) ? Math.max(Math.floor(sec), 0) : 0;
  return `${Math.floor(all / 60)}:${twoDigits(all % 60)}`;
}
