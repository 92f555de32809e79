import { useState } from 'react';

import { getScheduleOfBatchAPI } from '@/api';
import { useAccountCall } from '@/core/session/session';
import type { Kinds } from '@/domain/batches';
import type { Kind } from '@/domain/liveClasses';
import { listOf } from '@/domain/records/listOf';
import type { Batch } from '@/domain/records/user';
import { useReloadOnFocus } from '@/lib/useReloadOnFocus';

/** The batches on offer, of one kind or of both. */
export function useBatches(isShow: 'all' | Kind = 'all') {
  const [batches, setBatches] = useState<Kinds<Batch[]>>({ yoga: [], weekly: [] });
  const { busy, run } = useAccountCall();

  const load = async () => {
    const answer = await run(({ user_key, token }) => getScheduleOfBatchAPI(user_key, token));
    if (!answer) return;
    const { yoga_schedule, weekly_class_schedule } = answer.data ?? {};
    setBatches({
      yoga: isShow === 'weekly' ? [] : listOf(yoga_schedule),
      weekly: isShow === 'yoga' ? [] : listOf(weekly_class_schedule),
    });
  };
  useReloadOnFocus(() => void load());

  return { batches, isLoading: busy, load };
}
