import { useNavigation } from '@react-navigation/native';

import { askSignIn } from '@/core/session/guest';

/** What "Change Batch" does: it leads to the yoga batches, a guest to signing in. */
export function useBatchChange(isGuest: boolean) {
  const navigation = useNavigation();
  return () =>
    isGuest
      ? void askSignIn()
      : navigation.navigate('ChnageBatch', { from_screen: 'dashboard', isShow: 'yoga' });
}
