import { useRef, useState } from 'react';

import type { Answer, Num } from '@/domain/records/envelope';
import type { Token } from '@/domain/records/token';
import type { UserRecord } from '@/domain/records/user';

import { request, useAnswer, type AnswerOptions, type Failure, type LoadState } from './useAnswer';

export interface Page<Item> {
  items: Item[];
  /** An empty page is the last one without saying so. */
  isLast?: boolean;
}

interface Paging<Result, Item> extends Omit<AnswerOptions<Item[]>, 'onValue'> {
  keyOf(item: Item): Num | undefined;
  /** Pages count from 1. */
  ask(page: number, token: Token, user: UserRecord | null): Promise<Result>;
  /** Undefined when the answer is of no use. */
  read(answer: Extract<Result, { status: number }>, page: number): Page<Item> | undefined;
}

type Change<Item> = (items: Item[]) => Item[];

/**
 * `ids`: what the last page held. `repeated`: how often in a row it came again as the next one. `changes`: what she has
 * changed since a further page was asked for, which may not know of it.
 */
const newPaging = <Item>(ids: Set<Num>) => ({
  last: 1,
  failed: 0,
  ids,
  repeated: 0,
  isBusy: false,
  changes: [] as Change<Item>[],
});

/** A list that the server gives page by page. `retry` starts anew: a first page replaces all that was there. */
export function usePages<Result extends Answer, Item>({
  keyOf,
  ask,
  read,
  ...options
}: Paging<Result, Item>) {
  const [hasEnded, setEnded] = useState(false);
  const [isAskingMore, setAskingMore] = useState(false);
  const [moreFailure, setMoreFailure] = useState<Failure | null>(null);
  /**
   * The last page that came, and the one that did not. Made anew with each first page, so that a late page of the list
   * before it can be told.
   */
  const paging = useRef(newPaging<Item>(new Set()));
  const firstIsLast = useRef(false);

  /** A record without a key is known by all that it holds. */
  const idOf = (item: Item) => keyOf(item) ?? JSON.stringify(item);

  const first = useAnswer(
    (token, user) => ask(1, token, user),
    (answer) => {
      const page = read(answer, 1);
      firstIsLast.current = !!page?.isLast;
      return page?.items;
    },
    {
      ...options,
      onValue: (items) => {
        paging.current = newPaging(new Set(items.map(idOf)));
        setEnded(firstIsLast.current || items.length === 0);
        setMoreFailure(null);
      },
    },
  );

  const append = async (number: number): Promise<Item[]> => {
    const mine = paging.current;
    if (mine.isBusy || first.state !== 'ready') return [];
    mine.isBusy = true;
    mine.changes = [];
    setAskingMore(true);
    const outcome = await request(
      (token, user) => ask(number, token, user),
      (answer) => read(answer, number),
    );
    mine.isBusy = false;
    mine.failed = outcome.failure ? number : 0;
    setAskingMore(false);
    if (mine !== paging.current) return [];
    setMoreFailure(outcome.failure ?? null);
    if (outcome.failure || !outcome.value) return [];
    const { items: answered, isLast } = outcome.value;
    if (number > mine.last) {
      const isRepeated = answered.every((item) => mine.ids.has(idOf(item)));
      mine.repeated = isRepeated ? mine.repeated + 1 : 0;
    }
    // Once, a whole page written meanwhile may have moved it on; a server that gives it a third time has no other.
    setEnded(!!isLast || answered.length === 0 || mine.repeated > 1);
    if (answered.length > 0 && number >= mine.last) {
      mine.last = number;
      mine.ids = new Set(answered.map(idOf));
    }
    const items = mine.changes.reduce((list, change) => change(list), answered);
    // What was written meanwhile moves records to later pages: each is shown once.
    first.change((known) => {
      const [before, after] = number === 1 ? [items, known] : [known, items];
      const ids = new Set(before.map(idOf));
      return [...before, ...after.filter((item) => !ids.has(idOf(item)))];
    }, true);
    return items;
  };

  const change = (update: Change<Item>) => {
    paging.current.changes.push(update);
    first.change(update);
  };

  const more = () => (hasEnded ? undefined : append(paging.current.last + 1));
  /** Asks for what has come to the list, and gives it: the server puts it at the one end or the other. */
  const reloadEnds = async (): Promise<Item[]> => {
    const { last, isBusy } = paging.current;
    if (first.state !== 'ready' || first.isAsking || isBusy) return (await first.retry()) ?? [];
    const start = await append(1);
    return last > 1 && !paging.current.failed ? [...start, ...(await append(last))] : start;
  };
  const again = () => (paging.current.failed > paging.current.last ? more() : reloadEnds());
  const endState: LoadState = isAskingMore ? 'loading' : moreFailure ? 'failed' : 'ready';
  const isSame = (one: Item, other: Item) => keyOf(one) === keyOf(other);
  return {
    ...first,
    items: first.value ?? [],
    hasEnded,
    isAskingMore,
    /** Of the last request for a further page. */
    moreFailure,
    more,
    /** For a list's `onEndReached`: after a failure only her press asks again. */
    atEnd: () => void (moreFailure || more()),
    /** For the `Unready` below the last record. */
    end: { state: endState, failure: moreFailure, retry: again },
    reloadEnds,
    patch: (changed: Item, part: Partial<Item>) =>
      change((known) => known.map((item) => (isSame(item, changed) ? { ...item, ...part } : item))),
    remove: (gone: Item) => change((known) => known.filter((item) => !isSame(item, gone))),
  };
}
