import { Linking, Platform, PermissionsAndroid, type Rationale } from 'react-native';
import service, {
  AlarmType,
  AndroidImportance,
  AndroidStyle,
  AuthorizationStatus,
  EventType,
  RepeatFrequency,
  TriggerType,
  type Event,
  type Notification,
  type NotificationSettings,
  type TimestampTrigger,
} from 'react-native-notify-kit';

import type {
  AppNotification,
  PendingNotification,
  PressedNotification,
  Repeat,
  Trigger,
} from '@/domain/notification';

import { quietly } from './quietly';

export interface Channel extends Pick<AppNotification, 'importance' | 'sound'> {
  id: string;
  name: string;
  description?: string;
}

export type PressListener = (notification: PressedNotification, action?: string) => unknown;

/** iOS takes the buttons from a notification's category, which has to be known before. */
function onIos({ sound = 'default', actions = [] }: AppNotification): Notification['ios'] {
  if (actions.length === 0) return { sound };
  const categoryId = actions.map(({ id }) => id).join('-');
  const buttons = actions.map((action) => ({ ...action, foreground: true }));
  void quietly(() => service.setNotificationCategories([{ id: categoryId, actions: buttons }]));
  return { sound, categoryId };
}

const importances = { high: AndroidImportance.HIGH, default: AndroidImportance.DEFAULT };
const frequencies: Record<Repeat, RepeatFrequency> = {
  hourly: RepeatFrequency.HOURLY,
  daily: RepeatFrequency.DAILY,
  weekly: RepeatFrequency.WEEKLY,
};

function native(notification: AppNotification, shownTime?: number): Notification {
  const { id, title, body, bigText, data, channelId, actions = [] } = notification;
  const { importance = 'high', smallIcon = 't_notification', sound = 'default' } = notification;
  return {
    // The service refuses an empty id and an empty big text.
    ...(id && { id }),
    title,
    body,
    data,
    android: {
      channelId,
      smallIcon,
      sound,
      importance: importances[importance],
      pressAction: { id: 'default' },
      ...(shownTime && { timestamp: shownTime, showTimestamp: true }),
      ...(bigText && { style: { type: AndroidStyle.BIGTEXT, text: bigText } }),
      actions: actions.map((action) => ({
        title: action.title,
        pressAction: { id: action.id, launchActivity: 'default' },
      })),
    },
    ...(Platform.OS === 'ios' && { ios: onIos(notification) }),
  };
}

/** The app puts only texts into the data of its notifications. */
const pressed = (notification: Notification) => notification as PressedNotification;

/** Creating a channel again changes only its name and description. */
export async function createChannel({
  importance = 'high',
  sound = 'default',
  ...channel
}: Channel): Promise<void> {
  await quietly(() =>
    service.createChannel({ ...channel, sound, importance: importances[importance], vibration: true }),
  );
}

/** Gives the notification's id, or nothing where the phone refused it. */
export const displayNotification = (notification: AppNotification): Promise<string | undefined> =>
  quietly(() => service.displayNotification(native(notification)));

/** Gives the notification's id, or nothing where the phone refused it, as it does with a time that has passed. */
export const scheduleNotification = (
  notification: AppNotification,
  { at, repeat, allowWhileIdle }: Trigger,
): Promise<string | undefined> => {
  const type = allowWhileIdle ? AlarmType.SET_EXACT_AND_ALLOW_WHILE_IDLE : AlarmType.SET_EXACT;
  const trigger: TimestampTrigger = {
    type: TriggerType.TIMESTAMP,
    timestamp: at,
    alarmManager: { type },
    ...(repeat && { repeatFrequency: frequencies[repeat] }),
  };
  // A phone that was off tells it late, but with its time.
  const told = native(notification, repeat ? undefined : at);
  return quietly(() => service.createTriggerNotification(told, trigger));
};

export async function pendingNotifications(): Promise<PendingNotification[]> {
  const pending = (await quietly(() => service.getTriggerNotifications())) ?? [];
  return pending.map(({ notification, trigger }) => {
    const { id = '', title = '', body = '', data } = pressed(notification);
    const { timestamp, repeatFrequency } = trigger as TimestampTrigger;
    const repeats = Object.keys(frequencies) as Repeat[];
    return {
      id,
      title,
      body,
      data,
      at: timestamp,
      repeat: repeats.find((each) => frequencies[each] === repeatFrequency),
    };
  });
}

const onward: Partial<Record<RepeatFrequency, (time: Date) => unknown>> = {
  [RepeatFrequency.HOURLY]: (time) => time.setHours(time.getHours() + 1),
  [RepeatFrequency.DAILY]: (time) => time.setDate(time.getDate() + 1),
  [RepeatFrequency.WEEKLY]: (time) => time.setDate(time.getDate() + 7),
};
/** So much later may a reminder come where the phone lets the app set no exact alarms. */
const lateness = 3_600_000;

async function renew(notification: Notification, trigger: TimestampTrigger) {
  const time = new Date(trigger.timestamp);
  const now = Date.now();
  const step = onward[trigger.repeatFrequency ?? RepeatFrequency.NONE];
  if (now - trigger.timestamp > lateness) while (step && time.getTime() <= now) step(time);
  if (time.getTime() <= now) return;
  await service.createTriggerNotification(notification, { ...trigger, timestamp: time.getTime() });
}

/**
 * Sets the alarms of all that is pending anew. Android forgets those of an app that was stopped by force, and the service
 * ends a repeat that comes due while notifications are off; both leave it in the list.
 */
export async function renewPending(): Promise<void> {
  if (Platform.OS !== 'android') return;
  const pending = (await quietly(() => service.getTriggerNotifications())) ?? [];
  await Promise.all(
    pending.map(({ notification, trigger }) =>
      quietly(() => renew(notification, trigger as TimestampTrigger)),
    ),
  );
}

/** Cancels the pending notification with this id; all of them without one. */
export async function cancelPending(id?: string): Promise<void> {
  await quietly(() =>
    id === undefined ? service.cancelTriggerNotifications() : service.cancelTriggerNotification(id),
  );
}

/** Takes the shown notification with this id away; all of them without one. */
export async function cancelShown(id?: string): Promise<void> {
  await quietly(() =>
    id === undefined ? service.cancelDisplayedNotifications() : service.cancelDisplayedNotification(id),
  );
}

function tellPress({ type, detail: { notification, pressAction } }: Event, listener: PressListener) {
  if (!notification) return;
  if (type === EventType.PRESS) return listener(pressed(notification));
  if (type === EventType.ACTION_PRESS) return listener(pressed(notification), pressAction?.id);
}

/** Hears presses while the app is in the foreground; the action is that of a pressed button. */
export const onForegroundPress = (listener: PressListener): (() => void) =>
  service.onForegroundEvent((event) => void tellPress(event, listener));

/** Hears presses while the app is in the background or not running, the one that starts it too. */
export const onBackgroundPress = (listener: PressListener): void =>
  service.onBackgroundEvent(async (event) => void (await tellPress(event, listener)));

/**
 * The notification whose press started the app. On Android a listener hears that press, and the service would tell it
 * again at later starts.
 */
export async function initialNotification(): Promise<PressedNotification | null> {
  if (Platform.OS === 'android') return null;
  const launch = await quietly(() => service.getInitialNotification());
  return launch ? pressed(launch.notification) : null;
}

const allows = (settings?: NotificationSettings) =>
  settings?.authorizationStatus === AuthorizationStatus.AUTHORIZED ||
  settings?.authorizationStatus === AuthorizationStatus.PROVISIONAL;

/**
 * Asks the user, unless she has answered before. Android shows the `rationale` first to somebody who has refused before;
 * iOS has none, and asks when the app wants its push token.
 */
export async function requestPermission(rationale?: Rationale): Promise<boolean> {
  if (rationale && Platform.OS === 'ios') return hasPermission();
  if (!rationale || Number(Platform.Version) < 33)
    return allows(await quietly(() => service.requestPermission()));
  const asking = () => PermissionsAndroid.request('android.permission.POST_NOTIFICATIONS', rationale);
  return (await hasPermission()) || (await quietly(asking)) === 'granted';
}

export const hasPermission = async (): Promise<boolean> =>
  allows(await quietly(() => service.getNotificationSettings()));

/** Opens the phone's settings where she can allow notifications; `false` where there are none. */
export const openNotificationSettings = (): Promise<boolean> =>
  (Platform.OS === 'android' ? service.openNotificationSettings() : Linking.openSettings())
    .catch(() => Linking.openSettings())
    .then(
      () => true,
      () => false,
    );

/** The phone may hold back the app's notifications to save its battery. What it doesn't tell counts as yes. */
export const isBatteryOptimized = async (): Promise<boolean> =>
  (await quietly(() => service.isBatteryOptimizationEnabled())) ?? true;

/** Opens the phone's settings where she can exempt the app from that. */
export const openBatterySettings = async (): Promise<void> =>
  void (await quietly(() => service.openBatteryOptimizationSettings()));
