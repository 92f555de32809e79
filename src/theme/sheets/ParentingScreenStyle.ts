/*
 * Styles a long page of cards under a coloured header band, with picture rows, a dashed feature
 * box and a list of benefits. Widths mostly go through the horizontal scale and heights through
 * the vertical one, so a picture's box can change its proportions from phone to phone; resizeMode
 * 'contain' keeps such a picture whole and undistorted inside it.
 */
import { StyleSheet } from 'react-native';

import { AppColors, moderateScale as ms, scale as s, verticalScale as vs } from '@/theme';

import { square } from './fragments';

/**
 * Base for the running text, copied into wrapping, the description and ViewText; a change of size
 * here needs a matching line height.
 */
const body = { fontSize: s(12), color: AppColors.BLACK, lineHeight: s(19) };
/**
 * In a row, flex 1 gives the text the width its icon or picture leaves, so long lines wrap instead
 * of running off the edge. The const assertion keeps 'wrap' a literal type, as StyleSheet.create
 * requires.
 */
const wrapping = { ...body, flex: 1, flexWrap: 'wrap' } as const;
/**
 * Shared by the description and section cards, which add only their top margin. The description's
 * is negative, vs(-34), and pulls the card up over whatever stands before it. It must be rendered
 * after the header band, since later siblings are drawn on top. The side margin of s(16) matches
 * the left margin of TextContainer, so card edge and heading can line up.
 */
const card = {
  backgroundColor: AppColors.white_pure,
  borderRadius: s(16),
  padding: ms(14),
  marginHorizontal: s(16),
};

/** The texts of this page show in the phone's own face. */
export const ParentingScreenStyle = StyleSheet.create({
  // page and header band
  MainContainer: { flex: 1, paddingBottom: vs(12) },
  headerViewContainer: { backgroundColor: '#D6EAF8' },
  headerContainer: { flexDirection: 'row', justifyContent: 'space-between', marginTop: vs(12) },
  TextContainer: { marginLeft: s(16), marginTop: vs(12) },
  headerBannerImage: { width: s(190), height: vs(174), alignSelf: 'flex-end' },
  headerBoldText: { fontSize: s(28), color: AppColors.parenting_Color },
  headerNoramlText: { fontSize: s(24), color: AppColors.parenting_Color },
  sudheaderText: { fontSize: s(12), color: AppColors.BLACK, lineHeight: s(16), marginTop: vs(8) },

  // description card, over the foot of the header band
  descripationcontiner: { ...card, marginTop: vs(-34) },
  descripationtext: { ...body, textAlign: 'center' },

  // section cards
  SeactionConationer: { ...card, marginTop: vs(18) },
  seactionHeaderText: { flex: 1, fontSize: s(17), lineHeight: s(24), color: AppColors.BLACK },
  viewContainer: { flexDirection: 'row', alignItems: 'flex-end' },
  ViewText: { ...body, marginRight: s(4) },
  ViewIcon: { width: s(16), height: vs(16), resizeMode: 'contain' },
  extraSeactionContainer: { marginTop: vs(14) },

  // activity rows
  SeactionHeader: { fontSize: s(16), lineHeight: s(25), marginBottom: vs(4) },
  SeactionImage: { width: s(76), height: vs(70), resizeMode: 'contain' },
  SeactionPointsText: { ...wrapping, alignSelf: 'flex-start' },
  bulletsIcon: square(s(19)),

  // exclusive features
  borderViewContiner: {
    borderWidth: s(1),
    borderStyle: 'dashed',
    borderColor: '#7FAB6A',
    borderRadius: s(8),
    padding: ms(12),
    marginTop: vs(14),
  },
  ExclusiveImage: { width: s(82), height: vs(76), resizeMode: 'contain' },
  ExclusiveText: wrapping,
  ExclusiveBoldText: { fontSize: s(14), lineHeight: s(22) },

  // rows for parents
  BoxContainer: {
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: s(14),
    paddingVertical: vs(14),
  },
  header: { fontSize: s(18), lineHeight: s(24), marginBottom: vs(4) },
  subHeader: wrapping,
  imageBanner: { width: s(110), height: s(95), resizeMode: 'contain' },

  // benefits
  BenefitsIcon: { width: s(22), height: vs(22), resizeMode: 'contain' },
  BenefitsPoint: {
    flex: 1,
    fontSize: s(14),
    color: AppColors.BLACK,
    lineHeight: s(22),
    marginLeft: s(4),
  },
  BenefitsHeader: { fontSize: s(14), color: '#7FAB6A', lineHeight: s(22) },

  // animation and badge
  lottieMarkDone: { width: s(120), height: vs(120) },
  playVideoBanner: {
    position: 'absolute',
    bottom: 0,
    right: 0,
    width: s(85),
    height: vs(40),
    marginRight: s(3),
    marginBottom: vs(3),
  },
});
