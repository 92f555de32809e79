import { save_user_step_count_api } from '@/api/steps';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { messageOf } from '@/core/session/session';
import type { Token } from '@/domain/records/token';
import { walkRecord, type Walked } from '@/domain/walk';
import { currentConnectivity, isOnline } from '@/platform/connectivity';

/** Sends a walk that has ended now. Whether it may be forgotten: the server has taken it, or it has no step. */
export async function saveWalk(walked: Walked, start: Date, token: Token): Promise<boolean> {
  const walk = walkRecord(walked, start, new Date());
  const online = isOnline(await currentConnectivity());
  if (!online) fireSnackbar('No internet connection');
  if (walked.steps === 0) return true;
  if (!online) return false;
  const answer = await save_user_step_count_api(walk, token);
  if (answer.status !== 200) fireSnackbar(messageOf(answer));
  return answer.status === 200;
}
