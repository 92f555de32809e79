import { BackHandler } from 'react-native';

/** Asks the newest listener first, until one says that it took the press. */
export function onHardwareBack(listener: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}

/** For a press that no listener takes; on the phone the navigation hears it by itself. */
export const onDefaultBack =
  (_listener: () => boolean): (() => void) =>
  () =>
    undefined;
