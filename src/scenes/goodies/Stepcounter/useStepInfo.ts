import { useEffect, useState } from 'react';

import { step_counter_info_api } from '@/api/steps';
import type { StepCounterInfo } from '@/domain/walk';

/** What the server knows of her walks. Without an answer the last one stays. */
export function useStepInfo(token: string) {
  const [info, setInfo] = useState<StepCounterInfo>({ weekData: [] });
  const [walksSaved, setWalksSaved] = useState(0);
  useEffect(() => {
    if (!token) return;
    let wanted = true;
    void step_counter_info_api(token).then(({ status, data }) => {
      if (wanted && status === 200) setInfo(data ?? {});
    });
    return () => {
      wanted = false;
    };
  }, [token, walksSaved]);
  return { info, reload: () => setWalksSaved((count) => count + 1) };
}
