import { useEffect, useState } from 'react';

import { cancelLocalNotificationsByPrefix, scheduleLocalNotification } from '@/core/localNotifications';
import { ReminderKeys } from '@/domain/toolKeys';
import { storeData } from '@/features/tools/toolStore';
import { usePersistenceState } from '@/features/tools/usePersistenceState';
import { inTurn } from '@/lib/inTurn';
import { kept } from '@/lib/kept';
import { requestPermission } from '@/platform/notifications';
import { quietly } from '@/platform/quietly';
import { LocalStore } from '@/platform/stores';

import { nextAt, nothing, readSelection, timesOf, toggled, type Selection, type Slot } from './times';

const storeKey = 'selectedTimes';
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

/** Only these reminders are set afterwards. */
const replaceReminders = (times: string[]) =>
  inTurn('water reminders', async () => {
    await cancelLocalNotificationsByPrefix(prefix);
    for (const time of times) await remindAt(time);
  });

/** The daily reminders to drink: on or off, and at which hours. They change with `save`, or when she turns them off. */
export function useWaterReminders() {
  const [isOn, setOn] = usePersistenceState(ReminderKeys.water, false, 'boolean');
  const [selection, setSelection] = useState<Selection>(nothing);

  useEffect(() => void kept(storeKey).then((stored) => setSelection(readSelection(stored))), []);

  const toggleSwitch = () => {
    setOn(!isOn);
    if (!isOn) return void requestPermission();
    setSelection(nothing);
    void quietly(() => LocalStore.remove(storeKey));
    void replaceReminders([]);
  };
  const save = async () => {
    const isStored = await storeData(storeKey, JSON.stringify(selection));
    if (isStored) await replaceReminders(timesOf(selection));
    return isStored;
  };

  return {
    isOn,
    selection,
    toggleSwitch,
    choose: (slot: Slot, time: string) => setSelection((now) => toggled(now, slot, time)),
    save,
  };
}
