import type { DietPlanSection, WithDiary } from '@/domain/records/content';

import type { useCards } from './useCards';

export interface DietTabProps {
  /** The day's plan, whose first meal also says whether the diet is done. */
  plan: ReturnType<typeof useCards<DietPlanSection, WithDiary>>;
  /** Without the diet's home around them, the tabs load at each visit and have plain cards and a "Mark as done". */
  isPlain: boolean;
}
