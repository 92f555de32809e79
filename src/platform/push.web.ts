import type { PushMessage } from './push';
import { quietly } from './quietly';
import { onWorkerMessage, serviceWorker } from './serviceWorker/register';

export type { PushMessage } from './push';

/** The service worker shows every push message as a notification; the open page is then handed the message. */
export function onPushMessage(listener: (message: PushMessage) => void): void {
  void quietly(serviceWorker);
  onWorkerMessage('push', ({ message }) => listener(message));
}

export const getPushToken = async (): Promise<string> => '';

export const onPushToken =
  (_listener: (token: string) => void): (() => void) =>
  () =>
    undefined;
