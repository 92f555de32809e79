/*
 * Leads from a landing page to another page or to the dashboard, and picks the navigation call
 * that fits the target.
 */
import { setIsFromAction } from '@/core/globalState';
import { goToDashboardDrawerActual } from '@/core/navigation/navHelpers';
import { navigate, navigationRef, openOverDashboard } from '@/core/navigation/navigationRef';
import type { UserContextParams } from '@/domain/records/user';

export type LandingPageName = 'LiveWorkshop' | 'ProblemLanding' | 'SmartTools';

/** Opens another page about what we offer, also from the dashboard, whose own stack lacks some of them. */
export function openFromLanding(
  route: LandingPageName | 'DodadorCourse',
  her: UserContextParams,
  screenTitle: string,
) {
  // The keys after the spread win over fields of the same name in the user record.
  const params = {
    ...her,
    screenTitle,
    actual_user_type: her.user_type,
    isFromLandingBox: 'yes',
    isFromWhichScreen: 'landing',
  };
  if (route === 'DodadorCourse') return openOverDashboard(route, params);
  // Each level names the child to open: LandingNavigator, Tabs, Home, then the route itself. The
  // params sit at the innermost level so that they reach the page and not a navigator.
  const home = { screen: 'Home', params: { screen: route, params } } as const;
  return navigate('LandingNavigator', { screen: 'Tabs', params: home });
}

export function explore() {
  goToDashboardDrawerActual(navigationRef);
  setIsFromAction('explore');
}
