/*
 * Holds the table of notification channels and creates them on the phone, either all of them or
 * just the ids that are passed in. Scheduled reminders build their channel from the same records
 * through `channelOf`.
 */
import { createChannel } from '@/platform/notifications';

/** The kinds of notifications, as she reads them in the phone's settings. */
const channels: Record<string, { name: string; description?: string }> = {
  fcm_noti: { name: 'Server notification only', description: 'fcm' },
  local_noti: { name: 'Local' },
  'water-reminder': { name: 'Water Reminder Notification', description: 'Notifies users to drink water' },
  'step-reminder': { name: 'Step Reminder', description: 'Daily step reminders' },
  'step-complete': { name: 'Step Goal', description: 'Tells you when you have passed your step goal' },
  'music-player': { name: 'Music Player', description: 'Tells you when a walk starts, pauses and ends' },
  local_noti_module: { name: 'local_module', description: 'localmodule' },
  local_noti_event: { name: 'Local Events' },
  local_noti_addons: { name: 'Local Addons' },
};

/**
 * An id without a row spreads undefined, which adds nothing, so the id itself serves as the name.
 */
export const channelOf = (id: string) => ({ id, name: id, ...channels[id] });

/** What a message may need before any screen exists. */
export const entryChannels = ['fcm_noti', 'water-reminder'];

export async function createChannels(ids = Object.keys(channels)) {
  // One after another: a rejected call ends the loop and leaves the later channels uncreated.
  for (const id of ids) await createChannel(channelOf(id));
}
