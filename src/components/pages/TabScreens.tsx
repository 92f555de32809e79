import {
  createMaterialTopTabNavigator,
  type MaterialTopTabNavigationOptions,
} from '@react-navigation/material-top-tabs';
import type { ReactNode } from 'react';
import { Dimensions } from 'react-native';

import { pillTabs } from './PillTabs';

const Tab = createMaterialTopTabNavigator();

interface Props {
  pages: Record<string, ReactNode>;
  /** Off where the pages themselves are swiped. */
  canSwipe?: boolean;
  /** Back on another tab selects the first one; left out, it leaves the screen. */
  backLeadsToFirst?: boolean;
  /** Where the bar differs from the usual one. */
  look?: MaterialTopTabNavigationOptions;
}

/** Tabs that fill the screen and scroll by themselves, by their labels. All are there from the start. */
export const TabScreens = ({ pages, canSwipe = true, backLeadsToFirst, look }: Props) => (
  <Tab.Navigator
    backBehavior={backLeadsToFirst ? 'firstRoute' : 'none'}
    initialLayout={{ width: Dimensions.get('window').width }}
    screenOptions={{ ...pillTabs, ...look, swipeEnabled: canSwipe }}
  >
    {Object.entries(pages).map(([name, page]) => (
      <Tab.Screen key={name} name={name}>
        {() => page}
      </Tab.Screen>
    ))}
  </Tab.Navigator>
);
