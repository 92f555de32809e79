import { useGlobal } from '@/core/globalState';
import { SharedKeys } from '@/domain/appKeys';
import type { Num } from '@/domain/records/envelope';

import { useKept } from './useKept';

/** Whether she has yet to open an activity of her day. */
export const useNewActivity = (ownDay: Num | undefined) =>
  // Her habit's dialog opens over the page.
  useKept(`${SharedKeys.newactivity}${ownDay}`, useGlobal('habitRequest')) === '';
