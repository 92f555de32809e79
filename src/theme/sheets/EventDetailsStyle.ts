/*
 * Builds the workshop pages out of a few local pieces: a shadow goes into a button and a panel,
 * and the entries then add colour, width and direction. Keys written after a spread win, which is
 * how liveButtonRed lowers the button's minHeight from 44 to 28 and secondContainerWorkshop
 * changes the panel's background. The date strip is pinned to the left, right and bottom edges of
 * its parent, so it belongs in the view that wraps the picture. Its opacity of 0.8 fades the icons
 * and the text in it along with the black.
 */
import { Platform, StyleSheet } from 'react-native';

import { AppColors, AppFonts, height_layout as h, lifted, normalize as n, width_layout as w } from '@/theme';

import { centred, row, rowCentred, square, text } from './fragments';

/**
 * WHITE and white_pure are two theme colours and not interchangeable: the page and the plain panel
 * use the first, the workshop panel, the chips and the countdown boxes the second.
 */
const { THEME_PINK, GREEN, DARL_GRAY, WHITE, BLACK, VERY_LIGHT_GRAY, white_pure, red_color } = AppColors;
const { FONT_FAMILY_REGULAR: regular, FONT_FAMILY_BOLD: bold } = AppFonts;

/**
 * Whatever spreads this also needs a background, because Android draws no elevation shadow for a
 * view without one.
 */
const raised = lifted(5, BLACK, { shadowOffset: { width: 0, height: 2 }, shadowOpacity: 0.2 });
/**
 * Has no colour, so each button entry sets its own backgroundColor. It stacks its children in a
 * column; joinNowButtonRed and bookedSeatButton switch to a row to put an icon beside the label.
 */
const button = { ...centred, minHeight: 44, borderRadius: 8, paddingHorizontal: 12, ...raised };
/**
 * The container centres its children, which would shrink a panel to its content; alignSelf
 * stretches it back to the full width. "as const" keeps that value a literal, as the style types
 * require.
 */
const panel = { alignSelf: 'stretch', padding: 15, backgroundColor: WHITE, ...raised } as const;
/**
 * Only the side margin varies: column(15) and column(5) both start 20 below what is above them.
 */
const column = (side: number) => ({ marginTop: 20, marginHorizontal: side }) as const;
/**
 * Outlines the day chips. A chip takes w(27) and a margin of 10, so on a width of 360 the next one
 * starts 107.2 points further on and three take about 322.
 */
const thin = { borderWidth: 1, borderColor: VERY_LIGHT_GRAY };

/** Workshops and their booking: the event, its countdown and buttons, the chips of days and languages. */
export const EventDetailsStyle = StyleSheet.create({
  // page frames
  container: { flex: 1, alignItems: 'center', backgroundColor: WHITE },
  bgContainer: { flex: 1, alignSelf: 'stretch' },
  secondContainer: panel,
  secondContainerWorkshop: { ...panel, borderRadius: 16, backgroundColor: white_pure },
  detailsContainer: column(15),
  commentListContainer: column(5),

  // the event's picture
  sliderImage: { width: w(95), height: Platform.select({ ios: h(32), default: h(30) }) },
  dateStripView: {
    ...row,
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    paddingVertical: 8,
    paddingHorizontal: 12,
    opacity: 0.8,
    backgroundColor: BLACK,
  },
  dateImg: { ...square(20), tintColor: white_pure },
  dateImg2: { ...square(20), marginLeft: 18, tintColor: white_pure },
  dateText: { ...text(regular, n(12), white_pure), marginLeft: 8 },

  // headings and countdown
  eventHeading: { ...text(bold, n(20), DARL_GRAY), lineHeight: n(20) * 1.45 },
  selectSlotDateText: text(bold, n(17), DARL_GRAY),
  liveEventStartIn: text(regular, n(17), DARL_GRAY),
  timerContainerMain: { ...row, gap: 12 },
  timeOuterBack: {
    ...centred,
    minWidth: 40,
    paddingVertical: 6,
    borderWidth: 1,
    borderColor: DARL_GRAY,
    borderRadius: 8,
    backgroundColor: white_pure,
    ...raised,
  },
  countTimerText: text(bold, n(15), DARL_GRAY),
  dayTimerText: text(regular, n(10), DARL_GRAY),
  liveLabelText: text(bold, n(13), white_pure),
  seatBookLabelText: text(bold, n(11), white_pure),
  interstedLabelText: { ...text(regular, n(11), DARL_GRAY), textAlign: 'center' },

  // buttons
  liveButtonRed: {
    ...button,
    minHeight: 28,
    width: w(22),
    alignSelf: 'flex-end',
    backgroundColor: red_color,
  },
  joinNowButtonRed: { ...button, flexDirection: 'row', minWidth: w(28), backgroundColor: THEME_PINK },
  bookedSeatButton: { ...button, flexDirection: 'row', backgroundColor: GREEN },
  inviteFriendButton: { ...button, width: w(60), backgroundColor: DARL_GRAY },
  requestRecordSubmitBtn: { ...button, width: w(80), backgroundColor: DARL_GRAY },
  eddUpdateButton: { ...button, backgroundColor: THEME_PINK },
  seatBookImg: { ...square(25), marginRight: 8, tintColor: white_pure },

  // chips of days and languages
  slotDateListView: row,
  slotDateItemView: {
    ...centred,
    ...thin,
    width: w(27),
    marginRight: 10,
    paddingVertical: 8,
    borderRadius: 10,
    backgroundColor: white_pure,
  },
  slotDateDurationText: text(regular, n(11), DARL_GRAY),
  slotDateMainText: text(regular, n(23), DARL_GRAY),
  slotDayNameText: text(regular, n(13), VERY_LIGHT_GRAY),
  languageUnselectedText: text(regular, n(13), BLACK),
  languageSelectedText: text(bold, n(14), THEME_PINK),

  underline: { height: 1, marginVertical: 20, marginHorizontal: 30, backgroundColor: VERY_LIGHT_GRAY },

  // a field
  postTitleInput: text(regular, n(13), BLACK),
  inputBorderContainer: {
    ...rowCentred,
    height: h(7),
    paddingHorizontal: 12,
    borderWidth: 0.5,
    borderColor: BLACK,
    borderRadius: 15,
  },
});
