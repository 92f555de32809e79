/*
 * Collects the styles of several dialogs in one sheet, along with a few badges and labels used
 * outside them. Dialogs combine a rounded card, a header, a body and an action button, each styled
 * by its own entry. The card clips its content with overflow hidden, so a header with smaller
 * corners of 10 still follows the card's radius of 20. The transparent header with the close icon
 * lies over the content instead of taking up room, and its zIndex keeps it above siblings. Text
 * entries spread the font, size and colour first and then add alignment or margins.
 */
import { Platform, StyleSheet } from 'react-native';

import {
  AppColors,
  AppFonts,
  height_layout,
  lifted,
  normalize,
  scale,
  scaleFont,
  verticalScale,
  width_layout,
} from '@/theme';

import { centred, row, rowCentred, square, text } from './fragments';

/**
 * Shadow of the two pink action buttons, boxOneNext and ratingSubmitBtn. The offset, opacity and
 * radius are properties that iOS draws, while Android bases its shadow on elevation. Both buttons
 * spread this object last, so a key it contains would override the same key set earlier in the
 * button.
 */
const buttonShadow = lifted(3, '#000', {
  shadowOffset: { width: 0, height: 1 },
  shadowOpacity: 0.22,
  shadowRadius: 2.22,
});

/**
 * Common shape of the cancel and continue buttons. With flex 1 on each, the two split their row
 * equally whatever the length of their labels, and the height follows from the text plus padding,
 * so larger fonts do not get cut off. Cancel adds a thin pink border. Neither entry sets a fill,
 * so the background of the continue button has to come from where it is drawn. The const assertion
 * stops 'stretch' from widening to string, which the style typings would reject.
 */
const warningButton = {
  flex: 1,
  alignSelf: 'stretch',
  ...centred,
  borderRadius: scale(16),
  paddingVertical: verticalScale(12),
  paddingHorizontal: scale(14),
} as const;

/**
 * Dark label that floats over a corner of its parent without pushing other content aside. It
 * deliberately names no corner: betaView adds top and right, betaAuthView adds bottom and right,
 * each with its own padding. Anything that spreads it must supply such offsets, or the badge stays
 * where the normal layout would have put it.
 */
const betaBadge = {
  position: 'absolute',
  ...row,
  borderRadius: 5,
  backgroundColor: AppColors.DARL_GRAY,
} as const;

/** The app's dialogs, and small marks of the side menu and the dashboard. */
export const StylesDrawerComponent = StyleSheet.create({
  // card, header and close icon of every dialog
  modalMainContainer: { borderRadius: 20, overflow: 'hidden', backgroundColor: '#ffffff' },
  updateModal: { borderRadius: 20, overflow: 'hidden', backgroundColor: AppColors.WHITE },
  logoutHeaderDialog: {
    ...centred,
    paddingVertical: Platform.select({ ios: 25, default: 15 }),
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: '#ffffff',
  },
  loginDialogHeader: {
    position: 'absolute',
    top: 0,
    zIndex: 10,
    width: '100%',
    alignItems: 'flex-end',
    paddingTop: verticalScale(8),
    paddingRight: 10,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: 'transparent',
  },
  ratingHeaderDialog: { ...centred, paddingVertical: 15 },
  logoutHeaderText: text(AppFonts.FONT_FAMILY_EN_700, scaleFont(16), AppColors.THEME_PINK),
  boostImgCloseContainer: { position: 'absolute', right: 10 },
  boostImgClose: { ...square(30), tintColor: AppColors.VERY_LIGHT_GRAY },

  // body and action button
  logoutDialogMiddle: { alignItems: 'center', paddingTop: 5, paddingBottom: 20, paddingHorizontal: 10 },
  middleTextModal: {
    marginTop: 15,
    ...text(AppFonts.FONT_FAMILY_EN_300, normalize(14), AppColors.DARL_GRAY),
    textAlign: 'center',
  },
  boxOneNext: {
    ...centred,
    height: height_layout(5),
    width: width_layout(33),
    borderRadius: 10,
    backgroundColor: AppColors.THEME_PINK,
    ...buttonShadow,
  },
  welcomeText: text(AppFonts.FONT_FAMILY_REGULAR, scaleFont(15), AppColors.WHITE),

  // rating and review
  ratingImgHeader: { ...square(65), marginTop: 10 },
  tapStarText: {
    marginTop: 15,
    ...text(AppFonts.FONT_FAMILY_REGULAR, scaleFont(13), AppColors.DARL_GRAY),
  },
  inputBorderContainerReview: {
    height: height_layout(13),
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: AppColors.BLACK,
    borderRadius: 15,
  },
  postTitleInputReview: {
    flex: 1,
    alignSelf: 'stretch',
    ...text(AppFonts.FONT_FAMILY_REGULAR, normalize(15), AppColors.BLACK),
    textAlignVertical: 'top',
  },
  remainCharaterText: text(AppFonts.FONT_FAMILY_REGULAR, scaleFont(13), AppColors.DARL_GRAY),
  ratingSubmitBtn: {
    ...centred,
    height: height_layout(5),
    width: width_layout(30),
    backgroundColor: AppColors.THEME_PINK,
    ...buttonShadow,
  },
  progressIndicator: {
    position: 'absolute',
    zIndex: 1,
    alignSelf: 'center',
    marginVertical: height_layout(50),
  },

  // course complete
  appCompleteTextOne: text(AppFonts.FONT_FAMILY_BOLD, normalize(20), AppColors.THEME_PINK),
  appCompleteTextTwo: {
    marginTop: 5,
    paddingHorizontal: 5,
    ...text(AppFonts.FONT_FAMILY_BOLD, normalize(12), AppColors.LIGHT_GRAY),
    textAlign: 'center',
  },
  appCompleteOptionView: {
    alignSelf: 'stretch',
    ...centred,
    marginTop: 5,
    borderRadius: 10,
  },

  // warning before a status switch or an account removal
  switchStatusHeaderView: rowCentred,
  switchStatusHeaderText: {
    marginLeft: scale(3),
    ...text(AppFonts.FONT_FAMILY_EN_500, normalize(20), AppColors.THEME_PINK),
  },
  switchStatusHeaderTwoText: {
    marginTop: verticalScale(15),
    ...text(AppFonts.FONT_FAMILY_EN_700, normalize(16), AppColors.BLACK),
    textAlign: 'center',
  },
  switchStatusDescText: {
    marginTop: verticalScale(5),
    ...text(AppFonts.FONT_FAMILY_EN_300, normalize(12), '#00000099'),
    textAlign: 'center',
  },
  switchStatusButtonView: { flexDirection: 'row', marginTop: verticalScale(16) },
  switchStatusCancelButton: { ...warningButton, borderWidth: 0.8, borderColor: AppColors.THEME_PINK },
  switchStatusContinueButton: warningButton,
  switchStatusCancelButtonText: text(AppFonts.FONT_FAMILY_EN_400, normalize(14), AppColors.THEME_PINK),

  // language dialog and marks
  boostDialogMiddleLanguage: { alignItems: 'center', paddingVertical: 30 },
  languageDialogHeadingView: { alignItems: 'center', marginBottom: 20 },
  languageHeadingTextDialog: text(AppFonts.FONT_FAMILY_BOLD, scaleFont(22), AppColors.THEME_PINK),
  selectedLanguageImg: { ...square(30), tintColor: AppColors.GREEN },
  betaView: { ...betaBadge, top: 0, right: 0, margin: 10, paddingHorizontal: 5, paddingVertical: 3 },
  betaAuthView: { ...betaBadge, bottom: 0, right: 0, paddingHorizontal: 8, paddingVertical: 5 },

  // partner block and link
  versionInfoView: centred,
  inAssociationText: text(AppFonts.FONT_FAMILY_BOLD, scaleFont(15), AppColors.THEME_PINK),
  appVersionNumberLabel: text(AppFonts.FONT_FAMILY_BOLD, scaleFont(10), AppColors.DARL_GRAY),
});
