import type { MediaReview } from '@/domain/records/content';
import { videoLink } from '@/domain/videoLink';

import { sanitizeUrl } from './pages';

/** The pictures of one review. */
export interface PictureSet {
  id: string;
  label: string;
  images: string[];
}

const isFilm = (address: string) => ['file', 'hls'].includes(videoLink(address)?.kind ?? '');

/** The reviews that came with pictures; films among them are left out, and each review counts once. */
export function pictureSetsOf(reviews: MediaReview[]): PictureSet[] {
  const found = new Map<string, PictureSet>();
  for (const { review_key, review_media_type, review_caption, app_user_media_url_reviews } of reviews) {
    if (review_media_type?.toLowerCase() !== 'image') continue;
    const images = (app_user_media_url_reviews ?? [])
      .map(({ media_url_v1 }) => sanitizeUrl(media_url_v1))
      .filter((address) => address && !isFilm(address));
    // A review without a key is known by its pictures.
    const id = String(review_key || images.join());
    if (images.length > 0 && !found.has(id)) found.set(id, { id, label: review_caption || 'Images', images });
  }
  return [...found.values()];
}
