import { useEffect, useEffectEvent } from 'react';

import { onHardwareBack } from '@/platform/back';

/** Takes the presses of the back button while `isOn`; a handler that answers `false` passes its press on. */
export function useHardwareBack(handler: () => unknown, isOn = true) {
  const pressed = useEffectEvent(handler);
  useEffect(() => (isOn ? onHardwareBack(() => pressed() !== false) : undefined), [isOn]);
}
