import { useEffect, useState } from 'react';

import { readUser } from '@/core/session/user';
import type { OnboardingWeekEntry } from '@/domain/records/user';

import { asWeeks } from './weeks';

/** Her weeks as they were handed over, else those of her stored record. */
export function useWeeks(given: unknown): OnboardingWeekEntry[] {
  const [weeks, setWeeks] = useState(() => asWeeks(given));
  const isMissing = weeks.length === 0;

  useEffect(() => {
    if (!isMissing) return;
    void readUser().then((user) => setWeeks(asWeeks(user?.noboarding_week_info)));
  }, [isMissing]);

  return weeks;
}
