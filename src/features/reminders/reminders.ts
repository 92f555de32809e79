import { cancelLocalNotification, scheduleLocalNotification } from '@/core/localNotifications';
import {
  classReminders,
  webinarClass,
  weeklyClasses,
  weeklyGroup,
  yogaClasses,
  yogaGroups,
} from '@/domain/liveClasses';
import type { ClassSchedule, ClassWebinarVideo } from '@/domain/records/classes';
import type { LocalNotificationRequest } from '@/domain/records/localNotification';
import { hasSeat, reminders } from '@/domain/workshops';
import { pendingNotifications } from '@/platform/notifications';

interface Plan {
  set: LocalNotificationRequest[];
  cancel: string[];
}

/** A reminder takes the place of the pending one with its id: at no moment is there none. */
const carryOut = ({ set, cancel }: Plan) =>
  Promise.all([...set.map(scheduleLocalNotification), ...cancel.map(cancelLocalNotification)]);

/** Renews the reminders of the daily yoga and the weekly expert classes; what the schedule leaves out stays. */
export async function remindOfClasses(schedule: ClassSchedule) {
  const now = new Date();
  if (schedule.yogaClassSchedule !== undefined) {
    await carryOut(classReminders('yoga', yogaClasses(yogaGroups(schedule)), now));
  }
  if (schedule.weeklyExpertClassSchedule !== undefined) {
    await carryOut(classReminders('weekly', weeklyClasses(weeklyGroup(schedule)), now));
  }
}

/** Renews the reminders of the expert class that the user information announces. */
export async function remindOfWebinar(webinar?: ClassWebinarVideo) {
  const now = new Date();
  const found = webinarClass(webinar, now);
  await carryOut(classReminders('webinar', found?.remind ? [found.item] : [], now));
}

/** Renews the reminders of the workshops and of her slot of the recorded one. */
export async function remindOfWorkshops({
  liveEvent = [],
  recodedEvent,
}: Pick<ClassSchedule, 'liveEvent' | 'recodedEvent'>) {
  const workshops = liveEvent.filter((event) => event.main_type === 'event');
  const pending = (await pendingNotifications()).find(({ id }) => id === '10');
  await carryOut(reminders(workshops, recodedEvent, new Date(), hasSeat(pending?.data ?? {})));
}
