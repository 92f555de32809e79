import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { sessionCategoryAPI } from '@/api';
import { EventBus } from '@/core/events';
import { readUser } from '@/core/session/user';
import { whenOnline } from '@/core/whenOnline';
import { AppKeys } from '@/domain/appKeys';
import type { SessionCategory } from '@/domain/records/content';
import { listOf } from '@/domain/records/listOf';
import { useLater } from '@/lib/useLater';
import { useReloadOnFocus } from '@/lib/useReloadOnFocus';

/** The categories of recorded sessions, anew at each visit and in a new language; a failed load leaves them. */
export function useSessionCategories() {
  const [items, setItems] = useState<SessionCategory[]>([]);
  const [isLoading, setLoading] = useState(true);
  const newest = useRef(0);
  const later = useLater();

  const load = async () => {
    const own = ++newest.current;
    const user = await readUser();
    const answer = await whenOnline(() => sessionCategoryAPI(user?.token ?? '').catch(() => null));
    if (own !== newest.current) return;
    if (answer?.status === 200) setItems(listOf(answer.data));
    setLoading(false);
  };
  useReloadOnFocus(() => void load());

  const inNewLanguage = useEffectEvent(() => {
    setLoading(true);
    // The server has to know the new language first.
    later(800, load);
  });
  useEffect(() => EventBus.on(AppKeys.userlang_schema, () => inNewLanguage()), []);

  return { items, isLoading };
}
