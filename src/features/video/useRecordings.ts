import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { sessionDetailsAPI } from '@/api';
import { readUser } from '@/core/session/user';
import { whenOnline } from '@/core/whenOnline';
import type { SessionItem } from '@/domain/records/content';
import type { Num } from '@/domain/records/envelope';
import { listOf } from '@/domain/records/listOf';

interface Loaded {
  /** Whose recordings they are. */
  key: string;
  items: SessionItem[];
  /** For `NoData`, in place of the list. */
  failure: number | null;
  currentDay?: Num;
}

/** `refused`: what `NoData` tells of an answer without a list. */
async function load(key: string, refused: 0 | 1): Promise<Loaded> {
  const failed = { key, items: [], failure: 0 };
  const user = await readUser();
  const answer = await whenOnline(() => sessionDetailsAPI(user?.token ?? '', key).catch(() => null));
  if (answer?.status === undefined) return failed;
  const { current_day: currentDay } = answer;
  return answer.status === 200
    ? { key, items: listOf(answer.data), failure: null, currentDay }
    : { ...failed, failure: refused, currentDay };
}

/** The recordings of a category, asked for while the tab is in front until they are there. */
export function useRecordings(categoryKey: Num | undefined, refused: 0 | 1) {
  const key = String(categoryKey ?? '');
  const [loaded, setLoaded] = useState<Loaded | null>(null);
  const isFocused = useIsFocused();
  const isKnown = loaded?.key === key && loaded.failure === null;

  useEffect(() => {
    if (!isFocused || isKnown) return;
    let wanted = true;
    void load(key, refused).then(
      (next) => wanted && setLoaded((last) => ({ ...next, currentDay: next.currentDay ?? last?.currentDay })),
    );
    return () => {
      wanted = false;
    };
  }, [isFocused, isKnown, key, refused]);

  return loaded?.key === key ? loaded : null;
}

/** Those whose title and subtitle contain the text. */
export function searchRecordings(items: SessionItem[], text: string): SessionItem[] {
  const wanted = text.toUpperCase();
  return items.filter(({ title, sub_title }) =>
    `${title ?? ''} ${sub_title ?? ''}`.toUpperCase().includes(wanted),
  );
}
