import { StyleSheet } from 'react-native';

import { AppColors, facesOf, normalize } from '@/theme';

import { square, text } from './fragments';

const { bold } = facesOf('english');

/** The sheet that lists the programme's activities, and the label of a button that starts the course. */
export const PaymentPackageStyle = StyleSheet.create({
  calenderBSheetView: { flex: 1, backgroundColor: '#FFFFFF' },
  packageContentHeadText: { ...text(bold, normalize(15), AppColors.THEME_PINK), textAlign: 'left' },
  closeBottomSheet: { ...square(25), tintColor: AppColors.LIGHT_GRAY },
  underlineBottomSheet: { alignSelf: 'stretch', height: 0.5, backgroundColor: AppColors.DARL_GRAY },
  packageContentMiddle: { alignSelf: 'stretch', marginHorizontal: 10 },

  payNowText: text(bold, normalize(15), AppColors.WHITE),
  nextPaymentArrorImg: { ...square(25), position: 'absolute', right: 15, tintColor: AppColors.WHITE },
});
