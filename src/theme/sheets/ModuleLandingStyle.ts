/*
 * Gathers the styles of the daily activities, from the page frame to the pop-ups, out of theme
 * values, shared fragments and four local objects. Here h and w are the layout helpers for height
 * and width, while s, vs, ms, n and ss are scale helpers, and all of them run once at import.
 * Where a fragment is adjusted, the change follows the spread: the puzzle card takes softShadow
 * and then sets its radius to 5. It passes undefined as the colour, so lifted receives none from
 * here.
 */
import { StyleSheet } from 'react-native';

import {
  AppColors,
  AppFonts,
  boxShadow,
  facesOf,
  height_layout as h,
  lifted,
  margin,
  moderateScale as ms,
  normalize as n,
  padding,
  scale as s,
  scaleSize as ss,
  verticalScale as vs,
  width_layout as w,
} from '@/theme';

import { centred, emptyList, row, rowCentred, softShadow, square, text } from './fragments';

/**
 * WHITE and white_pure are separate palette entries: the page and the action row use white_pure,
 * while the puzzle, track and video cards use WHITE. A change to one leaves the surfaces of the
 * other as they were. The pop-up's background is a literal and follows neither.
 */
const { THEME_PINK, WHITE, BLACK, DARL_GRAY, LIGHT_GRAY, VERY_LIGHT_GRAY, white_pure, accent11, textColorS } =
  AppColors;
/**
 * Used by the two recipe video texts, the title and the watch label; the other texts take the
 * faces below.
 */
const { FONT_FAMILY_ARIAL: arial } = AppFonts;
/**
 * The argument is fixed and the call runs once at import, so these faces stay the English ones
 * whichever language is chosen later. Titles and button labels are mostly bold, w500 sets the
 * opinion and show-answer texts, and w300 sets the label of PrimeryButton.
 */
const { regular, bold, w300, w500 } = facesOf('english');

/**
 * States the start alignment after the spread, so it holds even if the shared row sets another.
 * opinionTagView adds a top margin of 15 to it.
 */
const rowFromLeft = { ...row, justifyContent: 'flex-start' } as const;
/**
 * In a row, justifyContent works sideways and alignItems up and down, so both ends together put
 * the children in the bottom right corner. rigthEventView and leftEventView each have flex: 1 and
 * split the row's width evenly.
 */
const rowToCorner = { flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'flex-end' } as const;
/**
 * Stretching overrides the parent's alignItems for this child, so the block gets the full width
 * even in a parent that centres its children. Question and answer share the object and so keep the
 * same gap of 20 below.
 */
const puzzleText = { alignSelf: 'stretch', marginBottom: 20 } as const;
/**
 * The full width gives the buttons room to be centred in; without it the container could shrink to
 * their size. Three pop-up containers use it, and modalButtonContainer also adds margins, so a
 * change here moves the buttons of all three.
 */
const buttonRow = { width: '100%', ...centred } as const;

/** The daily activities: frame, banner, action row, poll, puzzles, tracks, recipe videos and pop-ups. */
export const ModuleLandingStyle = StyleSheet.create({
  // frame and banner
  container: { flex: 1, backgroundColor: white_pure },
  insideScrollView: { flex: 1, justifyContent: 'flex-start', paddingTop: vs(10) },
  verticleImageView: { flex: 1 },
  bannerView: { overflow: 'hidden', borderRadius: 10, marginHorizontal: 10, ...lifted(15) },
  bannerImage: { width: w(100), height: h(25) },
  categoryListView: { padding: 10 },

  // action row
  ButtonConatiner: { ...rowCentred, marginHorizontal: ms(20), marginTop: vs(15) },
  activityEventView: {
    flexDirection: 'row',
    backgroundColor: white_pure,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    paddingTop: 10,
    paddingBottom: 0,
    paddingHorizontal: s(10),
  },
  leftEventView: { flex: 1, ...row },
  rigthEventView: { flex: 1, ...rowToCorner },
  tagTimeView: {
    ...rowCentred,
    backgroundColor: LIGHT_GRAY,
    borderRadius: 10,
    paddingHorizontal: 10,
    paddingVertical: 5,
  },
  tagTimeViewBorder: {
    ...rowCentred,
    borderWidth: 0.5,
    borderColor: accent11,
    borderRadius: 12,
    paddingHorizontal: 10,
    paddingVertical: 5,
  },
  tagTimeText: text(regular, n(12), WHITE),
  PrimeryButton: {
    ...centred,
    backgroundColor: accent11,
    borderRadius: s(13),
    marginRight: s(8),
    paddingVertical: vs(3),
    paddingHorizontal: s(8),
  },
  PrimeryButtonText: text(w300, s(12), textColorS),
  imgSound: { ...square(30), marginLeft: 10, tintColor: THEME_PINK },
  txtCounter: text(bold, n(18), BLACK),
  markAsDoneViewWithBorderYoga: {
    ...rowCentred,
    borderWidth: 0.5,
    borderColor: THEME_PINK,
    borderRadius: 15,
    marginLeft: 10,
    paddingHorizontal: 15,
    paddingVertical: 2,
  },
  markAsDoneText: { ...text(regular, n(17), THEME_PINK), marginLeft: 10 },
  dayIndicatorLabelView: {
    ...rowCentred,
    backgroundColor: THEME_PINK,
    borderRadius: 10,
    marginLeft: 10,
    paddingHorizontal: 15,
    paddingVertical: 5,
  },
  dayText: text(bold, n(14), WHITE),

  // titles, outcome, poll and "Explore more"
  titleView: row,
  titleHeadView: { flexDirection: 'column' },
  titleHeadText: text(bold, n(18), DARL_GRAY),
  headTextPnBook: { flex: 1, ...text(bold, n(15), DARL_GRAY) },
  outComeText: { flex: 1, ...text(bold, n(13), THEME_PINK), fontStyle: 'italic', textAlign: 'center' },
  opinionView: { marginTop: 5, marginBottom: 15, borderRadius: 10 },
  ReviewConatiner: { marginHorizontal: s(20), marginBottom: s(24) },
  opinionTextView: rowFromLeft,
  opinionText: text(w500, n(16), BLACK),
  opinionTagView: { ...rowFromLeft, marginTop: 15 },
  exploreMoreView: { flexDirection: 'column' },
  horizontalFlatlistView: { flexDirection: 'column', marginTop: 0 },

  // puzzles
  puzzleTouchCotainer: { flex: 1, marginVertical: 10, marginHorizontal: 5 },
  puzzleContentView: { marginBottom: 14 },
  puzzleItemMainView: {
    ...centred,
    overflow: 'hidden',
    backgroundColor: WHITE,
    borderRadius: 10,
    padding: 15,
    ...lifted(3, undefined, { ...softShadow, shadowRadius: 5 }),
  },
  puzzleTextContainer: puzzleText,
  puzzleAnswerContainer: puzzleText,
  puzzleQuestionImg: { ...square(25), marginRight: 5 },
  puzzleQuestionImage: { marginBottom: 20 },
  puzzleItemImage: { width: w(100), height: h(25) },
  showHideTouchView: { position: 'absolute', bottom: 0, alignSelf: 'flex-end' },
  showAnswerText: text(w500, n(12), WHITE),

  // tracks
  activityTextContainerMusic: { paddingTop: 12, paddingBottom: 0, paddingLeft: 15 },
  catTextHeading: text(bold, n(18), DARL_GRAY),
  sliderContainerMusic: { flexDirection: 'row', marginVertical: 8, marginHorizontal: 5 },
  itemAudioMainView: {
    ...square(80),
    ...centred,
    backgroundColor: WHITE,
    borderRadius: 20,
    marginHorizontal: 10,
    marginVertical: 15,
    ...lifted(5),
  },
  tracksIcon: { ...square(80), borderRadius: 8, overflow: 'hidden' },
  tracksNameText: {
    flex: 1,
    ...text(regular, n(14), LIGHT_GRAY),
    textAlign: 'center',
    marginTop: 2,
    marginHorizontal: 10,
  },
  headerMusicCategory: emptyList(h(100) / 3),
  headerMusic: emptyList(h(100) / 50),
  textNodata: { ...text(regular, n(14), BLACK), marginTop: 2 },

  // recipe videos
  referenceVideoItemTouchView: { marginVertical: 10, marginHorizontal: 5 },
  referenceVideoItemView: {
    ...centred,
    backgroundColor: WHITE,
    borderWidth: 0.8,
    borderColor: VERY_LIGHT_GRAY,
    borderRadius: 5,
    paddingHorizontal: 10,
    paddingVertical: 15,
  },
  referenceVideoTitle: text(arial, n(13), BLACK),
  seeVideoView: {
    backgroundColor: THEME_PINK,
    borderRadius: 5,
    marginTop: 8,
    paddingHorizontal: 10,
    paddingVertical: 2,
  },
  referenceVideoWatchText: text(arial, n(11), WHITE),

  // pop-ups
  modalContainer: centred,
  modalContent: {
    width: ss(330),
    ...padding(15),
    backgroundColor: '#fff',
    borderRadius: ss(10),
    borderWidth: 0.5,
    ...boxShadow(DARL_GRAY),
  },
  modalTitle: { ...text(bold, n(19), DARL_GRAY), ...margin(10) },
  modalButtonContainer: { ...buttonRow, ...margin(15, 0, 0, -10) },
  modalButtonAddiVideoContainer: buttonRow,
  modalButtonContainerSloka: buttonRow,
  modalButton: {
    ...centred,
    width: ss(80),
    height: ss(35),
    margin: 10,
    borderRadius: ss(10),
    backgroundColor: LIGHT_GRAY,
  },
  modalDeclarationButton: {
    ...centred,
    height: ss(35),
    margin: 10,
    paddingHorizontal: 25,
    borderRadius: 5,
    backgroundColor: LIGHT_GRAY,
  },
  modalButtonText: text(bold, n(16), WHITE),
});
