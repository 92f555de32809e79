import { getPollData } from '@/api';
import { useAnswer } from '@/core/useAnswer';
import type { PollFollowUp, PollQuestion } from '@/domain/records/workshopStream';

/** The question that an answer leads to, if it has anything to choose from. */
export const followUpOf = (poll: PollQuestion | undefined, answer?: string): PollFollowUp | undefined =>
  (poll?.followUps ?? poll?.followups)?.find(
    ({ condition, options }) => condition === answer && !!options?.length,
  );

/** The poll of a workshop, asked for once its own answer is in. */
export function usePoll(isWanted: boolean, category: string) {
  const { state, value } = useAnswer(
    () => getPollData(category),
    ({ questions, data }) => (questions ?? data?.questions)?.[0] ?? null,
    { isWanted, about: category },
  );
  return {
    poll: value ?? undefined,
    pollLoading: state === 'loading',
    pollError: state === 'failed' ? 'Failed to load poll.' : undefined,
  };
}
