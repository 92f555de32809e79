import { AppState } from 'react-native';

import { SharedKeys } from '@/domain/appKeys';
import type { PressedNotification } from '@/domain/notification';
import { inTurn } from '@/lib/inTurn';
import { hasLeftZone } from '@/platform/followZone';
import { initialNotification } from '@/platform/notifications';
import { LocalStore } from '@/platform/stores';

// A press in the background waits on the phone: the app may not be drawn, or not be running at all.

const key = SharedKeys.notifee_initial_notification;

let listener: (() => unknown) | undefined;

/** For the press that is stored only after it has brought the app to the front. */
export function onStoredPress(stored: () => unknown): () => void {
  // One of its own for each window: the old one may go only when the new one listens.
  const mine = () => stored();
  listener = mine;
  return () => {
    if (listener === mine) listener = undefined;
  };
}

export async function storePress(notification: PressedNotification) {
  await LocalStore.set(key, JSON.stringify(notification));
  if (AppState.currentState === 'active') listener?.();
}

/** A press in front that no window follows is left to the next one: none listens yet, or the script starts anew. */
export async function storeUnheard(notification: PressedNotification) {
  if (!listener || hasLeftZone()) await storePress(notification);
}

async function storedPress(): Promise<PressedNotification | null> {
  const text = await LocalStore.get(key);
  return text ? JSON.parse(text) : null;
}

/** The stored press, once. */
export const takeStoredPress = () =>
  inTurn(key, async () => {
    const stored = await storedPress();
    if (stored) await LocalStore.remove(key);
    return stored;
  });

/** The press that started the app, else the last one made while it was in the background. */
export async function pressBeforeLaunch(): Promise<PressedNotification | null> {
  const launch = await initialNotification();
  const stored = await storedPress();
  // The phone tells the press that starts the app also to the listener in the background, which stores it.
  if (stored && (!launch || launch.id === stored.id)) await LocalStore.remove(key);
  return launch ?? stored;
}
