/*
 * Gives the browser the same notification functions that phones have. Notifications are shown
 * through the service worker, while those for a later time are kept as reminders, which are listed
 * and removed by id. Presses arrive as messages from the worker, except the one that started the
 * app, which waits in the database. Loading the module resumes the reminders.
 */
import type { Rationale } from 'react-native';

import type {
  AppNotification,
  PendingNotification,
  PressedNotification,
  Trigger,
} from '@/domain/notification';

import { Database } from './browser/database';
import type { Channel, PressListener } from './notifications';
import { quietly } from './quietly';
import { launchPress, type Press } from './serviceWorker/messages';
import { onWorkerMessage, serviceWorker } from './serviceWorker/register';
import { listReminders, removeReminder, resumeReminders, setReminder } from './serviceWorker/reminders';
import { show } from './serviceWorker/show';

export type { Channel, PressListener } from './notifications';

/** A browser has no channels. */
export const createChannel = async (_channel: Channel): Promise<void> => undefined;

export const displayNotification = (notification: AppNotification): Promise<string | undefined> =>
  quietly(async () => show(await serviceWorker(), notification));

export const scheduleNotification = (
  notification: AppNotification,
  trigger: Trigger,
): Promise<string | undefined> =>
  quietly(async () => {
    // Phones refuse a time that has passed, so callers get undefined here too.
    if (trigger.at <= Date.now()) return undefined;
    // A reminder needs an id to be cancelled by, so one is made up where it's undefined; an empty
    // text would stay as it is.
    const { id = crypto.randomUUID() } = notification;
    await setReminder({ ...trigger, notification: { ...notification, id } });
    return id;
  });

export async function pendingNotifications(): Promise<PendingNotification[]> {
  const reminders = (await quietly(listReminders)) ?? [];
  return reminders.map(({ notification: { id, title, body, data }, at, repeat }) => ({
    id,
    title,
    body,
    data,
    at,
    repeat,
  }));
}

/** The page holds the alarms itself, and sets them whenever it starts. */
export const renewPending = async (): Promise<void> => undefined;

export async function cancelPending(id?: string): Promise<void> {
  // Only undefined means all of them; an empty text counts as an id.
  const ids = id === undefined ? (await pendingNotifications()).map((pending) => pending.id) : [id];
  // Each removal fails on its own, so one that fails doesn't keep the others from being tried.
  for (const each of ids) await quietly(() => removeReminder(each));
}

export async function cancelShown(id?: string): Promise<void> {
  await quietly(async () => {
    const registration = await serviceWorker();
    // The browser filters by tag, so this finds a notification only if it was shown with its id as
    // the tag.
    const shown = await registration.getNotifications(id === undefined ? {} : { tag: id });
    shown.forEach((notification) => notification.close());
  });
}

/**
 * Both kinds of listener get the same messages, and seen decides which of them reacts, so that one
 * press isn't handled twice.
 */
const onPress = (seenOnes: boolean, listener: PressListener) =>
  onWorkerMessage('press', ({ press: { notification, action }, seen }) => {
    if (seen === seenOnes) void listener(notification, action);
  });

export const onForegroundPress = (listener: PressListener): (() => void) => onPress(true, listener);

/**
 * The function that stops listening is dropped, so this listener stays as long as the page.
 */
export const onBackgroundPress = (listener: PressListener): void => void onPress(false, listener);

export async function initialNotification(): Promise<PressedNotification | null> {
  const press = await quietly(async () => {
    const found = await Database.get<Press>(launchPress);
    // Removed once read, or a later start would report the same press again. If the removal fails,
    // the press found is given up too, and the result is null.
    await Database.remove(launchPress);
    return found;
  });
  return press?.notification ?? null;
}

/**
 * Where the browser lacks Notification, naming it throws inside quietly, and the answer is false.
 */
export const requestPermission = async (_rationale?: Rationale): Promise<boolean> =>
  (await quietly(() => Notification.requestPermission())) === 'granted';

/**
 * typeof is the one way to ask for a global that may not exist without an error.
 */
export const hasPermission = async (): Promise<boolean> =>
  typeof Notification !== 'undefined' && Notification.permission === 'granted';

/** A page can't open the browser's settings. */
export const openNotificationSettings = async (): Promise<boolean> => false;

/** A browser holds nothing back. */
export const isBatteryOptimized = async (): Promise<boolean> => false;
export const openBatterySettings = async (): Promise<void> => undefined;

void quietly(resumeReminders);
