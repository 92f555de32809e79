/*
 * Builds the four diet pages as top tabs and tells the parent which one is open. The navigator
 * owns the position: each state event passes its index to onShow, and the parent hands it back as
 * shown, which serves only to round the indicator. Changing shown from outside therefore doesn't
 * move the tabs.
 */
import {
  createMaterialTopTabNavigator,
  type MaterialTopTabNavigationOptions,
} from '@react-navigation/material-top-tabs';
import { Dimensions, StyleSheet } from 'react-native';

import { AboveKeyboard } from '@/components/pages/AboveKeyboard';
import { AppColors, AppFonts, moderateScale, scale } from '@/theme';

import { DietPlan } from '../shared/diet/DietPlan';
import { Nutrition } from '../shared/diet/Nutrition';
import { Recipes } from '../shared/diet/Recipes';
import type { DietTabProps } from '../shared/diet/tabs';
import { Tips } from '../shared/diet/Tips';

const Tab = createMaterialTopTabNavigator();

/**
 * The order of the keys is the order of the tabs, and each key is both route name and visible
 * label. DietHome ties its footer note to index 0, so whatever stands first here gets that note.
 */
const tabs = { 'Diet Plan': DietPlan, Recipe: Recipes, Tips, Nutrition };
const last = Object.keys(tabs).length - 1;

interface Props {
  plan: DietTabProps['plan'];
  shown: number;
  onShow(index: number): void;
}

export function DietTabs({ plan, shown, onShow }: Props) {
  return (
    <Tab.Navigator
      backBehavior="none"
      initialLayout={{ width: Dimensions.get('window').width }}
      screenOptions={{ ...options, tabBarIndicatorStyle: [styles.indicator, ends(shown)] }}
      screenListeners={{ state: ({ data }) => onShow((data as { state: { index: number } }).state.index) }}
    >
      {Object.entries(tabs).map(([name, Page]) => (
        <Tab.Screen key={name} name={name}>
          {() => (
            // Each page gives way by itself: tabs that change their height put Android's keyboard away.
            <AboveKeyboard style={styles.page}>
              <Page plan={plan} isPlain={false} />
            </AboveKeyboard>
          )}
        </Tab.Screen>
      ))}
    </Tab.Navigator>
  );
}

/** The mark follows the strip's round ends. */
function ends(shown: number) {
  // An outer end takes the strip's radius of 16, an inner one 6. With four tabs last is 3: shown 0
  // gives left 16 and right 6, shown 1 gives 6 on both sides, shown 3 gives left 6 and right 16.
  const left = shown === 0 ? 16 : 6;
  const right = shown === last ? 16 : 6;
  return {
    borderTopLeftRadius: left,
    borderBottomLeftRadius: left,
    borderTopRightRadius: right,
    borderBottomRightRadius: right,
  };
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: {
    marginHorizontal: '5%',
    marginTop: scale(12),
    marginBottom: 4,
    borderRadius: 16,
    backgroundColor: AppColors.white_pure,
    elevation: 0,
    boxShadow: 'none',
  },
  item: { minHeight: 44, paddingHorizontal: 2, paddingVertical: 4 },
  indicator: { height: '100%', backgroundColor: AppColors.borderP },
  label: {
    margin: 0,
    fontFamily: AppFonts.FONT_FAMILY_EN_500,
    fontSize: moderateScale(14),
    textTransform: 'none',
  },
});

/**
 * A page is built when its tab first comes into view, and the distance of 0 keeps its neighbours
 * from being built ahead.
 */
const options: MaterialTopTabNavigationOptions = {
  lazy: true,
  lazyPreloadDistance: 0,
  tabBarActiveTintColor: AppColors.white_pure,
  tabBarInactiveTintColor: AppColors.borderP,
  tabBarAllowFontScaling: false,
  tabBarStyle: styles.bar,
  tabBarItemStyle: styles.item,
  tabBarLabelStyle: styles.label,
};
