/*
 * Shows the day's activities and live classes as two swipeable tabs inside a page that scrolls as
 * a whole. A tab navigator has no height of its own there, so the pages report theirs through
 * `setContainerHeight`, the bar is measured by `onLayout`, and the outer view takes the sum. The
 * focused route is kept in state and passed to both pages along with the parent's navigation.
 */
import {
  createMaterialTopTabNavigator,
  MaterialTopTabBar,
  type MaterialTopTabNavigationOptions,
} from '@react-navigation/material-top-tabs';
import { useState } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';

import { pillTabs } from '@/components/pages/PillTabs';
import type { DayPageProps, DayPageRoutes, DayPages } from '@/features/activities/dayPages';
import { AppColors, scale, verticalScale } from '@/theme';

interface Props {
  parentNavigation: DayPageProps['screenProps']['navigation'];
  /** Activities of the shown day; null while they are not known. */
  totalCount: number | null;
  pages: DayPages;
}

const Tab = createMaterialTopTabNavigator<DayPageRoutes>();

/** The day's activities and its live classes; as high as the page in front, which scrolls with the home screen. */
export function DashboardTabs({ parentNavigation, totalCount, pages }: Props) {
  // Both heights are starting guesses, 750 in sum, that hold until the first measurements arrive.
  const [contentHeight, setContentHeight] = useState(700);
  const [barHeight, setBarHeight] = useState(50);
  // Must equal the name of the first `Tab.Screen`, as the focus listener later stores route names
  // here.
  const [currentRoute, setCurrentRoute] = useState<keyof DayPageRoutes>('Today’s Activity');

  const given = {
    screenProps: { navigation: parentNavigation },
    // One height serves both pages, so the latest report wins. A report of 0 is ignored and the
    // former height stays; 60 is raised to 100, and 900 is taken as it is.
    setContainerHeight: (height: number) => {
      if (height > 0) setContentHeight(Math.max(height, 100));
    },
    currentRoute,
  };
  // The page keys contain spaces, and JSX needs a capitalised identifier, hence the renaming.
  const { 'Today’s Activity': Activities, 'Live Classes': Classes } = pages;

  return (
    <View style={{ height: contentHeight + barHeight }}>
      <Tab.Navigator
        initialLayout={{ width: Dimensions.get('window').width }}
        screenOptions={options}
        screenListeners={({ route }) => ({ focus: () => setCurrentRoute(route.name) })}
        tabBar={(props) => (
          // Behind another screen a browser gives it none.
          <View onLayout={({ nativeEvent: { layout } }) => layout.height > 0 && setBarHeight(layout.height)}>
            <MaterialTopTabBar {...props} />
          </View>
        )}
      >
        <Tab.Screen
          name="Today’s Activity"
          options={{ tabBarLabel: totalCount === null ? 'Activities' : `Activities(${totalCount})` }}
        >
          {(props) => <Activities {...props} {...given} />}
        </Tab.Screen>
        <Tab.Screen name="Live Classes" options={{ tabBarLabel: 'Live Classes(2)' }}>
          {(props) => <Classes {...props} {...given} />}
        </Tab.Screen>
      </Tab.Navigator>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { marginTop: verticalScale(12), marginBottom: 0, marginHorizontal: scale(35) },
  item: { minHeight: 48 },
  track: { backgroundColor: AppColors.WHITE },
});

/**
 * With `lazy` a tab's page is mounted only when first visited, so the classes report no height
 * before that. The styles here follow those of `pillTabs` in each array and so win over them.
 */
const options: MaterialTopTabNavigationOptions = {
  ...pillTabs,
  lazy: true,
  tabBarStyle: [pillTabs.tabBarStyle, styles.bar],
  tabBarItemStyle: [pillTabs.tabBarItemStyle, styles.item],
  tabBarIndicatorContainerStyle: [pillTabs.tabBarIndicatorContainerStyle, styles.track],
};
