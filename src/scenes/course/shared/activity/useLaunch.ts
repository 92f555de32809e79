import { useEffect, useEffectEvent, useState } from 'react';

import type { ModuleLaunchParams } from '@/domain/records/activities';
import { readLaunch, type TabbedRoute } from '@/features/activities/openActivity';

/** What an activity with tabs was opened with: `undefined` until it is read, null where there is nothing. */
export function useLaunch(route: TabbedRoute) {
  const [launch, setLaunch] = useState<ModuleLaunchParams | null>();
  const read = useEffectEvent(() => readLaunch(route));
  useEffect(() => {
    let wanted = true;
    void read().then((record) => wanted && setLaunch(record));
    return () => {
      wanted = false;
    };
  }, []);
  return launch;
}
