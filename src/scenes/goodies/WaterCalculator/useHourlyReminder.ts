/*
 * Ties a stored switch to one local notification that repeats every hour. A toggle stores the new
 * state at once and then schedules or cancels in a queue with a fixed name. Both use the same id,
 * so the cancel finds what was scheduled.
 */
import { cancelLocalNotification, scheduleLocalNotification } from '@/core/localNotifications';
import { ToolKeys } from '@/features/tools/toolStore';
import { usePersistenceState } from '@/features/tools/usePersistenceState';
import { inTurn } from '@/lib/inTurn';

const id = 'water-calculator-hourly-reminder';

/**
 * The first one is due five seconds after this call, and the hourly repeats follow from there.
 */
const remind = (text: string) =>
  scheduleLocalNotification({
    id,
    date: new Date(Date.now() + 5000),
    channelId: 'water-reminder',
    title: 'Water Reminder',
    message: text,
    bigText: text,
    userInfo: { screen: 'WaterHomeScreen', type: 'water-calculator-hourly' },
    allowWhileIdle: true,
    priority: 'high',
    repeatType: 'hourly',
  });

/** Reminds her every hour until she switches it off. Quick presses end as the last one wants it. */
export function useHourlyReminder(remaining: number) {
  const [isOn, setOn, , isLoaded] = usePersistenceState(ToolKeys.WATER_NOTIFICATION_STATUS, false, 'boolean');
  const toggle = () => {
    setOn(!isOn);
    const text = `You have ${remaining} glass remaining`;
    void inTurn('hourly water reminder', async () => {
      // isOn is still the value from before the press, so true means switch off.
      await (isOn ? cancelLocalNotification(id) : remind(text));
    });
  };
  return { isOn, isLoaded, toggle };
}
