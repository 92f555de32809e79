import { useGlobal } from '@/core/globalState';

import { lazyComponent } from '../navigation/lazyScreen';

const ForcedUpdate = lazyComponent(() => import('@/features/account/UpdateNotice'));

/** Keeps an update that can't be put off before her, wherever she gets to. */
export function UpdateHost() {
  return useGlobal('isUpdateForced') && <ForcedUpdate />;
}
