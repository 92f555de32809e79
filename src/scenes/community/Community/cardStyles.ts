/*
 * Builds one style sheet for names, body text, footer rows and counters. Sizes of name and text go
 * through scale, while count and time stay at 13 and 11; button keeps at least 44 by 44 so that
 * small icons are easy to press.
 */
import { StyleSheet } from 'react-native';

import { AppColors, AppFonts, scale } from '@/theme';

/**
 * Renamed by weight: 400 is regular, 500 is medium.
 */
const { FONT_FAMILY_EN_400: regular, FONT_FAMILY_EN_500: medium } = AppFonts;

/** What posts and comments have in common. */
export const cardStyles = StyleSheet.create({
  name: {
    flexShrink: 1,
    fontFamily: medium,
    fontSize: scale(14),
    lineHeight: scale(21),
    color: AppColors.LinerSecound,
  },
  text: {
    marginTop: 6,
    fontFamily: regular,
    fontSize: scale(13),
    lineHeight: scale(20),
    color: AppColors.headerColorP,
  },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  button: { flexDirection: 'row', alignItems: 'center', gap: 6, minWidth: 44, minHeight: 44 },
  count: { fontFamily: regular, fontSize: 13, color: AppColors.headerColorP },
  time: { marginLeft: 'auto', fontFamily: regular, fontSize: 11, color: AppColors.LIGHT_GRAY },
});
