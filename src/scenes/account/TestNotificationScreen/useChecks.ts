import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { useForeground } from '@/lib/useForeground';
import { currentConnectivity, isOnline, onConnectivity } from '@/platform/connectivity';
import { hasPermission, isBatteryOptimized } from '@/platform/notifications';

/** What the phone must allow for notifications to come through; looked at again whenever she comes back to the page. */
export function useChecks() {
  const isFocused = useIsFocused();
  const [isNetworkEnable, setNetworkEnable] = useState(false);
  const [isPushNotificationEnable, setPushNotificationEnable] = useState(false);
  /** Unknown until the phone has answered. */
  const [isBatteryEnable, setBatteryEnable] = useState<boolean | null>(null);

  useEffect(() => {
    void currentConnectivity().then((now) => setNetworkEnable(isOnline(now)));
    return onConnectivity((now) => setNetworkEnable(isOnline(now)));
  }, []);

  const check = () => {
    void isBatteryOptimized().then(setBatteryEnable);
    void hasPermission().then(setPushNotificationEnable);
  };
  const focused = useEffectEvent(check);
  useEffect(() => {
    if (isFocused) focused();
  }, [isFocused]);
  useForeground(check, isFocused);

  return { isNetworkEnable, isPushNotificationEnable, isBatteryEnable, setPushNotificationEnable };
}
