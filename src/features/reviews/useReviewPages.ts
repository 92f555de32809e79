import { appUserMediaReviewAPI } from '@/api';
import { byContent } from '@/core/useAnswer';
import { usePages } from '@/core/usePages';
import type { MediaReview } from '@/domain/records/content';

import { nextOffset, pageSize } from './pages';

const offsetOf = (page: number) => (page - 1) * pageSize;

/** What users say of us, ten reviews at a time. */
export const useReviewPages = (type: 'video' | 'image', isFeatured = false) =>
  usePages({
    keyOf: ({ review_key }: MediaReview) => review_key || undefined,
    ask: async (page, token) =>
      byContent(
        await appUserMediaReviewAPI(token, offsetOf(page), pageSize, type, isFeatured ? 1 : undefined),
        ({ data }) => data,
      ),
    read: ({ data = [], appMediaReviewCount }, page) => ({
      items: data,
      isLast: nextOffset(offsetOf(page), appMediaReviewCount, data.length) === null,
    }),
  });

export type ReviewPages = ReturnType<typeof useReviewPages>;
