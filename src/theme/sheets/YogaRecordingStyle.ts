/*
 * Styles a search field and the recording cards under it. Each card is a row with a picture of set
 * size on the left and a content column that takes the remaining width through flex 1. The column
 * holds a title row, a line of details and a row that pushes its two ends apart.
 */
import { Platform, StyleSheet } from 'react-native';

import { AppColors, AppFonts, scale as s, verticalScale as vs } from '@/theme';

import { row, text } from './fragments';

const { FONT_FAMILY_EN_300, FONT_FAMILY_EN_400, FONT_FAMILY_EN_500 } = AppFonts;

/**
 * The picture's left corners repeat the card's s(16), since the card does not clip, and its right
 * corners are only slightly rounded. The negative margins pull the picture to the card's edge and
 * shift the title left, so they depend on the neighbouring widths. The search text gets vertical
 * padding on iOS and an explicit zero elsewhere, which removes the padding an Android text input
 * has by default.
 */
export const YogaRecordingStyle = StyleSheet.create({
  MainConatiner: { flex: 1, backgroundColor: AppColors.WHITE },

  // search field
  SerachBar: {
    ...row,
    backgroundColor: AppColors.white_pure,
    borderRadius: s(16),
    marginHorizontal: s(15),
    marginTop: 0,
  },
  SearchIcon: { height: vs(23), width: s(23), marginLeft: s(12), resizeMode: 'center' },
  SearchBarText: {
    ...text(FONT_FAMILY_EN_400, s(14), AppColors.Search),
    width: '90%',
    marginLeft: s(10),
    paddingRight: s(20),
    paddingVertical: Platform.select({ ios: vs(10), default: 0 }),
  },

  // recording card
  cardContainer: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    backgroundColor: AppColors.boxBackgroundS,
    borderRadius: s(16),
    marginTop: vs(15),
  },
  image: {
    width: s(95),
    height: vs(85),
    resizeMode: 'stretch',
    marginLeft: s(-2),
    borderTopLeftRadius: s(16),
    borderBottomLeftRadius: s(16),
    borderTopRightRadius: s(6),
    borderBottomRightRadius: s(6),
  },
  contentContainer: { flex: 1, justifyContent: 'space-between' },
  HeaderRowConatiner: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'center',
    marginTop: vs(12),
    marginRight: s(18),
    marginBottom: vs(4),
  },
  titleText: {
    ...text(FONT_FAMILY_EN_500, s(12), AppColors.textColorS),
    width: '80%',
    marginLeft: s(-24),
  },
  SubHeaderConatiner: { flex: 1, flexDirection: 'row', marginHorizontal: s(12) },
  timeText: text(FONT_FAMILY_EN_300, s(12), AppColors.textColorS),
  buttonContainer: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: vs(6),
    marginRight: s(12),
  },
  anytimeText: text(FONT_FAMILY_EN_300, s(12), AppColors.textColorS),
});
