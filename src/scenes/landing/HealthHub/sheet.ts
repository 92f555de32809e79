/*
 * Holds the styles that the hub's cards and sheets share. Components put them first in a style
 * array and their own after, because later entries win: Covered's gap of 14 replaces the card's 8.
 */
import { StyleSheet } from 'react-native';

import { AppColors, lifted } from '@/theme';

/**
 * Exported on its own since icons take a colour, not a style.
 */
export const grey = '#6B6B6B';

/** What the hub's cards and sheets have in common; the faces come with her language. */
export const sheet = StyleSheet.create({
  card: {
    gap: 8,
    padding: 16,
    borderRadius: 18,
    backgroundColor: AppColors.white_pure,
    ...lifted(3),
  },
  heading: { fontSize: 17, lineHeight: 26, color: AppColors.DARL_GRAY },
  title: { fontSize: 16, lineHeight: 24, color: AppColors.DARL_GRAY },
  text: { fontSize: 14, lineHeight: 21, color: grey },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  link: { minWidth: 44, minHeight: 44, justifyContent: 'center' },
  linkText: { fontSize: 14, lineHeight: 21, color: AppColors.DEEP_PINK },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 50,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 14,
    borderColor: AppColors.VERY_LIGHT_GRAY,
    backgroundColor: AppColors.white_pure,
  },
});
