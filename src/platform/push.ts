import {
  getMessaging,
  getToken,
  onMessage,
  onTokenRefresh,
  registerDeviceForRemoteMessages,
  requestPermission,
  setBackgroundMessageHandler,
  type RemoteMessage,
} from '@react-native-firebase/messaging';
import { Platform } from 'react-native';

import { pushNotification } from '@/domain/pushMessage';
import type { PushMessageData } from '@/domain/records/pushMessage';

import { displayNotification } from './notifications';
import { quietly } from './quietly';

export interface PushMessage {
  data?: PushMessageData;
}

/** Shows every push message as a notification, whatever the app is doing, and then hands the message on. */
export function onPushMessage(listener: (message: PushMessage) => void): void {
  const bgMessaging = async (received: RemoteMessage) => {
    const message = received as PushMessage;
    const notification = pushNotification(message.data ?? {});
    // A message without data, such as one from the service's own console, has nothing for the app to say.
    if (!notification.title && !notification.body && !notification.bigText) return;
    if (await displayNotification(notification)) listener(message);
  };
  void quietly(() => {
    const messaging = getMessaging();
    onMessage(messaging, bgMessaging);
    // The library also runs it as its task without a screen.
    setBackgroundMessageHandler(messaging, bgMessaging);
  });
}

/** Empty where the phone has none. iOS gives it only to a phone that is registered, and asks her on the way. */
export async function getPushToken(): Promise<string> {
  if (Platform.OS === 'ios') {
    await quietly(() => registerDeviceForRemoteMessages(getMessaging()));
    await quietly(() => requestPermission(getMessaging()));
  }
  return (await quietly(() => getToken(getMessaging()))) ?? '';
}

export function onPushToken(listener: (token: string) => void): () => void {
  const stop = quietly(() => onTokenRefresh(getMessaging(), listener));
  return () => void stop.then((release) => release?.());
}
