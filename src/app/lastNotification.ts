import type { PushMessage } from '@/platform/push';

let last: PushMessage | null = null;

/** The last push message that was shown while the app runs. */
export const LastNotification = {
  getNotification: () => last,
  setNotification: (message: PushMessage) => void (last = message),
  clearNotification: () => void (last = null),
};
