import { readNotificationAPI } from '@/api';
import { EventBus } from '@/core/events';
import { readUser } from '@/core/session/user';
import { AppKeys } from '@/domain/appKeys';
import type { Num } from '@/domain/records/envelope';
import { currentConnectivity, isOnline } from '@/platform/connectivity';

/** Tells the server that she has seen it, and the header to count anew. What fails is tried at the next opening. */
export async function markRead(id?: Num): Promise<boolean> {
  if (id === undefined || !isOnline(await currentConnectivity())) return false;
  const user = await readUser();
  const answer = user && (await readNotificationAPI(user.token, id));
  if (answer?.status !== 200) return false;
  EventBus.emit(AppKeys.NOTI_COUNT, { name: 'noti_count' });
  return true;
}
