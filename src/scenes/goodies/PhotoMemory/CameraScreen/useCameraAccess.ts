import { useCameraPermissions } from 'expo-camera';
import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

/** Asks for the camera when the screen opens; looks again when she comes back, maybe from the phone's settings. */
export function useCameraAccess(): boolean {
  const [permission, request, look] = useCameraPermissions();
  const ask = useEffectEvent(() => void request().catch(() => undefined));
  const lookAgain = useEffectEvent(() => void look().catch(() => undefined));
  useEffect(() => {
    ask();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') lookAgain();
    });
    return () => subscription.remove();
  }, []);
  return !!permission?.granted;
}
