import {
  createMaterialTopTabNavigator,
  type MaterialTopTabNavigationOptions,
} from '@react-navigation/material-top-tabs';
import { useState, type ReactNode } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';

import { AppColors, AppFonts, height_layout, scale, verticalScale } from '@/theme';

const Tab = createMaterialTopTabNavigator();

interface Props {
  /** What each tab shows, by its name. All are there from the start; `useFocusEffect` tells which is in front. */
  pages: Record<string, ReactNode>;
  /** The tab that has come to the front. */
  onPage?: (name: string) => void;
  /** Off where the pages themselves are swiped. */
  canSwipe?: boolean;
}

/** Tabs on a pill-shaped bar, as high as the page in front, so that they scroll with what stands around them. */
export function PillTabs({ pages, onPage, canSwipe = true }: Props) {
  const names = Object.keys(pages);
  const [front, setFront] = useState(names[0]!);
  const [heights, setHeights] = useState<Record<string, number>>({});
  const height = Math.max(heights[front] ?? 0, height_layout(40));

  return (
    <View style={{ height: height + barHeight }}>
      <Tab.Navigator
        backBehavior="none"
        initialLayout={{ width: Dimensions.get('window').width }}
        screenOptions={{ ...pillTabs, swipeEnabled: canSwipe }}
        screenListeners={({ route: { name } }) => ({
          focus: () => {
            setFront(name);
            onPage?.(name);
          },
        })}
      >
        {names.map((name) => (
          <Tab.Screen key={name} name={name}>
            {() => (
              <View
                onLayout={({ nativeEvent: { layout } }) =>
                  setHeights((known) => ({ ...known, [name]: layout.height }))
                }
              >
                {pages[name]}
              </View>
            )}
          </Tab.Screen>
        ))}
      </Tab.Navigator>
    </View>
  );
}

const tabHeight = 44;
const top = verticalScale(8);
const bottom = verticalScale(10);
const barHeight = top + tabHeight + bottom;
const round = { borderRadius: scale(16) };

const styles = StyleSheet.create({
  bar: {
    ...round,
    marginTop: top,
    marginBottom: bottom,
    marginHorizontal: scale(20),
    backgroundColor: 'transparent',
    elevation: 0,
    boxShadow: 'none',
  },
  item: { ...round, minHeight: tabHeight, padding: 0, overflow: 'hidden' },
  track: { ...round, backgroundColor: AppColors.NEW_WHITE },
  pill: { ...round, height: '100%', backgroundColor: AppColors.borderP },
  label: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: scale(13), textTransform: 'none' },
  page: { backgroundColor: 'transparent' },
});

/** The look of tabs on a pill-shaped bar. */
export const pillTabs: MaterialTopTabNavigationOptions = {
  tabBarActiveTintColor: AppColors.white_pure,
  tabBarInactiveTintColor: AppColors.borderP,
  tabBarAllowFontScaling: false,
  tabBarStyle: styles.bar,
  tabBarItemStyle: styles.item,
  tabBarIndicatorContainerStyle: styles.track,
  tabBarIndicatorStyle: styles.pill,
  tabBarLabelStyle: styles.label,
  sceneStyle: styles.page,
};
