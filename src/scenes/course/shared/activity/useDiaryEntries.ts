import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { getUserModuleDiary } from '@/api';
import { readUser } from '@/core/session/user';
import type { DiaryEntry } from '@/domain/records/content';
import type { Num } from '@/domain/records/envelope';
import { listOf } from '@/domain/records/listOf';

const pageSize = 10;

const written = ({ created_at }: DiaryEntry) => Date.parse(created_at ?? '') || 0;

/** A page of the diary, newest first; null when it could not be loaded. */
async function loadPage(offset: number, moduleKey: Num | undefined): Promise<DiaryEntry[] | null> {
  const user = await readUser();
  if (!user) return null;
  const answer = await getUserModuleDiary(offset, pageSize, moduleKey, user.token);
  if (answer.status !== 200) return null;
  const page = Array.isArray(answer.data) ? answer.data : answer.data?.data;
  return listOf(page).sort((a, b) => written(b) - written(a));
}

const start = { entries: [] as DiaryEntry[], hasMore: true, isLoading: true, hasFailed: false };

/** What she has written about an activity, page by page. */
export function useDiaryEntries(moduleKey: Num | undefined) {
  const [diary, setDiary] = useState(start);
  /** An answer that comes after a newer request is dropped. */
  const request = useRef(0);

  async function load(before: DiaryEntry[]) {
    const mine = ++request.current;
    const page = await loadPage(before.length, moduleKey).catch(() => null);
    if (mine !== request.current) return;
    setDiary({
      entries: [...before, ...(page ?? [])],
      hasMore: (page?.length ?? 0) >= pageSize,
      isLoading: false,
      hasFailed: !page,
    });
  }

  const loadFirst = useEffectEvent(() => void load([]));
  useEffect(() => {
    loadFirst();
    return () => {
      request.current += 1;
    };
  }, []);

  return {
    ...diary,
    reload: () => {
      setDiary(start);
      void load([]);
    },
    loadMore: () => {
      if (diary.isLoading || !diary.hasMore || !diary.entries.length) return;
      setDiary({ ...diary, isLoading: true });
      void load(diary.entries);
    },
    replace: (entry: DiaryEntry) =>
      setDiary((now) => ({
        ...now,
        entries: now.entries.map((one) => (one.user_diary_key === entry.user_diary_key ? entry : one)),
      })),
  };
}
