import { AppKeys, SharedKeys } from '@/domain/appKeys';
import { ReminderKeys, WalkKeys, WaterKeys } from '@/domain/toolKeys';
import { keep, kept } from '@/lib/kept';
import { quietly } from '@/platform/quietly';
import { TokenStore } from '@/platform/stores';

import { forgetAnalyticsUser } from '../analytics';
import { forgetAnswers, forgetIntents } from '../globalState';
import { cancelAllLocalNotifications, cancelLocalNotification } from '../localNotifications';

// What the next user of the phone must not find. Her photos, belly log and cycle stay: they are nowhere else.
// Stored keys stand here and not with their subjects, whose code may never have been loaded when a session ends.

/** The records of the protected store: each carries her token. */
const protectedRecords = [
  AppKeys.REGISTER_RESPONSE,
  AppKeys.MODULE_DETAIL,
  AppKeys.YOGA_LIVE,
  AppKeys.WEEKLY_LIVE,
  AppKeys.YOGA_COMMUNITY,
];

const sessionKeys = [
  AppKeys.lmpDate,
  AppKeys.selected_pregnancy_status,
  SharedKeys.action,
  SharedKeys.chatMessagesBackup,
  ...Object.values(WalkKeys),
  ...Object.values(WaterKeys),
];

/** Hers alone, but she finds them again if she is the next to sign in. */
const keysOfLastUser = [AppKeys.QUIZ_DATA, AppKeys.edd_date];

const endings = new Set<() => unknown>();

/** For what a subject holds in memory or has running; called once, at the top of its module. */
export const onSessionEnd = (forget: () => unknown) => void endings.add(forget);

const empty = (keys: string[]) => Promise.all(keys.map((key) => keep(key, '')));

/** `isChosen`: she logged out or deleted her account. A step that fails stops no other. */
export async function forgetSession(isChosen: boolean) {
  // First what runs, so that it writes nothing after the stores are emptied.
  for (const forget of endings) void quietly(forget);
  forgetAnswers();
  if (isChosen) {
    forgetIntents();
    void quietly(() => cancelLocalNotification('22').then(cancelAllLocalNotifications));
  }
  await Promise.all([
    ...protectedRecords.map((key) => quietly(() => TokenStore.set(key, ''))),
    keep(AppKeys.ISLOG, 'No'),
    empty(isChosen ? [...sessionKeys, ...Object.values(ReminderKeys)] : sessionKeys),
  ]);
  forgetAnalyticsUser();
}

/** At a sign-in: another user than the last one finds nothing of hers. */
export async function forgetLastUser(userKey: string) {
  const last = await kept(SharedKeys.last_user_key);
  if (last === userKey) return;
  if (last) await empty(keysOfLastUser);
  await keep(SharedKeys.last_user_key, userKey);
}
