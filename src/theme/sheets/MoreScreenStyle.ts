/*
 * Builds the style sheet for a page of entry cards with a logout label and round icon buttons
 * below. Sizes are worked out once, when the module loads, so a later change of window size leaves
 * them as they were. Keys written after a spread replace those it brings in. IconBackground keeps
 * its 44 and radius 22 unscaled: the radius must stay half the side for a circle.
 */
import { StyleSheet } from 'react-native';

import { AppColors, AppFonts, scale as s, verticalScale as vs } from '@/theme';

import { centred, rowApart, rowCentred, square, text } from './fragments';

const { FONT_FAMILY_EN_300, FONT_FAMILY_EN_400, FONT_FAMILY_EN_700 } = AppFonts;

/** The More tab: two cards of entries, the way out, and our pages elsewhere. */
export const MoreScreenStyle = StyleSheet.create({
  MainConatiner: { flex: 1, backgroundColor: AppColors.WHITE },
  genralContiner: { margin: s(20) },
  genralHeaderText: text(FONT_FAMILY_EN_300, s(14), AppColors.black_new),
  genralCardContiner: {
    marginTop: vs(15),
    padding: s(16),
    borderRadius: s(12),
    backgroundColor: AppColors.white_pure,
  },

  // entries
  rowCoantiner: rowApart,
  CardText: { ...text(FONT_FAMILY_EN_400, s(12), AppColors.black_new), marginLeft: s(13) },
  Icon: square(s(16)),
  UnderLine: { height: 1, marginTop: vs(12), backgroundColor: AppColors.accent22 },

  logoutText: text(FONT_FAMILY_EN_700, s(16), AppColors.white_pure),

  // links to our pages
  IconsConatiner: { ...rowCentred, marginVertical: vs(30) },
  IconBackground: {
    ...square(44),
    ...centred,
    marginHorizontal: s(8),
    borderWidth: 1,
    borderColor: AppColors.boxBackgroundH,
    borderRadius: 22,
  },
  SocialIcons: square(22),
});
