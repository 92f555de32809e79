import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { appUserMediaReviewAPI } from '@/api';
import { readUser } from '@/core/session/user';
import type { MediaReview } from '@/domain/records/content';
import { listOf } from '@/domain/records/listOf';

import { nextOffset, pageSize } from './pages';

/** What users say of us, ten reviews at a time. `reload` after a failed first page asks for it again. */
export function useReviewPages(type: 'video' | 'image', isFeatured = false) {
  const [reviews, setReviews] = useState<MediaReview[]>([]);
  const [next, setNext] = useState<number | null>(0);
  const [isLoading, setLoading] = useState(true);
  const isBusy = useRef(false);

  const load = async (offset: number) => {
    if (isBusy.current) return;
    isBusy.current = true;
    const user = await readUser().catch(() => null);
    const featured = isFeatured ? 1 : undefined;
    const answer =
      user && (await appUserMediaReviewAPI(user.token, offset, pageSize, type, featured).catch(() => null));
    const page = answer?.status === 200 ? listOf(answer.data) : [];
    const count = answer?.status === 200 ? answer.appMediaReviewCount : undefined;
    setReviews((known) => (offset === 0 ? page : [...known, ...page]));
    setNext(nextOffset(offset, count, page.length));
    setLoading(false);
    isBusy.current = false;
  };

  const start = useEffectEvent(() => load(0));
  useEffect(() => {
    // Not within the effect itself: the first drawing comes first.
    const timer = setTimeout(() => void start(), 0);
    return () => clearTimeout(timer);
  }, []);

  return {
    reviews,
    /** The first page is on its way. */
    isLoading,
    hasMore: next !== null,
    loadMore: () => {
      if (next) void load(next);
    },
    reload: () => void load(0),
  };
}

export type ReviewPages = ReturnType<typeof useReviewPages>;
