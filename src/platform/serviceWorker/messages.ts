import type { PressedNotification } from '@/domain/notification';

import type { PushMessage } from '../push';

export interface Press {
  notification: PressedNotification;
  action?: string;
}

/** What the service worker tells an open page. */
export type WorkerMessage =
  | { type: 'push'; message: PushMessage }
  /** `seen`: the page was in view when the notification was pressed. */
  | { type: 'press'; press: Press; seen: boolean };

/** Files that a page loaded before the worker looked after it. */
export interface PageMessage {
  keep: string[];
}

/** The press that opens the app waits in the database under this key. */
export const launchPress = 'launch-press';

/** The app's own files carry a hash of their content in their names. */
export const isOwnFile = (url: URL): boolean => /^\/(_expo\/static|assets)\//.test(url.pathname);
