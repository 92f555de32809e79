/*
 * Styles the question lists: the box that leads to the form, the cards, and the button floating
 * above them. Horizontal lengths mostly go through s, vertical ones through vs, and a few paddings
 * through ms, which grows half as fast as the width. On a 400 by 800 window, 12 becomes 13.33 with
 * s, 12 with vs and 12.67 with ms. The floating button adds its margins to its offsets, so at that
 * height it sits 15 + 10 from the bottom, and 20 + 5 from the right, or 20 + 20 on iOS.
 */
import { Platform, StyleSheet } from 'react-native';

import {
  AppColors,
  AppFonts,
  height_layout,
  lifted,
  moderateScale as ms,
  scale as s,
  verticalScale as vs,
  width_layout,
} from '@/theme';

import { cardShadow, centred, row, rowApart, rowCentred, square, text } from './fragments';

/**
 * Roboto Light, Regular and Medium: Light for the body and small print, Regular for the search
 * box, Medium for a card's title.
 */
const { FONT_FAMILY_EN_300, FONT_FAMILY_EN_400, FONT_FAMILY_EN_500 } = AppFonts;

/**
 * Sets no horizontal padding, so the header and the text bring their own margin of s(12). The gap
 * below a card is also left to the entries, which differ in it.
 */
const questionCard = {
  backgroundColor: AppColors.white_pure,
  borderRadius: s(12),
  paddingVertical: vs(12),
};

/** The lists of questions to the yoga experts, the user's own and the others'. */
export const AskedByOtherStyle = StyleSheet.create({
  MainConatiner: { flex: 1, backgroundColor: AppColors.WHITE, paddingHorizontal: s(20) },
  List: { marginTop: vs(20) },

  // the box that opens the question form
  SerachBar: {
    alignItems: 'center',
    backgroundColor: AppColors.white_pure,
    borderRadius: s(12),
    marginVertical: vs(10),
    paddingVertical: ms(12),
  },
  SearchBarText: { ...text(FONT_FAMILY_EN_400, s(14), AppColors.Search), width: '90%' },

  // question card
  ListConatiner: { ...questionCard, marginBottom: vs(10) },
  communityQuestionItemView2: {
    ...questionCard,
    flex: 1,
    flexDirection: 'column',
    marginBottom: vs(14),
  },
  ListHeaderConatiner: { ...rowApart, marginHorizontal: s(12) },
  ListHeader: text(FONT_FAMILY_EN_500, s(16), AppColors.LinerSecound),
  ListSubHeader: { flexDirection: 'row' },
  ListSubText: text(FONT_FAMILY_EN_300, s(10), AppColors.Search),
  ListText: {
    ...text(FONT_FAMILY_EN_300, s(12), AppColors.Search),
    marginHorizontal: s(12),
    marginTop: vs(6),
  },
  puzzleItemImage: { width: width_layout(90), height: height_layout(25) },
  ListIconConatiner: { ...row, marginLeft: s(10), marginTop: vs(6), padding: ms(2) },
  ListIcon: { height: vs(16), width: s(16) },
  ListIconText: { ...text(FONT_FAMILY_EN_300, s(12), AppColors.Search), marginLeft: s(4) },
  replyButtonView: {
    ...rowCentred,
    alignSelf: 'flex-end',
    width: width_layout(30),
    backgroundColor: AppColors.white_pure,
    borderRadius: 10,
    paddingVertical: vs(10),
    paddingHorizontal: s(10),
    marginTop: vs(10),
    marginRight: s(10),
    ...cardShadow(3),
  },
  replyText: { ...text(FONT_FAMILY_EN_300, s(10), AppColors.BLACK), marginLeft: s(10) },

  // floating button that opens the question form
  fabIconChat: {
    ...square(50),
    ...centred,
    position: 'absolute',
    bottom: 15,
    right: 20,
    zIndex: 2,
    marginBottom: vs(10),
    marginRight: Platform.select({ ios: 20, default: 5 }),
    overflow: 'hidden',
    backgroundColor: AppColors.THEME_PINK,
    borderRadius: 30,
    opacity: 0.8,
    ...lifted(20),
  },
  chatIconYoga: { height: vs(24), width: s(24), tintColor: AppColors.white_pure },
});
