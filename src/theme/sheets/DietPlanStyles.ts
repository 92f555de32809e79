import { StyleSheet } from 'react-native';

import { AppColors, AppFonts, normalize, scale as s, width_layout } from '@/theme';

import { rowApart, text } from './fragments';
import { TabPalette } from './TabPalette';

const { DIETPLAN, BLACK, GREY } = TabPalette;

const card = { width: '100%', marginBottom: s(12), paddingVertical: s(12) } as const;

/** A pill with a quantity or a meal in it; its light grey lets the card behind it through. */
export const quantityChip = {
  ...text(AppFonts.FONT_FAMILY_REGULAR, normalize(12), BLACK),
  paddingVertical: 2,
  paddingHorizontal: s(8),
  borderRadius: s(10),
  overflow: 'hidden',
  backgroundColor: '#d6d6d680',
} as const;

/** A card with the foods of one meal, or of one nutrient, side by side. */
export const DietPlanStyles = StyleSheet.create({
  viewBox: {
    ...card,
    backgroundColor: DIETPLAN.BOX_COLOR,
    borderWidth: 0.5,
    borderColor: GREY,
    borderRadius: 10,
  },
  dietPlanViewBox: { ...card, borderRadius: s(16) },

  viewBoxTitle: { ...rowApart, paddingHorizontal: s(14), marginBottom: s(8) },
  titleTxt: {
    ...text(AppFonts.FONT_FAMILY_BOLD, normalize(16), DIETPLAN.LABEL_COLOR),
    flex: 1,
    marginRight: s(8),
  },

  strip: { paddingHorizontal: s(9) },

  // one food; three and a half of them show, so that she sees that more follow
  viewDetail: { width: width_layout(100) / 3.5, alignItems: 'center', paddingHorizontal: s(5) },
  imgDetail: { width: '100%', aspectRatio: 1, borderRadius: s(12), backgroundColor: AppColors.NEW_WHITE },
  viewTitle: { marginVertical: s(6) },
  detailTitle: {
    ...text(AppFonts.FONT_FAMILY_REGULAR, normalize(13), DIETPLAN.LABEL_COLOR),
    textAlign: 'center',
  },
  detailQty: quantityChip,
});
