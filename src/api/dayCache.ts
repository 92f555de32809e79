import type { Answer, Num, ResponseEnvelope } from '@/domain/records/envelope';
import { quietly } from '@/platform/quietly';
import { LocalStore } from '@/platform/stores';

/** An answer as it is kept, with the user who fetched it beside its own fields. */
type Kept<T, More> = ResponseEnvelope<T, More> & { kept_for?: string };

const read = <T, More>(key: string, user: string) =>
  quietly(async () => {
    const { kept_for, ...answer }: Kept<T, More> = JSON.parse(await LocalStore.get(key));
    return answer.status === 200 && kept_for === user ? (answer as ResponseEnvelope<T, More>) : undefined;
  });

/** Asks the server and keeps a good answer, without waiting until it is written. */
export async function fetchAndKeep<T, More>(key: string, user: Num, ask: () => Promise<Answer<T, More>>) {
  const answer = await ask();
  if (answer.status === 200) {
    void quietly(() => LocalStore.set(key, JSON.stringify({ ...answer, kept_for: String(user) })));
  }
  return answer;
}

/** The answer that this user's phone keeps under the key, else the server's. */
export const keptOrFetched = async <T, More>(
  key: string,
  user: Num,
  ask: () => Promise<Answer<T, More>>,
): Promise<Answer<T, More>> => (await read<T, More>(key, String(user))) ?? fetchAndKeep(key, user, ask);

/** Where a day's content is kept: the address of its call, the course day and the language. */
export const dayCacheKey = (endpoint: string, current_day: Num, user_lang: string) =>
  `${endpoint}_${current_day}_${user_lang}`;

/** After a completion, a like or an opinion the day's content has changed: the next opening asks the server. */
export const forgetDayContent = (caching_key: string, current_day: Num, user_lang: string) =>
  quietly(() => LocalStore.set(dayCacheKey(caching_key, current_day, user_lang), ''));
