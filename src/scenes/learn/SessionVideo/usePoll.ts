import { useEffect, useState } from 'react';

import { getPollData } from '@/api';
import type { PollFollowUp, PollQuestion } from '@/domain/records/workshopStream';

/** The question that an answer leads to, if it has anything to choose from. */
export const followUpOf = (poll: PollQuestion | undefined, answer?: string): PollFollowUp | undefined =>
  (poll?.followUps ?? poll?.followups)?.find(
    ({ condition, options }) => condition === answer && !!options?.length,
  );

/** The poll of a workshop, asked for as soon as it may be needed. */
export function usePoll(isWanted: boolean, category: string) {
  const [state, setState] = useState<{ pollLoading: boolean; pollError?: string; poll?: PollQuestion }>({
    pollLoading: true,
  });
  useEffect(() => {
    if (!isWanted) return;
    void getPollData(category).then((answer) => {
      if (!answer.status) return setState({ pollLoading: false, pollError: 'Failed to load poll.' });
      const questions = answer.questions ?? answer.data?.questions;
      setState({ pollLoading: false, poll: Array.isArray(questions) ? questions[0] : undefined });
    });
  }, [isWanted, category]);
  return state;
}
