/*
 * Turns a list of route names into a navigator component, with `screenOf` supplying the screen for
 * each name. Call `flow` at module level, since each call makes a new stack.
 */
import type { ParamListBase } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

import { screenOf, type ScreenName } from './screens';

interface Flow {
  routes: readonly ScreenName[];
  options?: NativeStackNavigationOptions;
  /** Options of single routes. */
  own?: Partial<Record<ScreenName, NativeStackNavigationOptions>>;
  wrap?: (screen: ComponentType<object>) => ComponentType<object>;
}

/** A screen that appears and leaves without a transition. */
export const still: NativeStackNavigationOptions = { animation: 'none', gestureEnabled: true };

/** A stack without headers that opens at its first route. */
export function flow({ routes, options, own, wrap = (screen) => screen }: Flow) {
  const Stack = createNativeStackNavigator<ParamListBase>();
  // Wrapped once per flow and not in `FlowNavigator`, where a new wrapper on each render would
  // remount the screens.
  const screens = routes.map((name) => [name, wrap(screenOf(name))] as const);
  return function FlowNavigator() {
    // `options` is spread last and can override the hidden header; a route's entry in `own`
    // overrides both.
    return (
      <Stack.Navigator initialRouteName={routes[0]} screenOptions={{ headerShown: false, ...options }}>
        {screens.map(([name, component]) => (
          <Stack.Screen key={name} name={name} component={component} options={own?.[name]} />
        ))}
      </Stack.Navigator>
    );
  };
}
