import { useEffect, useState } from 'react';

import { EventBus } from '@/core/events';
import { useGlobal } from '@/core/globalState';
import { useIsGuest } from '@/core/session/useIsGuest';
import { userContext } from '@/core/session/userContext';
import { AppKeys } from '@/domain/appKeys';
import type { UserContextParams } from '@/domain/records/user';

type Change = Pick<UserContextParams, 'user_lang' | 'user_type'>;

/** Whom a landing page is about: as the page that opened it said, until the phone and the server tell more. */
export function useLandingUser(told: UserContextParams = {}): UserContextParams {
  const info = useGlobal('userInfo');
  const isGuest = useIsGuest();
  const [change, setChange] = useState<{ of: typeof info; to: Change } | null>(null);

  useEffect(() => {
    const take = (to: Change) =>
      setChange((last) => ({ of: info, to: last?.of === info ? { ...last.to, ...to } : to }));
    const stop = [EventBus.on(AppKeys.userlang_schema, take), EventBus.on(AppKeys.usertype_schema, take)];
    return () => stop.forEach((release) => release());
  }, [info]);

  return {
    ...told,
    ...(info && userContext(info, false)),
    isGuestUser: isGuest ?? told.isGuestUser,
    // The next answer of the server knows of it.
    ...(change?.of === info && change.to),
  };
}
