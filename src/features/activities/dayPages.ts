import type { ComponentType } from 'react';

import type { Navigation } from '@/core/navigation/routes';

/** The two pages under the home screen's day strip, by route name. */
export type DayPageRoutes = { 'Today’s Activity': undefined; 'Live Classes': undefined };

export interface DayPageProps {
  /** The home screen's own navigation opens the app's other screens. */
  screenProps: { navigation: Navigation };
  /** The page scrolls with the home screen: it tells how high it is whenever it becomes the `currentRoute`. */
  setContainerHeight(height: number): void;
  currentRoute: keyof DayPageRoutes;
}

/** Each page types what it is given: `DayPageProps`. */
export type DayPages = Record<keyof DayPageRoutes, ComponentType<object>>;
