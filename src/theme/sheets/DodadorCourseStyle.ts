/*
 * Styles a course page: a banner across the full width, activity cards that hold a row and a part
 * below it, several kinds of point card, and a button at the bottom. Point cards come in three
 * designs, which share the dashed frame and the tinted half defined below and differ in colours
 * and corners. Column widths are given as flex shares and not in points, so they follow the width
 * of the card. The page sits on WHITE and the activity cards on white_pure, which are separate
 * theme colours.
 */
import { StyleSheet } from 'react-native';

import {
  AppColors,
  AppFonts,
  moderateScale as ms,
  normalize,
  scale as s,
  verticalScale as vs,
  width_layout,
} from '@/theme';

import { centred, square, text } from './fragments';

/**
 * The weight comes with the font family: entries here pick a family and set no fontWeight.
 */
const { FONT_FAMILY_EN_300, FONT_FAMILY_EN_400, FONT_FAMILY_EN_500, FONT_FAMILY_EN_700 } = AppFonts;

/**
 * Leaves borderColor out because each card that spreads it brings its own. The width is the same
 * on all four sides, which React Native needs to draw a dashed border reliably. Without "as const"
 * borderStyle would widen to string, and the style sheet's types would refuse it.
 */
const dashedFrame = { borderWidth: s(1), borderStyle: 'dashed' } as const;
/**
 * A share of 1.5 beside coursePointCardRight, which has 1, splits a row 60 to 40: of 300 points
 * the tinted part gets 180 and the other 120. The corners are left to the entries, since the left
 * half rounds its right side and coursePointCardRight2 rounds its left side.
 */
const tintedHalf = { flex: 1.5, ...centred };

/**
 * An activity row shares its width as 1, 1.4 and 0.5, 2.9 in all: 290 points inside the padding
 * give 100, 140 and 50. The image of s(80) has a fixed size, so it does not shrink with the first
 * column. In courseBannerImageContentView2 paddingBottom overrides padding on that one side, which
 * puts the text ms(8) from the bottom and keeps ms(16) elsewhere. The overflow of activityTagText
 * is what makes iOS clip the background of a text to its rounded corners; in coursePointView it
 * keeps the children inside the card's corners.
 */
export const DodadorCourseStyle = StyleSheet.create({
  // page and banner
  MainConatiner: { flex: 1, backgroundColor: AppColors.WHITE },
  courseMainMiddleView: { flexDirection: 'column', marginBottom: vs(25) },
  courseHeaderImageView: {},
  courseBannerImageBack: { width: width_layout(100), height: s(220) },
  courseBannerImageContentView: { flex: 1, justifyContent: 'center', padding: ms(16) },
  courseBannerImageContentView2: {
    flex: 1,
    justifyContent: 'flex-end',
    padding: ms(16),
    paddingBottom: ms(8),
  },
  courseBannerHeadTextOne: text(FONT_FAMILY_EN_700, s(18), AppColors.BLACK),
  courseBannerSubText: { ...text(FONT_FAMILY_EN_300, s(13), AppColors.BLACK), marginTop: vs(8) },

  // activity cards
  coursePointListMainView: { flexDirection: 'column', marginHorizontal: s(15), marginTop: vs(18) },
  coursePointView: {
    flexDirection: 'column',
    overflow: 'hidden',
    backgroundColor: AppColors.white_pure,
    borderRadius: s(16),
  },
  coursePointViewShowable: { flexDirection: 'row', padding: ms(10) },
  coursePointFirst: { flex: 1 },
  coursePointSecond: { flex: 1.4, justifyContent: 'center' },
  coursePointLast: {
    flex: 0.5,
    flexDirection: 'row',
    justifyContent: 'flex-end',
    alignItems: 'flex-end',
  },
  activitiesLeftImage: square(s(80)),
  coursePointImage: { width: s(90), height: s(80) },
  activityHeadText: text(FONT_FAMILY_EN_500, s(18), AppColors.headerColorP),
  activityTagText: {
    ...text(FONT_FAMILY_EN_400, s(10), AppColors.headerColorP),
    alignSelf: 'flex-start',
    overflow: 'hidden',
    backgroundColor: AppColors.WHITE,
    borderRadius: s(12),
    paddingVertical: vs(3),
    paddingHorizontal: vs(10),
    marginTop: vs(5),
  },
  courseArrowBack: {
    ...square(s(26)),
    ...centred,
    borderRadius: s(26),
    backgroundColor: AppColors.WHITE,
  },
  coursePointViewHide: { flexDirection: 'column', marginTop: vs(5), marginBottom: vs(10) },
  moduleDexriptionText: {
    ...text(FONT_FAMILY_EN_400, s(12), AppColors.BLACK),
    paddingHorizontal: s(12),
  },

  // point texts
  pointHeadText: text(FONT_FAMILY_EN_700, s(16), AppColors.BLACK),
  courseViewText: text(FONT_FAMILY_EN_300, s(12), AppColors.BLACK),
  coursePointListHide: { flexDirection: 'column', paddingHorizontal: ms(15), paddingTop: 0 },
  coursePointListText: { ...text(FONT_FAMILY_EN_300, s(14), AppColors.BLACK), marginBottom: vs(14) },
  coursePointListText2: { ...text(FONT_FAMILY_EN_300, s(14), AppColors.BLACK), marginBottom: vs(5) },

  // point cards of two halves
  coursePointSubCardView: { flexDirection: 'row' },
  coursePointCardLeft: {
    ...tintedHalf,
    backgroundColor: AppColors.pncoursecard1,
    borderTopRightRadius: s(12),
    borderBottomRightRadius: s(12),
  },
  coursePointCardRight2: {
    ...tintedHalf,
    backgroundColor: AppColors.pncoursecard2,
    borderTopLeftRadius: s(12),
    borderBottomLeftRadius: s(12),
  },
  coursePointCardRight: { flex: 1, paddingLeft: s(3) },
  coursePointCardLeftText: text(FONT_FAMILY_EN_400, s(17), AppColors.headerColorP),
  coursePointCardImg: square(s(120)),
  coursePointCardImg2: square(s(100)),

  // point card with a dashed box inside
  coursePointCardTwoSubView: {
    backgroundColor: AppColors.pncoursecard2,
    borderRadius: s(12),
    padding: ms(12),
  },
  coursePointCardTwoHeadText: text(FONT_FAMILY_EN_700, s(16), AppColors.THEME_PINK),
  coursePointCardTwoSubMiddleView: {
    ...dashedFrame,
    flexDirection: 'row',
    borderColor: AppColors.pncoursecarddashed1,
    borderRadius: s(6),
    padding: ms(12),
    marginTop: vs(10),
  },
  coursePointCardTwoSubMiddleLeft: { flex: 1, justifyContent: 'center', alignItems: 'flex-start' },
  coursePointCardTwoSubMiddleRight: { flex: 1 },

  // point card in a dashed frame
  coursePointCardThreeSubView: {
    ...dashedFrame,
    borderColor: AppColors.pncoursecarddashed2,
    borderRadius: s(12),
  },
  coursePointCardThreeSubInsideView: {
    backgroundColor: AppColors.pncoursecard1,
    borderRadius: s(12),
    padding: ms(10),
  },
  coursePointCardThreeSubHeadText: {
    ...text(FONT_FAMILY_EN_500, s(16), AppColors.THEME_PINK),
    paddingVertical: vs(8),
    paddingLeft: s(12),
  },
  coursePointCardThreeSubTextView: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    paddingRight: s(8),
  },
  correctImg: square(s(18)),
  correctImgText: { ...text(FONT_FAMILY_EN_300, s(12), AppColors.BLACK), marginLeft: s(6) },

  // bottom button
  letBeginBtnView: { ...centred, alignSelf: 'stretch', borderRadius: s(12), paddingVertical: vs(15) },
  letBeginBtnText: {
    ...text(FONT_FAMILY_EN_500, normalize(15), AppColors.white_pure),
    textAlign: 'center',
  },
});
