/*
 * Builds header bars from a few shared constants, which many entries reuse under different names.
 * Changing one constant therefore alters several headers at once; to change a single header, give
 * its entry an object of its own. Platform and width are read while the module loads, so the
 * values stay fixed afterwards.
 */
import { Platform, StyleSheet } from 'react-native';

import { AppColors, facesOf, normalize, scaleFont, width_layout } from '@/theme';

import { centred, row, rowCentred, square, text } from './fragments';

const { regular, bold } = facesOf('english');

/**
 * The outer bar leaves a gap of 2 below itself on iOS and none elsewhere.
 */
const bar = {
  backgroundColor: AppColors.white_pure,
  marginBottom: Platform.select({ ios: 2, default: 0 }),
};
const barRow = { ...row, width: width_layout(100), paddingVertical: 15 };
/**
 * Next to the drawer cell and the right-hand cell, which have flex 1 each, the title gets 2.5 of
 * 4.5 parts, about 56% of the row.
 */
const titleCell = { flex: 2.5, ...centred };
/**
 * Takes the unscaled size and scales it itself, so callers pass 16 and not scaleFont(16). The
 * const assertion keeps 'center' a literal type, which the style typings require.
 */
const title = (font: string, size: number, color: string) =>
  ({
    ...text(font, scaleFont(size), color),
    letterSpacing: 1,
    textAlign: 'center',
    textAlignVertical: 'center',
  }) as const;

const statusBar = { width: width_layout(100), backgroundColor: AppColors.white_pure };
/**
 * Spreads the white version first so that the dark colour, coming later, replaces it.
 */
const darkStatusBar = { ...statusBar, backgroundColor: AppColors.DARL_GRAY };

/** White header bars: a row with the left icon, the title and the icons on the right. */
export const StyleToolbar = StyleSheet.create({
  containerView: bar,
  containerReport: bar,
  innerContainerStyle: barRow,
  drawerIconViewStyle: { flex: 1 },
  titleViewStyle: titleCell,
  searchSettingViewStyle: { flex: 1, ...rowCentred },

  imageStyleMainSub: { ...square(30), marginLeft: width_layout(3) },
  imageStyleMainSubBook: square(30),
  imageStyleMainShare: { ...square(30), tintColor: AppColors.WHITE },
  imageStyleMainTuto: { ...square(30), tintColor: AppColors.THEME_PINK },

  titleTextStyle: title(bold, 16, AppColors.DARL_GRAY),
  titleTextStyleHomeSub: { ...title(regular, 14, AppColors.BLACK), marginTop: 3 },

  changeBatchBtn: {
    ...centred,
    paddingHorizontal: 7,
    paddingVertical: 10,
    borderRadius: 10,
    marginRight: 15,
    backgroundColor: AppColors.THEME_PINK,
  },
  changeBatchText: text(bold, normalize(9), AppColors.WHITE),

  // further parts of the same bars
  imageStyleMain: square(30),
  titleViewStyleHome: titleCell,
  titleTextStyleHome: title(bold, 16, AppColors.THEME_PINK),
  titleTextOnlineStyle: title(regular, 12, AppColors.GREEN),
  titleTextStyleAudioRecording: title(bold, 14, AppColors.DARL_GRAY),
  statusBarViewStyle: statusBar,
  statusBarViewStyleProfile: statusBar,
  statusBarViewStyleDark: darkStatusBar,
  statusBarViewStyleDarkProfile: darkStatusBar,
  innerContainerStyleDark: { ...barRow, backgroundColor: AppColors.DARL_GRAY },
  btnContainerStyle: { ...centred, padding: 10, borderRadius: 10, backgroundColor: AppColors.THEME_PINK },
  btnTitleStyle: text(bold, normalize(12), AppColors.WHITE),
});
