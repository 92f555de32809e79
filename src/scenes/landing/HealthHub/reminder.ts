import { cancelLocalNotificationsByPrefix, scheduleLocalNotification } from '@/core/localNotifications';
import { inTurn } from '@/lib/inTurn';

const name = 'health-hub-reminder';
const text = 'This is your scheduled notification.';

/** She is reminded of one appointment, the last that she saved, at its time. */
export const remindOnlyAt = (date: Date) =>
  inTurn(name, async () => {
    await cancelLocalNotificationsByPrefix(`${name}-`);
    await scheduleLocalNotification({
      id: `${name}-${date.getTime()}`,
      date,
      channelId: name,
      title: 'Reminder!',
      message: text,
      bigText: text,
      userInfo: { type: name },
      allowWhileIdle: true,
      priority: 'high',
    });
  });
