import { useEffect } from 'react';

import { scheduleLocalNotification } from '@/core/localNotifications';
import type { Day } from '@/domain/day';
import { requestPermission } from '@/platform/notifications';
import { LocalStore } from '@/platform/stores';

const storeKey = 'ovulationNotificationScheduled';

async function remind(ovulation: Day) {
  const date = new Date(`${ovulation}T18:00:00`).getTime();
  if (!(date > Date.now())) return;
  if (parseInt(await LocalStore.get(storeKey), 10) === date) return;
  await requestPermission();
  const message = "Today is your ovulation day! Don't forget to track your cycle.";
  await scheduleLocalNotification({
    id: `ovulation-reminder-${date}`,
    date,
    channelId: 'ovulation-reminder',
    title: 'Ovulation Day Reminder',
    message,
    bigText: message,
    userInfo: { type: 'ovulation-reminder' },
    allowWhileIdle: true,
    priority: 'high',
  });
  await LocalStore.set(storeKey, String(date));
}

/** Tells her in the evening of the day; each day is set once. */
export function useOvulationReminder(ovulation: Day) {
  useEffect(() => {
    if (ovulation) remind(ovulation).catch(() => undefined);
  }, [ovulation]);
}
