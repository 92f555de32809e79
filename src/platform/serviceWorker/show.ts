import type { AppNotification } from '@/domain/notification';

/** Options that browsers know and the type of the page's library doesn't. */
interface Options extends NotificationOptions {
  actions: { action: string; title: string }[];
  renotify: boolean;
  timestamp: number;
}

/** Shows a notification through the service worker, so that its press reaches the app however it stands. */
export async function show(
  registration: ServiceWorkerRegistration,
  { id = crypto.randomUUID(), title, body, data, actions = [] }: AppNotification,
  at = Date.now(),
): Promise<string> {
  const options: Options = {
    body,
    tag: id,
    renotify: true,
    timestamp: at,
    data: { id, title, body, data },
    actions: actions.map((action) => ({ action: action.id, title: action.title })),
  };
  await registration.showNotification(title, options);
  return id;
}
