import { ACTIVITIES, type Activity } from './activities';
import { AppKeys } from './appKeys';

const AREAS = [
  AppKeys.book,
  AppKeys.sessions,
  AppKeys.book_event,
  AppKeys.book_recorded_event,
  AppKeys.live_yoga_class,
  AppKeys.weekly_yoga_class,
  AppKeys.tools,
  AppKeys.pn_info,
  AppKeys.pnworkshop,
  AppKeys.problem_solution,
] as const;
export type AreaCode = (typeof AREAS)[number];

/** `pnapp://MainActivity` brings the app to the front, and means nothing more. */
const ONLY_OPENS = 'MainActivity';

/** The last segment of a link's path, with the query behind it. A web link without a path has no code. */
export function codeFromLink(url: string): string | null {
  // The app's own links have no host: `pnapp://sessions`.
  const [, path = '', query = ''] =
    /^(?:pnapp:\/\/|[a-z][a-z\d+.-]*:\/\/[^/?#]*)([^?#]*)(.*)$/i.exec(url.trim()) ?? [];
  const segment = path.split('/').filter(Boolean).pop();
  return segment && segment !== ONLY_OPENS ? segment + query : null;
}

/** The code that the store passes on from the page where the app was found. */
export function codeFromReferrer(text: string): string | null {
  const code = /utm_content=([^&]*)/.exec(text)?.[1];
  return code && code !== 'null' ? code : null;
}

/** What a code means: an activity of hers, one of the other programme, an area of the app, or who sent her. */
export function codeTarget(
  code: string,
  userType: string | undefined,
): { activity: Activity } | { area: AreaCode } | 'other' | 'referral' {
  const activity = ACTIVITIES.find((a) => a.code === code);
  if (activity) {
    return (activity.userType === 'planner') === (userType === 'planner') ? { activity } : 'other';
  }
  const area = AREAS.find((a) => a === code);
  return area ? { area } : 'referral';
}

/** The stored code as the sign-in sends it: only a referral counts; null when there never was a code. */
export const referralToSend = (stored: string | null): string | null =>
  stored && codeTarget(stored, '') !== 'referral' ? '' : stored;
