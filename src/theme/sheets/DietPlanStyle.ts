/*
 * Styles a diet plan page from top to bottom: a note, rounded sections of dishes and a list of
 * references. Texts with a fixed colour start from the shared text fragment and add margins or a
 * width after it. Sizes are worked out once, when the module loads, so a later change of the
 * window's size does not reach them.
 */
import { StyleSheet } from 'react-native';

import { AppColors, AppFonts, moderateScale as ms, scale as s, verticalScale as vs } from '@/theme';

import { rowApart, text } from './fragments';

const { FONT_FAMILY_EN_300, FONT_FAMILY_EN_400, FONT_FAMILY_EN_500 } = AppFonts;

/**
 * Some entries leave a part open: NoteView and LinerView set no background, HeaderText no colour
 * and ScrollImage no width, so the element that uses them supplies these or gets the default.
 * ReferencesListText takes 85% of its row's inner width; of 300 points that is 255, which leaves
 * 45 for an icon of s(31).
 */
export const DietPlanStyle = StyleSheet.create({
  MainConatiner: { flex: 1 },

  // important note
  NoteView: { borderRadius: s(12), padding: ms(12), marginBottom: vs(20) },
  NoteHeaderText: text(FONT_FAMILY_EN_400, ms(14), AppColors.white_pure),
  NoteDescriptionText: text(FONT_FAMILY_EN_300, ms(12), AppColors.white_pure),

  // sections of dishes
  ScrollViewConatiner: { margin: ms(20), borderRadius: s(24), backgroundColor: AppColors.white_pure },
  LinerView: {
    borderRadius: s(16),
    marginHorizontal: s(12),
    marginTop: vs(12),
    paddingHorizontal: s(12),
    paddingVertical: vs(16),
  },
  HeaderView: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: vs(12) },
  HeaderText: { fontFamily: FONT_FAMILY_EN_500, fontSize: ms(16) },
  HeaderImage: { height: vs(20), width: s(20), resizeMode: 'contain' },
  ScrollImage: { height: vs(95), resizeMode: 'stretch', borderRadius: s(4) },
  ScrollText: { ...text(FONT_FAMILY_EN_400, ms(14), AppColors.textColorS), marginTop: vs(6) },

  // references
  ReferencesView: { borderRadius: s(24), backgroundColor: AppColors.white_pure, marginTop: vs(20) },
  ReferencesHeaderText: { ...text(FONT_FAMILY_EN_500, ms(16), AppColors.accent18), margin: ms(12) },
  ReferencesDescriptionText: {
    ...text(FONT_FAMILY_EN_300, ms(12), AppColors.textColorS),
    marginHorizontal: s(12),
    marginBottom: vs(12),
  },
  ReferencesListView: {
    ...rowApart,
    backgroundColor: AppColors.boxBackgroundS,
    borderRadius: s(12),
    padding: ms(6),
    marginHorizontal: s(12),
    marginBottom: vs(12),
  },
  ReferencesListText: { ...text(FONT_FAMILY_EN_400, ms(12), AppColors.textColorS), width: '85%' },
  ReferencesListIcon: { height: vs(31), width: s(31), resizeMode: 'contain' },
});
