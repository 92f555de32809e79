import { StyleSheet } from 'react-native';

import { AppColors, AppFonts, height_layout, normalize, width_layout } from '@/theme';

import { text } from './fragments';

/** The baby's letter to her mother; puzzles and module pages borrow its texts. */
export const DearMomStyle = StyleSheet.create({
  container: { flex: 1, flexDirection: 'column', backgroundColor: AppColors.WHITE },
  insideScrollView: { flex: 1, flexDirection: 'column', justifyContent: 'flex-start' },
  contentView: { paddingHorizontal: 15 },
  middleTextView: { flex: 5, padding: 15 },
  middleAnimatedImgViewTwo: { height: height_layout(35), width: width_layout(85), alignSelf: 'center' },
  dearMomHeadText: {
    ...text(AppFonts.FONT_FAMILY_BOLD, normalize(25), AppColors.LIGHT_GRAY),
    textAlign: 'center',
    marginBottom: 8,
  },
  detailText: { color: AppColors.LIGHT_GRAY, fontSize: normalize(25), marginBottom: 8 },
});
