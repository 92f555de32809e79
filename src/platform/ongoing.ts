import { Linking, PermissionsAndroid, Platform } from 'react-native';
import service, { AndroidImportance } from 'react-native-notify-kit';

import { quietly } from './quietly';

export interface Ongoing {
  id: string;
  channel: { id: string; name: string };
  title: string;
  body: string;
}

let end: (() => void) | undefined;

/**
 * Shows what goes on and keeps the app's script running behind other apps; called again, it changes the text. iOS lets no
 * script run there: what goes on rests until she comes back.
 */
export async function showOngoing({ id, channel, title, body }: Ongoing): Promise<void> {
  if (Platform.OS === 'ios') return;
  await quietly(async () => {
    if (!end) {
      // The phone lets the script run for as long as this promise stands.
      const ended = new Promise<void>((resolve) => (end = resolve));
      service.registerForegroundService(() => ended);
      await service.createChannel({ ...channel, importance: AndroidImportance.LOW });
      if (!end) return;
    }
    await service.displayNotification({
      id,
      title,
      body,
      android: {
        channelId: channel.id,
        asForegroundService: true,
        onlyAlertOnce: true,
        smallIcon: 't_notification',
        color: '#E75B82',
        pressAction: { id: 'default' },
      },
    });
  });
}

export async function endOngoing(): Promise<void> {
  if (!end) return;
  end();
  end = undefined;
  await quietly(() => service.stopForegroundService());
}

export type Leave = 'granted' | 'denied' | 'never_ask_again';

/** Since Android 13 she decides whether an app may show that it goes on. */
export async function askForOngoing(): Promise<Leave> {
  if (Platform.OS === 'ios' || Number(Platform.Version) < 33) return 'granted';
  const asked = await quietly(() =>
    PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.POST_NOTIFICATIONS),
  );
  return asked ?? 'denied';
}

export const openAppSettings = () => void quietly(() => Linking.openSettings());
