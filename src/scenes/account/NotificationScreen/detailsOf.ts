import type { NotificationItem } from '@/domain/records/content';

/** What the page of a notification is told; nothing for those that have none. */
export function detailsOf(item: NotificationItem) {
  const { id, type, title, short_description, description, image_url, video_url } = item;
  const details = {
    description,
    short_description,
    title,
    type,
    fromScreen: 'NotificationScreen',
    notification_id: id,
  };
  switch (type) {
    case 'text':
      return details;
    case 'text_with_image':
      return { ...details, image_url };
    case 'text_with_video':
      return { ...details, image_url, video_url };
    default:
      return null;
  }
}
