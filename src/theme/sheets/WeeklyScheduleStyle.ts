/*
 * Styles a weekly class list: an introductory card with bullet text, then class cards with a
 * tinted header, a teacher's picture and details beside it. The picture has a set size, and the
 * details take the remaining width through flex 1, so long names wrap instead of running out of
 * the card.
 */
import { StyleSheet } from 'react-native';

import { AppColors, AppFonts, lifted, moderateScale as ms, scale as s, verticalScale as vs } from '@/theme';

import { row, text } from './fragments';

/**
 * Light is for descriptions and dates, regular for headings and names, and medium for the closing
 * line of a card.
 */
const { FONT_FAMILY_EN_300, FONT_FAMILY_EN_400, FONT_FAMILY_EN_500 } = AppFonts;

/**
 * The class card does not clip its children, so its header repeats the top radius of s(16); change
 * both together or the tint will stick out at the corners. CardOtherSText sets the font face
 * alone, so size and colour must come from a surrounding Text or from a style layered beneath it.
 */
export const WeeklyScheduleStyle = StyleSheet.create({
  MainContiner: { flex: 1, backgroundColor: AppColors.WHITE },

  // intro card
  InfoConatiner: {
    backgroundColor: AppColors.white_pure,
    borderRadius: s(10),
    padding: ms(15),
    marginHorizontal: s(20),
    marginTop: vs(5),
    marginBottom: vs(10),
    ...lifted(3, '#746A7E'),
  },
  InfoHeaderText: {
    ...text(FONT_FAMILY_EN_300, ms(14), AppColors.textColorS),
    marginLeft: s(6),
    marginRight: s(3),
  },
  BulletPoint: { color: AppColors.textColorS },

  // class card
  CardConatiner: {
    backgroundColor: AppColors.white_pure,
    borderRadius: s(16),
    marginHorizontal: s(20),
    marginVertical: vs(5),
  },
  CardHeaderConatiner: {
    backgroundColor: AppColors.headerColorT,
    borderTopLeftRadius: s(16),
    borderTopRightRadius: s(16),
    padding: ms(12),
  },
  CardHeaderText: text(FONT_FAMILY_EN_400, s(16), AppColors.THEME_PINK),
  TimerText: { ...text(FONT_FAMILY_EN_400, s(12), AppColors.Search), marginTop: vs(6) },
  ProfileConatiner: { ...row, paddingHorizontal: s(12), marginTop: vs(12) },
  ImageConatiner: {
    width: vs(78),
    height: s(80),
    overflow: 'hidden',
    backgroundColor: '#000000',
    borderRadius: 48,
  },
  DetailsConatiner: { flex: 1, marginLeft: s(12), marginRight: s(10) },
  TeacherName: text(FONT_FAMILY_EN_400, s(12), AppColors.Search),
  DesignationName: { ...text(FONT_FAMILY_EN_300, s(12), AppColors.Search), marginTop: vs(4) },
  CelenaderConatiner: { ...row, marginTop: vs(4) },
  CelenderText: { ...text(FONT_FAMILY_EN_300, s(12), AppColors.textColorS), marginLeft: s(4) },
  CardOtherText: {
    ...text(FONT_FAMILY_EN_500, s(12), AppColors.textColorS),
    marginTop: vs(4),
    marginBottom: vs(12),
  },
  CardOtherSText: { fontFamily: FONT_FAMILY_EN_300 },
});
