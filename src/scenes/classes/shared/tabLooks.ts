/*
 * Offers two sets of options for material top tabs, to be given to a navigator as they are or
 * spread into a screen's own. A spread replaces nested styles whole: a screen that sets its own
 * tabBarStyle must repeat the margins and radius it wants to keep. whiteTabs leaves the label
 * tints and the indicator's style unset, whereas greyTabs fixes both.
 */
import type { MaterialTopTabNavigationOptions } from '@react-navigation/material-top-tabs';

import { AppColors, AppFonts, height_layout, normalize, scale } from '@/theme';
import { TabPalette } from '@/theme/sheets/TabPalette';

/** A narrow white bar on which the tab in front is a dark pill. */
export const whiteTabs: MaterialTopTabNavigationOptions = {
  tabBarPressColor: TabPalette.TRANSPARENT,
  tabBarStyle: {
    marginHorizontal: 60,
    marginVertical: 16,
    borderRadius: 16,
    backgroundColor: AppColors.white_pure,
    elevation: 0,
    boxShadow: 'none',
  },
  tabBarIndicatorContainerStyle: { borderRadius: 16 },
  tabBarLabelStyle: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: scale(12), textTransform: 'none' },
};

/**
 * One radius for bar, container and indicator of greyTabs; at full height, an indicator with
 * another radius would show grey or stick out at the corners.
 */
const round = { borderRadius: 15 };

/** A grey bar on which the tab in front is a white pill. */
export const greyTabs: MaterialTopTabNavigationOptions = {
  tabBarActiveTintColor: TabPalette.TAB_ACTIVE_TEXT,
  tabBarInactiveTintColor: TabPalette.TAB_INACTIVE_TEXT,
  tabBarPressColor: TabPalette.TRANSPARENT,
  tabBarStyle: {
    ...round,
    marginHorizontal: height_layout(2),
    marginVertical: height_layout(1),
    borderWidth: 1,
    borderColor: TabPalette.WHITE,
    backgroundColor: TabPalette.LIGHT_GREY,
    elevation: 0,
    boxShadow: 'none',
  },
  tabBarItemStyle: { minHeight: 48, padding: 0 },
  tabBarIndicatorContainerStyle: round,
  tabBarIndicatorStyle: { ...round, height: '100%', backgroundColor: TabPalette.WHITE },
  tabBarLabelStyle: { fontFamily: AppFonts.FONT_FAMILY_BOLD, fontSize: normalize(11), textTransform: 'none' },
};
