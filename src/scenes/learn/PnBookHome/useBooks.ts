import { useRef, useState } from 'react';

import type { MemoFlag } from '@/api';
import { useAnswer } from '@/core/useAnswer';
import { asLanguage, type Language } from '@/domain/language';

import { askBooks } from '../shared/books';

/** The books in her language, or in the one that she has chosen on this page. */
export function useBooks() {
  const [chosen, changeLanguage] = useState<Language>();
  const [refreshing, setRefreshing] = useState(false);
  /** Only the opening and her pull ask the server anew who she is. */
  const memory = useRef<MemoFlag>('no');
  const shelf = useAnswer(
    (token) => askBooks(token, { memory: memory.current, endsOn: [302], language: chosen }),
    ({ data }) => data,
    {
      about: chosen,
      opening: 300,
      onFocus: 300,
      alsoOffline: true,
      onValue: () => void (memory.current = 'yes'),
    },
  );
  const { reader = {}, books = [] } = shelf.value ?? {};

  const onRefresh = async () => {
    memory.current = 'no';
    setRefreshing(true);
    await shelf.retry();
    setRefreshing(false);
  };
  const language = chosen ?? asLanguage(shelf.value?.reader.user_lang);
  return { shelf, reader, books, language, refreshing, onRefresh, changeLanguage };
}
