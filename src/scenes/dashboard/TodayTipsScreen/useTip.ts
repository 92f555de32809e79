import { useEffect, useEffectEvent, useState } from 'react';

import { paidTipsDetailsAPI } from '@/api';
import { readUser } from '@/core/session/user';
import { whenOnline } from '@/core/whenOnline';
import type { TipItem } from '@/domain/records/content';
import type { Num } from '@/domain/records/envelope';
import { listOf } from '@/domain/records/listOf';

/** The screen has slid in by then. */
const startsAfter = 500;

/** The tip that the server has chosen for her day: undefined while it loads, null when there is none to be had. */
export function useTip(userKey: Num | undefined, day: Num) {
  const [tip, setTip] = useState<TipItem | null>();

  const load = useEffectEvent(async () => {
    const answer = await whenOnline(async () =>
      paidTipsDetailsAPI(userKey, day, (await readUser())?.token ?? ''),
    );
    setTip((answer?.status === 200 && listOf(answer.data)[0]) || null);
  });
  useEffect(() => {
    const timer = setTimeout(() => void load(), startsAfter);
    return () => clearTimeout(timer);
  }, []);

  return tip;
}
