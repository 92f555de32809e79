import { Platform, StyleSheet } from 'react-native';

import { AppColors, AppFonts, lifted, scale as s, verticalScale as vs } from '@/theme';

import { backIcon, backTitle, centred, doneButton, doneText, row, rowApart, square, text } from './fragments';

/** The yoga community and the programme's information page. */
export const YogaCommunityStyle = StyleSheet.create({
  MainConatiner: { flex: 1, backgroundColor: AppColors.WHITE },

  // header bar
  HeaderFooterConatiner: {
    ...rowApart,
    backgroundColor: AppColors.white_pure,
    paddingVertical: vs(8),
    paddingHorizontal: s(10),
  },
  BackButtonContiner: row,
  BackButtonIcon: backIcon,
  BackButtonText: backTitle(s(16)),
  ChangeConatiner: {
    borderRadius: s(20),
    paddingHorizontal: s(12),
    paddingVertical: vs(10),
    ...lifted(7, '#FA53A3EB'),
  },
  ChangeText: text(AppFonts.FONT_FAMILY_EN_400, s(12), AppColors.buttonTextP),

  // footer and floating button
  FooterConatiner: { ...centred, backgroundColor: AppColors.WHITE },
  DoneButton: doneButton,
  DoneText: doneText,
  fabIconChat: {
    position: 'absolute',
    bottom: 0,
    right: 0,
    zIndex: 2,
    marginBottom: 10,
    marginRight: Platform.select({ ios: 20, default: 5 }),
  },
  chatIconYoga: { ...square(35), overflow: 'hidden', tintColor: AppColors.WHITE },
});
