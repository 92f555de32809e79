import { StyleSheet } from 'react-native';

import { AppColors, AppFonts, normalize, scale as s } from '@/theme';

import { quantityChip } from './DietPlanStyles';
import { centred, row, square, text } from './fragments';
import { TabPalette } from './TabPalette';

/** A recipe's card and the chips of the meals. */
export const RecipeStyle = StyleSheet.create({
  viewBoxNewRecipe: { ...row, borderRadius: s(16), marginBottom: s(12), padding: s(10) },
  viewFirst: { flex: 2 },
  imgRecipe: { width: '100%', aspectRatio: 1, borderRadius: s(12), backgroundColor: AppColors.NEW_WHITE },
  viewSecond: { flex: 3, alignItems: 'flex-start', gap: s(6), paddingLeft: s(12) },
  viewThird: { flex: 1, alignItems: 'flex-end' },
  txtRecipe: text(AppFonts.FONT_FAMILY_BOLD, normalize(15), TabPalette.BLACK),
  txtTag: { ...quantityChip, textTransform: 'capitalize' },
  viewTime: { ...row, gap: 5 },
  imgTime: square(13),
  txtTime: text(AppFonts.FONT_FAMILY_REGULAR, normalize(13), TabPalette.BLACK),

  viewMenu: { ...centred, height: 44, paddingHorizontal: s(12), borderWidth: 0.5, borderRadius: 22 },
  txtMenuTitle: text(AppFonts.FONT_FAMILY_EN_500, normalize(14), TabPalette.BLACK),
});
