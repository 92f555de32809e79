import { userInfoAPI } from '@/api';
import { useAnswer } from '@/core/useAnswer';
import type { Status } from '@/domain/pregnancy';

/** The status that an account has already; null without one, and until the server has told. */
export const useKnownStatus = (hasAccount: boolean): Status | null =>
  useAnswer(
    (token) => userInfoAPI(token, '', '', 'no', ''),
    ({ data }) => (data?.user_type === 'pregnant' || data?.user_type === 'planner' ? data.user_type : null),
    { isWanted: hasAccount, opening: 300 },
  ).value;
