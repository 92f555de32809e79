/*
 * Builds one style sheet at import time, from theme colours, fonts and scale helpers and from
 * shared fragments. The size calls run once while the module loads, so entries keep the numbers
 * they got then and do not follow a later change of window size. Three local objects hold what
 * several entries share, and each entry spreads them and adds its own keys. Order matters in those
 * spreads: a key written later replaces an earlier one. Plain numbers stay fixed on each screen,
 * while those passed through s, vs or normalize depend on the helper.
 */
import { StyleSheet } from 'react-native';

import { AppColors, AppFonts, lifted, normalize, scale as s, verticalScale as vs } from '@/theme';

import { centred, rowCentred, text } from './fragments';

/**
 * The names are read as the module loads, so AppFonts must already be defined by then;
 * destructuring undefined would throw and take the whole sheet with it. The text helper gets
 * family, size and colour in that order. problemItemText is written without it and names no
 * family, so it falls back to the platform's font unless another style supplies one.
 */
const {
  FONT_FAMILY_BOLD,
  FONT_FAMILY_EN_300,
  FONT_FAMILY_EN_400,
  FONT_FAMILY_EN_500,
  FONT_FAMILY_EN_700,
  FONT_FAMILY_REGULAR,
} = AppFonts;

/**
 * Shared by the two date picker boxes, which differ in how they end: lmpDatePickerView adds
 * centring and a bottom padding of 8, equal to the top one, while lmpDatePickerViewTwo adds 10 and
 * no centring. The bottom padding is therefore left out here. The const assertion keeps 'row',
 * 'wrap' and 'center' as literal types; widened to string, they would no longer fit the style
 * types in StyleSheet.create.
 */
const datePill = {
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignSelf: 'center',
  backgroundColor: AppColors.white_pure,
  borderRadius: 20,
  marginTop: 20,
  marginHorizontal: 15,
  paddingTop: 8,
  paddingHorizontal: 10,
} as const;

/**
 * Base of four buttons: lanSubmitButton, nextStepOnBoarding, profileButton and puzzleBtn. It sets
 * no background, so the fill has to come from whatever draws the button. The colour has eight hex
 * digits, the last two being alpha: EB is 235 of 255, about 92 percent opaque. It must be spread
 * first, because nextStepOnBoarding then replaces the radius of 18 with s(18).
 */
const gradientButton = { borderRadius: 18, ...lifted(8, '#FA53A3EB') };

/**
 * alignSelf centres the block in its parent and alignItems centres the lines inside it, so both
 * are needed. alreadyAccountView takes the block out of the flow and holds it 30 above the
 * parent's bottom edge; alreadyAccountLeftMenuView stays in the flow with 15 below it.
 */
const signInLink = { flexDirection: 'column', alignSelf: 'center', alignItems: 'center' } as const;

/** The onboarding's choices, the sheets of the dashboard's header and the app's gradient buttons. */
export const LanguageStyle = StyleSheet.create({
  // choice screens
  containerView: { flex: 1, backgroundColor: AppColors.WHITE },
  firstContainerView: { flex: 1, padding: 16, ...centred },
  introSliderMainView: { flex: 1, paddingTop: 16, paddingHorizontal: 16, alignItems: 'center' },
  mainBackWhiteView: {
    justifyContent: 'center',
    paddingHorizontal: 14,
    backgroundColor: AppColors.white_pure,
    borderRadius: 25,
    ...lifted(8, '#48313E66'),
  },
  languageSelectionText: text(FONT_FAMILY_EN_700, normalize(20), AppColors.black_new),

  // pregnancy status boxes
  preStatusBoxView: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    overflow: 'hidden',
    borderRadius: s(60),
  },
  preStatusBoxViewSub: {
    flexDirection: 'column',
    paddingBottom: 10,
    backgroundColor: '#D6D6D65C',
    borderTopLeftRadius: s(60),
    borderTopRightRadius: s(60),
    borderBottomLeftRadius: s(40),
    borderBottomRightRadius: s(40),
  },
  pregStatusHeadText: text(FONT_FAMILY_EN_500, normalize(18), AppColors.WHITE),
  pregStatusSubText: { ...text(FONT_FAMILY_EN_300, normalize(13), AppColors.WHITE), marginTop: 5 },

  // last menstrual period
  lmpDatePickerView: { ...datePill, ...centred, paddingBottom: 8 },
  lmpDatePickerViewTwo: { ...datePill, paddingBottom: 10 },
  lmpDateText: { ...text(FONT_FAMILY_REGULAR, normalize(12), AppColors.black_new), marginLeft: 5 },
  pickedLmpView: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: vs(10),
    paddingVertical: vs(10),
    paddingHorizontal: s(30),
  },
  pickedLmpDateView: rowCentred,
  pickedLmpDateViewTwo: { flexDirection: 'row', justifyContent: 'center' },
  underLine: {
    alignSelf: 'center',
    width: '20%',
    height: 3,
    marginTop: 15,
    backgroundColor: AppColors.black_new,
    borderRadius: 10,
  },

  // buttons
  lanSubmitButton: {
    ...gradientButton,
    alignItems: 'center',
    marginVertical: 25,
    paddingVertical: 13,
    paddingHorizontal: 70,
  },
  nextStepOnBoarding: {
    ...gradientButton,
    alignItems: 'center',
    marginVertical: vs(8),
    paddingVertical: vs(10),
    paddingHorizontal: s(70),
    borderRadius: s(18),
  },
  profileButton: { ...gradientButton, alignItems: 'center', paddingVertical: 13, paddingHorizontal: 10 },
  puzzleBtn: { ...gradientButton, paddingVertical: 5, paddingHorizontal: 10 },
  lanSubmitButtonText: text(FONT_FAMILY_EN_400, normalize(14), '#F9F9F9'),
  profileButtonText: text(FONT_FAMILY_EN_400, normalize(14), AppColors.white_pure),
  dropDownButtonSub: { ...rowCentred, paddingRight: 10 },

  // language sheet
  languageDialogTitle: {
    ...text(FONT_FAMILY_EN_400, normalize(18), AppColors.textColorS),
    textAlign: 'center',
    marginTop: vs(15),
  },
  languageBoxMainView: { flexDirection: 'column', marginTop: vs(15), padding: s(8) },
  languageBoxFirst: { flexDirection: 'row', marginHorizontal: s(14) },
  languageBoxViewHomeSelected: {
    alignItems: 'flex-start',
    justifyContent: 'center',
    height: vs(72),
    overflow: 'hidden',
    margin: s(10),
    paddingLeft: s(10),
    borderRadius: s(12),
  },
  languageBoxViewSelected: { overflow: 'hidden', paddingTop: 15, paddingLeft: 20, borderRadius: 22 },
  langaugeBoxTextMain: text(FONT_FAMILY_EN_500, s(15), AppColors.WHITE),
  langaugeBoxTextSub: text(FONT_FAMILY_EN_300, s(13), AppColors.WHITE),

  // intro slides
  bottomViewMain: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    alignItems: 'center',
    padding: 20,
    backgroundColor: AppColors.white_pure,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    ...lifted(5),
  },
  skipText: { ...text(FONT_FAMILY_EN_700, normalize(14), AppColors.THEME_PINK), alignSelf: 'flex-end' },
  indicatorView: {
    flexDirection: 'row',
    width: '35%',
    marginTop: 10,
    backgroundColor: '#9AB2D42E',
    borderRadius: 5,
  },
  introBottomTextView: { flexDirection: 'column', ...centred, marginTop: 70, marginBottom: 10 },
  introBottomTextMain: text(FONT_FAMILY_BOLD, normalize(20), AppColors.black_new),
  introBottomTextSub: {
    ...text(FONT_FAMILY_REGULAR, normalize(14), AppColors.black_new),
    textAlign: 'center',
    marginTop: 30,
  },

  // problem choice
  problemScrollViewContent: { paddingHorizontal: 5 },
  problemContainer: { ...rowCentred, flexWrap: 'wrap' },
  menuContent: { ...text(FONT_FAMILY_REGULAR, normalize(15), AppColors.black_new), padding: 5 },
  problemSubText: { ...text(FONT_FAMILY_REGULAR, normalize(14), AppColors.black_new), marginTop: 15 },
  problemItemContainer: { justifyContent: 'center', backgroundColor: '#D6D6D65C', borderRadius: 10 },
  problemItemContainerSelected: {
    justifyContent: 'center',
    backgroundColor: '#56ADD2',
    borderRadius: 10,
    ...lifted(15, '#4680A1F2'),
  },
  problemItemText: {
    padding: 10,
    borderRadius: 10,
    fontSize: normalize(12),
    color: AppColors.black_new,
    textAlign: 'center',
  },

  // sign-in link
  alreadyAccountView: { ...signInLink, position: 'absolute', bottom: 0, marginBottom: 30 },
  alreadyAccountLeftMenuView: { ...signInLink, marginBottom: 15 },
  alreadyAccountText: text(FONT_FAMILY_EN_300, normalize(15), AppColors.black_new),
  alreadyAccountLoginText: {
    ...text(FONT_FAMILY_EN_500, normalize(15), AppColors.THEME_PINK),
    textDecorationLine: 'underline',
    marginTop: 8,
  },
});
