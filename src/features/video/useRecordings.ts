import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import { sessionDetailsAPI } from '@/api';
import { useAnswer, whenOffline } from '@/core/useAnswer';
import type { SessionItem } from '@/domain/records/content';
import type { Num } from '@/domain/records/envelope';

/** The recordings of a category, asked for whenever the tab comes to the front until they are there. */
export function useRecordings(
  categoryKey: Num | undefined,
  opening: number | undefined,
  onList: (items: SessionItem[]) => void,
) {
  const key = String(categoryKey ?? '');
  const [knownKey, setKnownKey] = useState<string>();
  const isFocused = useIsFocused();
  return useAnswer(
    (token) => sessionDetailsAPI(token, key),
    ({ data }) => data ?? [],
    {
      opening,
      about: key,
      isWanted: isFocused && knownKey !== key,
      say: whenOffline,
      onValue: (items) => {
        setKnownKey(key);
        onList(items);
      },
    },
  );
}

/** Those whose title and subtitle contain the text. */
export function searchRecordings(items: SessionItem[], text: string): SessionItem[] {
  const wanted = text.toUpperCase();
  return items.filter(({ title, sub_title }) =>
    `${title ?? ''} ${sub_title ?? ''}`.toUpperCase().includes(wanted),
  );
}
