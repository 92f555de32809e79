/*
 * Keeps the time of the walking reminder and schedules its notification. A stored time is read
 * once on mount; a picked one takes precedence over it. Saving checks the time, stores it, tells
 * the caller, and only then asks for permission and schedules.
 */
import { useEffect, useState } from 'react';

import { fireSnackbar } from '@/components/overlays/snackbar';
import { scheduleLocalNotification } from '@/core/localNotifications';
import { dayOfInstant } from '@/domain/day';
import { ReminderKeys } from '@/domain/toolKeys';
import { reminderError } from '@/domain/walk';
import { kept } from '@/lib/kept';
import { requestPermission } from '@/platform/notifications';
import { LocalStore } from '@/platform/stores';

const keys = [ReminderKeys.walk, 'reminderTime', 'scheduledNotification'];
const text = 'Time to go for a walk';

/**
 * Writes one after the other, so a failure leaves the remaining keys as they were. The hook reads
 * back only the first.
 */
async function store(time: Date) {
  for (const key of keys) await LocalStore.set(key, time.toISOString());
}

const remindAt = (date: Date) =>
  scheduleLocalNotification({
    id: 'step-reminder-trigger',
    date,
    channelId: 'step-reminder',
    title: 'Step Reminder',
    message: text,
    bigText: text,
    userInfo: { screen: 'Stepcounter', type: 'step-reminder' },
    allowWhileIdle: true,
    priority: 'high',
  });

/** One reminder to walk, later today. */
export function useReminder(onSaved: () => void) {
  const [picked, setTime] = useState<Date | null>(null);
  const [saved, setSaved] = useState<Date | null>(null);
  const time = picked ?? saved;

  useEffect(() => {
    void kept(ReminderKeys.walk).then((stored) => {
      if (dayOfInstant(stored)) setSaved(new Date(stored));
    });
  }, []);

  const save = async () => {
    // Copies the date first, since `setSeconds` changes the one it is called on, which is held in
    // state. 18:30:42 becomes 18:30:00.
    const minute = time && new Date(new Date(time).setSeconds(0, 0));
    const wrong = reminderError(minute, new Date());
    if (wrong || !minute) return fireSnackbar(wrong);
    try {
      await store(minute);
    } catch {
      return fireSnackbar('Error saving data');
    }
    // Comes before the permission request, so the caller needn't wait for her answer to it.
    onSaved();
    await requestPermission();
    await remindAt(minute);
  };

  return { picked, saved, setTime, save };
}
