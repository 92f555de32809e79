/*
 * Supplies ready options for a material top tab navigator, with colours from TabPalette and sizes
 * scaled by the theme. The look rests on layers: a grey bar, and over its full height a white
 * indicator behind the label in front.
 */
import type { MaterialTopTabNavigationOptions } from '@react-navigation/material-top-tabs';

import { AppFonts, height_layout, normalize } from '@/theme';
import { TabPalette } from '@/theme/sheets/TabPalette';

/**
 * Shared by the bar, the indicator's container and the indicator, so the pill's corners follow the
 * bar's at either end.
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
