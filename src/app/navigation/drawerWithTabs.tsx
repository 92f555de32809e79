import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import {
  createDrawerNavigator,
  useDrawerStatus,
  type DrawerContentComponentProps,
} from '@react-navigation/drawer';
import type { ParamListBase } from '@react-navigation/native';
import { useState, type ComponentType } from 'react';
import { useWindowDimensions } from 'react-native';

import type { TabRoute } from '@/core/navigation/routes';
import { useOpening } from '@/lib/useOpening';

import { BottomBar } from './BottomBar';
import { lazyScreen } from './lazyScreen';

const SideMenu = lazyScreen(() => import('@/scenes/dashboard/SideMenu'));

/** The closed menu leaves the first seconds to her day. After them it stands ready, for a swipe shows it before it is open. */
function MenuAfterStart(props: DrawerContentComponentProps) {
  const isStarting = useOpening(5000);
  const [wasOpen, setWasOpen] = useState(false);
  if (useDrawerStatus() === 'open' && !wasOpen) setWasOpen(true);
  return isStarting && !wasOpen ? null : <SideMenu {...props} />;
}

/** A side menu, `narrower` than the window, beside five bottom tabs. The first tab registered is shown first. */
export function drawerWithTabs(narrower: number, tabs: Record<TabRoute, ComponentType<object>>) {
  const Tab = createBottomTabNavigator<ParamListBase>();
  const Drawer = createDrawerNavigator<ParamListBase>();

  // Made here: the React Compiler would lift this loop out of the component, and out of reach of `Tab`.
  const screens = Object.entries(tabs).map(([name, component]) => (
    <Tab.Screen key={name} name={name} component={component} />
  ));

  const Tabs = () => (
    <Tab.Navigator
      initialRouteName="Home"
      backBehavior="none"
      screenOptions={{ headerShown: false }}
      tabBar={({ navigation }) => <BottomBar navigation={navigation} />}
    >
      {screens}
    </Tab.Navigator>
  );

  return function DrawerNavigator() {
    const { width } = useWindowDimensions();
    return (
      <Drawer.Navigator
        initialRouteName="Tabs"
        screenOptions={{ headerShown: false, drawerStyle: { width: width - narrower } }}
        drawerContent={(props) => <MenuAfterStart {...props} />}
      >
        <Drawer.Screen name="Tabs" component={Tabs} />
      </Drawer.Navigator>
    );
  };
}
