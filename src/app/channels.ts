/*
 * Defines the app's notification channels and registers them one after another. The lists share
 * their channel objects, so a channel that stands in both has the same id and wording in each.
 */
import { createChannel } from '@/platform/notifications';

const channel = (id: string, name: string, description: string) => ({ id, name, description });

const pushChannel = channel('fcm_noti', 'Server notification only', 'fcm');
const waterChannel = channel(
  'water-reminder',
  'Water Reminder Notification',
  'Notifies users to drink water',
);

/** What a message may need before any screen exists. */
export const entryChannels = [pushChannel, waterChannel];

export const appChannels = [
  pushChannel,
  channel('local_noti', 'local', 'local'),
  waterChannel,
  channel('step-reminder', 'Step Reminder', 'Daily step reminders'),
  channel('step-complete', 'Step Goal', 'Tells you when you have passed your step goal'),
  channel('music-player', 'Music Player', 'Tells you when a walk starts, pauses and ends'),
  channel('local_noti_module', 'local_module', 'localmodule'),
  channel('local_noti_event', 'local_event', 'localevent'),
  channel('local_noti_addons', 'local_adons', 'localaddons'),
];

export async function createChannels(channels: typeof appChannels) {
  // Awaited one at a time. A rejected creation is swallowed, so the channels after it still get
  // their turn and the caller sees no error.
  for (const each of channels) await createChannel(each).catch(() => undefined);
}
