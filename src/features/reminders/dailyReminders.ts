/*
 * Keeps one daily local notification in step with what `dailyReminder` decides from the user, the
 * shown day, its items and the present time. On 'leave' nothing is touched; on 'cancel' the
 * notification is removed; otherwise it is scheduled with texts in the language of the decision.
 * The last two also clear the older ids.
 */
import {
  cancelLocalNotification,
  cancelLocalNotificationsByPrefix,
  scheduleLocalNotification,
} from '@/core/localNotifications';
import { dailyReminder } from '@/domain/dailyReminder';
import type { DayModuleItem } from '@/domain/records/activities';
import type { Num } from '@/domain/records/envelope';
import type { UserInfo } from '@/domain/records/user';
import { getString } from '@/texts/dailyReminders';

/**
 * Scheduling and cancelling share this id; with a different one in either place, 'cancel' would
 * miss the reminder that was set.
 */
const id = 'dashboard_daily_local';
/** Those that earlier versions of the app have set. */
const cancelOthers = () => [
  cancelLocalNotification('22'),
  cancelLocalNotificationsByPrefix('local_noti_text_local'),
];

/** Renews the morning's word from the baby by what she has done of the day; it comes every day until renewed again. */
export async function remindDaily(info: UserInfo, shownDay: Num, items: DayModuleItem[]) {
  const reminder = dailyReminder(info, shownDay, items, new Date());
  if (reminder === 'leave') return;
  if (reminder === 'cancel') {
    await Promise.all([...cancelOthers(), cancelLocalNotification(id)]);
    return;
  }
  const { at, textKey, language, code } = reminder;
  const title = getString(language, 'baby_calling');
  const message = getString(language, textKey);
  // The own id is not cancelled here, because a new request takes the place of the pending one.
  await Promise.all([
    ...cancelOthers(),
    scheduleLocalNotification({
      id,
      date: at,
      channelId: 'local_noti',
      repeatType: 'day',
      allowWhileIdle: true,
      priority: 'high',
      smallIcon: 't_notification',
      title,
      message,
      bigText: message,
      userInfo: {
        type: 'text_local',
        title,
        description: message,
        short_description: message,
        image_name: '',
        video_url: '',
        status_code: code,
      },
    }),
  ]);
}
