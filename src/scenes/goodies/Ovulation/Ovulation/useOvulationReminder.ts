/*
 * Keeps a local notification scheduled for six in the evening of the ovulation day. The stored
 * time says which reminder stands, so opening the screen again with the same day changes nothing.
 */
import { useEffect } from 'react';

import { cancelLocalNotificationsByPrefix, scheduleLocalNotification } from '@/core/localNotifications';
import type { Day } from '@/domain/day';
import { ReminderKeys } from '@/domain/toolKeys';
import { inTurn } from '@/lib/inTurn';
import { keep, kept } from '@/lib/kept';
import { requestPermission } from '@/platform/notifications';
import { quietly } from '@/platform/quietly';

const storeKey = ReminderKeys.ovulation;
/**
 * Ids end in their time; the shared beginning lets an earlier reminder be cancelled without
 * knowing when it was due.
 */
const prefix = 'ovulation-reminder-';

async function remind(ovulation: Day) {
  // Without a zone at its end the string is read as local time.
  const date = new Date(`${ovulation}T18:00:00`).getTime();
  if (parseInt(await kept(storeKey), 10) === date) return;
  await cancelLocalNotificationsByPrefix(prefix);
  // Cleared first and written again only after scheduling, so a failure in between leaves no time
  // that claims a reminder stands.
  await keep(storeKey, '');
  // For an evening that is over, the old reminder is still removed, but she isn't asked for
  // permission.
  if (date <= Date.now()) return;
  await requestPermission();
  const message = "Today is your ovulation day! Don't forget to track your cycle.";
  await scheduleLocalNotification({
    id: prefix + date,
    date,
    channelId: 'ovulation-reminder',
    title: 'Ovulation Day Reminder',
    message,
    bigText: message,
    userInfo: { type: 'ovulation-reminder' },
    allowWhileIdle: true,
    priority: 'high',
  });
  await keep(storeKey, String(date));
}

/** Tells her in the evening of the day; a corrected entry takes the place of the one before it. */
export function useOvulationReminder(ovulation: Day) {
  useEffect(() => {
    if (ovulation) void quietly(() => inTurn(storeKey, () => remind(ovulation)));
  }, [ovulation]);
}
