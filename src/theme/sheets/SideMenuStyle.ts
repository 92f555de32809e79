/*
 * Styles a side menu: a heading, rows of icon and label, a logout button and a footer. Most sizes
 * pass through the scale helpers at module load; the logout label's 16 stays fixed.
 */
import { StyleSheet } from 'react-native';

import { AppColors, AppFonts, moderateScale as ms, scale as s, verticalScale as vs } from '@/theme';

import { row, rowCentred, square, text } from './fragments';

/**
 * The small badge, subText, names no font family and so falls back to the system face, and
 * `alignSelf` moves it to the end edge of its column. That column's negative bottom margin draws
 * the following content upwards. The radius s(16) stands in both logout_button and redius; keep
 * them equal so that layered corners coincide.
 */
export const SideMenuStyle = StyleSheet.create({
  container: { marginHorizontal: s(20), marginTop: vs(35) },
  header_text: text(AppFonts.FONT_FAMILY_EN_400, s(20), AppColors.headerColorP),

  // menu rows
  fram_box: { marginHorizontal: s(20), marginTop: vs(16), marginBottom: vs(29) },
  boxs: { ...row, paddingVertical: vs(10) },
  icons_background: { padding: ms(9), borderRadius: s(24) },
  icons: square(s(20)),
  fram_texts: { ...text(AppFonts.FONT_FAMILY_EN_400, s(13), AppColors.black_new), marginHorizontal: s(12) },
  box_textcontiner: { flexDirection: 'column', marginTop: vs(7), marginBottom: vs(-6) },
  subText: {
    fontSize: s(10),
    color: AppColors.textColorS,
    alignSelf: 'flex-end',
    backgroundColor: AppColors.accent10,
    borderRadius: s(24),
    paddingHorizontal: s(6),
    paddingVertical: vs(1),
    marginTop: vs(3),
    marginRight: s(10),
  },
  extar_margin: { marginTop: vs(9) },

  // logout and footer
  logout_button: { marginHorizontal: s(20), marginBottom: vs(20), borderRadius: s(16) },
  redius: { borderRadius: s(16) },
  buttonText_conatiner: { ...rowCentred, paddingVertical: vs(10) },
  logout_text: { ...text(AppFonts.FONT_FAMILY_EN_400, 16, AppColors.WHITE), marginLeft: s(10) },
  footer_conatiner: { alignItems: 'center', marginTop: vs(5), marginBottom: vs(16) },
  footer_header: {
    ...text(AppFonts.FONT_FAMILY_EN_700, s(10), AppColors.black_new),
    borderBottomWidth: 1,
    borderBottomColor: AppColors.borderP,
  },
  footer_text: { ...text(AppFonts.FONT_FAMILY_EN_700, s(10), AppColors.black_new), marginTop: vs(3) },
});
