import { useEffect, useEffectEvent, useRef } from 'react';

import { appUserMediaReviewAPI } from '@/api';
import { byContent, type LoadState } from '@/core/useAnswer';
import { usePages } from '@/core/usePages';
import type { MediaReview } from '@/domain/records/content';

import { nextOffset, pageSize, videosOf } from './pages';
import { pictureSetsOf } from './pictures';

const offsetOf = (page: number) => (page - 1) * pageSize;

/** What users say of us, ten reviews at a time. */
export function useReviewPages(type: 'video' | 'image', isFeatured = false) {
  const pages = usePages({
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

  // A page of which nothing can be shown makes no list longer, so none would reach its end and ask for the next one.
  const shown = (type === 'video' ? videosOf : pictureSetsOf)(pages.items).length;
  const known = useRef(0);
  const came = useEffectEvent(() => {
    if (pages.items.length > 0 && shown === known.current) pages.atEnd();
    known.current = shown;
  });
  useEffect(() => came(), [pages.items]);

  const isAwaited = pages.state === 'ready' && shown === 0 && !pages.hasEnded;
  const awaited: LoadState = pages.moreFailure ? 'failed' : 'loading';
  return { ...pages, state: isAwaited ? awaited : pages.state };
}

export type ReviewPages = ReturnType<typeof useReviewPages>;
