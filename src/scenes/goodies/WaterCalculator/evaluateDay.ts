import { inSeconds, isFromEarlierDay } from '../shared/goodiesConfig';

export interface Glasses {
  target: number;
  /** Drunk since the last new beginning. */
  count: number;
  /** In seconds since 1970; 0: never. */
  lastReset: number;
  /** The target that was celebrated last. */
  celebrated: number;
}

/** What has to change: the count begins anew on a later day, and each new target is celebrated once. */
export function evaluateDay(glasses: Glasses, now: Date): Partial<Glasses> {
  const { target, count, lastReset, celebrated } = glasses;
  const isReached = target === count;
  const seconds = inSeconds(now);
  const isNewDay = isFromEarlierDay(lastReset, now);
  return {
    ...(lastReset === 0 ? { lastReset: seconds } : isNewDay && { lastReset: seconds, count: 0 }),
    ...(isReached && target !== celebrated && { celebrated: target }),
  };
}
