import { getScheduleOfBatchAPI } from '@/api';
import { itsMessage, useAnswer } from '@/core/useAnswer';
import { classesOfBatch, type Kinds } from '@/domain/batches';
import type { Kind } from '@/domain/liveClasses';
import type { Batch } from '@/domain/records/user';

/** The batches on offer, of one kind or of both. An answer that leaves nothing to choose from is of no use. */
export const useBatches = (isShow: 'all' | Kind = 'all') =>
  useAnswer(
    (token, user) => getScheduleOfBatchAPI(user?.user_key, token),
    ({ data }): Kinds<Batch[]> | undefined => {
      const yoga = isShow === 'weekly' ? [] : (data?.yoga_schedule ?? []);
      const weekly = isShow === 'yoga' ? [] : (data?.weekly_class_schedule ?? []);
      return [...yoga, ...weekly].some((batch) => classesOfBatch(batch).length > 0)
        ? { yoga, weekly }
        : undefined;
    },
    { opening: 300, say: itsMessage },
  );
