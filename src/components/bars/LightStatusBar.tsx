import { NavigationContext } from '@react-navigation/native';
import { use, useSyncExternalStore } from 'react';
import { StatusBar } from 'react-native';

/** For a dark page: the clock and the icons above it are light while it is in front. */
export function LightStatusBar() {
  // A dialog may stand outside every screen.
  const navigation = use(NavigationContext);
  const onChange = (changed: () => void) => {
    const stop = [navigation?.addListener('focus', changed), navigation?.addListener('blur', changed)];
    return () => stop.forEach((release) => release?.());
  };
  const isInFront = useSyncExternalStore(onChange, () => navigation?.isFocused() ?? true);
  return isInFront ? <StatusBar barStyle="light-content" /> : null;
}
