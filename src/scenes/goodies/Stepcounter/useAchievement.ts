import { useEffect, useRef, useState } from 'react';

import { keep, kept } from '@/lib/kept';

const keys = { once: 'isFunctionCalled', again: 'functionCallStatus' };

/** How far she has come: 1 when she has reached her goal, 2 when she did so again within one visit. It stays. */
export function useAchievement() {
  const [achieved, setAchieved] = useState(0);
  const inThisVisit = useRef(0);

  useEffect(() => {
    void Promise.all([kept(keys.once), kept(keys.again)]).then(([once, again]) =>
      setAchieved((now) => Math.max(now, once === 'true' ? 1 + Math.min(Number(again) || 0, 1) : 0)),
    );
  }, []);

  const achieve = () => {
    inThisVisit.current += 1;
    const reached = Math.min(inThisVisit.current, 2);
    setAchieved((before) => Math.max(before, reached));
    void keep(keys.once, 'true');
    if (reached === 2) void keep(keys.again, '1');
  };

  return { achieved, achieve };
}
