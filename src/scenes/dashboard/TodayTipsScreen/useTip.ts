import { paidTipsDetailsAPI } from '@/api';
import { useAnswer } from '@/core/useAnswer';
import type { Num } from '@/domain/records/envelope';

const kinds = ['text', 'image', 'video'];

/** The tip that the server has chosen for her day; one of a kind that we can't show is as good as none. */
export const useTip = (userKey: Num | undefined, day: Num) =>
  useAnswer(
    (token) => paidTipsDetailsAPI(userKey, day, token),
    ({ data }) => {
      const tip = data?.[0];
      return kinds.includes(tip?.data_types ?? '') ? tip : undefined;
    },
    { opening: 500, say: ({ why, message }) => why === 'offline' && message },
  );
