import { courseLength, type Status } from './pregnancy';
import type { UserInfo } from './records/user';
import { wholeNumber } from './records/values';

/** The server says "there is none" with a missing value, null, "", an empty list or an empty record. */
export const isNothing = (value: unknown): boolean =>
  value == null || value === '' || (typeof value === 'object' && Object.keys(value).length === 0);

/** From the stored sign-in flag. */
export const isGuest = (islog: string | null): boolean => !islog || islog === 'No';

const numbersOf = (version?: string | null) =>
  /\d+(\.\d+)*/
    .exec(version ?? '')?.[0]
    .split('.')
    .map(Number);

/** Compares versions number by number; one without a number is never newer. */
export function isNewerVersion(installed: string, next?: string | null): boolean {
  const have = numbersOf(installed);
  const want = numbersOf(next);
  if (!have || !want) return false;
  const difference = want.map((n, i) => n - (have[i] ?? 0)).find((n) => n !== 0);
  return (difference ?? 0) > 0;
}

/** A planner's activities go on while her course is paused. */
export const isPaused = (i: Pick<UserInfo, 'user_type' | 'is_app_stop'>): boolean =>
  i.user_type === 'pregnant' && i.is_app_stop === 'Pause';

const isStatus = (type?: string): type is Status => type === 'pregnant' || type === 'planner';

export const isCourseOver = (i: Pick<UserInfo, 'user_type' | 'current_day'>): boolean =>
  isStatus(i.user_type) && wholeNumber(i.current_day) > courseLength(i.user_type);

/** What follows from a partner's request: nothing, a question, or the answer given on its notification. */
export function requestStep(
  received: UserInfo['request_received'],
  action: string,
): 'none' | 'ask' | 'Completed' | 'Rejected' {
  if (received?.status !== 'Pending') return 'none';
  return action === 'Accept' ? 'Completed' : action === 'Reject' ? 'Rejected' : 'ask';
}

/** The course is her own, not one that she has joined as a partner. */
export const ownsCourse = (i: Pick<UserInfo, 'user_role_type'>) => Number(i.user_role_type) === 1;

/** The entry that invites a partner or takes the invitation back; only the account's main user has one. */
export function partnerEntry(
  i: Pick<UserInfo, 'user_role_type' | 'partnerInfo' | 'myRequest' | 'request_received'>,
  linkedHidesOwn: boolean,
): 'invite' | 'cancel' | 'none' {
  const linked = !!i.partnerInfo;
  if (!ownsCourse(i) || (linked && linkedHidesOwn)) return 'none';
  if (i.myRequest) return 'cancel';
  return linked || i.request_received ? 'none' : 'invite';
}

/** What a rating still lacks; five stars need no words. */
export function ratingProblem(stars: number, text: string): string | null {
  if (!stars) return 'please choose your rating';
  return stars < 5 && !text.trim() ? 'please write your review' : null;
}
