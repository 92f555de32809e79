import { StyleSheet } from 'react-native';

import { AppColors, AppFonts, normalize, padding, scaleFont, scaleSize } from '@/theme';

import { text } from './fragments';
import {
  cardCaption,
  cardFigure,
  cardHead,
  cardTitle,
  chipText,
  roundChip,
  toolCard,
  toolContent,
  toolPage,
} from './toolPieces';

/** The day of pregnancy; the baby's size stands on the same page and counts its weeks with the same chips. */
export const PregnancyDayStyle = StyleSheet.create({
  rootContainer: toolPage,
  container: toolContent,
  titleText: {
    ...text(AppFonts.FONT_FAMILY_BOLD, normalize(20), AppColors.DARL_GRAY),
    textAlign: 'center',
    lineHeight: normalize(20) * 1.5,
    marginHorizontal: scaleSize(24),
    marginBottom: scaleSize(24),
  },
  infoContainer: { alignItems: 'center', marginBottom: scaleSize(24) },
  dayRemainingContainer: toolCard(300, AppColors.white_pure),
  addition: cardHead,
  dayCountDescription: cardFigure,
  dayDescription: cardCaption,
  dayRemainingText: cardTitle,
  pregnantImage: { width: scaleSize(120), height: scaleSize(120), borderRadius: scaleSize(24) },
  dayText: chipText,
  selectDay: roundChip,
  selectedDayText: text(AppFonts.FONT_FAMILY_EN_700, scaleFont(18), AppColors.WHITE),
  minuteText: chipText,
  dateViewBox: {
    width: scaleSize(150),
    alignItems: 'center',
    ...padding(10),
    borderRadius: 10,
    backgroundColor: '#f3f3f3',
  },
  dateText: text(AppFonts.FONT_FAMILY_BOLD, scaleFont(16), AppColors.DARL_GRAY),
});
