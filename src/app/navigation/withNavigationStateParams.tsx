import type { ComponentType } from 'react';

interface NavigatorProps {
  navigation?: { state?: object };
  route?: { params?: object };
}

/** Shows a screen so that it finds its parameters also in the `state` of its navigation object. */
export function withNavigationStateParams(Screen: ComponentType<object>): ComponentType<object> {
  return function WithNavigationStateParams(props: NavigatorProps) {
    const state = { ...props.navigation?.state, params: props.route?.params };
    return <Screen {...props} {...{ navigation: { ...props.navigation, state } }} />;
  };
}
