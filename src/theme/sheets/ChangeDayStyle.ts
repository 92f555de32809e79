/*
 * Styles the screen for changing a date, from header bar and bulleted notes through the date card
 * and illustration to the footer and an input dialog. Most lengths scale with the window, but
 * several text sizes are plain numbers and stay the same on every phone. The sheet is built once
 * at load, from the window measures the theme holds.
 */
import { StyleSheet } from 'react-native';

import {
  AppColors,
  AppFonts,
  lifted,
  moderateScale as ms,
  scale as s,
  verticalScale as vs,
  width_layout,
} from '@/theme';

import { backIcon, backTitle, row, text } from './fragments';

/**
 * Medium marks headings, the date and the image text, Light the running notes, and Regular only
 * the text of the footer button.
 */
const { FONT_FAMILY_EN_300, FONT_FAMILY_EN_400, FONT_FAMILY_EN_500 } = AppFonts;

/**
 * Shared by both closing notes, so they keep the same look; the second only adds a top margin, 12
 * on a window 800 high.
 */
const note = text(FONT_FAMILY_EN_300, 16, AppColors.descriptionColorP);

/**
 * BackButtonContiner and DateShowTextConatiner use the imported row fragment, not the entry of
 * that name in this sheet, which lays out a bullet line: a bullet 10 wide, then text that takes
 * the remaining width, so wrapped lines align with each other. The marginTop of DateChnageNotes
 * beats its general margin. The image height is 59% of the window's width, 212.4 on a 360 one, so
 * it follows the width and not the height.
 */
export const ChangeDayStyle = StyleSheet.create({
  // screen and header bar
  MainConatiner: { flex: 1, backgroundColor: AppColors.WHITE },
  HeaderFooterConatiner: {
    backgroundColor: AppColors.white_pure,
    paddingVertical: vs(10),
    paddingHorizontal: s(20),
  },
  BackButtonContiner: row,
  BackButtonIcon: backIcon,
  BackButtonText: backTitle(16),

  // notes at the top
  DateChnageNotes: { margin: ms(20), marginTop: vs(10) },
  DateChnageNotesHeader: {
    ...text(FONT_FAMILY_EN_500, s(15), AppColors.LinerSecound),
    marginVertical: vs(10),
  },
  row: { flexDirection: 'row', alignItems: 'flex-start', flexWrap: 'wrap', flex: 1 },
  bullet: { width: 10 },
  bulletColor: { color: AppColors.descriptionColorP },
  bulletText: { flex: 1 },
  DateChnageNotesDescripation: text(FONT_FAMILY_EN_300, s(14), AppColors.descriptionColorP),

  // date card
  DateShowConatiner: {
    alignItems: 'center',
    backgroundColor: AppColors.white_pure,
    borderRadius: ms(16),
    marginHorizontal: s(20),
  },
  DateShowTextConatiner: { ...row, marginTop: vs(10) },
  DateShowText: text(FONT_FAMILY_EN_300, s(13), AppColors.descriptionColorP),
  DateShowDate: { ...text(FONT_FAMILY_EN_500, 16, AppColors.borderP), marginLeft: s(10) },
  eddButton: {
    backgroundColor: AppColors.accent5,
    borderRadius: ms(16),
    marginVertical: vs(10),
    ...lifted(10, '#FCBC0333'),
  },
  eddButtonText: { color: AppColors.white_pure, marginHorizontal: s(22), marginVertical: vs(13) },

  // illustration and closing notes
  ImageContainer: { alignItems: 'center' },
  Image: { height: 0.59 * width_layout(100) },
  ImageText: text(FONT_FAMILY_EN_500, 20, AppColors.WHITE),
  NoteTextConatiner: { marginHorizontal: s(20), marginVertical: vs(32) },
  NoteTextHeader: note,
  NoteTextSubHeader: { ...note, marginTop: vs(12) },

  // footer
  FooterConatiner: { alignItems: 'center', backgroundColor: AppColors.white_pure },
  LmpDateButton: {
    borderRadius: s(16),
    marginTop: vs(12),
    marginBottom: vs(10),
    ...lifted(7, '#FA53A3EB'),
  },
  LmpDateText: {
    ...text(FONT_FAMILY_EN_400, 14, AppColors.buttonTextP),
    marginHorizontal: s(14),
    marginVertical: vs(12),
  },

  // input dialog
  ModalConatiner: { flex: 1, justifyContent: 'center', backgroundColor: AppColors.modelBackground },
  ModalBox: {
    backgroundColor: AppColors.WHITE,
    borderRadius: s(24),
    padding: ms(16),
    marginHorizontal: s(30),
  },
  ModalHeader: {
    ...text(FONT_FAMILY_EN_500, 16, AppColors.LinerSecound),
    textAlign: 'center',
    paddingVertical: vs(6),
  },
  ModalInput: {
    backgroundColor: AppColors.WHITE,
    borderRadius: s(12),
    padding: ms(12),
    color: AppColors.descriptionColorP,
    marginTop: vs(20),
  },
  ModalButtonConatiner: { flexDirection: 'row', justifyContent: 'space-evenly', marginTop: vs(20) },
});
