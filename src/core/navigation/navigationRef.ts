import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';

import type { DashboardRoute, Routes, Told } from './routes';

/** The one navigation container's reference, for code that is not a screen. */
export const navigationRef = createNavigationContainerRef<Routes>();

function open(name: keyof Routes, params?: object) {
  if (navigationRef.isReady()) navigationRef.dispatch(CommonActions.navigate(name, params));
}

/** Opens a route if the app can navigate already; before that it does nothing. */
export const navigate = <Name extends keyof Routes>(name: Name, ...[params]: Told<Name>) =>
  open(name, params);

/** Opens a screen over the dashboard, also from the flows that stand beside it. */
export const openOverDashboard = <Name extends DashboardRoute>(screen: Name, ...[params]: Told<Name>) =>
  open('DashboardNavigatorNew', { screen, params });

type State = NavigationState | PartialState<NavigationState>;
interface Route {
  name: string;
  key?: string;
  params?: object;
}

/** What she sees: the route in front of the root stack, the one in front within it, and so on to the innermost tab. */
export function routesInFront(state: State | undefined = navigationRef.getRootState()): Route[] {
  const route = state?.routes[state.index ?? 0];
  if (!route) return [];
  return [route, ...(route.state ? routesInFront(route.state) : [])];
}
