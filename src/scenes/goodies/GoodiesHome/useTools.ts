/*
 * Joins three sources into the tool cards: the user info, the counters read again on focus, and
 * the token. The cards are computed anew on each render, so fresh counters show without a new user
 * answer.
 */
import { useState } from 'react';

import { loadUserInfo } from '@/core/session/session';
import { useAnswer, whenOffline } from '@/core/useAnswer';
import { readCounters, toolCards, type Counters } from '@/features/tools/toolCards';
import { hasCard } from '@/features/tools/tools';
import { useReloadOnFocus } from '@/lib/useReloadOnFocus';
import { osName } from '@/platform/device';

import { useToken } from '../shared/useToken';

/** The tool cards; a return from a tool shows its new figures, as a rule without asking the server. */
export function useTools() {
  const token = useToken();
  const [counters, setCounters] = useState<Counters>({ steps: '', glassCompleted: '', targetWater: '' });
  // False until a first value arrives, so loads before that pass memory 'no' and later ones 'yes'.
  const [isKnown, setKnown] = useState(false);
  useReloadOnFocus(() => void readCounters().then(setCounters));

  const user = useAnswer(
    async () => {
      const answer = await loadUserInfo({ memory: isKnown ? 'yes' : 'no', endsOn: [302] });
      // A plain string carries no user data, so it becomes an answer with an empty message.
      return typeof answer === 'string' ? { message: '' } : answer;
    },
    ({ data }) => data,
    { opening: 300, onFocus: 300, onValue: () => setKnown(true), say: whenOffline },
  );

  const info = user.value;
  return {
    user,
    tools: info
      ? toolCards(info, counters, token).filter(({ id }) => hasCard(id, info.user_type, osName))
      : [],
  };
}
