import { getScheduleOfBatchAPI } from '@/api';
import { itsMessage, useAnswer } from '@/core/useAnswer';
import { isOnOffer, type Kinds } from '@/domain/batches';
import type { Kind } from '@/domain/liveClasses';
import type { Batch } from '@/domain/records/user';

/** The batches of one kind or of both, while there is any to choose from. */
export const useBatches = (isShow: 'all' | Kind = 'all') =>
  useAnswer(
    (token, user) => getScheduleOfBatchAPI(user?.user_key, token),
    (answer): Kinds<Batch[]> | null | undefined => {
      // The server may send an empty one, which is read as none.
      if (!('data' in answer)) return undefined;
      const { yoga_schedule = [], weekly_class_schedule = [] } = answer.data ?? {};
      const yoga = isShow === 'weekly' ? [] : yoga_schedule;
      const weekly = isShow === 'yoga' ? [] : weekly_class_schedule;
      return [...yoga, ...weekly].some(isOnOffer) ? { yoga, weekly } : null;
    },
    { opening: 300, say: itsMessage },
  );
