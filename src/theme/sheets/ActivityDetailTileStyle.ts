import { StyleSheet } from 'react-native';

import { AppColors, AppFonts, normalize } from '@/theme';

import { square, text } from './fragments';

const picture = { ...square(100), borderRadius: 10 };

/** The picture tile of another day of an activity. */
export const ActivityDetailTileStyle = StyleSheet.create({
  viewDetail: { width: 100 },
  imgDetail: picture,
  /** A day that isn't open yet. */
  imgDetailOpacity: { ...picture, opacity: 0.5 },
  detailTitle: {
    ...text(AppFonts.FONT_FAMILY_EN_300, normalize(12), AppColors.textColorS),
    marginTop: 6,
    textAlign: 'center',
  },
});
