/*
 * Styles a full-height page and its padded header, whose back row, icon and title come from the
 * shared fragments and change with them.
 */
import { StyleSheet } from 'react-native';

import { AppColors, scale as s, verticalScale as vs } from '@/theme';

import { backIcon, backTitle, row } from './fragments';

export const LiveDailyYogaStyle = StyleSheet.create({
  MainConatiner: { flex: 1, backgroundColor: AppColors.WHITE },
  HeaderFooterConatiner: {
    backgroundColor: AppColors.white_pure,
    paddingVertical: vs(10),
    paddingHorizontal: s(20),
  },
  BackButtonContiner: row,
  BackButtonIcon: backIcon,
  BackButtonText: backTitle(16),
});
