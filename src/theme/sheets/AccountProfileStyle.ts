/*
 * Builds the sheet for the account form, the appointment cards and the bookable time slots.
 * Fragments for field, button, card and chip come first, and the sheet spreads them and then
 * overrides single keys, so the order inside an entry matters: the last value wins. Sizes are
 * worked out once, when the module loads, from the window measures that the theme read at start,
 * so turning the phone later changes nothing here.
 */
import { StyleSheet } from 'react-native';

import { AppColors, AppFonts, height_layout, lifted, normalize, width_layout } from '@/theme';

import { barShadow, buttonShadow, cardShadow, centred, text } from './fragments';

const { FONT_FAMILY_ARIAL, FONT_FAMILY_BOLD, FONT_FAMILY_EN_700, FONT_FAMILY_REGULAR } = AppFonts;

/**
 * On a window 360 wide at pixel ratio 2, normalize(13) gives 13: 13 * 360 / 320 is 14.625, which
 * snaps to 14.5, rounds to 15 and loses 2.
 */
const fieldText = text(FONT_FAMILY_ARIAL, normalize(13), AppColors.BLACK);

/**
 * Leaves out borderWidth, without which no border is drawn, so each entry that spreads this has to
 * set its own: 1, 0.6 or 0.3. The height is 7% of the screen, 56 on one 800 high; the feedback box
 * raises it to 15%, 120, and starts its text at the top.
 */
const fieldBox = {
  justifyContent: 'center',
  height: height_layout(7),
  borderColor: AppColors.BLACK,
  borderRadius: 15,
  marginTop: 10,
  paddingHorizontal: 10,
} as const;

/**
 * Measures 126 by 48 on a 360 by 800 screen. Entries that need another size set it after the
 * spread, as bookNowButton does with 60% of the width, 216.
 */
const pinkButton = {
  ...centred,
  flexDirection: 'column',
  height: height_layout(6),
  width: width_layout(35),
  backgroundColor: AppColors.THEME_PINK,
  borderRadius: 10,
  ...buttonShadow,
} as const;

/**
 * Has no shadow and no spacing, since the three head views each add their own. The const assertion
 * keeps 'column' a literal type, which flexDirection requires.
 */
const card = { flexDirection: 'column', backgroundColor: AppColors.WHITE, borderRadius: 5 } as const;

/**
 * selectedTimeButton holds only the two colours that change, so it belongs after a chip in a style
 * array; placed before, the chip's white would win. Border width and padding stay as they are, so
 * selecting a slot doesn't shift its neighbours.
 */
const slotChip = {
  flex: 1,
  padding: 10,
  borderRadius: 10,
  borderWidth: 1,
  borderColor: AppColors.VERY_LIGHT_GRAY,
  backgroundColor: AppColors.WHITE,
};

/** The account form, appointments and the slots of a booking. */
export const AccountProfileStyle = StyleSheet.create({
  // page
  containerArticle: { flex: 1, flexDirection: 'column', ...centred },
  bgContainer: { flex: 1, alignSelf: 'stretch', flexDirection: 'column', marginTop: 5 },
  personalInfoBox: {
    alignItems: 'flex-start',
    justifyContent: 'center',
    backgroundColor: AppColors.THEME_PINK,
    paddingVertical: 10,
    paddingLeft: width_layout(2),
    ...barShadow,
  },
  headLableText: text(FONT_FAMILY_BOLD, normalize(15), AppColors.WHITE),
  yourInfoText: text(FONT_FAMILY_EN_700, normalize(17), AppColors.black_new),

  // form fields
  postTitleInput: { ...fieldText, alignSelf: 'stretch' },
  postDateInput: { ...fieldText, textAlign: 'center', paddingLeft: 10, paddingRight: 15 },
  inputBorderContainer: { ...fieldBox, borderWidth: 1 },
  inputBorderContainerProfile: { ...fieldBox, borderWidth: 0.6 },
  inputBorderContainerFeeback: {
    ...fieldBox,
    justifyContent: 'flex-start',
    height: height_layout(15),
    borderWidth: 0.3,
    borderRadius: 8,
  },
  inputBorderDateContainer: {
    justifyContent: 'center',
    height: height_layout(7),
    borderWidth: 1,
    borderColor: AppColors.VERY_LIGHT_GRAY,
    borderRadius: 15,
    marginTop: 15,
    paddingLeft: 1,
    paddingRight: 10,
  },

  // pink buttons
  welcomeText: text(FONT_FAMILY_ARIAL, normalize(15), AppColors.WHITE),
  addImageText: text(FONT_FAMILY_ARIAL, normalize(13), AppColors.WHITE),
  boxOneNext: { ...pinkButton, alignSelf: 'center', marginHorizontal: 10 },
  addImageBtn: { ...pinkButton, height: height_layout(5), marginLeft: 10 },
  bookNowButton: { ...pinkButton, alignSelf: 'center', width: width_layout(60), marginHorizontal: 10 },

  // appointment cards
  agentInformationHeadView: { ...card, ...cardShadow(5), padding: 10 },
  historyAppoinmentHeadView: {
    ...card,
    ...cardShadow(2),
    margin: 5,
    paddingHorizontal: 10,
    paddingBottom: 5,
  },
  bookAppoinmentHeadView: {
    ...card,
    ...lifted(5),
    marginTop: 25,
    paddingVertical: 15,
    paddingHorizontal: 10,
  },
  basicInfoText: text(FONT_FAMILY_BOLD, normalize(17), AppColors.THEME_PINK),
  chooseBookDateText: {
    ...text(FONT_FAMILY_BOLD, normalize(17), AppColors.DARL_GRAY),
    textAlign: 'center',
  },
  underline: {
    flex: 1,
    height: 1,
    marginHorizontal: 30,
    marginTop: 30,
    backgroundColor: AppColors.VERY_LIGHT_GRAY,
  },
  title: { fontSize: 24, fontFamily: FONT_FAMILY_BOLD, marginBottom: 20 },

  // slots
  timesContainer: { justifyContent: 'center' },
  timeButton: { ...slotChip, margin: 10 },
  timeRecordedEventButton: { ...slotChip, marginTop: 10, marginRight: 10 },
  selectedTimeButton: { backgroundColor: AppColors.THEME_PINK, borderColor: AppColors.THEME_LIGHT },
  timeButtonText: {
    ...text(FONT_FAMILY_REGULAR, normalize(13), AppColors.DARL_GRAY),
    textAlign: 'center',
  },
  selectedTimeButtonText: { color: AppColors.WHITE },
  selectedTimeText: { fontSize: 18, marginTop: 20 },
});
