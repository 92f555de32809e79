import type { Answer, Num } from '@/domain/records/envelope';
import { keep, kept } from '@/lib/kept';
import { quietly } from '@/platform/quietly';

export interface Cached<Result> {
  key: string;
  /** Whose it is: the next user of the phone is not served it. */
  user: Num;
  ask(): Promise<Answer>;
  read(answer: Answer): Result;
}

const holds = (value: unknown): boolean =>
  typeof value === 'object' ? Object.values(value ?? {}).some(holds) : value !== undefined && value !== '';

/** What the server has not entered yet must not stand in for it later: no list, or one of empty fields. */
const hasContent = ({ status, data }: Answer<object[]>) => status === 200 && holds(data);

/** Her course may have begun anew since: an older answer only serves while the server gives none. */
const servesFor = 30 * 86_400_000;

/** Asks the server and keeps a good answer, without waiting until it is written. */
export async function fetchAndKeep<Result extends Answer<object[]>>({
  key,
  user,
  ask,
  read,
}: Cached<Result>) {
  const answer = read(await ask());
  if (hasContent(answer))
    void keep(key, JSON.stringify({ ...answer, kept_for: String(user), kept_at: Date.now() }));
  return answer;
}

/** The answer that this user's phone keeps under the key, else the server's. */
export async function keptOrFetched<Result extends Answer<object[]>>(cached: Cached<Result>) {
  const known = await quietly(async () => {
    const { kept_for, kept_at, ...answer } = JSON.parse(await kept(cached.key));
    if (kept_for !== String(cached.user)) return undefined;
    return { answer: cached.read(answer), isOld: !(Math.abs(Date.now() - kept_at) < servesFor) };
  });
  if (!known || !hasContent(known.answer)) return fetchAndKeep(cached);
  if (!known.isOld) return known.answer;
  const answer = await fetchAndKeep(cached);
  return answer.status === undefined ? known.answer : answer;
}

/** Where a day's content is kept: the address of its call, the course day and the language. */
export const dayCacheKey = (endpoint: string, current_day: Num, user_lang: string) =>
  `${endpoint}_${current_day}_${user_lang}`;

/** After a completion, a like or an opinion the day's content has changed: the next opening asks the server. */
export const forgetDayContent = (caching_key: string, current_day: Num, user_lang: string) =>
  keep(dayCacheKey(caching_key, current_day, user_lang), '');
