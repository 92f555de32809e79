/*
 * Holds the measures and colours of the page for sharing the app, with sizes passed through the
 * theme's two scaling functions.
 */
import { StyleSheet } from 'react-native';

import { AppColors, AppFonts, lifted, scale as s, verticalScale as vs } from '@/theme';

/**
 * `Image` takes half of a card and `TextConatiner` the rest, so `mirrored` only has to turn the
 * row around; it must come after `Conatiner` in a style array to win. `overflow: 'hidden'` cuts
 * the picture to the card's round corners. `Icons.width` is also read as a number, as the size of
 * the drawn icons, so it can't become a percentage.
 */
export const SuggestThisAppStyle = StyleSheet.create({
  MainConatiner: { flexGrow: 1, paddingBottom: vs(20), backgroundColor: AppColors.WHITE },
  HeaderTextConatiner: { alignItems: 'center', marginTop: vs(14) },
  HeaderText: { fontFamily: AppFonts.FONT_FAMILY_EN_300, fontSize: s(20), color: AppColors.headerColorP },
  name: { fontFamily: AppFonts.FONT_FAMILY_EN_700 },
  DescriptionText: {
    marginTop: vs(6),
    marginHorizontal: s(30),
    textAlign: 'center',
    fontFamily: AppFonts.FONT_FAMILY_EN_300,
    fontSize: s(12),
    lineHeight: vs(18),
  },
  Conatiner: {
    flexDirection: 'row',
    marginTop: vs(20),
    marginHorizontal: s(20),
    borderRadius: s(20),
    overflow: 'hidden',
    backgroundColor: AppColors.white_pure,
    ...lifted(2),
  },
  mirrored: { flexDirection: 'row-reverse' },
  Image: { width: '50%', height: vs(130) },
  TextConatiner: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  Texts: {
    textAlign: 'center',
    fontFamily: AppFonts.FONT_FAMILY_EN_500,
    fontSize: s(15),
    lineHeight: s(22),
    color: AppColors.headerColorP,
  },
  IconConatiner: { flexDirection: 'row', alignItems: 'center', gap: s(4), marginTop: vs(20) },
  Icons: { width: s(18), height: s(18) },
});
