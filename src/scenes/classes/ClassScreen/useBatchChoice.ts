/*
 * Leads a member without a batch of the given kind to the screen where she chooses one, while the
 * calling screen is in front. It returns nothing and works through navigation alone.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { useGlobal } from '@/core/globalState';
import type { DashboardUser } from '@/core/session/useDashboardUser';
import { isUnchosen } from '@/domain/batches';
import type { Kind } from '@/domain/liveClasses';

/** Who has no batch of this kind chooses one; each user information asks her once. */
export function useBatchChoice(kind: Kind, { isGuest }: DashboardUser) {
  const info = useGlobal('userInfo');
  const answers = useGlobal('homeAnswers');
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const asked = useRef(0);
  const batch = kind === 'yoga' ? info?.yoga_batch_schedul : info?.weekly_class_batch_schedul;

  useEffect(() => {
    if (!isFocused || isGuest || asked.current === answers) return;
    // The count is marked before the batch is looked at, so coming back without a choice does not
    // send her there again until `homeAnswers` changes. While that still equals the ref's first
    // value, 0, nothing is asked.
    asked.current = answers;
    if (isUnchosen(batch)) navigation.navigate('ChnageBatch', { from_screen: 'dashboard', isShow: kind });
  }, [isFocused, isGuest, answers, batch, kind, navigation]);
}
