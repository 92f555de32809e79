import type { Answer, Num } from '@/domain/records/envelope';
import { keep, kept } from '@/lib/kept';
import { LocalStore, removeTogether, storedKeys } from '@/platform/localStore';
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

/** Whether so many days have passed; also for a time that is missing. */
const isPast = (days: number, since: number) => !(Math.abs(Date.now() - since) < days * 86_400_000);
const servesFor = 30;

/** Counts what she has changed: an answer that was asked for before may not know of it. */
let changes = 0;

/** Asks the server and keeps a good answer, without waiting until it is written. */
export async function fetchAndKeep<Result extends Answer<object[]>>({
  key,
  user,
  ask,
  read,
}: Cached<Result>) {
  const before = changes;
  const answer = read(await ask());
  if (hasContent(answer) && before === changes) {
    void keep(key, JSON.stringify({ ...answer, kept_for: String(user), kept_at: Date.now() }));
    void forgetOldDays();
  }
  return answer;
}

/** The answer that this user's phone keeps under the key, else the server's. An old one serves while there is no other. */
export async function keptOrFetched<Result extends Answer<object[]>>(cached: Cached<Result>) {
  const known = await quietly(async () => {
    const { kept_for, kept_at, ...answer } = JSON.parse(await kept(cached.key));
    if (kept_for !== String(cached.user)) return undefined;
    return { answer: cached.read(answer), isOld: isPast(servesFor, kept_at) };
  });
  if (!known || !hasContent(known.answer)) return fetchAndKeep(cached);
  if (!known.isOld) return known.answer;
  const answer = await fetchAndKeep(cached);
  return answer.status === undefined ? known.answer : answer;
}

/** Where a day's content is kept: the address of its call, the course day and the language. */
export const dayCacheKey = (endpoint: string, current_day: Num, user_lang: string) =>
  `${endpoint}_${current_day}_${user_lang}`;

const dayKeys = async () => (await storedKeys()).filter((key) => /\/v11\/\w+_\d+_[a-z]*$/.test(key));

/** After a completion, a like or an opinion the day's content has changed: the next opening asks the server. */
export function forgetDayContent(caching_key: string, current_day: Num, user_lang: string) {
  changes += 1;
  return keep(dayCacheKey(caching_key, current_day, user_lang), '');
}

/** For calls that move her course: a day that she comes to again has none of her marks. */
export async function forgetDaysAfter<Result extends Answer>(answer: Result) {
  if (answer.status !== 200) return answer;
  changes += 1;
  await quietly(async () => removeTogether(await dayKeys()));
  return answer;
}

let lookedAt = 0;

/** At most once a day; else the store would grow with her course. */
async function forgetOldDays() {
  if (!isPast(1, lookedAt)) return;
  lookedAt = Date.now();
  await quietly(async () => {
    for (const key of await dayKeys()) {
      const [, kept_at] = /"kept_at":(\d+)/.exec(await kept(key)) ?? [];
      if (isPast(servesFor, Number(kept_at))) await LocalStore.remove(key);
    }
  });
}
