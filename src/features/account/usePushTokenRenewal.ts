/*
 * Listens for push tokens while the using component is mounted, and passes each on to the server
 * and to local storage.
 */
import { useEffect } from 'react';

import { userInfoAPI } from '@/api';
import { readUser } from '@/core/session/user';
import { SharedKeys } from '@/domain/appKeys';
import { keep } from '@/lib/kept';
import { currentConnectivity, isOnline } from '@/platform/connectivity';
import { onPushToken } from '@/platform/push';

async function renew(pushToken: string) {
  // Offline, the user isn't even read, and the token is merely kept on the phone.
  const user = isOnline(await currentConnectivity()) ? await readUser() : null;
  // Not awaited, so keeping the token doesn't wait for the server.
  if (user) void userInfoAPI(user.token, '', '', 'no', pushToken);
  await keep(SharedKeys.fcmToken, pushToken);
}

/** Tells the server when the push service gives this phone a new address. */
export const usePushTokenRenewal = () => useEffect(() => onPushToken((token) => void renew(token)), []);
