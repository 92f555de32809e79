import type { MediaReview } from '@/domain/records/content';
import type { Num } from '@/domain/records/envelope';
import { videoLink } from '@/domain/videoLink';

export const pageSize = 10;

/** Where the page after this one begins; null when this was the last. Without a count only a full page has a next one. */
export function nextOffset(offset: number, count: Num | undefined, entries: number): number | null {
  const next = offset + pageSize;
  const hasMore = Number(count) ? next < Number(count) : entries >= pageSize;
  return hasMore ? next : null;
}

export interface ReviewVideo {
  uri: string;
  thumbnailUri: string;
}

export const sanitizeUrl = (address?: string | null) => (address ?? '').replace(/`/g, '').trim();

/** The films of the reviews that play in the app's own player, each address once. */
export function videosOf(reviews: MediaReview[]): ReviewVideo[] {
  const found = new Map<string, ReviewVideo>();
  for (const review of reviews) {
    if (review.review_media_type?.toLowerCase() !== 'video') continue;
    for (const { media_url_v1, thumbnail_media_v2 } of review.app_user_media_url_reviews ?? []) {
      const video = videoLink(media_url_v1);
      if ((video?.kind !== 'file' && video?.kind !== 'hls') || found.has(video.id)) continue;
      const thumbnailUri = sanitizeUrl(thumbnail_media_v2) || sanitizeUrl(review.thumbnail_media_v2);
      found.set(video.id, { uri: video.id, thumbnailUri });
    }
  }
  return [...found.values()];
}
