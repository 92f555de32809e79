import { askUserInfo } from '@/core/session/session';
import { useAnswer, whenOffline } from '@/core/useAnswer';
import { wait } from '@/lib/wait';

const settling = 500;

/** The user information as the server has it now, asked for once. */
export const useOwnInfo = (endsOn: number[] = []) =>
  useAnswer(
    async () => {
      const answer = await askUserInfo({ memory: 'no', endsOn });
      if (answer.status === 200) await wait(settling);
      return answer;
    },
    ({ data }) => data,
    { opening: settling, say: whenOffline },
  );
