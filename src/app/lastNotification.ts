import type { PushMessage } from '@/platform/push';

let last: PushMessage | undefined;

/** The last push message that arrived while the app runs. */
export const getNotification = () => last;
export const setNotification = (message: PushMessage) => void (last = message);
export const clearNotification = () => void (last = undefined);
