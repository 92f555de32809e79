import type { AppNotification, Repeat, Trigger } from '@/domain/notification';

import { Database } from '../browser/database';
import { quietly } from '../quietly';
import { serviceWorker } from './register';
import { show } from './show';

interface Reminder extends Trigger {
  notification: AppNotification & { id: string };
}

const keyOf = (id: string) => `reminder:${id}`;
const longestWait = 2 ** 31 - 1;

/** A browser has no alarm service: a reminder waits as long as a page of the app is open. */
const timers = new Map<string, ReturnType<typeof setTimeout>>();

function wait(reminder: Reminder) {
  const { id } = reminder.notification;
  clearTimeout(timers.get(id));
  const rest = Math.min(reminder.at - Date.now(), longestWait);
  timers.set(
    id,
    setTimeout(() => void quietly(() => fire(reminder)), rest),
  );
}

/** By the calendar, so that a change of clocks doesn't move a daily reminder. */
function nextTime(at: number, repeat: Repeat): number {
  const time = new Date(at);
  while (time.getTime() <= Date.now()) {
    if (repeat === 'hourly') time.setTime(time.getTime() + 3_600_000);
    else time.setDate(time.getDate() + (repeat === 'daily' ? 1 : 7));
  }
  return time.getTime();
}

async function fire(reminder: Reminder) {
  const { notification, at, repeat } = reminder;
  if (at > Date.now()) return wait(reminder);
  const stored = await Database.get<Reminder>(keyOf(notification.id));
  // Another tab has shown, moved or cancelled it.
  if (stored?.at !== at) return;
  if (repeat) await setReminder({ ...reminder, at: nextTime(at, repeat) });
  else await removeReminder(notification.id);
  await show(await serviceWorker(), notification, at);
}

export const listReminders = () => Database.list<Reminder>(keyOf(''));

export async function setReminder(reminder: Reminder): Promise<void> {
  await Database.set(keyOf(reminder.notification.id), reminder);
  wait(reminder);
}

export async function removeReminder(id: string): Promise<void> {
  clearTimeout(timers.get(id));
  timers.delete(id);
  await Database.remove(keyOf(id));
}

/** Takes up the reminders of earlier visits; one that came due in between shows now, with its own time. */
export async function resumeReminders(): Promise<void> {
  for (const reminder of await listReminders()) wait(reminder);
}
