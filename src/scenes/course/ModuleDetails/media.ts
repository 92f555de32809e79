import type { ActivityDetailItem } from '@/domain/records/content';
import { videoLink } from '@/domain/videoLink';

/** Whether the item's own video plays on top of its page; else its picture stands there. */
export function hasPlayer(item: ActivityDetailItem, isGiven: boolean): boolean {
  const showsPicture = (isGiven || item.data_types === 'text/html') && item.refrerencevideo !== undefined;
  return !showsPicture && videoLink(item.file_url) !== null;
}
