import { useEffect, useEffectEvent } from 'react';

import { EventBus } from '@/core/events';
import { refreshUserInfo } from '@/core/session/session';
import { AppKeys } from '@/domain/appKeys';
import { useLater } from '@/lib/useLater';

/** A screen that loads the user information itself does so this soon after it is shown or hears of a change. */
const othersLoadWithin = 1500;
/** It may have begun just before the header hears that the screen is shown. */
const justBefore = 500;

/** Keeps the user information up to date, and asks for it only where nobody else does. */
export function useFreshUserInfo(isFocused: boolean) {
  const later = useLater();
  const refresh = useEffectEvent((wait: number, earlier = 0) => {
    const since = Date.now() - earlier;
    later(wait, () => refreshUserInfo(since));
  });

  useEffect(() => {
    if (isFocused) refresh(othersLoadWithin, justBefore);
  }, [isFocused]);

  useEffect(() => {
    const stop = [
      EventBus.on(AppKeys.NOTI_COUNT, () => refresh(200)),
      EventBus.on(AppKeys.update_top_nav, () => refresh(othersLoadWithin)),
      EventBus.on(AppKeys.REFRESHDASH, () => refresh(othersLoadWithin)),
    ];
    return () => stop.forEach((release) => release());
  }, []);
}
