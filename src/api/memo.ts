import type { Answer } from '@/domain/records/envelope';
import type { Token } from '@/domain/records/token';

/** "yes" accepts an answer younger than two minutes; anything else asks the server. */
export type MemoFlag = 'yes' | 'no';

/** How long an answer may serve again. */
export const FRESH = 120_000;

/**
 * One slot for one function, whatever its other arguments: the last answer, for the token that got it.
 * An answer that ends the session is kept like any other; a success without data is not, so that asking again helps.
 */
export function responseMemo<Result extends Answer>(read: (answer: Answer) => Result) {
  let slot: { data: Result; timestamp: number; token: Token } | undefined;
  let asked = 0;
  /** The first request whose answer may be kept: a newer one, or a change of hers, has made those before it untrue. */
  let valid = 0;

  const call = async (token: Token, memo: MemoFlag | undefined, ask: () => Promise<Answer>) => {
    const timestamp = Date.now();
    if (memo === 'yes' && slot?.token === token && Math.abs(timestamp - slot.timestamp) < FRESH)
      return slot.data;
    const request = ++asked;
    const data = read(await ask());
    const isHollow = data.status === 200 && data.data === undefined;
    if (data.status !== undefined && !isHollow && request >= valid) {
      slot = { data, timestamp, token };
      valid = request;
    }
    return data;
  };
  /** For what makes the last answer untrue. */
  const forget = () => {
    slot = undefined;
    valid = asked + 1;
  };
  const holds = (answer: Answer) => slot?.data === answer;
  return Object.assign(call, { forget, holds });
}
