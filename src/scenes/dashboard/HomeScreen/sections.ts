import type { Navigation } from '@/core/navigation/routes';

import type { HomeUser } from './homeUser';

/** What every section of the home screen is given. */
export interface SectionProps {
  user: HomeUser;
  navigation: Navigation;
}

/** The event with which a link asks the extra care hub to open one of its cards and to scroll the page there. */
export const openCareCard = 'open_care_card';
export interface CareCardRequest {
  route: 'ProblemLanding' | 'SmartTools';
}

/** What the sections about a day of the course are given too. */
export interface DaySectionProps extends SectionProps {
  /** Her own day, or an earlier one that she has picked. */
  shownDay: number;
}
