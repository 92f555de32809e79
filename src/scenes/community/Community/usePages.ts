import { useRef, useState } from 'react';

import { usePress } from '@/core/usePress';
import type { Num } from '@/domain/records/envelope';
import { useReturnOnline } from '@/lib/useReturnOnline';

/** Two pages after one another. What was written meanwhile moves records to later pages: each is shown once. */
function joinPages<Item>(first: Item[], rest: Item[], keyOf: (item: Item) => unknown): Item[] {
  const known = new Set(first.map(keyOf));
  return [...first, ...rest.filter((item) => !known.has(keyOf(item)))];
}

/** A list that the server gives page by page; null from `ask` is a failure. A newer page 1 takes nothing away. */
export function usePages<Item extends object>(
  keyOf: (item: Item) => Num | undefined,
  ask: (page: number) => Promise<Item[] | null>,
) {
  const [items, setItems] = useState<Item[] | null>(null);
  const [hasFailed, setFailed] = useState(false);
  const [hasEnded, setEnded] = useState(false);
  const last = useRef(1);
  const { busy, press } = usePress();

  const load = async (page: number) => {
    const fresh = await press(() => ask(page));
    setFailed(!fresh);
    if (!fresh) return;
    setEnded(fresh.length === 0);
    if (fresh.length > 0) last.current = Math.max(last.current, page);
    setItems((known) =>
      page === 1 ? joinPages(fresh, known ?? [], keyOf) : joinPages(known ?? [], fresh, keyOf),
    );
  };
  useReturnOnline(hasFailed && !items, () => void load(1));

  return {
    items,
    isLoading: busy,
    hasFailed: hasFailed && !items,
    hasEnded,
    refresh: () => load(1),
    /** Asks for what has come to the end of the list. */
    reloadEnd: () => load(last.current),
    more: () => (hasEnded || !items?.length ? undefined : load(last.current + 1)),
    change: (changed: Item, part: Partial<Item>) =>
      setItems(
        (known) =>
          known?.map((item) => (keyOf(item) === keyOf(changed) ? { ...item, ...part } : item)) ?? null,
      ),
    remove: (gone: Item) => setItems((known) => known?.filter((item) => keyOf(item) !== keyOf(gone)) ?? null),
  };
}
