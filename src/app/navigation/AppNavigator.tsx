/*
 * Holds the root stack, whose routes are whole flows with navigators of their own. The two splash
 * screens are imported directly and so are ready at once, while the other flows go through
 * `lazyScreen` and fetch their code when they are first shown.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

import type { RootRoutes } from '@/core/navigation/routes';
import SplashScreenNew from '@/scenes/onboarding/SplashScreenNew';

import { lazyScreen } from './lazyScreen';
import Splashscreen from '../start/Splashscreen';

/**
 * Adds the name that `devPage` is registered under to the typed routes.
 */
const Stack = createNativeStackNavigator<RootRoutes & { Unconnected: undefined }>();

/**
 * These wrappers are made once, outside the component. Made during a render, each would be a new
 * component type, and React would unmount the open flow with all its state.
 */
const LanguageNavigator = lazyScreen(() => import('./LanguageNavigator'));
const IntermidiateNavigator = lazyScreen(() => import('./IntermidiateNavigator'));
const IntermidiateChooseOption = lazyScreen(() => import('./IntermidiateChooseOption'));
const AuthNavigator = lazyScreen(() => import('./AuthNavigator'));
const DashboardNavigatorNew = lazyScreen(() => import('./DashboardNavigatorNew'));
const LandingNavigator = lazyScreen(() => import('./LandingNavigator'));
const ProblemListNavigator = lazyScreen(() => import('./ProblemListNavigator'));

export interface RootProps {
  /** A development build's page, which then opens in the place of the start screen. */
  devPage?: ComponentType<object>;
}

/** Each route is a whole flow of the app; the start screen chooses the first. */
export function AppNavigator({ devPage }: RootProps) {
  // No initial route is named, so the order of the children decides: the stack opens at `devPage`
  // when there is one, otherwise at `Splashscreen`.
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      {devPage && <Stack.Screen name="Unconnected" component={devPage} />}
      <Stack.Screen name="Splashscreen" component={Splashscreen} />
      <Stack.Screen name="SplashScreenNew" component={SplashScreenNew} />
      <Stack.Screen name="LanguageNavigator" component={LanguageNavigator} />
      <Stack.Screen name="IntermidiateNavigator" component={IntermidiateNavigator} />
      <Stack.Screen name="IntermidiateChooseOption" component={IntermidiateChooseOption} />
      <Stack.Screen name="AuthNavigator" component={AuthNavigator} />
      <Stack.Screen name="DashboardNavigatorNew" component={DashboardNavigatorNew} />
      <Stack.Screen name="LandingNavigator" component={LandingNavigator} />
      <Stack.Screen name="ProblemListNavigator" component={ProblemListNavigator} />
    </Stack.Navigator>
  );
}
