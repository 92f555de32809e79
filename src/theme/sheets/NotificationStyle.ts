/*
 * Builds one flat sheet that serves several kinds of screen, from list rows and class cards to a
 * form and a settings check. The local fragments hold the looks that repeat, and the sheet copies
 * them into its entries by spreading. Where a key occurs twice the later one wins, so the place of
 * a spread matters. Layout sizes, scaled fonts and the Platform.select choices are all settled
 * once, as the module loads: parentingCardHeadView, for instance, takes width_layout(35) on iOS
 * and width_layout(30) elsewhere, and a later rotation does not work it out again.
 */
import { Platform, StyleSheet } from 'react-native';

import {
  AppColors,
  AppFonts,
  height_layout,
  lifted,
  moderateScale as ms,
  normalize,
  scale as s,
  screenWidth,
  verticalScale as vs,
  width_layout,
} from '@/theme';

import { barShadow, buttonShadow, cardShadow, centred, row, rowCentred, square, text } from './fragments';

/**
 * The three EN families serve only the title, subtitle and bottom line of a notification row; the
 * other texts that name a family use BOLD, REGULAR or ARIAL. Changing an EN family here therefore
 * leaves the class, batch and question texts alone. Most font sizes go through normalize, but
 * communityNameText and communityQuestionText use the plain scale helper and inputSearchStyle
 * stays at a fixed 16, so a change to normalize does not reach those three. The placeholder,
 * selected and search styles set no family, which leaves them in the platform's default face
 * unless the caller adds one.
 */
const {
  FONT_FAMILY_ARIAL,
  FONT_FAMILY_BOLD,
  FONT_FAMILY_EN_300,
  FONT_FAMILY_EN_500,
  FONT_FAMILY_EN_700,
  FONT_FAMILY_REGULAR,
} = AppFonts;

/**
 * Common ground of the notification row and the first question row, which differ here only in
 * padding: 10 at the top and sides with 5 below for the one, 3 all round for the other. Vertical
 * margins do not collapse in React Native, so two such cards in a column stand 5 + 5 = 10 apart.
 * The const assertion keeps 'column' a literal type; widened to string, it would no longer fit
 * what StyleSheet.create accepts. The shadow is spread last, so a key it shares with the lines
 * above takes the shadow's value. communityQuestionItemView2 does not draw on this object.
 */
const listCard = {
  flexDirection: 'column',
  backgroundColor: AppColors.WHITE,
  marginVertical: 5,
  marginHorizontal: 3,
  ...cardShadow(2),
} as const;

/**
 * Heading bar of the batch screens. scheduleInfoBox is this very object, while personalInfoBox is
 * a copy with a pink background, so an edit here reaches both. With the default column direction,
 * alignItems holds the content at the left and justifyContent centres it from top to bottom. The
 * left inset comes from width_layout(2) and so follows the screen, while the padding above and
 * below is a fixed 10. The const assertion is needed for the two alignment words, which must stay
 * literal types. barShadow comes last and wins over any key it shares with the bar.
 */
const sectionBar = {
  alignItems: 'flex-start',
  justifyContent: 'center',
  marginTop: 10,
  marginHorizontal: 10,
  paddingVertical: 10,
  paddingLeft: width_layout(2),
  ...barShadow,
} as const;

/**
 * Small label shape behind liveNowView, selectedBatchTag and cancelTag; each adds its own colour,
 * red for the first and last and green for the chosen batch. The padding makes a label 20 wider
 * and 6 taller than its text. cancelTag also leaves the flow: its right of 0 and margin of 5 add
 * up, so it sits 5 in from its parent's right edge and takes no room from the text beside it,
 * which can run underneath. With numbers only, no const assertion is needed here.
 */
const tag = { borderRadius: 5, paddingVertical: 3, paddingHorizontal: 10 };

/**
 * Outline shared by the drop-down, the question box and the file chooser, so the form's fields
 * keep one border and one corner. The chooser spreads rowCentred after it, so on a shared key the
 * row's value wins. The question box has a set height of height_layout(50) and does not grow with
 * its text; postTitleInputReview goes with it, and its textAlignVertical of 'top' matters on
 * Android, where a tall multiline input would otherwise start its text halfway down. A border of
 * 0.5 comes to one physical pixel at density 2.
 */
const formBox = { borderWidth: 0.5, borderColor: AppColors.LIGHT_GRAY, borderRadius: 15 };

/** Notifications, class schedules, batches, questions to the yoga experts and the notice box of content pages. */
export const NotificationStyle = StyleSheet.create({
  // screen frame and empty state
  container: { flex: 1, alignItems: 'center', backgroundColor: AppColors.WHITE },
  containerView: { flex: 1, flexDirection: 'column' },
  notificationListContainer: { flex: 1, flexDirection: 'column', paddingVertical: 15 },
  containerSlider: { flexDirection: 'column', ...centred },
  bgContainer: {
    flex: 1,
    flexDirection: 'column',
    alignSelf: 'stretch',
    paddingTop: 2,
    paddingHorizontal: 10,
    paddingBottom: 10,
  },
  bgContaineNotificationDetails: {
    flex: 1,
    flexDirection: 'column',
    alignSelf: 'stretch',
    marginTop: 20,
  },
  headerNoHome: { ...centred, width: width_layout(100), marginVertical: height_layout(100) / 3 },
  textNodata: text(FONT_FAMILY_REGULAR, normalize(15), AppColors.DARL_GRAY),

  // notification list
  notiItemMainTouchView: { ...listCard, paddingTop: 10, paddingHorizontal: 10, paddingBottom: 5 },
  notiItemView: { flex: 1, flexDirection: 'column', justifyContent: 'center' },
  headLabelCateContainer: { flexDirection: 'column' },
  cateBottomContainer: { flexDirection: 'column', marginTop: 5 },
  headTextNotification: text(FONT_FAMILY_EN_700, normalize(14), AppColors.DARL_GRAY),
  headTextNotificationSub: {
    ...text(FONT_FAMILY_EN_500, normalize(11), AppColors.LIGHT_GRAY),
    marginTop: 5,
  },
  headTextNotificationBottom: {
    ...text(FONT_FAMILY_EN_300, normalize(12), AppColors.LIGHT_GRAY),
    alignSelf: 'flex-end',
    textAlign: 'left',
    marginTop: 5,
  },
  topTabView: {
    flexDirection: 'row',
    paddingVertical: 10,
    paddingHorizontal: 5,
    backgroundColor: AppColors.WHITE,
    ...lifted(2),
  },
  tabTopButtonView: {
    margin: 5,
    paddingVertical: 25,
    paddingHorizontal: 10,
    backgroundColor: AppColors.THEME_PINK,
    borderRadius: 10,
  },
  tabText: text(FONT_FAMILY_BOLD, normalize(13), AppColors.WHITE),

  // class cards
  headYogaLiveText: text(FONT_FAMILY_BOLD, normalize(16), AppColors.THEME_PINK),
  profileUserView: { ...row, marginVertical: 10 },
  liveYogaSubView: { ...row, justifyContent: 'flex-start', marginTop: 5 },
  liveYogaSubText: { ...text(FONT_FAMILY_ARIAL, normalize(12), AppColors.LIGHT_GRAY), marginLeft: 8 },
  liveYogaButtonsView: { position: 'absolute', right: 0, flexDirection: 'column', padding: 3 },
  liveNowView: { ...tag, ...centred, backgroundColor: AppColors.red_color },
  liveNowText: text(FONT_FAMILY_ARIAL, normalize(10), AppColors.WHITE),

  // notice box and references
  courseHeaderBox: {
    marginHorizontal: 10,
    paddingHorizontal: 15,
    paddingVertical: 10,
    backgroundColor: AppColors.DARL_GRAY,
    borderRadius: 5,
  },
  parentingCardHeadView: {
    alignItems: 'flex-start',
    justifyContent: 'center',
    width: width_layout(Platform.select({ ios: 35, default: 30 })),
    marginVertical: 5,
    paddingHorizontal: 5,
    backgroundColor: AppColors.ROYAL_GOLD,
    borderRadius: 3,
  },
  parentingCardHeadText: text(FONT_FAMILY_BOLD, normalize(13), AppColors.BLACK),
  courseHeaderText1: text(FONT_FAMILY_REGULAR, normalize(12), AppColors.WHITE),
  referenceHeadText: text(FONT_FAMILY_BOLD, normalize(15), AppColors.THEME_PINK),
  referenceSubText: text(FONT_FAMILY_REGULAR, normalize(13), AppColors.BLACK),

  // class information card
  liveYogaInfoKeyBox: { flexDirection: 'column', paddingHorizontal: 15, paddingVertical: 10 },
  contentViewPaid: {
    padding: 15,
    backgroundColor: AppColors.WHITE,
    borderRadius: 10,
    ...cardShadow(5),
  },
  contentViewText: { ...text(FONT_FAMILY_REGULAR, normalize(12), AppColors.BLACK), marginLeft: 12 },
  watchVideoTitleText: {
    ...text(FONT_FAMILY_BOLD, normalize(14), AppColors.BLACK),
    textAlign: 'center',
    marginTop: 15,
  },
  viewVideoBtn: {
    ...rowCentred,
    marginTop: 10,
    paddingVertical: 15,
    paddingHorizontal: 25,
    backgroundColor: AppColors.WHITE,
    borderRadius: 10,
    ...cardShadow(0),
  },
  watchVideoText: { ...text(FONT_FAMILY_REGULAR, normalize(12), AppColors.white_pure), marginLeft: s(5) },

  // batch choice
  personalInfoBox: { ...sectionBar, flexDirection: 'column', backgroundColor: AppColors.THEME_PINK },
  scheduleInfoBox: sectionBar,
  headLableText: text(FONT_FAMILY_BOLD, normalize(15), AppColors.WHITE),
  batchItemMainTouchView: {
    margin: 10,
    marginBottom: 15,
    backgroundColor: AppColors.WHITE,
    borderRadius: 10,
    ...cardShadow(3),
  },
  batchLabelContainer: { flexDirection: 'row', padding: 10 },
  batchSubView: { ...row, justifyContent: 'flex-start', marginTop: 3 },
  batchHeadTextNotification: text(FONT_FAMILY_BOLD, normalize(15), AppColors.BLACK),
  selectViaImg: { ...square(25), tintColor: AppColors.GREEN },
  selectedBatchTag: { ...tag, backgroundColor: AppColors.GREEN },
  cancelTag: { ...tag, position: 'absolute', right: 0, margin: 5, backgroundColor: AppColors.red_color },
  selectedText: text(FONT_FAMILY_REGULAR, normalize(10), AppColors.WHITE),
  showScheduleDropDown: {
    ...centred,
    width: width_layout(20),
    paddingVertical: 5,
    paddingHorizontal: 10,
    backgroundColor: AppColors.DARL_GRAY,
    borderRadius: 10,
  },
  showScheduleText: text(FONT_FAMILY_REGULAR, normalize(13), AppColors.WHITE),
  scheduleListView: { flexDirection: 'column' },
  scheduleItemMainTouchView: {
    paddingVertical: 10,
    paddingHorizontal: 5,
    borderBottomWidth: 0.5,
    borderBottomColor: AppColors.DARL_GRAY,
  },
  submitButtonBottomView: { paddingVertical: 15, backgroundColor: AppColors.WHITE, ...lifted(10) },
  submitButton: {
    ...centred,
    height: height_layout(6),
    width: width_layout(35),
    marginHorizontal: 10,
    backgroundColor: AppColors.THEME_PINK,
    borderRadius: 10,
    ...buttonShadow,
  },
  welcomeText: text(FONT_FAMILY_ARIAL, normalize(15), AppColors.WHITE),

  // questions to the yoga experts
  communityQuestionItemView: { ...listCard, padding: 3 },
  communityQuestionItemView2: {
    flexDirection: 'column',
    marginHorizontal: s(15),
    marginBottom: vs(14),
    padding: ms(12),
    backgroundColor: AppColors.white_pure,
    borderRadius: s(12),
  },
  communityView: { ...row, marginVertical: 5 },
  communityNameText: text(FONT_FAMILY_BOLD, s(14), AppColors.THEME_PINK),
  userTypeText: { ...text(FONT_FAMILY_BOLD, normalize(10), AppColors.BLACK), fontStyle: 'italic' },
  communityDateText: { ...text(FONT_FAMILY_ARIAL, normalize(10), AppColors.LIGHT_GRAY), marginRight: 8 },
  communityQuestionText: { ...text(FONT_FAMILY_ARIAL, s(12), AppColors.LIGHT_GRAY), marginHorizontal: 3 },
  puzzleQuestionImage: { marginTop: 10, paddingBottom: 5 },
  puzzleItemImage: { width: width_layout(90), height: height_layout(25) },
  commentCountView: { ...row, justifyContent: 'flex-start', marginTop: 10 },
  commentCountText: { ...text(FONT_FAMILY_REGULAR, normalize(13), AppColors.BLACK), marginLeft: 8 },
  replyButtonView: {
    ...rowCentred,
    alignSelf: 'flex-end',
    width: width_layout(30),
    marginTop: 10,
    padding: 10,
    backgroundColor: AppColors.WHITE,
    borderRadius: 10,
    ...cardShadow(3),
  },
  replyText: { ...text(FONT_FAMILY_REGULAR, normalize(10), AppColors.BLACK), marginLeft: 10 },
  questionViewBorder: {
    alignItems: 'flex-start',
    justifyContent: 'center',
    paddingVertical: 15,
    paddingHorizontal: 10,
    borderWidth: 0.5,
    borderColor: AppColors.BLACK,
    borderRadius: 10,
  },
  questionText: text(FONT_FAMILY_REGULAR, normalize(13), AppColors.LIGHT_GRAY),

  // question form
  privacyLableText: { ...text(FONT_FAMILY_BOLD, normalize(13), AppColors.LIGHT_GRAY), marginTop: 5 },
  inputBorderContainerDropDownGray: {
    ...formBox,
    justifyContent: 'center',
    marginTop: 10,
    padding: 10,
    backgroundColor: AppColors.WHITE,
  },
  placeholderStyle: { fontSize: normalize(14), color: AppColors.BLACK },
  selectedTextStyle: { fontSize: normalize(14), color: AppColors.BLACK },
  inputSearchStyle: { height: 40, fontSize: 16, color: AppColors.BLACK },
  iconStyle: square(20),
  radioButton: { ...row, justifyContent: 'flex-start', marginTop: 10, marginBottom: 5, marginRight: 8 },
  postTitleInputReview: {
    ...text(FONT_FAMILY_REGULAR, normalize(15), AppColors.BLACK),
    alignSelf: 'stretch',
    textAlignVertical: 'top',
  },
  inputBorderContainerReview: {
    ...formBox,
    height: height_layout(50),
    paddingHorizontal: 10,
    color: AppColors.BLACK,
  },
  chooseContainerBorderView: { ...formBox, ...rowCentred, marginTop: 5, paddingVertical: 13 },
  chooseFileText: text(FONT_FAMILY_REGULAR, normalize(14), AppColors.BLACK),
  removeImageText: {
    ...text(FONT_FAMILY_REGULAR, normalize(13), AppColors.red_color),
    alignSelf: 'flex-end',
    textDecorationLine: 'underline',
    marginTop: 5,
    marginRight: 5,
  },

  // change of the last menstrual period
  headLmpChangeText: { ...text(FONT_FAMILY_BOLD, normalize(16), AppColors.BLACK), marginTop: 5 },
  subHeadLmpChangeText: {
    ...text(FONT_FAMILY_REGULAR, normalize(14), AppColors.BLACK),
    textAlign: 'justify',
    marginTop: 8,
  },
  pregnancyChartImg: { width: screenWidth - 10, height: height_layout(40), marginVertical: 5 },
  eddTextView: {
    ...centred,
    marginTop: 15,
    marginHorizontal: 10,
    padding: 10,
    borderWidth: 1,
    borderColor: AppColors.LIGHT_GRAY,
    borderRadius: 5,
  },
  eddInsideView: { flexDirection: 'column', marginTop: 10 },
  currentLmpText: text(FONT_FAMILY_BOLD, normalize(14), AppColors.BLACK),

  // check of the notification settings
  testNotiHeadText: text(FONT_FAMILY_BOLD, normalize(17), AppColors.THEME_PINK),
  testNotiSubText: { ...text(FONT_FAMILY_REGULAR, normalize(13), AppColors.BLACK), marginTop: 10 },
  settingListMainView: { flexDirection: 'column' },
  settingFirstText: text(FONT_FAMILY_REGULAR, normalize(15), AppColors.BLACK),
  settingBtn: {
    ...centred,
    width: width_layout(25),
    marginLeft: 15,
    paddingVertical: 8,
    backgroundColor: AppColors.BLACK,
    borderRadius: 2,
  },
  settingBtnText: { ...text(FONT_FAMILY_BOLD, normalize(10), AppColors.WHITE), textAlign: 'center' },
  noteText: {
    ...text(FONT_FAMILY_REGULAR, normalize(15), AppColors.BLACK),
    marginTop: 35,
    marginHorizontal: 15,
  },

  // descriptions, sharing and dividers
  aboutDescText: { ...text(FONT_FAMILY_REGULAR, normalize(13), AppColors.DARL_GRAY), marginTop: 5 },
  firstChild: {
    flexDirection: 'column',
    alignItems: 'center',
    justifyContent: Platform.select({ ios: 'flex-start', default: 'center' }),
    width: width_layout(100),
    height: height_layout(90),
  },
  shareImageContainer: { position: 'absolute', top: 0, right: 0 },
  shareIconImg: { width: width_layout(10), height: height_layout(7), marginTop: 10, marginRight: 20 },
  underlineBlack: { height: 0.5, marginRight: width_layout(6), backgroundColor: AppColors.DARL_GRAY },
  underlineNoti: { height: 0.5, marginHorizontal: 15, backgroundColor: AppColors.DARL_GRAY },
});
