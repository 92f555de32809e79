import { useAnswer, type AnswerOptions } from '@/core/useAnswer';
import type { ModuleLaunchParams } from '@/domain/records/activities';
import type { Answer, Num, ResponseEnvelope } from '@/domain/records/envelope';
import type { Token } from '@/domain/records/token';
import { inTurn } from '@/lib/inTurn';

/** A content call of `@/api`. */
export type AskContent<Item extends object, More = object> = (
  user_key: Num,
  current_day: Num,
  module_key: Num | undefined,
  token: Token,
  user_lang: string,
) => Promise<Answer<Item[], More>>;

interface Options<Value> extends AnswerOptions<Value> {
  /** A day without entries is no failure. */
  mayBeEmpty?: boolean;
  /** Another screen hands the content over: the server has no part in it. */
  isGiven?: boolean;
}

/** What an activity shows on its day: the whole answer as `value`, its entries as `items`. */
export function useDayContent<Item extends object, More = object>(
  launch: Pick<ModuleLaunchParams, 'user_key' | 'current_day' | 'module_key' | 'user_lang'>,
  ask: AskContent<Item, More>,
  { mayBeEmpty = false, isGiven = false, ...options }: Options<ResponseEnvelope<Item[], More>> = {},
) {
  const { user_key = '', current_day, module_key, user_lang = '' } = launch;
  const content = useAnswer(
    (token) => ask(user_key, current_day, module_key, token, user_lang),
    (answer) => (answer.data && (mayBeEmpty || answer.data.length > 0) ? answer : undefined),
    {
      alsoOffline: true,
      // What she has just done on another page is told to the server first.
      after: isGiven ? undefined : () => inTurn(`activity ${module_key}`, async () => undefined),
      ...options,
    },
  );
  return { ...content, items: content.value?.data ?? [] };
}
