import { save_user_step_count_api, step_counter_info_api_v7 } from '@/api/steps';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { onSessionEnd } from '@/core/session/forget';
import { messageOf } from '@/core/session/session';
import type { Answer } from '@/domain/records/envelope';
import type { Token } from '@/domain/records/token';
import { walkRecord, type StepCountRecord, type Walked } from '@/domain/walk';
import { currentConnectivity, isOnline } from '@/platform/connectivity';

/** The last walk that was sent, where no answer came: the server may have taken it all the same. */
let unanswered: StepCountRecord | undefined;
onSessionEnd(() => (unanswered = undefined));

/** Sends a walk that has ended now. Gives how many of its steps the server has taken; null where that has failed. */
export async function saveWalk(walked: Walked, start: Date, token: Token): Promise<number | null> {
  const walk = walkRecord(walked, start, new Date());
  const online = isOnline(await currentConnectivity());
  if (!online) fireSnackbar('No internet connection');
  if (walked.steps === 0) return 0;
  if (!online) return null;
  const earlier = unanswered;
  if (earlier) {
    const info = await step_counter_info_api_v7(token);
    if (info.status === undefined) return tell(info);
    unanswered = undefined;
    // No other walk began and ended in the same seconds.
    if (info.data?.userLastStep?.times === earlier.times) return Number(earlier.steps);
  }
  const answer = await save_user_step_count_api(walk, token);
  if (answer.status === 200) return walked.steps;
  if (answer.status === undefined) unanswered = walk;
  return tell(answer);
}

function tell(answer: Answer) {
  fireSnackbar(messageOf(answer));
  return null;
}
