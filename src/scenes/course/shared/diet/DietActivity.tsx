/*
 * Loads the diet of a day once, above the tabs, and hands the same result to the activity
 * provider, the diary provider and the render function. Tabs that read the context and tabs that
 * take the plan as a prop therefore share one load.
 */
import type { ReactNode } from 'react';

import { dietAPI, plannerDietAPI } from '@/api';
import type { ModuleLaunchParams } from '@/domain/records/activities';

import type { DietTabProps } from './tabs';
import { useCards } from './useCards';
import { ActivityProvider } from '../activity/ActivityProvider';
import { DiaryProvider } from '../activity/DiaryProvider';

interface Props {
  launch: ModuleLaunchParams;
  children(plan: DietTabProps['plan']): ReactNode;
}

/** The diet of a day, as all its tabs share it. */
export function DietActivity({ launch, children }: Props) {
  // Only the user type 'planner' asks the planner's endpoint; any other value, or none, falls to
  // the general one.
  const plan: DietTabProps['plan'] = useCards(
    launch,
    launch.user_type === 'planner' ? plannerDietAPI : dietAPI,
  );
  return (
    <ActivityProvider launch={launch} content={plan}>
      <DiaryProvider content={plan}>{children(plan)}</DiaryProvider>
    </ActivityProvider>
  );
}
