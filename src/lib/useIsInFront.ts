import { NavigationContext } from '@react-navigation/native';
import { use, useSyncExternalStore } from 'react';

/** Whether the screen around this widget is the one that she sees. What stands on no screen always is. */
export function useIsInFront(): boolean {
  const navigation = use(NavigationContext);
  const subscribe = (changed: () => void) => {
    const listening = [navigation?.addListener('focus', changed), navigation?.addListener('blur', changed)];
    return () => listening.forEach((stop) => stop?.());
  };
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}
