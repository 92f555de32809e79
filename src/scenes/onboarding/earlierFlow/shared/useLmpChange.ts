import { changeLMPDate, userInfoAPI } from '@/api';
import { goToDashboardDrawer } from '@/core/navigation/navHelpers';
import { navigationRef } from '@/core/navigation/navigationRef';
import { useAccountCall } from '@/core/session/session';
import { useAnswer, type AnswerOptions } from '@/core/useAnswer';
import { AppKeys } from '@/domain/appKeys';
import type { Day } from '@/domain/day';
import type { Answer } from '@/domain/records/envelope';
import type { Token } from '@/domain/records/token';
import type { UserInfo } from '@/domain/records/user';
import { keep } from '@/lib/kept';

async function signIn() {
  await keep(AppKeys.ISLOG, 'Yes');
  goToDashboardDrawer(navigationRef);
}

interface More {
  user_type?: string;
  user_lang?: string;
  /** Goes ahead of the date, which is sent once it has an answer. */
  before?(token: Token): Promise<Answer>;
  /** Takes the place of the plain way to the dashboard. */
  after?(): Promise<void>;
}

/** The last step of an account that lacks an LMP: once the server has taken one, she is signed in. */
export function useLmpChange(options?: AnswerOptions<UserInfo>) {
  const { value: info } = useAnswer(
    (token) => userInfoAPI(token, '', '', 'no'),
    ({ data }) => data ?? undefined,
    { opening: 300, ...options },
  );
  const { busy, run } = useAccountCall();

  const send = (lmp: Day, { user_type, user_lang, before, after = signIn }: More = {}) =>
    run(async (user): Promise<Answer> => {
      const user_key = info?.user_key || user.user_key;
      if (!user_key) return { message: '' };
      const first = await before?.(user.token);
      if (first && first.status === undefined) return first;
      const answer = await changeLMPDate(user_key, lmp, user.token, 0, user_type, user_lang);
      if (answer.status === 200) await after();
      return answer;
    });

  return { info, busy, send };
}
