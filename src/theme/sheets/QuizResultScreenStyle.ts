/*
 * Styles a list of quiz results, each a rounded box with a heading band and details, followed by a
 * footer button.
 */
import { StyleSheet } from 'react-native';

import { AppColors, AppFonts, moderateScale as ms, scale as s, verticalScale as vs } from '@/theme';

import { text } from './fragments';

/**
 * Weight marks rank: 500 for headings, 300 for details, 400 for the button.
 */
const { FONT_FAMILY_EN_300, FONT_FAMILY_EN_400, FONT_FAMILY_EN_500 } = AppFonts;

/**
 * One object serves Age, AgeDescription and ActionDescription, so an edit here changes all three;
 * to alter one, spread it into a new object.
 */
const detail = { ...text(FONT_FAMILY_EN_300, s(12), AppColors.textColorS), marginTop: vs(4) };

/**
 * HeaderConatiner sets no fill, so the white_pure heading needs a background added beside this
 * style to be readable.
 */
export const QuizResultScreenStyle = StyleSheet.create({
  container: { flex: 1, backgroundColor: AppColors.WHITE },
  ScreenView: { flex: 1, paddingHorizontal: s(10), paddingTop: vs(10) },

  // result section
  resultItemViewMain: { alignSelf: 'stretch', flexDirection: 'column' },
  BoxConatiner: {
    borderRadius: s(16),
    marginBottom: vs(20),
    paddingVertical: ms(6),
    paddingHorizontal: s(4),
  },
  HeaderConatiner: { borderRadius: s(16), margin: ms(12), paddingVertical: vs(13) },
  HeaderText: { ...text(FONT_FAMILY_EN_500, s(14), AppColors.white_pure), textAlign: 'center' },
  DetilsConatiner: { marginHorizontal: s(12), marginBottom: vs(12) },
  Agetext: text(FONT_FAMILY_EN_500, s(18), AppColors.accent20),
  Age: detail,
  AgeDescription: detail,
  ActionText: { ...text(FONT_FAMILY_EN_500, s(12), AppColors.textColorS), marginTop: vs(4) },
  ActionDescription: detail,

  // footer
  FooterConatiner: {},
  FooterButton: { alignSelf: 'center', borderRadius: s(16), marginVertical: vs(10) },
  FooterButtonText: {
    ...text(FONT_FAMILY_EN_400, s(14), AppColors.buttonTextP),
    marginHorizontal: s(24),
    marginVertical: vs(12),
  },
});
