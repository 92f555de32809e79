import { useState } from 'react';

import { DodadorBookAPI, type MemoFlag } from '@/api';
import { loadUserInfo } from '@/core/session/session';
import { readUser } from '@/core/session/user';
import { SharedKeys } from '@/domain/appKeys';
import { asLanguage, type Language } from '@/domain/language';
import type { BookCategoryItem } from '@/domain/records/content';
import { listOf } from '@/domain/records/listOf';
import type { UserInfo } from '@/domain/records/user';
import { useReloadOnFocus } from '@/lib/useReloadOnFocus';
import { LocalStore } from '@/platform/stores';

/** Whose books these are; offline what the dashboard has left of her on the phone. */
async function findReader(memory: MemoFlag): Promise<UserInfo | null> {
  const answer = await loadUserInfo({ memory, endsOn: [302] });
  if (answer === 'ended') return null;
  if (answer !== 'offline') return answer.status === 200 ? (answer.data ?? null) : null;
  const kept = await LocalStore.get(SharedKeys.info_for_pnbook);
  const [user_type, user_lang] = kept.split(',');
  return kept ? { user_type, user_lang } : null;
}

/** The books in her language, or in the one that she has chosen on this page. */
export function useBooks() {
  const [reader, setReader] = useState<UserInfo>({});
  const [chosen, setChosen] = useState<Language | null>(null);
  const [books, setBooks] = useState<BookCategoryItem[]>([]);
  const [isLoading, setLoading] = useState(true);
  const [hasFailed, setFailed] = useState(false);
  const [refreshing, setRefreshing] = useState(false);
  const language = chosen ?? asLanguage(reader.user_lang);

  const loadBooks = async ({ user_type = '' }: UserInfo, wanted: Language) => {
    const user = await readUser();
    const answer = user && (await DodadorBookAPI(user.token, wanted, user_type).catch(() => null));
    const isThere = answer?.status === 200;
    setFailed(!isThere);
    if (isThere) setBooks(listOf(answer.data));
  };

  const load = async (memory: MemoFlag) => {
    const found = await findReader(memory).catch(() => null);
    if (found) {
      setReader(found);
      await loadBooks(found, chosen ?? asLanguage(found.user_lang));
    } else setFailed(books.length === 0);
    setLoading(false);
    setRefreshing(false);
  };
  useReloadOnFocus(() => void load(isLoading ? 'no' : 'yes'));

  const onRefresh = () => {
    setRefreshing(true);
    void load('no');
  };
  const changeLanguage = async (wanted: Language) => {
    setChosen(wanted);
    setLoading(true);
    await loadBooks(reader, wanted);
    setLoading(false);
  };
  return { reader, language, books, isLoading, hasFailed, refreshing, onRefresh, changeLanguage };
}
