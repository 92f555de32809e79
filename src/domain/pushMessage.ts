import type { AppNotification } from './notification';
import type { PushMessageData } from './records/pushMessage';

const withoutTags = (html = '') => html.replace(/<\/?[^>]+(>|$)/g, '');

const answers = [
  { id: 'accept', title: 'Accept' },
  { id: 'reject', title: 'Reject' },
];

/** The notification that shows a push message. A partner's request can be answered on it while it is open. */
export function pushNotification(data: PushMessageData): AppNotification {
  const asksForAnswer = data.type === 'change_request' && data.status === 'Pending';
  return {
    title: data.title ?? '',
    body: withoutTags(data.short_description),
    bigText: withoutTags(data.description),
    data: { ...data },
    channelId: 'fcm_noti',
    actions: asksForAnswer ? answers : [],
  };
}
