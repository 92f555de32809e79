/*
 * Styles the yoga schedule: an introductory card with features and a demo button, class cards, a
 * weekly-break card, a live badge and a floating chat button. Cards follow one pattern, a rounded
 * container with side margins and rows of an icon and text inside. The badge and the chat button
 * are positioned absolutely, so they cover content instead of moving it, and a list beneath may
 * need room at its end. HeaderText and DemoButton set no fill although their labels are white, so
 * a coloured background must come from where they are drawn.
 */
import { Platform, StyleSheet } from 'react-native';

import { AppColors, AppFonts, lifted, moderateScale as ms, scale as s, verticalScale as vs } from '@/theme';

import { centred, row, square, text } from './fragments';

/**
 * Light is for body text and details, regular for card headings and the live badge, and medium for
 * the stronger titles and the demo button's label.
 */
const { FONT_FAMILY_EN_300, FONT_FAMILY_EN_400, FONT_FAMILY_EN_500 } = AppFonts;

/**
 * One tile of the two-column feature grid, used for the left and the right side alike. Two tiles
 * take 96% of a row, and space-between puts the remaining 4% between them: in a row 300 wide, each
 * tile is 144 and the gap is 12. A margin or a width above 50% would make the pair overflow or
 * shrink.
 */
const half = { width: '48%', borderRadius: s(12) } as const;

/**
 * The class card does not clip, so ListHeader repeats its top radius of s(16). The chat button is
 * a circle because its radius of 30 is half of 60. Its right offset and margin add up, giving 32
 * from the edge on iOS and 17 elsewhere, and its opacity of 0.8 fades the icon inside as well as
 * the pink disc.
 */
export const YogaScheduleStyle = StyleSheet.create({
  MainContiner: { flex: 1, backgroundColor: AppColors.WHITE },
  ExtraMargin: { marginVertical: vs(12) },

  // intro card
  Continer: {
    backgroundColor: AppColors.white_pure,
    borderRadius: s(24),
    marginHorizontal: s(15),
    marginTop: vs(5),
  },
  HeaderText: {
    borderRadius: s(12),
    marginHorizontal: s(12),
    marginVertical: vs(12),
    ...lifted(7, '#FAB75303'),
  },
  Text: {
    ...text(FONT_FAMILY_EN_400, s(15), AppColors.white_pure),
    textAlign: 'center',
    paddingHorizontal: 15,
    paddingVertical: 10,
  },
  featuresConatiner: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: s(12) },
  TextCoantiner: { ...text(FONT_FAMILY_EN_300, s(14), AppColors.textColorS), marginLeft: s(6) },
  watchVideoTitleText: {
    ...text(FONT_FAMILY_EN_500, s(16), AppColors.textColorS),
    alignSelf: 'center',
    textAlign: 'center',
    marginTop: vs(12),
  },
  DemoButton: {
    ...row,
    paddingHorizontal: s(18),
    paddingVertical: vs(13),
    borderRadius: s(16),
    marginVertical: vs(16),
  },
  DemoButtonImage: { height: vs(16), width: s(16) },
  DemoButtonText: { ...text(FONT_FAMILY_EN_500, s(14), AppColors.white_pure), marginLeft: s(10) },

  // class card
  TrimesterList: {
    backgroundColor: AppColors.white_pure,
    borderRadius: s(16),
    marginHorizontal: s(20),
    marginTop: vs(12),
  },
  ListHeader: {
    backgroundColor: AppColors.headerColorT,
    borderTopLeftRadius: s(16),
    borderTopRightRadius: s(16),
  },
  ListHeaderText: {
    ...text(FONT_FAMILY_EN_400, s(15), AppColors.LinerSecound),
    marginVertical: vs(12),
    marginLeft: s(12),
  },
  ListImageConatiner: { margin: ms(12) },
  ListImage: { height: vs(78), width: s(78), resizeMode: 'contain' },
  ListDetail: row,
  ListDetailConatiner: { flexDirection: 'column' },
  ListDetailHeader: text(FONT_FAMILY_EN_500, s(12), AppColors.Search),
  ListDetailSubHeader: { ...text(FONT_FAMILY_EN_300, s(12), AppColors.Search), marginTop: vs(4) },
  ListDataConatiner: { ...row, marginTop: vs(4) },
  ListDataIcon: { height: vs(16), width: s(16), resizeMode: 'contain' },
  ListDataText: { ...text(FONT_FAMILY_EN_300, s(12), AppColors.textColorS), marginLeft: s(4) },

  // weekly-break card
  ListHeaderConatiner: {
    alignItems: 'center',
    backgroundColor: AppColors.boxBackgroundT,
    borderRadius: s(16),
    marginHorizontal: s(20),
    marginTop: vs(12),
  },
  ListHeaderheaderText: {
    ...text(FONT_FAMILY_EN_400, s(16), AppColors.descriptionColorS),
    marginTop: vs(10),
    marginBottom: vs(6),
  },
  ListHeaderDataConatiner: { ...row, marginBottom: vs(10) },
  ListHeaderDataIcon: { height: vs(16), width: s(16) },
  ListHeaderDataText: { ...text(FONT_FAMILY_EN_300, s(12), AppColors.textColorS), marginLeft: s(4) },

  // live and holiday badge
  liveYogaButtonsView: {
    position: 'absolute',
    right: 0,
    flexDirection: 'column',
    marginTop: vs(10),
    marginRight: s(6),
    padding: 3,
  },
  liveNowView: {
    alignSelf: 'center',
    backgroundColor: AppColors.red_color,
    borderRadius: 5,
    paddingHorizontal: 10,
    paddingVertical: 3,
  },
  liveNowText: { ...text(FONT_FAMILY_EN_400, s(10), AppColors.WHITE), textAlign: 'center' },

  // floating chat button
  fabIconChat: {
    ...square(60),
    ...centred,
    position: 'absolute',
    bottom: 0,
    right: 12,
    marginRight: Platform.select({ ios: 20, default: 5 }),
    overflow: 'hidden',
    backgroundColor: AppColors.THEME_PINK,
    borderRadius: 30,
    opacity: 0.8,
    ...lifted(20),
  },
  chatIconYoga: { ...square(35), overflow: 'hidden', tintColor: AppColors.WHITE },

  // grid of features
  LeftConatiner: half,
  RightConatiner: half,
  Icon: { height: vs(60), width: s(52), resizeMode: 'contain', marginTop: vs(20), marginLeft: s(6) },
  featuresText: {
    ...text(FONT_FAMILY_EN_300, s(12), AppColors.black_new),
    marginHorizontal: s(12),
    marginBottom: vs(16),
  },
  SubfeaturesConatiner: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: s(12) },
  YogaButtonsView: { flexDirection: 'column', marginRight: s(6), padding: 3, marginVertical: vs(4) },
  Bullets: { fontSize: s(14), color: AppColors.textColorS, marginRight: s(4) },
});
