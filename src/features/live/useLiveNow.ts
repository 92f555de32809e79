import { useEffect, useEffectEvent, useState } from 'react';

import { EventBus } from '@/core/events';
import { getGlobal, setIsExpireEvent } from '@/core/globalState';
import { AppKeys } from '@/domain/appKeys';
import { liveNow } from '@/domain/liveNow';
import type { LiveSessionItem } from '@/domain/records/classes';
import { currentConnectivity, isOnline } from '@/platform/connectivity';

/** The tab bar shows that something is live, and once that it no longer is. */
export function tellTabs(isLive: boolean) {
  const last = getGlobal('isExpireEvent');
  if (!isLive && (!last || last.isExpireEvent === 1)) return;
  setIsExpireEvent({ isExpireEvent: isLive ? 0 : 1 });
  EventBus.emit(AppKeys.live_indicator, { event: isLive ? 'live' : 'expired' });
}

/** What is live, looked up in the last user information every quarter of a minute; without a connection it stays. */
export function useLiveNow() {
  const [items, setItems] = useState<LiveSessionItem[]>([]);
  const [dismissed, setDismissed] = useState<string[]>([]);

  const look = useEffectEvent(async () => {
    const info = getGlobal('userInfo');
    if (!info || !isOnline(await currentConnectivity())) return;
    const live = liveNow(info, new Date(), { dismissed });
    // It looks also behind other screens, for the tab bar's sake; only a change is drawn.
    if (JSON.stringify(live) !== JSON.stringify(items)) setItems(live);
    tellTabs(live.length > 0);
  });
  useEffect(() => {
    const first = setTimeout(() => void look(), 500);
    const again = setInterval(() => void look(), 15_000);
    return () => {
      clearTimeout(first);
      clearInterval(again);
    };
  }, []);

  const dismiss = (item: LiveSessionItem) => {
    setItems(items.filter((each) => each !== item));
    if (item.event_key) setDismissed([...dismissed, String(item.event_key)]);
  };
  return { items, dismiss };
}
