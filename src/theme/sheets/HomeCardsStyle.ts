/*
 * Styles the cards of a home page: a live badge and a pregnancy day tracker with a text side and a
 * countdown side. Horizontal measures and corners mostly go through the rounding s defined here,
 * font sizes through the unrounded scale, and vertical gaps largely through vs. This s is not the
 * plain scale that other sheets import under the same short name, so an entry copied between them
 * can change size.
 */
import { Platform, StyleSheet } from 'react-native';

import { AppColors, AppFonts, scale, scaleSize, verticalScale as vs, width_layout } from '@/theme';

import { centred, row, rowApart, square, text } from './fragments';

const { FONT_FAMILY_EN_400, FONT_FAMILY_EN_500, FONT_FAMILY_EN_700 } = AppFonts;

/** Scales with the window's width, to whole points. */
export const s = (size: number): number => Math.round(scaleSize(size));

/**
 * Has to stay below s, which is a const and is called here while the module loads. trackerRight is
 * as wide as its content and trackerLeft takes the rest; the line between them has s(10) on both
 * sides, as a margin outside and a padding inside. trackerTag aligns itself to the start, or it
 * would stretch across the column. trackerSubtitle and daysToGoLabel set no colour, so the text
 * that uses them chooses it.
 */
export const HomeCardsStyle = StyleSheet.create({
  container: { flex: 1 },
  content: { paddingHorizontal: s(14), paddingTop: s(12) },
  liveNowView: {
    ...centred,
    width: width_layout(Platform.select({ ios: 25, default: 20 })),
    backgroundColor: AppColors.red_color,
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: 5,
    opacity: 0.8,
  },

  // pregnancy day tracker
  trackerCard: {
    ...rowApart,
    backgroundColor: '#FFFFFF',
    borderWidth: 1,
    borderColor: '#ECEEF4',
    borderRadius: s(12),
    paddingHorizontal: s(12),
    paddingVertical: vs(8),
    marginBottom: vs(10),
    shadowColor: 'rgba(31, 37, 50, 0.08)',
    shadowOffset: { width: 0, height: s(2) },
    shadowOpacity: 0.08,
    shadowRadius: s(8),
    elevation: 1,
  },
  trackerLeft: { flex: 1 },
  trackerTitleRow: { ...row, marginBottom: vs(4) },
  trackerIcon: { ...square(s(20)), marginRight: s(6) },
  trackerTitle: text(FONT_FAMILY_EN_700, scale(12), '#000000'),
  trackerSubtitle: {
    fontSize: scale(10),
    fontFamily: FONT_FAMILY_EN_400,
    marginTop: vs(2),
    marginBottom: vs(8),
  },
  trackerTag: {
    ...row,
    alignSelf: 'flex-start',
    backgroundColor: '#FFF0F5',
    borderWidth: 1,
    borderColor: '#FFC0CB',
    borderRadius: s(4),
    paddingVertical: vs(4),
    paddingHorizontal: scale(8),
  },
  trackerTagText: { ...text(FONT_FAMILY_EN_500, scale(10), AppColors.THEME_PINK), marginLeft: scale(4) },
  trackerRight: {
    ...centred,
    borderLeftWidth: 1,
    borderLeftColor: '#F0F0F0',
    paddingLeft: s(10),
    marginLeft: s(10),
  },
  daysToGoLabel: { fontSize: scale(10), fontFamily: FONT_FAMILY_EN_400 },
  daysToGoValue: text(FONT_FAMILY_EN_700, scale(24), AppColors.THEME_PINK),
});
