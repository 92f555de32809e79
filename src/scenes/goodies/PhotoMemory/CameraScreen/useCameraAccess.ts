import { useCameraPermissions } from 'expo-camera';
import { useEffect, useEffectEvent } from 'react';

import { useForeground } from '@/lib/useForeground';
import { quietly } from '@/platform/quietly';

/** Asks for the camera when the screen opens; looks again when she comes back, maybe from the phone's settings. */
export function useCameraAccess(): boolean {
  const [permission, request, look] = useCameraPermissions();
  const ask = useEffectEvent(() => void quietly(request));
  useEffect(() => ask(), []);
  useForeground(() => quietly(look));
  return !!permission?.granted;
}
