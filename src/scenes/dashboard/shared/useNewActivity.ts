import { SharedKeys } from '@/domain/appKeys';
import type { Num } from '@/domain/records/envelope';

import { useKept } from './useKept';

/** Whether she has yet to open an activity of her day. */
export const useNewActivity = (ownDay: Num | undefined) =>
  useKept(`${SharedKeys.newactivity}${ownDay}`) === '';
