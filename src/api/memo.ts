import type { Answer } from '@/domain/records/envelope';

/** "yes" accepts an answer younger than two minutes; anything else asks the server. */
export type MemoFlag = 'yes' | 'no';

/** How long an answer may serve again. */
export const FRESH = 120_000;

/**
 * One slot for one function, whatever its other arguments: the last answer, for the token that got it.
 * An answer that ends the session is kept like any other.
 */
export function responseMemo<T, More = object>() {
  let slot: { data: Answer<T, More>; timestamp: number; token: string } | undefined;

  const call = async (token: string, memo: MemoFlag | undefined, ask: () => Promise<Answer<T, More>>) => {
    const timestamp = Date.now();
    if (memo === 'yes' && slot?.token === token && timestamp - slot.timestamp < FRESH) return slot.data;
    const data = await ask();
    if (data.status !== undefined) slot = { data, timestamp, token };
    return data;
  };
  /** For what makes the last answer untrue. */
  const forget = () => {
    slot = undefined;
  };
  return Object.assign(call, { forget });
}
