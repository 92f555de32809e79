import { elapsedSince } from '@/domain/playback';

/** How an owner says where a stream begins; the first that can be read counts. */
export interface StreamStart {
  /** Seconds. */
  startAtSec?: number;
  /** The same as "hours:minutes:seconds". */
  startTimeHms?: string;
  /** The time of today at which the stream began. */
  startTimeLocalHms?: string;
  /** The moment at which it began: "YYYY-MM-DD HH:mm:ss", local unless a zone follows. */
  startTimeUtc?: string;
}

function secondsOf(hms: string): number | null {
  const [hours = 0, minutes = 0, seconds = 0, ...rest] = hms.trim().split(':').map(Number);
  const isTime = [hours, minutes, seconds, ...rest].every((part) => part >= 0);
  return isTime ? hours * 3600 + minutes * 60 + seconds : null;
}

/** Where the stream stands by its start, in seconds. */
export function givenStart(start: StreamStart, now: number): number | null {
  const { startAtSec, startTimeHms, startTimeLocalHms, startTimeUtc } = start;
  if (startAtSec !== undefined && startAtSec >= 0) return startAtSec;
  return (
    (startTimeHms === undefined ? null : secondsOf(startTimeHms)) ??
    elapsedSince(startTimeLocalHms ?? '', now) ??
    elapsedSince(startTimeUtc ?? '', now)
  );
}

const codeHints: Partial<Record<number, string>> = {
  [-1004]: ' (Network unreachable / timeout)',
  [-1007]: ' (Malformed media / unsupported variant)',
  [-110]: ' (Network timeout)',
  [-1010]: ' (Unsupported format/codec)',
};

const textHints: [sign: RegExp, hint: string][] = [
  [/SSL|handshake|CERTIFICATE/i, ' (TLS/SSL trust issue)'],
  [/404/, ' (URL or variant missing)'],
  [/401|403/, ' (Auth/Referer/Cookies required)'],
];

/** What went wrong in the player's words, and what that most likely means. */
export function playbackError(text?: string, code = 0): string {
  const said = text || 'Playback error';
  const hint = textHints.find(([sign]) => sign.test(said))?.[1] ?? codeHints[code] ?? '';
  return said + hint;
}
