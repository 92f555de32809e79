import { step_counter_info_api } from '@/api/steps';
import { useAnswer } from '@/core/useAnswer';

/** What the server knows of her walks, and whom she calls for help. */
export const useStepInfo = (token: string) =>
  useAnswer(
    () => step_counter_info_api(token),
    ({ data }) => data,
    { isWanted: !!token },
  );
