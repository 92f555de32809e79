/*
 * Gives the cards and texts of the step counter their shared look, so that a change here reaches
 * each component that uses it.
 */
import { StyleSheet } from 'react-native';

import { AppColors, AppFonts } from '@/theme';

/**
 * Stands outside the sheet because icons take their colour as a prop, not as a style.
 */
export const pink = '#E75B82';
export const palePink = '#F3ADC0';

/** What the parts of the step counter have in common. */
export const sheet = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.white_pure },
  card: {
    padding: 16,
    borderWidth: 1,
    borderRadius: 18,
    borderColor: '#F1DDE3',
    backgroundColor: AppColors.white_pure,
  },
  heading: {
    marginBottom: 8,
    fontFamily: AppFonts.FONT_FAMILY_BOLD,
    fontSize: 16,
    color: AppColors.DARL_GRAY,
  },
  label: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: 14, color: AppColors.DARL_GRAY },
  value: { fontFamily: AppFonts.FONT_FAMILY_REGULAR, fontSize: 14, lineHeight: 21, color: '#6B6B6B' },
});
