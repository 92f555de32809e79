import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';

/** The one navigation container's reference, for code that is not a screen. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

/** Opens a route if the app can navigate already; before that it does nothing. */
export function navigate(name: string, params?: object) {
  if (navigationRef.isReady()) navigationRef.navigate(name, params);
}

/** Opens a screen over the dashboard, also from the flows that stand beside it. */
export const openOverDashboard = (screen: string, params: object) =>
  navigate('DashboardNavigatorNew', { screen, params });
