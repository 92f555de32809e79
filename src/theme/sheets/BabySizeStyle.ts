import { StyleSheet } from 'react-native';

import { AppColors, AppFonts, normalize, scaleFont, scaleSize } from '@/theme';

import { text } from './fragments';
import { cardCaption, cardFigure, cardHead, cardTitle, chipText, roundChip, toolCard } from './toolPieces';

/** How large the baby is, and the weeks to choose from. */
export const BabySizeStyle = StyleSheet.create({
  babySizeDetailsContainer: toolCard(300, AppColors.white_pure),
  addition: cardHead,
  dataLabelText: cardCaption,
  weekCountDescription: cardFigure,
  babySizeImage: { width: scaleSize(130), height: scaleSize(130) },
  babyMoveImage: { width: '100%', height: '100%', borderRadius: scaleSize(24) },
  babySizeDetailsText: cardTitle,
  sizeText: text(AppFonts.FONT_FAMILY_BOLD, normalize(23), AppColors.DARL_GRAY),
  weekSelectionContainer: { marginTop: scaleSize(20) },
  selectWeekContainer: { paddingHorizontal: scaleSize(10) },
  selectWeek: roundChip,
  selectedWeekText: text(AppFonts.FONT_FAMILY_BOLD, scaleFont(18), AppColors.WHITE),
  minuteText: chipText,
});
