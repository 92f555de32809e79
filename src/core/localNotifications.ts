import type { AppNotification, Repeat } from '@/domain/notification';
import type { LocalNotificationRequest } from '@/domain/records/localNotification';
import { inTurn } from '@/lib/inTurn';
import {
  cancelPending,
  cancelShown,
  createChannel,
  displayNotification,
  pendingNotifications,
  scheduleNotification,
} from '@/platform/notifications';

import { channelOf } from './channels';

const repeats: Record<string, Repeat> = {
  hour: 'hourly',
  hourly: 'hourly',
  day: 'daily',
  daily: 'daily',
  week: 'weekly',
  weekly: 'weekly',
};
/** A time that has passed by less than this still fires, a moment later; an older one never. */
const grace = 60_000;
const moment = 5_000;

const clean = (part = '') =>
  part
    .trim()
    .replace(/[^A-Za-z0-9_.-]+/g, '_')
    .replace(/^_+|_+$/g, '')
    .slice(0, 40) || 'local';

/** Names a reminder that has no id of its own, so that asking for it again finds it. */
function ownId(
  { userInfo, title, message, channelId }: LocalNotificationRequest,
  repeat: Repeat | undefined,
  at: number,
) {
  const kind = userInfo?.type || title || message || channelId;
  return [clean(channelId), clean(kind), repeat ? `repeat_${repeat}` : 'once', at].join('_');
}

const sameData = (old: Record<string, string> = {}, next: Record<string, string> = {}) =>
  [...Object.keys(old), ...Object.keys(next)].every((name) => old[name] === next[name]);

const notification = (request: Omit<LocalNotificationRequest, 'date'>, id?: string): AppNotification => ({
  id,
  title: request.title ?? '',
  body: request.message ?? '',
  bigText: request.bigText ?? request.message ?? '',
  data: request.userInfo ?? {},
  channelId: request.channelId ?? 'local_noti',
  smallIcon: request.smallIcon,
  sound: request.soundName,
  importance: request.priority?.toLowerCase() === 'high' ? 'high' : 'default',
});

/**
 * Sets a reminder; one that is pending under the same id is replaced by the new one, and left alone when nothing about
 * it changes. Gives the id, or null when nothing was scheduled.
 */
export async function scheduleLocalNotification(request: LocalNotificationRequest): Promise<string | null> {
  const wanted = new Date(request.date).getTime();
  if (Number.isNaN(wanted)) return null;
  const repeat = repeats[request.repeatType?.toLowerCase() ?? ''];
  const id = String(request.id ?? '') || ownId(request, repeat, wanted);

  return inTurn(id, async () => {
    const now = Date.now();
    if (now - wanted > grace) return null;
    const at = wanted > now ? wanted : now + moment;

    const next = notification(request, id);
    await createChannel({
      ...channelOf(next.channelId),
      sound: next.sound,
      importance: next.importance,
    });
    const old = (await pendingNotifications()).find((pending) => pending.id === id);
    if (old) {
      const isSame =
        old.at === at &&
        old.repeat === repeat &&
        old.title === next.title &&
        old.body === next.body &&
        sameData(old.data, next.data);
      if (isSame) return id;
      await cancelShown(id);
    }
    return (await scheduleNotification(next, { at, repeat, allowWhileIdle: request.allowWhileIdle })) ?? null;
  });
}

/** Shows a notification at once. */
export const triggerLocalNotification = (request: Omit<LocalNotificationRequest, 'date'>) =>
  displayNotification(notification(request));

export async function cancelLocalNotification(id: string | number | null | undefined): Promise<void> {
  if (id == null || id === '') return;
  await cancelPending(String(id));
  await cancelShown(String(id));
}

export async function cancelAllLocalNotifications(): Promise<void> {
  await cancelShown();
  await cancelPending();
}

export async function cancelLocalNotificationsByPrefix(prefix: string): Promise<void> {
  if (!prefix) return;
  for (const { id } of await pendingNotifications()) {
    if (id.startsWith(prefix)) await cancelLocalNotification(id);
  }
}
