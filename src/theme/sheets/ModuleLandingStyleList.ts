/*
 * Styles a list of item cards under a picture, the footer with its done controls, and the dialogs.
 * The card does not clip its children, so the image rounds its own corners: s(16) on the left to
 * match the card, and s(6) on the side facing the text. The footer is positioned absolutely and
 * takes no space, so the content above it needs its own room at the bottom to avoid being covered.
 * Sizes are computed once, at import.
 */
import { StyleSheet } from 'react-native';

import {
  AppColors,
  AppFonts,
  boxShadow,
  height_layout,
  lifted,
  margin,
  moderateScale as ms,
  normalize,
  scale as s,
  scaleSize,
  verticalScale as vs,
  width_layout,
} from '@/theme';

import {
  backIcon,
  backTitle,
  centred,
  doneButton,
  doneText,
  row,
  rowCentred,
  square,
  text,
} from './fragments';

/**
 * The text helper takes family, size and colour, but modalButtonText names its family directly and
 * gives no size, so it gets the platform's default unless another style sets one. It is also the
 * one entry here using the 400 face, as modalTitle is for the bold one.
 */
const { FONT_FAMILY_BOLD, FONT_FAMILY_EN_300, FONT_FAMILY_EN_400, FONT_FAMILY_EN_500, FONT_FAMILY_REGULAR } =
  AppFonts;

/**
 * Taken once at load and not updated on rotation. At a width of 400 the picture is 400 by 240; the
 * sheet below moves up by 24 and leaves 216 of that height in view.
 */
const windowWidth = width_layout(100);

/**
 * Both done markers start from this, so they keep the same padding and corners. The bordered one
 * adds a line of 0.5 on each side, which makes it 1 wider and 1 higher than the plain one around
 * the same content.
 */
const pill = { ...rowCentred, borderRadius: 15, paddingHorizontal: 20, paddingVertical: 7 };

/**
 * The list of a module's items, and the dialogs of the yoga schedule.
 * The daily activity screens have a sheet of the same name with entries of their own.
 */
export const ModuleLandingStyleList = StyleSheet.create({
  // screen; the white sheet overlaps the picture above it
  MainConatiner: { flex: 1, backgroundColor: AppColors.white_pure },
  HeaderFooterConatiner: {
    backgroundColor: AppColors.white_pure,
    paddingVertical: vs(10),
    paddingHorizontal: s(20),
  },
  BackButtonContiner: row,
  BackButtonIcon: backIcon,
  BackButtonText: backTitle(16),
  ImageSize: { width: windowWidth, height: 0.6 * windowWidth },
  ScreenView: {},
  ScreenDetail: {
    marginTop: -24,
    paddingTop: vs(20),
    backgroundColor: AppColors.white_pure,
    borderTopLeftRadius: 26,
    borderTopRightRadius: 26,
  },

  // item card
  cardContainer: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    backgroundColor: AppColors.boxBackgroundS,
    borderRadius: s(16),
    marginVertical: vs(8),
    marginHorizontal: s(20),
  },
  image: {
    width: s(95),
    height: vs(85),
    resizeMode: 'cover',
    borderTopLeftRadius: s(16),
    borderBottomLeftRadius: s(16),
    borderTopRightRadius: s(6),
    borderBottomRightRadius: s(6),
  },
  contentContainer: { flex: 1 },
  HeaderRowConatiner: { flex: 1, flexDirection: 'row', marginTop: vs(10), marginHorizontal: s(10) },
  titleText: { ...text(FONT_FAMILY_EN_500, normalize(15), AppColors.textColorS), marginRight: s(5) },
  likeButton: { ...centred, backgroundColor: AppColors.white_pure, borderRadius: s(6), padding: ms(6) },
  likeIcon: square(16),
  SubHeaderConatiner: { marginLeft: s(10), marginRight: s(12) },
  timeText: text(FONT_FAMILY_EN_300, s(12), AppColors.textColorS),
  anytimeText: text(FONT_FAMILY_EN_300, s(12), AppColors.textColorS),
  buttonContainer: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: vs(6),
    marginRight: s(12),
  },

  // footer and mark-as-done
  FooterConatiner: {
    ...centred,
    position: 'absolute',
    bottom: 0,
    width: '100%',
    backgroundColor: AppColors.white_pure,
    paddingVertical: height_layout(2),
    paddingHorizontal: width_layout(10),
  },
  DoneButton: { ...doneButton, ...lifted(7, '#FA53A3EB') },
  DoneText: doneText,
  markAsDoneViewWithoutBorder: pill,
  markAsDoneViewWithBorder: { ...pill, borderWidth: 0.5, borderColor: AppColors.THEME_PINK },
  checkedImg: square(25),
  markAsDoneTextWhite: { ...text(FONT_FAMILY_REGULAR, normalize(15), AppColors.WHITE), marginLeft: 10 },
  markAsDoneText: { ...text(FONT_FAMILY_REGULAR, normalize(15), AppColors.THEME_PINK), marginLeft: 10 },

  // dialogs
  modalContainer: centred,
  modalContent: {
    flexDirection: 'column',
    width: scaleSize(330),
    padding: 15,
    backgroundColor: '#fff',
    borderWidth: 0.5,
    borderRadius: scaleSize(10),
    ...boxShadow(AppColors.DARL_GRAY),
  },
  modalTitle: { ...text(FONT_FAMILY_BOLD, normalize(19), AppColors.DARL_GRAY), margin: 10 },
  modalDescription: { ...text(FONT_FAMILY_REGULAR, normalize(13), AppColors.LIGHT_GRAY), margin: 10 },
  modalButtonContainer: { ...centred, ...margin(15, 0, 0, -10), width: '100%' },
  modalButton: {
    ...centred,
    alignSelf: 'center',
    width: scaleSize(80),
    height: scaleSize(35),
    backgroundColor: AppColors.LIGHT_GRAY,
    borderRadius: scaleSize(10),
  },
  modalButtonText: { fontFamily: FONT_FAMILY_EN_400, color: AppColors.red_color, textAlign: 'center' },
  modalButtonAddiVideoContainer: {
    alignSelf: 'center',
    backgroundColor: AppColors.white_pure,
    padding: s(6),
    borderRadius: s(12),
  },
  modalDeclarationButton: {
    ...centred,
    height: scaleSize(35),
    margin: 10,
    paddingHorizontal: 25,
    backgroundColor: AppColors.LIGHT_GRAY,
    borderRadius: 5,
  },
});
