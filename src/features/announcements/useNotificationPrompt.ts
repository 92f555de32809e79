import { useEffect, useState } from 'react';

import { fireSnackbar } from '@/components/overlays/snackbar';
import { useForeground } from '@/lib/useForeground';
import { hasPermission, openNotificationSettings, requestPermission } from '@/platform/notifications';

/** Once she has turned notifications on, the slide says so for a moment before it goes. */
const thanksFor = 5000;

/** Whether the app may remind her; looked at again whenever she comes back to the app. */
export function useNotificationPrompt(refused: string) {
  const [state, setState] = useState<'unknown' | 'off' | 'justOn' | 'on'>('unknown');
  const [busy, setBusy] = useState(false);

  const check = () =>
    void hasPermission().then((allowed) =>
      setState((last) => (!allowed ? 'off' : last === 'justOn' ? last : 'on')),
    );
  useEffect(check, []);
  useForeground(check);

  useEffect(() => {
    if (state !== 'justOn') return;
    const timer = setTimeout(() => setState('on'), thanksFor);
    return () => clearTimeout(timer);
  }, [state]);

  const turnOn = async () => {
    setBusy(true);
    const allowed = (await requestPermission()) || (await hasPermission());
    setBusy(false);
    if (allowed) return setState('justOn');
    // Who has refused once is not asked again: only the phone's settings help then.
    if (!(await openNotificationSettings())) fireSnackbar(refused);
  };

  const isKnown = state !== 'unknown';
  return { isKnown, isShown: state === 'off' || state === 'justOn', isOn: state === 'justOn', busy, turnOn };
}
