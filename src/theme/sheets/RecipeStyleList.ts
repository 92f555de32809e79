/*
 * Styles a recipe list: a strip of category chips, a search field and cards with picture, name and
 * time. In a card the picture has a set size and the text column takes the remaining width through
 * `flex: 1`.
 */
import { StyleSheet } from 'react-native';

import { AppColors, AppFonts, moderateScale as ms, scale as s, verticalScale as vs } from '@/theme';

import { row, text } from './fragments';

const { FONT_FAMILY_EN_300, FONT_FAMILY_EN_400, FONT_FAMILY_EN_500 } = AppFonts;

/**
 * Holds everything the two chip states share; they differ in border colour alone, so switching
 * between them never shifts the strip. Keep the border width here for that reason. Pictures and
 * icons below scale height with `vs` and width with `s`, so a box may not be square: `cover` crops
 * the picture to it, while `contain` keeps icons undistorted.
 */
const chip = {
  padding: ms(12),
  marginRight: s(12),
  borderRadius: s(24),
  backgroundColor: AppColors.white_pure,
  borderWidth: 1,
};

/** A searchable list of recipes by category. The recipe screens have a sheet of the same name of their own. */
export const RecipeStyleList = StyleSheet.create({
  MainConatiner: { flex: 1 },

  // categories
  ScrollListView: { marginHorizontal: s(20) },
  horizontalView: { ...chip, borderColor: AppColors.LinerSecound },
  horizontalSelectView: { ...chip, borderColor: '#ccc' },
  horizontalText: text(FONT_FAMILY_EN_400, ms(14), AppColors.textColorS),

  // search field
  SerachView: {
    ...row,
    backgroundColor: AppColors.white_pure,
    borderRadius: s(24),
    marginHorizontal: s(20),
    marginVertical: vs(12),
    paddingLeft: s(12),
  },
  SerachIcon: { height: vs(20), width: s(20), resizeMode: 'contain' },
  SerachInput: {
    ...text(FONT_FAMILY_EN_400, ms(14), AppColors.Search),
    marginLeft: s(10),
    width: '85%',
  },

  // recipe card
  ProductListView: {
    flexDirection: 'row',
    marginHorizontal: s(20),
    marginBottom: vs(12),
    backgroundColor: AppColors.white_pure,
    borderRadius: s(16),
  },
  ProductListImage: {
    height: vs(80),
    width: s(80),
    resizeMode: 'cover',
    borderRadius: s(8),
    margin: ms(12),
  },
  ProductListTextView: {
    flexDirection: 'row',
    flex: 1,
    justifyContent: 'space-between',
    marginTop: vs(12),
  },
  ProductListNameText: text(FONT_FAMILY_EN_500, ms(18), AppColors.textColorS),
  ProductListOtherText: { ...text(FONT_FAMILY_EN_300, ms(12), AppColors.textColorS), marginTop: vs(4) },
  ProductListIcon: { height: vs(20), width: s(20), resizeMode: 'contain', marginRight: s(12) },
  ProductListTimeView: { ...row, flex: 1 },
  ProductListTimeIcon: { height: vs(16), width: s(16), resizeMode: 'contain' },
  ProductListTimeText: { ...text(FONT_FAMILY_EN_300, ms(12), AppColors.textColorS), marginLeft: s(4) },
});
