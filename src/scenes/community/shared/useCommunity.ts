import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { AppState } from 'react-native';

import { fireSnackbar } from '@/components/overlays/snackbar';
import { usePress } from '@/core/usePress';
import type { CommunityUser } from '@/domain/records/content';
import { joinCommunity, type Joined } from '@/features/community/community';
import { useReloadOnFocus } from '@/lib/useReloadOnFocus';
import { useReturnOnline } from '@/lib/useReturnOnline';

/**
 * Her identity in the community and its categories, fresh whenever she comes back. A screen that was opened without an
 * identity signs her in itself.
 */
export function useCommunity(known?: CommunityUser) {
  const navigation = useNavigation();
  const [joined, setJoined] = useState<Joined | null>(null);
  const { busy, press } = usePress();
  const member = joined?.member ?? (known?.token ? known : undefined);

  const load = () =>
    void press(async () => {
      const result = await joinCommunity(member);
      if (typeof result === 'string') fireSnackbar(result);
      else setJoined(result);
    });

  useReloadOnFocus(load);
  useReturnOnline(!joined, load);
  const inFront = useEffectEvent(() => {
    if (navigation.isFocused()) load();
  });
  useEffect(() => {
    const watch = AppState.addEventListener('change', (state) => state === 'active' && inFront());
    return () => watch.remove();
  }, []);

  return { member, categories: joined?.categories ?? [], isLoading: busy && !joined };
}
