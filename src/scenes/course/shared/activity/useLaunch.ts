import { useEffect, useEffectEvent, useState } from 'react';

import type { ModuleLaunchParams } from '@/domain/records/activities';
import { readLaunch } from '@/features/activities/openActivity';

/** What an activity with tabs was opened with: `undefined` until it is read, null where there is nothing. */
export function useLaunch(route: { name: string; params?: object }) {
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
