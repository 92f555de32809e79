/*
 * Shows the diet pages as top tabs for two routes, adding no tool bar or footer of its own.
 * useLaunch turns the route into a launch, DietActivity turns that into the plan, and a render
 * function passes the plan to each tab. Small wrappers settle isPlain for their page, so the table
 * of tabs can hold components that need nothing but the plan. The open tab is left to the
 * navigator, since nothing outside it uses the index.
 */
import {
  createMaterialTopTabNavigator,
  type MaterialTopTabNavigationOptions,
} from '@react-navigation/material-top-tabs';
import { Dimensions, Platform, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { AboveKeyboard } from '@/components/pages/AboveKeyboard';
import { Unopened } from '@/components/pages/Unopened';
import type { ScreenProps } from '@/core/navigation/routes';
import { AppFonts, height_layout, normalize } from '@/theme';
import { DietStyle } from '@/theme/sheets/DietStyle';
import { TabPalette } from '@/theme/sheets/TabPalette';

import { useLaunch } from '../shared/activity/useLaunch';
import { DietActivity } from '../shared/diet/DietActivity';
import { DietPlan } from '../shared/diet/DietPlan';
import { Nutrition } from '../shared/diet/Nutrition';
import { Recipes } from '../shared/diet/Recipes';
import type { DietTabProps } from '../shared/diet/tabs';
import { Tips } from '../shared/diet/Tips';

const Tab = createMaterialTopTabNavigator();

type TabProps = Pick<DietTabProps, 'plan'>;

/**
 * isPlain without a value means true; the tabs of DietHome pass false to the same pages.
 */
const DietPlanScreen = ({ plan }: TabProps) => <DietPlan plan={plan} isPlain />;
/**
 * In this stack only the recipes get AboveKeyboard, and fill lets that wrapper take the whole
 * height of the tab.
 */
const RecipeScreen = ({ plan }: TabProps) => (
  <AboveKeyboard style={styles.fill}>
    <Recipes plan={plan} isPlain />
  </AboveKeyboard>
);
const DietTipsScreen = ({ plan }: TabProps) => <Tips plan={plan} isPlain />;
const NutritionScreen = ({ plan }: TabProps) => <Nutrition plan={plan} isPlain />;

/**
 * name is the route name and the React key, so it must be unique; label is only the text on the
 * tab and can change without touching the routes. The tabs appear in the order of this list.
 */
const tabs = [
  { name: 'tabDietPlan', label: 'Diet Plan', Page: DietPlanScreen },
  { name: 'tabRecipe', label: 'Recipe', Page: RecipeScreen },
  { name: 'tabDietTips', label: 'Tips', Page: DietTipsScreen },
  { name: 'tabNutrition', label: 'Nutrition', Page: NutritionScreen },
];

/** The diet as the other dashboard opens it: its tabs alone. The tips are for pregnant users. */
export default function DietTabStack({
  navigation,
  route,
}: ScreenProps<'TabStackDiet' | 'TabStackDietPlanner'>) {
  // null ends at the Unopened page, while undefined leaves the safe area empty, without tabs.
  const launch = useLaunch(route);
  // Only TabStackDietPlanner drops the tips, which leaves three tabs. The filter compares the
  // component itself and not its name, so the table has to hold DietTipsScreen directly: wrapped
  // in another function it would no longer match and would stay.
  const hasTips = route.name !== 'TabStackDietPlanner';

  if (launch === null) return <Unopened onBack={navigation.goBack} />;
  return (
    <SafeAreaView edges={['top', 'left', 'right', 'bottom']} style={DietStyle.container}>
      {launch && (
        <DietActivity launch={launch}>
          {(plan) => (
            <Tab.Navigator
              backBehavior="none"
              initialLayout={{ width: Dimensions.get('window').width }}
              screenOptions={options}
            >
              {tabs
                .filter(({ Page }) => hasTips || Page !== DietTipsScreen)
                .map(({ name, label, Page }) => (
                  <Tab.Screen key={name} name={name} options={{ tabBarLabel: label }}>
                    {() => <Page plan={plan} />}
                  </Tab.Screen>
                ))}
            </Tab.Navigator>
          )}
        </DietActivity>
      )}
    </SafeAreaView>
  );
}

/**
 * pill fills the bar's height and repeats its radius of 15, so the two should change together or
 * the corners no longer match at the ends.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  bar: {
    height: 50,
    marginTop: height_layout(1),
    marginHorizontal: height_layout(2),
    borderWidth: 1,
    borderColor: TabPalette.WHITE,
    borderRadius: 15,
    backgroundColor: TabPalette.LIGHT_GREY,
  },
  item: { paddingHorizontal: 2 },
  pill: { height: '100%', borderRadius: 15, backgroundColor: TabPalette.WHITE },
  label: {
    margin: 0,
    fontFamily: AppFonts.FONT_FAMILY_BOLD,
    fontSize: normalize(Platform.OS === 'ios' ? 9 : 10),
    textTransform: 'none',
  },
});

/**
 * Has to stand below styles, because it reads them while the module loads; the components above
 * may use both, as they run later. lazy puts off building a page until its tab is first seen.
 */
const options: MaterialTopTabNavigationOptions = {
  lazy: true,
  tabBarActiveTintColor: TabPalette.TAB_ACTIVE_TEXT,
  tabBarInactiveTintColor: TabPalette.TAB_INACTIVE_TEXT,
  tabBarPressColor: TabPalette.TRANSPARENT,
  tabBarAllowFontScaling: false,
  tabBarStyle: styles.bar,
  tabBarItemStyle: styles.item,
  tabBarIndicatorStyle: styles.pill,
  tabBarLabelStyle: styles.label,
};
