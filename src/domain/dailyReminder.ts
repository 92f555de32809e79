import { type Activity, activityAt, progress } from './activities';
import { asLanguage, type Language } from './language';
import type { DayModuleItem } from './records/activities';
import type { Num } from './records/envelope';
import type { UserInfo } from './records/user';
import { wholeNumber } from './records/values';

const WEEKDAYS = ['sun', 'mon', 'tue', 'wed', 'thu', 'fri', 'sat'] as const;
/** Veduva Satsang, Veduva Samvad, story, biography, puzzle, prayer, Shloka Duzir. */
const ACTIVITY_OF_WEEKDAY = [11, 1, 2, 5, 3, 8, 9];
const TIMES = [
  [9, 1, 5],
  [9, 30, 10],
] as const;

const KINDS = { '1': 'undone', '2': 'alldone', '3': 'partial' } as const;
type ProgressCode = keyof typeof KINDS;

export interface DailyReminder {
  at: Date;
  /** The text in the tables of the app, in `language`. */
  textKey: `${(typeof KINDS)[ProgressCode]}_notification_${(typeof WEEKDAYS)[number]}`;
  language: Language;
  /** Travels with the reminder: "1" nothing done, "2" all done, "3" some. */
  code: ProgressCode;
}

/** The morning reminder after the list of a day has loaded: taken away, left as it is, or set anew. */
export function dailyReminder(
  user: Pick<UserInfo, 'user_type' | 'is_app_stop' | 'current_day' | 'user_lang'>,
  shownDay: Num,
  items: DayModuleItem[],
  now: Date,
): 'cancel' | 'leave' | DailyReminder {
  const runs = user.is_app_stop === 'No' || user.is_app_stop === 'Completed';
  if (user.user_type !== 'pregnant' || !runs) return 'cancel';
  if (wholeNumber(shownDay) !== wholeNumber(user.current_day)) return 'leave';

  const at = TIMES.map(
    ([hours, minutes, seconds]) => new Date(new Date(now).setHours(hours, minutes, seconds, 0)),
  ).find((time) => now <= time);
  const weekday = WEEKDAYS[now.getDay()];
  if (!at || !weekday) return 'leave';

  const { done, total } = progress(items);
  const code = done === total ? '2' : done ? '3' : '1';
  return {
    at,
    textKey: `${KINDS[code]}_notification_${weekday}`,
    language: asLanguage(user.user_lang),
    code,
  };
}

/** The activity that a pressed reminder of this weekday leads to. */
export const activityOfWeekday = (now: Date): Activity | null =>
  activityAt('pregnant', ACTIVITY_OF_WEEKDAY[now.getDay()]);
