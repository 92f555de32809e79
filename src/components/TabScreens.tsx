import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import type { ReactNode } from 'react';
import { Dimensions } from 'react-native';

import { pillTabs } from './PillTabs';

const Tab = createMaterialTopTabNavigator();

/** Tabs that fill the screen and scroll by themselves, by their labels. All are there from the start. */
export const TabScreens = ({ pages }: { pages: Record<string, ReactNode> }) => (
  <Tab.Navigator initialLayout={{ width: Dimensions.get('window').width }} screenOptions={pillTabs}>
    {Object.entries(pages).map(([name, page]) => (
      <Tab.Screen key={name} name={name}>
        {() => page}
      </Tab.Screen>
    ))}
  </Tab.Navigator>
);
