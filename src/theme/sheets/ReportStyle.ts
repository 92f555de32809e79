import { StyleSheet } from 'react-native';

import { AppColors, AppFonts, lifted, normalize } from '@/theme';

import { text } from './fragments';

/** The report of what she has done. */
export const ReportStyle = StyleSheet.create({
  // page
  containerArticle: { flex: 1, backgroundColor: AppColors.white_pure },
  bgContainer: { flex: 1, backgroundColor: AppColors.white_pure },

  // cards
  boxTodayReport: {
    marginHorizontal: 8,
    marginTop: 16,
    paddingVertical: 18,
    paddingHorizontal: 12,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: AppColors.OFFWHITE,
    backgroundColor: AppColors.white_pure,
    ...lifted(3, '#00000055'),
  },
  todayActivityHeadText: {
    ...text(AppFonts.FONT_FAMILY_BOLD, normalize(16), AppColors.THEME_PINK),
    textAlign: 'center',
  },
  activityCountView: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'center',
    gap: 4,
    marginTop: 8,
  },
  countTodayText: text(AppFonts.FONT_FAMILY_BOLD, normalize(32), AppColors.DARL_GRAY),

  // rings
  percentageView: { flexDirection: 'row', justifyContent: 'space-around', marginTop: 18 },
  percentageTextReport: text(AppFonts.FONT_FAMILY_BOLD, 14, AppColors.DARL_GRAY),
  reportSubText: {
    ...text(AppFonts.FONT_FAMILY_REGULAR, 11, AppColors.accent26),
    lineHeight: 16,
    marginTop: 8,
    textAlign: 'center',
  },
});
