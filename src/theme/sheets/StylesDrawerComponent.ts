import { Platform, StyleSheet } from 'react-native';

import {
  AppColors,
  AppFonts,
  height_layout,
  normalize,
  scale,
  scaleFont,
  verticalScale,
  width_layout,
} from '@/theme';

const buttonShadow = {
  shadowColor: '#000',
  shadowOffset: { width: 0, height: 1 },
  shadowOpacity: 0.22,
  shadowRadius: 2.22,
  elevation: 3,
};

const warningButton = {
  flex: 1,
  alignSelf: 'stretch',
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: scale(16),
  paddingVertical: verticalScale(12),
  paddingHorizontal: scale(14),
} as const;

const betaBadge = {
  position: 'absolute',
  flexDirection: 'row',
  alignItems: 'center',
  borderRadius: 5,
  backgroundColor: AppColors.DARL_GRAY,
} as const;

/** The app's dialogs, and small marks of the side menu and the dashboard. */
export const StylesDrawerComponent = StyleSheet.create({
  // card, header and close icon of every dialog
  modalMainContainer: { borderRadius: 20, overflow: 'hidden', backgroundColor: '#ffffff' },
  updateModal: { borderRadius: 20, overflow: 'hidden', backgroundColor: AppColors.WHITE },
  logoutHeaderDialog: {
    alignItems: 'center',
    justifyContent: 'center',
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
  ratingHeaderDialog: { alignItems: 'center', justifyContent: 'center', paddingVertical: 15 },
  logoutHeaderText: {
    fontSize: scaleFont(16),
    color: AppColors.THEME_PINK,
    fontFamily: AppFonts.FONT_FAMILY_EN_700,
  },
  boostImgCloseContainer: { position: 'absolute', right: 10 },
  boostImgClose: { width: 30, height: 30, tintColor: AppColors.VERY_LIGHT_GRAY },

  // body and action button
  logoutDialogMiddle: { alignItems: 'center', paddingTop: 5, paddingBottom: 20, paddingHorizontal: 10 },
  middleTextModal: {
    marginTop: 15,
    fontSize: normalize(14),
    color: AppColors.DARL_GRAY,
    fontFamily: AppFonts.FONT_FAMILY_EN_300,
    textAlign: 'center',
  },
  boxOneNext: {
    alignItems: 'center',
    justifyContent: 'center',
    height: height_layout(5),
    width: width_layout(33),
    borderRadius: 10,
    backgroundColor: AppColors.THEME_PINK,
    ...buttonShadow,
  },
  welcomeText: {
    fontSize: scaleFont(15),
    color: AppColors.WHITE,
    fontFamily: AppFonts.FONT_FAMILY_REGULAR,
  },

  // rating and review
  ratingImgHeader: { width: 65, height: 65, marginTop: 10 },
  tapStarText: {
    marginTop: 15,
    fontSize: scaleFont(13),
    color: AppColors.DARL_GRAY,
    fontFamily: AppFonts.FONT_FAMILY_REGULAR,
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
    fontSize: normalize(15),
    color: AppColors.BLACK,
    fontFamily: AppFonts.FONT_FAMILY_REGULAR,
    textAlignVertical: 'top',
  },
  remainCharaterText: {
    fontSize: scaleFont(13),
    color: AppColors.DARL_GRAY,
    fontFamily: AppFonts.FONT_FAMILY_REGULAR,
  },
  ratingSubmitBtn: {
    alignItems: 'center',
    justifyContent: 'center',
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
  appCompleteTextOne: {
    fontSize: normalize(20),
    color: AppColors.THEME_PINK,
    fontFamily: AppFonts.FONT_FAMILY_BOLD,
  },
  appCompleteTextTwo: {
    marginTop: 5,
    paddingHorizontal: 5,
    fontSize: normalize(12),
    color: AppColors.LIGHT_GRAY,
    fontFamily: AppFonts.FONT_FAMILY_BOLD,
    textAlign: 'center',
  },
  appCompleteOptionView: {
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 5,
    borderRadius: 10,
  },

  // warning before a status switch or an account removal
  switchStatusHeaderView: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  switchStatusHeaderText: {
    marginLeft: scale(3),
    fontSize: normalize(20),
    color: AppColors.THEME_PINK,
    fontFamily: AppFonts.FONT_FAMILY_EN_500,
  },
  switchStatusHeaderTwoText: {
    marginTop: verticalScale(15),
    fontSize: normalize(16),
    color: AppColors.BLACK,
    fontFamily: AppFonts.FONT_FAMILY_EN_700,
    textAlign: 'center',
  },
  switchStatusDescText: {
    marginTop: verticalScale(5),
    fontSize: normalize(12),
    color: '#00000099',
    fontFamily: AppFonts.FONT_FAMILY_EN_300,
    textAlign: 'center',
  },
  switchStatusButtonView: { flexDirection: 'row', marginTop: verticalScale(16) },
  switchStatusCancelButton: { ...warningButton, borderWidth: 0.8, borderColor: AppColors.THEME_PINK },
  switchStatusContinueButton: warningButton,
  switchStatusCancelButtonText: {
    fontSize: normalize(14),
    color: AppColors.THEME_PINK,
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
  },

  // language dialog and marks
  boostDialogMiddleLanguage: { alignItems: 'center', paddingVertical: 30 },
  languageDialogHeadingView: { alignItems: 'center', marginBottom: 20 },
  languageHeadingTextDialog: {
    fontSize: scaleFont(22),
    color: AppColors.THEME_PINK,
    fontFamily: AppFonts.FONT_FAMILY_BOLD,
  },
  selectedLanguageImg: { width: 30, height: 30, tintColor: AppColors.GREEN },
  betaView: { ...betaBadge, top: 0, right: 0, margin: 10, paddingHorizontal: 5, paddingVertical: 3 },
  betaAuthView: { ...betaBadge, bottom: 0, right: 0, paddingHorizontal: 8, paddingVertical: 5 },

  // partner block and link
  versionInfoView: { alignItems: 'center', justifyContent: 'center' },
  inAssociationText: {
    fontSize: scaleFont(15),
    color: AppColors.THEME_PINK,
    fontFamily: AppFonts.FONT_FAMILY_BOLD,
  },
  appVersionNumberLabel: {
    fontSize: scaleFont(10),
    color: AppColors.DARL_GRAY,
    fontFamily: AppFonts.FONT_FAMILY_BOLD,
  },
});
