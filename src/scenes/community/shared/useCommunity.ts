import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import { useAnswer, whenOffline, type Failure } from '@/core/useAnswer';
import type { CommunityUser } from '@/domain/records/content';
import { askCommunity } from '@/features/community/community';
import { useForeground } from '@/lib/useForeground';

/**
 * Her identity in the community and its categories, fresh whenever she comes back. A screen that was opened without an
 * identity signs her in itself.
 */
export function useCommunity(known?: CommunityUser, say: (failure: Failure) => string | false = whenOffline) {
  const [member, setMember] = useState(known?.token ? known : undefined);
  const joined = useAnswer(
    () => askCommunity(member),
    ({ data }) => data,
    { opening: 300, onFocus: 300, say, onValue: (answer) => setMember(answer.member) },
  );
  useForeground(joined.retry, useIsFocused());
  return { member, categories: joined.value?.categories ?? [], joined };
}
