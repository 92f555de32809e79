import type { Navigation } from '@/core/navigation/routes';

import type { HomeUser } from './homeUser';

/** What every section of a home screen is given. */
export interface SectionProps {
  user: HomeUser;
  navigation: Navigation;
}

/** What the sections about a day of the course are given too. */
export interface DaySectionProps extends SectionProps {
  /** Her own day, or an earlier one that she has picked. */
  shownDay: number;
}
