/*
 * Collects the styles of many independent sections, which share a handful of card and button
 * shapes defined ahead of the sheet. In the day strip a plain day advances the scroll by s(41)
 * plus s(6) and today by s(70) plus s(6), so three plain days come to about 141 before scaling; a
 * new width or gap must also go into that reckoning. The faces of the flip card are absolute and
 * give their parent no height, so flipCardContainer has to set one. flipCardBack holds only a
 * colour and must come after flipCard in a style array to win.
 */
import { StyleSheet } from 'react-native';

import {
  AppColors,
  AppFonts,
  height_layout,
  lifted,
  moderateScale as ms,
  normalize,
  scale as s,
  verticalScale as vs,
  width_layout,
} from '@/theme';

import { cardShadow, centred, row, rowApart, rowCentred, softShadow, square, text } from './fragments';

/**
 * The number at the end of each name tells the faces apart, and an entry picks one of them instead
 * of setting fontWeight. Text sizes here go through s, except for liveNowText and BannerBoldText,
 * which use normalize and so may scale differently from their neighbours. Where an entry needs
 * more than font, size and colour, it spreads the result of text first and adds alignment, margins
 * or flex after it. SearchBarInput even takes a negative margin, s(-2), to move closer to the
 * icon, whose own margin is ms(10).
 */
const { FONT_FAMILY_EN_300, FONT_FAMILY_EN_400, FONT_FAMILY_EN_500, FONT_FAMILY_EN_700 } = AppFonts;

/**
 * The common size of offer slides and workshop cards. The two fields are read separately: the
 * width goes on the outer card and the height on the picture, which fills the card with a width of
 * 100%. On a width of 360 a card is 216 points wide, so part of the next one shows. Offer slides
 * have s(6) on both sides and workshop cards s(12) on the right, so both advance by about the
 * card's width plus s(12). Pictures use cover, which crops them to the box and does not distort
 * them.
 */
const slide = { width: width_layout(60), height: vs(140) };

/**
 * goalBoxOneViewWithac is this very object and is as high as its content, while goalBoxOneView
 * spreads it and adds flex to share the free space of its parent. A change here reaches both, and
 * the object must not be altered at run time. "as const" keeps flexDirection the literal 'column';
 * as a plain string it would not fit the style types. The icon square inside has its own radius of
 * s(5), half of the box's s(10).
 */
const classBox = {
  flexDirection: 'column',
  backgroundColor: AppColors.white_pure,
  padding: ms(10),
  borderRadius: s(10),
} as const;

/**
 * The white card behind the programme entries. Two entries use this object as it stands, and
 * itemContainerCoursesMatchHeight sets both bottom corners to 0: a radius for a single corner
 * beats borderRadius, so the top corners keep s(16) and the lower edge is straight, ready to meet
 * something placed right below it. There is padding above and below but none at the sides, so the
 * content has to bring its own side margins. coursesBadgeView is absolute and measures its ms(17)
 * from the edges of its parent, so the card's padding does not move it.
 */
const programmeCard = {
  marginHorizontal: s(15),
  paddingVertical: vs(12),
  backgroundColor: AppColors.white_pure,
  borderRadius: s(16),
} as const;

/**
 * Gives shape and padding but no background, and the labels made for it are white_pure, so the
 * element that takes this style has to paint the colour. itemWorkshopLinearBookDynamic and
 * linearGradientView use it unchanged and get their width from their parent. signInButton adds
 * side padding because exploreSignInView centres its children: there a button is only as wide as
 * its label plus s(32) on each side. The height follows from the text and vs(12) above and below,
 * so a larger font makes the button grow and does not cut the label off.
 */
const gradientButton = { ...centred, paddingVertical: vs(12), borderRadius: s(12) };

/** The sections of the Home and Programs tabs and of the landing page. */
export const HomeScreenStyle = StyleSheet.create({
  safeAreaViewMain: { flex: 1, backgroundColor: AppColors.WHITE },
  scrollViewMain: { flexGrow: 1 },

  // search bar
  SearchBarConationer: {
    ...row,
    backgroundColor: AppColors.white_pure,
    borderRadius: 24,
    marginHorizontal: s(20),
    marginTop: vs(14),
  },
  SearchBarIcon: { height: vs(18), width: s(18), margin: ms(10) },
  SearchBarInput: { ...text(FONT_FAMILY_EN_300, s(14), AppColors.accent24), flex: 1, marginLeft: s(-2) },

  // day strip: a cell's width and its gap are what the strip reckons with when it scrolls to a day
  linearGradientViewHome: {
    overflow: 'hidden',
    backgroundColor: AppColors.white_pure,
    borderTopLeftRadius: s(24),
    borderTopRightRadius: s(24),
  },
  flatListContainerDay: { alignItems: 'center', paddingVertical: vs(12) },
  itemContainerDay: { justifyContent: 'center', marginRight: s(6) },
  todayDayView: { ...centred, width: s(70), height: s(54), borderRadius: s(14) },
  remainDayView: { ...centred, width: s(41), height: s(46), borderRadius: s(12) },
  dayNameText: text(FONT_FAMILY_EN_400, s(10), AppColors.white_pure),
  dayNumberText: text(FONT_FAMILY_EN_700, s(16), AppColors.white_pure),
  todayScheduleText: {
    ...text(FONT_FAMILY_EN_400, s(13), AppColors.textColorS),
    textAlign: 'center',
    marginHorizontal: s(15),
  },

  // pregnancy progress card
  PregnancyProgressConatiner: {
    backgroundColor: AppColors.white_pure,
    borderRadius: s(18),
    marginHorizontal: s(13),
    marginBottom: vs(10),
    paddingHorizontal: s(13),
    paddingTop: vs(8),
    paddingBottom: vs(10),
  },
  PregnancyProgressHeaderConatiner: rowApart,
  PregnancyProgressHeaderText: text(FONT_FAMILY_EN_500, s(14), AppColors.black_new),
  PregnancyProgressHeaderButton: {
    ...square(s(28)),
    ...centred,
    backgroundColor: AppColors.white_pure,
    borderRadius: s(24),
    ...lifted(12, '#00000070', softShadow),
  },
  PregnancyProgressbetweenConatiner: rowApart,
  PregnancyProgressbetweenBox: {
    ...centred,
    backgroundColor: AppColors.accent22,
    borderRadius: s(12),
    width: s(88),
    paddingVertical: vs(5),
  },
  PregnancyProgressbetweenBoxHeaderText: text(FONT_FAMILY_EN_400, s(11), AppColors.LIGHT_GRAY),
  PregnancyProgressbetweenBoxSubHeaderText: {
    ...text(FONT_FAMILY_EN_400, s(12), AppColors.textColorS),
    marginTop: vs(2),
  },
  PregnancyProgressbetweenImage: { ...centred, height: vs(70), width: s(70) },
  PregnancyProgressBottomConatiner: { marginTop: vs(10) },
  PregnancyProgressBottomHeader: { flexDirection: 'row', justifyContent: 'space-between' },
  PregnancyProgressBottomHeaderText: text(FONT_FAMILY_EN_400, s(12), AppColors.textColorS),
  PregnancyProgressBottomSubHeaderText: text(FONT_FAMILY_EN_300, s(12), AppColors.accent21),
  babyDescriptionText: { ...text(FONT_FAMILY_EN_400, s(12), AppColors.textColorS), textAlign: 'center' },

  // trimester sheet
  BottomSheetContiner: { flex: 1, marginHorizontal: s(18) },
  BottomSheetHeader: {
    ...text(FONT_FAMILY_EN_500, s(18), AppColors.black_new),
    textAlign: 'center',
    marginTop: vs(20),
  },
  BottomSheetSub: {
    ...text(FONT_FAMILY_EN_300, s(12), AppColors.black_new),
    textAlign: 'center',
    marginTop: vs(5),
    marginBottom: vs(15),
  },
  BottomSheetBoxConatiner: { borderRadius: s(16), padding: ms(12), marginBottom: vs(6) },
  BottomSheetBoxHeader: { ...text(FONT_FAMILY_EN_700, s(16), '#CA8EF9'), textAlign: 'right' },
  BottomSheetBoxDetails: { marginTop: vs(8) },
  BottomSheetBoxDetailsHeaderText: text(FONT_FAMILY_EN_400, s(14), AppColors.textColorS),
  BottomSheetBoxDetailsSubHeaderText: text(FONT_FAMILY_EN_300, s(12), AppColors.textColorS),

  // flip card: both faces lie in one place
  flipCardContainer: { height: vs(112), marginHorizontal: s(15), marginTop: vs(10) },
  flipCard: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    justifyContent: 'center',
    backfaceVisibility: 'hidden',
    backgroundColor: AppColors.white_pure,
    borderRadius: s(16),
    padding: ms(12),
    ...cardShadow(2),
  },
  flipCardBack: { backgroundColor: AppColors.LIGHT_PINK },
  flipCardFrontContent: { flex: 1, justifyContent: 'center' },
  flipCardBackContent: { flex: 1, justifyContent: 'center' },
  cardRow: row,
  cardIconContainer: {
    ...square(s(48)),
    ...centred,
    marginRight: s(12),
    backgroundColor: AppColors.accent22,
    borderRadius: s(24),
  },
  cardTextContainer: { flex: 1 },
  cardBottomRow: { ...row, marginTop: vs(6) },
  flipCardTitle: text(FONT_FAMILY_EN_700, s(15), AppColors.black_new),
  flipCardSubtitle: { ...text(FONT_FAMILY_EN_300, s(12), AppColors.textColorS), marginTop: vs(2) },
  badgeContainer: {
    marginLeft: s(8),
    paddingHorizontal: s(8),
    paddingVertical: vs(2),
    backgroundColor: AppColors.accent10,
    borderRadius: s(10),
  },
  badgeText: text(FONT_FAMILY_EN_500, s(10), AppColors.textColorS),
  syncIconContainer: {
    ...square(s(16)),
    ...centred,
    marginRight: s(5),
    backgroundColor: AppColors.THEME_PINK,
    borderRadius: s(8),
  },
  newContentText: text(FONT_FAMILY_EN_400, s(11), AppColors.THEME_PINK),
  flipActionContainer: { ...centred, marginLeft: s(8) },

  // section headings
  offeringTextMainView: {
    alignItems: 'center',
    marginHorizontal: s(15),
    marginTop: vs(20),
    marginBottom: vs(10),
  },
  offeringTextHeadingNormal: text(FONT_FAMILY_EN_400, s(16), AppColors.headerColorP),
  offeringTextHeadingBold: text(FONT_FAMILY_EN_700, s(16), AppColors.headerColorP),
  offeringTextSubNormal: {
    ...text(FONT_FAMILY_EN_300, s(12), AppColors.textColorS),
    textAlign: 'center',
    marginTop: vs(4),
  },

  // offer slider and offerings
  itemContainerOffering: { width: slide.width, marginHorizontal: s(6) },
  imageContainerOffering: { height: slide.height, overflow: 'hidden', borderRadius: s(16) },
  imageOffering: { width: '100%', height: '100%', resizeMode: 'cover' },
  overlay: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    justifyContent: 'flex-end',
    padding: ms(12),
    backgroundColor: AppColors.modelBackground,
  },
  titleOffering: text(FONT_FAMILY_EN_700, s(15), AppColors.white_pure),
  descriptionOffering: { ...text(FONT_FAMILY_EN_300, s(11), AppColors.white_pure), marginTop: vs(3) },
  itemContainerImage: { width: '100%', height: slide.height, resizeMode: 'cover' },
  flatListContentDynamic: { paddingHorizontal: s(15), paddingVertical: vs(8) },

  // workshop cards
  itemEventContainerDynamic: {
    width: slide.width,
    overflow: 'hidden',
    marginRight: s(12),
    paddingBottom: vs(12),
    backgroundColor: AppColors.white_pure,
    borderRadius: s(16),
  },
  itemConatainerImage: { width: '100%', height: slide.height, resizeMode: 'cover' },
  itemEventContentView: { alignSelf: 'stretch', marginHorizontal: s(15), marginTop: vs(5) },
  itemWorkshopTextHeading: text(FONT_FAMILY_EN_500, s(14), AppColors.textColorS),
  itemWorkshopDescription: { ...text(FONT_FAMILY_EN_300, s(12), AppColors.textColorS), marginTop: vs(4) },
  itemWorkshopDayName: text(FONT_FAMILY_EN_300, s(12), AppColors.LIGHT_GRAY),
  itemWorkshopHeading: text(FONT_FAMILY_EN_500, s(15), AppColors.black_new),
  itemWorkshopLinearBookDynamic: gradientButton,
  itemWorkshopLinearBookText: {
    ...text(FONT_FAMILY_EN_500, s(13), AppColors.white_pure),
    textAlign: 'center',
  },

  // live badge
  liveYogaButtonsView: { position: 'absolute', top: 4, right: 8, flexDirection: 'column', padding: 3 },
  liveNowView: {
    ...centred,
    backgroundColor: AppColors.red_color,
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: 5,
  },
  liveNowText: text(FONT_FAMILY_EN_500, normalize(10), AppColors.white_pure),

  // class boxes
  goalBoxOneView: { ...classBox, flex: 1, flexGrow: 1 },
  goalBoxOneViewWithac: classBox,
  goalIconOuterView: {
    ...square(s(25)),
    ...centred,
    backgroundColor: AppColors.WHITE,
    borderRadius: s(5),
  },
  goalBoxHeader: { ...text(FONT_FAMILY_EN_300, s(11), AppColors.LIGHT_GRAY), marginLeft: s(7) },
  goalBoxHeaderSub: { ...text(FONT_FAMILY_EN_700, s(14), AppColors.black_new), marginTop: vs(3) },
  goalActivityText: text(FONT_FAMILY_EN_500, s(12), AppColors.DARL_GRAY),
  goalAchieveText: text(FONT_FAMILY_EN_300, s(12), AppColors.LIGHT_GRAY),
  goalSubTextLight: { ...text(FONT_FAMILY_EN_300, s(12), AppColors.LIGHT_GRAY), textAlign: 'center' },
  workshopButtonTouchView: { alignSelf: 'stretch', marginTop: vs(10) },
  linearGradientView: gradientButton,
  workshopButtonText: text(FONT_FAMILY_EN_400, s(13), AppColors.white_pure),

  // quiz banner
  HeaderBannerConatiner: { borderRadius: s(24), marginHorizontal: s(15), marginTop: vs(10) },
  BannerHeaderText: {
    ...text(FONT_FAMILY_EN_500, s(18), AppColors.black_new),
    marginTop: vs(20),
    marginLeft: s(20),
  },
  BannerDescriptionText: {
    ...text(FONT_FAMILY_EN_400, s(11), AppColors.black_new),
    marginVertical: vs(10),
    marginLeft: s(20),
  },
  BannerButtonsConatiner: { flexDirection: 'row', marginHorizontal: s(20) },
  BannetButtonConatiner: { flexDirection: 'row', flex: 1, marginLeft: s(20), marginBottom: vs(20) },
  BannetButtonText: {
    ...text(FONT_FAMILY_EN_400, s(14), AppColors.white_pure),
    marginVertical: vs(12),
    marginHorizontal: s(14),
  },
  BannerImageConatiner: {
    width: width_layout(97),
    height: vs(155),
    alignSelf: 'center',
    marginTop: vs(10),
  },
  BannerBoldText: text(FONT_FAMILY_EN_700, normalize(15), AppColors.white_pure),

  // tools slider
  itemToolContainerDynamic: {
    alignItems: 'center',
    width: s(100),
    marginHorizontal: s(7),
    paddingBottom: vs(8),
    backgroundColor: AppColors.white_pure,
    borderRadius: s(12),
  },
  toolImageSize: { ...square(s(90)), resizeMode: 'contain' },
  toolSliderTitleText: {
    ...text(FONT_FAMILY_EN_500, s(12), AppColors.headerColorP),
    textAlign: 'center',
    marginTop: vs(4),
  },

  // testimonials
  TestimonialImage: { width: s(200), height: vs(250), marginRight: s(12), borderRadius: s(15) },
  TestimonialText: text(FONT_FAMILY_EN_400, s(12), AppColors.textColorS),
  ReelslistCoantiner: { marginVertical: vs(20), marginLeft: s(12) },
  ReelslistImage: { height: height_layout(29.62), width: width_layout(41.02), borderRadius: s(12) },
  JoinButton: { alignSelf: 'center', borderRadius: s(16) },

  // daily problems
  QuicksolutionsCardTitle: { ...text(FONT_FAMILY_EN_500, s(14), AppColors.textColorS), marginTop: vs(6) },
  QuicksolutionsCardText: { flexDirection: 'row', flexWrap: 'wrap', marginTop: vs(8) },
  QuicksolutionsCardTextBackground: {
    justifyContent: 'center',
    minHeight: 44,
    marginRight: s(8),
    marginBottom: vs(8),
    paddingHorizontal: s(14),
    backgroundColor: AppColors.boxBackgroundS,
    borderRadius: s(14),
  },
  QuicksolutionsCardTextBackgroundText: text(FONT_FAMILY_EN_400, s(12), AppColors.textColorS),

  // what the programme's name stands for
  todaySiteMapView: { ...rowCentred, flexWrap: 'wrap', marginTop: vs(10) },
  todaySiteMapText: text(FONT_FAMILY_EN_500, s(12), AppColors.textColorS),
  todaySiteMapSeperator: {
    width: 1,
    height: vs(12),
    marginHorizontal: s(6),
    backgroundColor: AppColors.VERY_LIGHT_GRAY,
  },

  // contact buttons
  chatwithUsMainView: { alignItems: 'center', marginHorizontal: s(15), marginTop: vs(24) },
  chatwithUsHeadingText: text(FONT_FAMILY_EN_700, s(18), AppColors.headerColorP),
  chatwithUsSubText: {
    ...text(FONT_FAMILY_EN_300, s(12), AppColors.headerColorP),
    textAlign: 'center',
    marginTop: vs(5),
  },
  chatButtonViewMain: { flexDirection: 'row', alignSelf: 'stretch', marginTop: vs(15) },
  communityChatButton: {
    flex: 1,
    alignItems: 'center',
    marginHorizontal: s(5),
    paddingVertical: vs(12),
    backgroundColor: AppColors.white_pure,
    borderRadius: s(14),
  },
  communityChatImg: { ...square(s(32)), resizeMode: 'contain' },
  communityChatText: { ...text(FONT_FAMILY_EN_400, s(12), AppColors.black_new), marginTop: vs(6) },

  // programme cards
  courseHomeItemImg: { flex: 1, height: vs(120) },
  dashedLine: {
    borderTopWidth: 0.5,
    borderStyle: 'dashed',
    borderColor: AppColors.DARL_GRAY,
    marginVertical: vs(12),
    marginHorizontal: s(18),
  },
  coursesBadgeView: {
    ...rowCentred,
    position: 'absolute',
    top: ms(17),
    left: ms(17),
    paddingVertical: vs(5),
    paddingHorizontal: s(8),
    borderRadius: s(12),
  },
  coursesBadgeText: { ...text(FONT_FAMILY_EN_400, s(10), AppColors.white_pure), marginLeft: s(5) },
  itemCoursesMainView: { flex: 1, marginHorizontal: s(5) },
  itemContainerDynamicTab: programmeCard,
  itemContainerCoursesMatchHeight: {
    ...programmeCard,
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
  },
  itemContainerCoursesMatchHeight2: programmeCard,

  // activity cards
  flatlistIndexConatiner: { position: 'absolute', top: 12, left: 12 },
  flatlistIndexText: text(FONT_FAMILY_EN_400, s(12), AppColors.BLACK),
  itemContainerDynamicActivity: {
    flex: 1,
    padding: ms(10),
    backgroundColor: AppColors.white_pure,
    borderRadius: s(16),
  },
  activityOuterOverlay: { flex: 1, marginHorizontal: s(15), marginTop: vs(12) },
  activityOuterOverlayHorizontal: { flex: 0.5, margin: s(5) },
  completedActivityCircleGrid: {
    ...square(s(24)),
    ...centred,
    borderWidth: 1,
    borderColor: AppColors.VERY_LIGHT_GRAY,
    borderRadius: s(12),
  },

  // sign-in prompt of a guest
  exploreSignInView: {
    alignItems: 'center',
    margin: s(15),
    padding: ms(16),
    backgroundColor: AppColors.LIGHT_PINK,
    borderRadius: s(16),
  },
  exploreSignInText: { ...text(FONT_FAMILY_EN_500, s(14), AppColors.black_new), textAlign: 'center' },
  signInButton: { ...gradientButton, marginTop: vs(10), paddingHorizontal: s(32) },
  signInButtonText: text(FONT_FAMILY_EN_500, s(14), AppColors.white_pure),

  // level map of the day
  levelSitemapView: { flexDirection: 'row', marginHorizontal: s(12), marginTop: vs(12) },
  levelSitemapTodayView: { flex: 1 },
  levelSiteMapRow: { flexDirection: 'row' },
  levelView: {
    ...row,
    flex: 1,
    margin: s(4),
    padding: ms(8),
    backgroundColor: AppColors.accent22,
    borderRadius: s(14),
  },
  roundLevelView: { ...square(s(36)), ...centred, marginRight: s(8), borderRadius: s(18) },
  levelLabelView: { flex: 1 },
  levelLabelText: text(FONT_FAMILY_EN_500, s(13), AppColors.textColorS),
  allActivitySitemapView: { width: s(80), margin: s(4) },
  allActivitySitemapBox: { ...centred, flex: 1, borderRadius: s(14) },
  allText: { ...text(FONT_FAMILY_EN_500, s(13), AppColors.outOfText), marginTop: vs(4) },
  outOfText: text(FONT_FAMILY_EN_400, s(12), AppColors.outOfText),
  todayActivitySubText: text(FONT_FAMILY_EN_300, s(12), AppColors.textColorS),
  newActivityLabelView: {
    ...rowCentred,
    alignSelf: 'center',
    marginTop: vs(10),
    paddingHorizontal: s(12),
    paddingVertical: vs(5),
    backgroundColor: AppColors.accent10,
    borderRadius: s(12),
  },
  newActivityLabelText: { ...text(FONT_FAMILY_EN_400, s(12), AppColors.textColorS), textAlign: 'center' },

  // live-now strip
  liveNowStripMainView: {
    ...row,
    position: 'absolute',
    bottom: 0,
    width: '88%',
    marginHorizontal: s(20),
    backgroundColor: AppColors.LIGHT_PINK,
    borderRadius: s(24),
    paddingVertical: s(8),
    paddingLeft: s(10),
    paddingRight: s(8),
  },
  liveNowStripText: { ...text(FONT_FAMILY_EN_300, s(12), AppColors.red_color), marginLeft: s(5) },
  liveNowStripTitleText: { ...text(FONT_FAMILY_EN_500, s(15), AppColors.BLACK), marginTop: vs(3) },
  stripJoinNowBtn: {
    ...centred,
    backgroundColor: AppColors.LinerFirst,
    paddingVertical: vs(5),
    paddingHorizontal: s(13),
    borderRadius: s(24),
  },
  stripJoinNowText: text(FONT_FAMILY_EN_400, s(14), AppColors.white_pure),
});
