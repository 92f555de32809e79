import { save_user_step_count_api } from '@/api/steps';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { walkRecord, type Walked } from '@/domain/walk';
import { currentConnectivity, isOnline } from '@/platform/connectivity';

/** Sends a walk that has ended now; one without a step isn't worth keeping. */
export async function saveWalk(walked: Walked, start: Date, token: string) {
  const walk = walkRecord(walked, start, new Date());
  if (!isOnline(await currentConnectivity())) return fireSnackbar('No internet connection');
  if (walked.steps > 0) await save_user_step_count_api(walk, token);
}
