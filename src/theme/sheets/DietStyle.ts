/*
 * Gives the diet tabs a growing column of white cards set in from the edges, and a bar for the
 * done button at the foot. The bar is positioned absolutely, so it takes no room in the column and
 * lies over whatever is beneath it. Cards and buttons are put together from the small pieces
 * below, so a change to one piece reaches each entry that spreads it.
 */
import { StyleSheet } from 'react-native';

import { AppColors, AppFonts, height_layout, lifted, normalize, scale as s, width_layout } from '@/theme';

import { centred, emptyList, rowCentred, square, text } from './fragments';

/**
 * 5% on each side leaves 90% of the width for the content: 324 of 360 points.
 */
const inset = { marginHorizontal: width_layout(5) };
/**
 * verticleImageView joins card and inset in one view; dietItemListMainView and dietItemListSubView
 * keep them apart in two.
 */
const whiteCard = { backgroundColor: AppColors.white_pure, borderRadius: s(24), padding: s(12) };

/**
 * The radius is half of minHeight, 23 of 46, which makes the ends half circles; change the two
 * together. React Native counts a border inside the height, so the bordered pill keeps the same
 * minimum.
 */
const pill = { ...rowCentred, gap: 8, minHeight: 46, borderRadius: 23, paddingHorizontal: s(16) };
/**
 * The pill brings no fill of its own, so the white label needs a coloured background put behind
 * it.
 */
const pillText = (color: string) => text(AppFonts.FONT_FAMILY_BOLD, normalize(14), color);

/** The frame of the diet tabs. */
export const DietStyle = StyleSheet.create({
  container: { flex: 1, flexDirection: 'column', backgroundColor: AppColors.WHITE },
  insideScrollView: { flexDirection: 'column', flexGrow: 1, paddingTop: s(14) },

  verticleImageView: { ...inset, ...whiteCard },
  dietItemListMainView: inset,
  dietItemListSubView: whiteCard,
  recipeMainView: inset,
  recipeTypeView: { flexDirection: 'row', gap: s(6), paddingBottom: s(12) },
  recipeItemView: { flexDirection: 'column' },

  // "Mark as done" at the foot of a tab
  bottomView: {
    ...centred,
    position: 'absolute',
    bottom: 0,
    width: '100%',
    paddingVertical: 10,
    backgroundColor: AppColors.white_pure,
    ...lifted(8),
  },
  markAsDoneViewWithBorder: { ...pill, borderWidth: 1, borderColor: AppColors.THEME_PINK },
  markAsDoneViewWithoutBorder: pill,
  checkedImg: square(25),
  markAsDoneText: pillText(AppColors.THEME_PINK),
  markAsDoneTextWhite: pillText(AppColors.white_pure),

  dietTipsHead: text(AppFonts.FONT_FAMILY_BOLD, normalize(17), AppColors.BLACK),
  headerNoHome: emptyList(height_layout(100) / 3),
  textNodata: text(AppFonts.FONT_FAMILY_REGULAR, normalize(15), AppColors.DARL_GRAY),
});
