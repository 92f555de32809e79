/*
 * Runs in the background apart from the pages: it shows push messages, passes them and presses on
 * notifications to open pages, and answers requests for the app's files. Pushes and presses are
 * handled in every build, the file handlers only where the build lists files. Handlers give their
 * promises to the event, since the browser may stop the worker once the work it knows of is
 * settled. A press without an open page goes through the database instead of a message.
 */
import type { PressedNotification } from '@/domain/notification';
import { pushNotification } from '@/domain/pushMessage';

import { Database } from '../browser/database';
import type { PushMessage } from '../push';
import { isOwnFile, launchPress, type PageMessage, type Press, type WorkerMessage } from './messages';
import { show } from './show';

/** Set by the build: the files that the first screen needs, none while developing, and their version. */
declare const __FILES__: string[];
declare const __VERSION__: string;

interface WaitingEvent extends Event {
  waitUntil(work: Promise<unknown>): void;
}

interface Page {
  url: string;
  visibilityState: DocumentVisibilityState;
  postMessage(message: WorkerMessage): void;
  focus(): Promise<unknown>;
}

interface Events {
  install: WaitingEvent;
  activate: WaitingEvent;
  push: WaitingEvent & { data: { json(): unknown } | null };
  notificationclick: WaitingEvent & { notification: Notification; action: string };
  fetch: WaitingEvent & { request: Request; respondWith(response: Promise<Response>): void };
  message: WaitingEvent & { data: PageMessage };
}

interface Worker {
  registration: ServiceWorkerRegistration;
  clients: {
    claim(): Promise<void>;
    matchAll(options: { type: 'window'; includeUncontrolled: true }): Promise<Page[]>;
    openWindow(url: string): Promise<unknown>;
  };
  addEventListener<Name extends keyof Events>(name: Name, listener: (event: Events[Name]) => void): void;
}

const worker = self as unknown as Worker;

/** The open pages of the app, without the one that only draws a phone around it. */
async function openPages() {
  // Pages that loaded before this worker took over count too; without includeUncontrolled a press
  // could open a second window beside one of them.
  const all = await worker.clients.matchAll({ type: 'window', includeUncontrolled: true });
  return all.filter(({ url }) => new URL(url).pathname !== '/desk.html');
}

async function showPush(message: PushMessage) {
  await show(worker.registration, pushNotification(message.data ?? {}));
  for (const page of await openPages()) page.postMessage({ type: 'push', message });
}

/** An open page is told of the press; without one the press waits for the app that opens. */
async function followPress(press: Press) {
  const open = await openPages();
  const page = open.find(({ visibilityState }) => visibilityState === 'visible') ?? open[0];
  if (page) {
    page.postMessage({ type: 'press', press, seen: page.visibilityState === 'visible' });
    await page.focus().catch(() => undefined);
  } else {
    // Stored before the window opens, so that the press is already there when the starting app
    // looks for it.
    await Database.set(launchPress, press);
    await worker.clients.openWindow('/').catch(() => undefined);
  }
}

worker.addEventListener('push', (event) => {
  event.waitUntil(showPush((event.data?.json() ?? {}) as PushMessage));
});

worker.addEventListener('notificationclick', (event) => {
  event.notification.close();
  const notification = event.notification.data as PressedNotification;
  event.waitUntil(followPress({ notification, ...(event.action && { action: event.action }) }));
});

const cacheName = `files:${__VERSION__}`;

async function keep(files: string[]) {
  const cache = await caches.open(cacheName);
  // addAll stores nothing if one file fails; during install that rejects the event, and this
  // worker is then not installed.
  await cache.addAll(files);
}

async function dropOldFiles() {
  const names = await caches.keys();
  await Promise.all(names.filter((name) => name !== cacheName).map((name) => caches.delete(name)));
}

async function ownFile(request: Request): Promise<Response> {
  const kept = await caches.match(request);
  if (kept) return kept;
  const response = await fetch(request);
  // Only a complete 200 answer is kept, because a kept file is served from then on without asking
  // the server again.
  if (response.status === 200) {
    const cache = await caches.open(cacheName);
    // A body can be read only once, so the cache takes a copy and the page gets the original.
    await cache.put(request, response.clone());
  }
  return response;
}

/** The page as the server has it now; offline as it was kept. */
const page = (request: Request) =>
  fetch(request).catch(async (error) => {
    // Offline, /book?id=5 is answered by a kept /book, whatever its query, and failing that by the
    // kept start page.
    const kept = (await caches.match(request, { ignoreSearch: true })) ?? (await caches.match('/'));
    if (kept) return kept;
    throw error;
  });

if (__FILES__.length > 0) {
  worker.addEventListener('install', (event) => event.waitUntil(keep(__FILES__)));
  worker.addEventListener('activate', (event) =>
    event.waitUntil(Promise.all([dropOldFiles(), worker.clients.claim()])),
  );
  worker.addEventListener('message', (event) => event.waitUntil(keep(event.data.keep)));
  worker.addEventListener('fetch', (event) => {
    const { request } = event;
    const url = new URL(request.url);
    // Returning without respondWith leaves the request to the browser; a range request wants part
    // of a file, where the cache would hand out the whole.
    if (request.method !== 'GET' || url.origin !== location.origin || request.headers.has('range')) return;
    if (request.mode === 'navigate') event.respondWith(page(request));
    else if (isOwnFile(url)) event.respondWith(ownFile(request));
  });
}
