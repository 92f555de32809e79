/*
 * Loads water records page by page until they reach back to a given day. As long as they fall
 * short, an effect asks for more and the state says loading or failed.
 */
import { useEffect, useEffectEvent } from 'react';

import { water_count_report_api } from '@/api/water';
import type { LoadState } from '@/core/useAnswer';
import { usePages } from '@/core/usePages';
import type { Day } from '@/domain/day';
import { noToken, type Token } from '@/domain/records/token';
import { goesBackTo, type WaterRecord } from '@/domain/water';

const pageSize = 100;

/** Her drinks, as many as it takes to know all since `from`: only then is it ready, for a part gives a wrong total. */
export function useHistory(token: Token | undefined, from: Day | undefined) {
  const pages = usePages({
    keyOf: ({ water_counter_key }: WaterRecord) => water_counter_key || undefined,
    // Pages count from 1 and offsets from 0: page 3 asks for 100 records from 200 on.
    ask: (page) => water_count_report_api((page - 1) * pageSize, pageSize, token ?? noToken),
    // A page that is not full is the last. With exactly 200 records, only an empty third page
    // tells that.
    read: ({ data = [] }) => ({ items: data, isLast: data.length < pageSize }),
    isWanted: !!token,
  });
  const { items, moreFailure, isAskingMore } = pages;
  const isShort = pages.state === 'ready' && !pages.hasEnded && !!from && !goesBackTo(from, items);

  const askMore = useEffectEvent(() => void pages.more());
  // `isShort` stays true from one page to the next, so `items` has to be watched too. A failure
  // that leaves `items` alone asks for nothing more by itself.
  useEffect(() => {
    if (isShort) askMore();
  }, [isShort, items]);

  const stateOf = (): LoadState => {
    if (!token) return 'empty';
    if (!isShort) return pages.state;
    return moreFailure && !isAskingMore ? 'failed' : 'loading';
  };
  return { records: items, state: stateOf(), retry: isShort ? pages.more : pages.retry };
}
