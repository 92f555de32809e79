/*
 * Styles a page of bordered tiles under a greeting, with badges and a closing line. Each tile
 * holds two labels placed out of the flow: the step sits across the top edge and the ribbon fills
 * the top right corner. The step's numbers belong together: a line height of 28 with a top of -14
 * puts about half of it above the tile, and a radius of 14 rounds its ends. The tile's larger top
 * padding, ms(28) against ms(16), keeps the content clear of the half that hangs inside.
 */
import { StyleSheet } from 'react-native';

import {
  AppColors,
  AppFonts,
  lifted,
  moderateScale as ms,
  normalize,
  scale as s,
  verticalScale as vs,
} from '@/theme';

import { row, rowApart, text } from './fragments';

/**
 * In several entries the text fragment is spread before lineHeight, so the value given here holds.
 * name sets only family and colour, so as a Text nested in another it keeps the outer size. The
 * step and ribbon need overflow 'hidden' because iOS does not otherwise clip a Text's background
 * to its rounded corners.
 */
const { FONT_FAMILY_EN_300, FONT_FAMILY_EN_400, FONT_FAMILY_EN_500, FONT_FAMILY_EN_700 } = AppFonts;
/**
 * THEME_PINK gives a tile both its border and its shadow tint. The ribbon's corner is ms(19)
 * inside the tile's ms(20) because the border takes up 1: 20 - 1 = 19 when nothing is scaled.
 */
const { THEME_PINK, THEME_LIGHT, black_new, white_pure } = AppColors;

/** The start chooser, and the row of badges that the workshop booking shows too. */
export const OnboardingChooseStyle = StyleSheet.create({
  container: { flex: 1, backgroundColor: '#FFF8FA' },
  content: { paddingHorizontal: s(18), paddingBottom: vs(28) },

  link: {
    ...text(FONT_FAMILY_EN_500, ms(15), THEME_PINK),
    lineHeight: ms(22),
    textDecorationLine: 'underline',
  },

  // header
  header: { ...rowApart, paddingHorizontal: s(18), paddingVertical: vs(4), minHeight: 48 },
  greeting: { ...text(FONT_FAMILY_EN_300, ms(14), black_new), lineHeight: ms(21), flex: 1 },
  name: { fontFamily: FONT_FAMILY_EN_700, color: THEME_PINK },
  head: {
    ...text(FONT_FAMILY_EN_700, normalize(20), black_new),
    lineHeight: normalize(20) * 1.45,
    textAlign: 'center',
    marginTop: vs(10),
  },
  info: {
    ...text(FONT_FAMILY_EN_500, ms(14), THEME_PINK),
    lineHeight: ms(21),
    textAlign: 'center',
    marginTop: vs(2),
  },

  // tiles
  tile: {
    marginTop: vs(34),
    padding: ms(16),
    paddingTop: ms(28),
    backgroundColor: white_pure,
    borderWidth: 1,
    borderColor: THEME_PINK,
    borderRadius: ms(20),
    ...lifted(4, THEME_PINK, { shadowOpacity: 0.25, shadowRadius: 3, shadowOffset: { width: 0, height: 1 } }),
  },
  step: {
    position: 'absolute',
    top: -14,
    alignSelf: 'center',
    overflow: 'hidden',
    backgroundColor: THEME_PINK,
    borderRadius: 14,
    paddingHorizontal: 11,
    ...text(FONT_FAMILY_EN_700, 13, white_pure),
    lineHeight: 28,
  },
  ribbon: {
    position: 'absolute',
    top: 0,
    right: 0,
    overflow: 'hidden',
    backgroundColor: THEME_LIGHT,
    borderTopRightRadius: ms(19),
    borderBottomLeftRadius: ms(12),
    paddingHorizontal: 6,
    ...text(FONT_FAMILY_EN_700, 9, THEME_PINK),
    lineHeight: 22,
  },
  title: { ...text(FONT_FAMILY_EN_700, ms(18), black_new), lineHeight: ms(26), width: '65%' },
  description: {
    ...text(FONT_FAMILY_EN_400, ms(13), AppColors.LIGHT_GRAY),
    lineHeight: ms(20),
    marginTop: vs(2),
    width: '65%',
  },
  bullet: { ...row, marginTop: vs(10) },
  bulletIcon: { width: 22, height: 22, marginRight: s(12) },
  bulletText: { ...text(FONT_FAMILY_EN_400, ms(14), black_new), lineHeight: ms(21), flex: 1 },
  caption: { ...text(FONT_FAMILY_EN_400, ms(14), black_new), lineHeight: ms(21), textAlign: 'center' },

  // badges
  badges: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
  badge: {
    ...text(FONT_FAMILY_EN_500, ms(11), THEME_PINK),
    lineHeight: ms(16),
    borderWidth: 1,
    borderColor: THEME_PINK,
    borderRadius: ms(14),
    paddingHorizontal: 10,
    paddingVertical: 5,
  },
  badgesRowWorkshopScreen: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  badgeTextWorkshopScreen: { ...text(FONT_FAMILY_EN_300, ms(12), black_new), lineHeight: ms(18) },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: AppColors.GREEN },

  // reassurance
  reassurance: { ...row, justifyContent: 'center', marginTop: vs(24) },
  reassuranceText: {
    ...text(FONT_FAMILY_EN_400, ms(14), AppColors.LIGHT_GRAY),
    lineHeight: ms(21),
    textAlign: 'center',
    flexShrink: 1,
  },
});
