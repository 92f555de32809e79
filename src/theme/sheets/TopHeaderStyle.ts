/*
 * Styles the top bar: a white panel whose lower corners alone are rounded, a first row with the
 * status and its tag on the left and round icon buttons on the right, and a filler that pushes its
 * content to the bottom. Buttons and icons are sized with ms so that they grow together, while
 * spacing uses s across and vs down.
 */
import { StyleSheet } from 'react-native';

import {
  AppColors,
  AppFonts,
  lifted,
  moderateScale as ms,
  normalize,
  scale as s,
  verticalScale as vs,
} from '@/theme';

import { cardShadow, centred, rowApart, rowCentred, square, text } from './fragments';

/**
 * Base of the language and notification buttons. The radius s(100) is far above half of ms(44),
 * and React Native limits it to a full circle, so the button stays round if its size changes
 * moderately. A menu icon of ms(20) leaves about 12 on each side at scale 1.
 */
const roundButton = {
  ...square(ms(44)),
  ...centred,
  borderRadius: s(100),
  backgroundColor: AppColors.white_pure,
  ...cardShadow(6),
};

export const TopHeaderStyle = StyleSheet.create({
  main_container: { backgroundColor: AppColors.white_pure, justifyContent: 'flex-start' },
  top_bar: {
    backgroundColor: AppColors.white_pure,
    paddingHorizontal: s(16),
    borderBottomLeftRadius: s(24),
    borderBottomRightRadius: s(24),
    ...lifted(8, '#48313E66'),
  },
  topbar_firstRow: { ...rowApart, marginTop: vs(17), marginBottom: vs(16) },
  firstRow_leftconatiner: { flexDirection: 'row', alignItems: 'flex-end', marginRight: s(4) },
  firstRow_rightconatiner: { flexDirection: 'row' },

  // buttons
  language_translation_button: { ...roundButton, marginRight: s(8) },
  menu_icon: square(ms(20)),
  language_translation_icon: square(ms(20)),
  notification_bing_button: roundButton,
  notification_bing_icon: square(ms(18)),

  // pregnancy status and the tag under it
  hashtag_box_main: { flexDirection: 'column', marginLeft: s(5) },
  pregSelectionView: { ...rowCentred, marginBottom: vs(3) },
  pregSelectionNameText: text(AppFonts.FONT_FAMILY_EN_400, normalize(15), AppColors.textColorS),
  hashtag_box: { backgroundColor: AppColors.accent10, alignSelf: 'flex-start', borderRadius: s(12) },
  hashtag_box_text: {
    ...text(AppFonts.FONT_FAMILY_EN_400, normalize(10), '#3F4344'),
    marginHorizontal: s(4),
    marginVertical: vs(3),
  },

  // logo, status button and filler
  logo_icon: square(ms(30)),
  pregnant_button: { borderRadius: s(24), marginRight: s(8), ...centred },
  pregnant_button_text: {
    marginHorizontal: s(15),
    color: AppColors.white_pure,
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
  },
  BottomBar: { flex: 1, justifyContent: 'flex-end' },
});
