import { useEffect, useState } from 'react';

import { userInfoAPIOnboard } from '@/api';
import { readUser } from '@/core/session/user';
import { listOf } from '@/domain/records/listOf';
import type { UserInfo } from '@/domain/records/user';
import { currentConnectivity, isOnline } from '@/platform/connectivity';

async function load(): Promise<UserInfo | null> {
  const user = isOnline(await currentConnectivity()) ? await readUser() : null;
  const answer = user && (await userInfoAPIOnboard(user.token, '', '', 'no', ''));
  return (answer?.status === 200 && answer.data) || null;
}

/** Her user information, asked for once when the screen opens. Offline, or without a good answer, there is none. */
export function useOnboardInfo() {
  const [loaded, setLoaded] = useState<{ info: UserInfo | null }>();

  useEffect(() => {
    let wanted = true;
    load()
      .catch(() => null)
      .then((info) => wanted && setLoaded({ info }));
    return () => {
      wanted = false;
    };
  }, []);

  return { isLoading: !loaded, info: loaded?.info ?? null };
}

/** Whether she has a seat in a workshop: then the start chooser has nothing to offer her. */
export const isWorkshopBooked = (info: UserInfo | null): boolean =>
  listOf(info?.eventDetail).some((event) => event.is_notify === 1);
