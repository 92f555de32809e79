import { useEffect } from 'react';

import { AppKeys } from '@/domain/appKeys';
import { keep } from '@/lib/kept';

/** Whoever is asked for her status or LMP after the sign-in sees the plan and the start chooser afterwards. */
export function useOnboardingAnew() {
  useEffect(() => {
    for (const key of [AppKeys.intermidiate_new, AppKeys.onboardingchoose_option]) {
      void keep(key, '');
    }
  }, []);
}
