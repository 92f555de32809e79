import { cancelLocalNotificationsByPrefix, scheduleLocalNotification } from '@/core/localNotifications';
import { nextAt } from '@/domain/water';
import { inTurn } from '@/lib/inTurn';
import { pendingNotifications } from '@/platform/notifications';

const prefix = 'water-reminder-time-';
const text = 'Time to drink water!';

const remindAt = (time: string) =>
  scheduleLocalNotification({
    id: prefix + time.split(':').map(Number).join('-'),
    date: nextAt(time, new Date()),
    channelId: 'water-reminder',
    title: 'Water Reminder',
    message: text,
    bigText: text,
    userInfo: { type: 'water-reminder', time },
    allowWhileIdle: true,
    priority: 'high',
    repeatType: 'day',
  });

/** Only these daily reminders to drink are set afterwards. */
export const replaceWaterReminders = (times: string[]) =>
  inTurn('water reminders', async () => {
    await cancelLocalNotificationsByPrefix(prefix);
    for (const time of times) await remindAt(time);
  });

/** A reminder keeps to the hour of the zone where it was set: after a journey it is set anew by the clock that she has now. */
export const followHerClock = () =>
  inTurn('water reminders', async () => {
    for (const { id, at, data: { time } = {} } of await pendingNotifications()) {
      const isOff = id.startsWith(prefix) && time && nextAt(time, new Date(at - 1)).getTime() !== at;
      if (isOff) await remindAt(time);
    }
  });
