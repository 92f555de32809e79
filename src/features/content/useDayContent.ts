import { useRef, useState } from 'react';

import { readUser } from '@/core/session/user';
import type { ModuleLaunchParams } from '@/domain/records/activities';
import type { Answer, Num, ResponseEnvelope } from '@/domain/records/envelope';
import { listOf } from '@/domain/records/listOf';
import { inTurn } from '@/lib/inTurn';
import { useReturnOnline } from '@/lib/useReturnOnline';

/** A content call of `@/api`. */
export type AskContent<Item extends object, More = object> = (
  user_key: Num,
  current_day: Num,
  module_key: Num | undefined,
  token: string,
  user_lang: string,
) => Promise<Answer<Item[], More>>;

/**
 * What an activity shows on its day. Nothing is asked before the first `load`; each one asks anew, and what is there
 * stays until something newer has come. After a failure it loads by itself once the connection returns.
 */
export function useDayContent<Item extends object, More = object>(
  launch: Pick<ModuleLaunchParams, 'user_key' | 'current_day' | 'module_key' | 'user_lang'>,
  ask: AskContent<Item, More>,
) {
  const [answer, setAnswer] = useState<ResponseEnvelope<Item[], More> | null>(null);
  const [isLoading, setLoading] = useState(true);
  const newest = useRef(0);

  const load = async () => {
    const mine = ++newest.current;
    setLoading(true);
    const { user_key = '', current_day, module_key, user_lang = '' } = launch;
    const token = (await readUser())?.token ?? '';
    // What she has just done on another page is told to the server first.
    await inTurn(`activity ${module_key}`, async () => undefined);
    const result = await ask(user_key, current_day, module_key, token, user_lang).catch(() => null);
    if (mine !== newest.current) return null;
    setLoading(false);
    if (result?.status === 200 && listOf(result.data).length > 0) setAnswer(result);
    return result;
  };

  const hasFailed = !answer && !isLoading;
  useReturnOnline(hasFailed, () => void load());

  return { answer, items: listOf(answer?.data), isLoading: isLoading && !answer, hasFailed, load };
}
