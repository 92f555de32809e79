/*
 * Feeds the shared pager with the diary entries of one module, ten at a time, and sorts each page
 * by itself; the order across pages is the server's.
 */
import { getUserModuleDiary } from '@/api';
import { usePages } from '@/core/usePages';
import type { DiaryEntry } from '@/domain/records/content';
import type { Num } from '@/domain/records/envelope';

const pageSize = 10;

/**
 * A missing or unreadable date parses to NaN and becomes 0, so the entry sinks to the end of its
 * page and the comparison below always gets real numbers.
 */
const written = ({ created_at }: DiaryEntry) => Date.parse(created_at ?? '') || 0;

/** What she has written about an activity, page by page, the newest first. */
export const useDiaryEntries = (moduleKey: Num | undefined) =>
  usePages({
    keyOf: (entry: DiaryEntry) => entry.user_diary_key,
    // The server wants an offset, not a page number: page 1 asks from 0, page 3 from 20.
    ask: (page, token) => getUserModuleDiary((page - 1) * pageSize, pageSize, moduleKey, token),
    read: ({ data }) => {
      // The list may be the data itself or lie one level deeper; neither gives an empty page,
      // which also counts as the last. A page of exactly ten doesn't, so one more request follows
      // it.
      const entries = (Array.isArray(data) ? data : data?.data) ?? [];
      return {
        items: [...entries].sort((a, b) => written(b) - written(a)),
        isLast: entries.length < pageSize,
      };
    },
  });
