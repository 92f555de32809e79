import { isOwnFile, type PageMessage, type WorkerMessage } from './messages';

/** What this page loaded before the worker was there is kept too, so that the next start needs no connection. */
function keepLoaded({ active }: ServiceWorkerRegistration) {
  const loaded = performance.getEntriesByType('resource').map(({ name }) => new URL(name));
  const keep = loaded
    .filter((url) => url.origin === location.origin && isOwnFile(url))
    .map(({ href }) => href);
  active?.postMessage({ keep } satisfies PageMessage);
}

async function register(): Promise<ServiceWorkerRegistration> {
  const wasControlled = navigator.serviceWorker.controller !== null;
  await navigator.serviceWorker.register('/service-worker.js');
  const registration = await navigator.serviceWorker.ready;
  if (!wasControlled) keepLoaded(registration);
  return registration;
}

let registration: Promise<ServiceWorkerRegistration> | undefined;

/** The worker that shows notifications, hears push messages and keeps the app's files; registered on first use. */
export const serviceWorker = (): Promise<ServiceWorkerRegistration> => (registration ??= register());

/** Hears one kind of message from the worker. */
export function onWorkerMessage<Type extends WorkerMessage['type']>(
  type: Type,
  listener: (message: Extract<WorkerMessage, { type: Type }>) => void,
): () => void {
  const hear = ({ data }: MessageEvent<WorkerMessage>) => {
    if (data.type === type) listener(data as Extract<WorkerMessage, { type: Type }>);
  };
  navigator.serviceWorker?.addEventListener('message', hear);
  return () => navigator.serviceWorker?.removeEventListener('message', hear);
}
