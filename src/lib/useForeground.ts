import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

/** Runs whenever the app is back in the foreground. */
export function useForeground(work: () => unknown, isOn = true) {
  const returned = useEffectEvent(work);
  useEffect(() => {
    if (!isOn) return;
    const subscription = AppState.addEventListener('change', (now) => now === 'active' && returned());
    return () => subscription.remove();
  }, [isOn]);
}
