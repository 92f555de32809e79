/*
 * Lays out a page with a header bar and a footer around the back and done buttons, adding this
 * page's spacing and colours on top of shared row, icon and button fragments.
 */
import { StyleSheet } from 'react-native';

import { AppColors, scale as s, verticalScale as vs } from '@/theme';

import { backIcon, backTitle, centred, doneButton, doneText, row, rowApart } from './fragments';

export const DietHomeStyles = StyleSheet.create({
  MainConatiner: { flex: 1, backgroundColor: AppColors.WHITE },
  HeaderFooterConatiner: {
    ...rowApart,
    backgroundColor: AppColors.white_pure,
    paddingVertical: vs(8),
    paddingHorizontal: s(10),
  },
  BackButtonContiner: row,
  BackButtonIcon: backIcon,
  BackButtonText: backTitle(s(16)),
  FooterConatiner: { ...centred, backgroundColor: AppColors.white_pure },
  DoneButton: doneButton,
  DoneText: doneText,
});
