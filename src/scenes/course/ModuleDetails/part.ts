import type { ActivityDetailItem, ExploreDay, WithDiary } from '@/domain/records/content';

/** What the server sends beside the content: what she wrote about it, and the days of a habit's course. */
export type Besides = Partial<WithDiary> & { exploreData?: ExploreDay[] };

/** What every part of the page gets. */
export interface PartProps {
  item: ActivityDetailItem;
  besides: Besides;
}
