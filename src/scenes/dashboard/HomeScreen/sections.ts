import type { HomeUser } from './homeUser';

/** Opens a screen of the dashboard by its name. */
export interface HomeNavigation {
  navigate(route: string, params?: object): void;
  dispatch: import('@/app/routes').AnyNavigation['dispatch'];
  addListener(event: 'focus' | 'blur', listener: () => void): () => void;
}

/** What every section of the home screen is given. */
export interface SectionProps {
  user: HomeUser;
  navigation: HomeNavigation;
}
