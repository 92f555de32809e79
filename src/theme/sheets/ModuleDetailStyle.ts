/*
 * Styles an activity page from its picture down to the done button, along with a header bar. The
 * sheet is pulled up by 8, so its rounded top corners lie over the picture instead of leaving a
 * gap. Sizes are worked out once, at import. DoneButton spreads the shared button first and the
 * lift second, so the lift wins where both set a key.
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

import { backIcon, backTitle, doneButton, doneText, row, rowApart, text } from './fragments';

/**
 * The 400 face sets RightText alone; headings take 500, and body and chip texts 300.
 */
const { FONT_FAMILY_EN_300, FONT_FAMILY_EN_400, FONT_FAMILY_EN_500 } = AppFonts;

/**
 * Read once at load, so pictures keep their size after a rotation. With a width of 400 the main
 * picture is 400 by 240 and a slider picture 160 by 112.
 */
const windowWidth = width_layout(100);

/**
 * Used unchanged by both action buttons, so their labels stay alike. The padding sits on the text
 * because the buttons set none, which makes the label decide how large each button is.
 */
const chipText = {
  ...text(FONT_FAMILY_EN_300, s(12), AppColors.textColorS),
  paddingVertical: vs(4),
  paddingHorizontal: s(10),
};

/** The page of one activity, and the header bar with a back arrow that most screens show. */
export const ModuleDetailStyle = StyleSheet.create({
  // page frame; the white sheet overlaps the picture above it
  MainConatiner: { flex: 1, backgroundColor: AppColors.white_pure },
  ImageSize: { width: windowWidth, height: 0.6 * windowWidth },
  ScreenView: {},
  ScreenDetail: {
    flex: 1,
    marginTop: -8,
    backgroundColor: AppColors.white_pure,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
  },

  // header bar
  HeaderFooterConatiner: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    backgroundColor: AppColors.white_pure,
    paddingVertical: vs(8),
    paddingHorizontal: s(10),
  },
  BackButtonContiner: row,
  BackButtonIcon: backIcon,
  BackButtonText: backTitle(s(16)),
  RightImage: { alignSelf: 'flex-end', borderRadius: s(16) },
  RightText: {
    ...text(FONT_FAMILY_EN_400, s(12), AppColors.white_pure),
    paddingVertical: vs(12),
    paddingHorizontal: s(10),
  },

  // action row
  ButtonConatiner: { ...rowApart, marginHorizontal: ms(20), marginTop: vs(20) },
  LikeButton: { height: vs(25), width: s(25), marginLeft: 5 },
  headerButtonConatiner: { flexDirection: 'row' },
  PrimeryButton: { backgroundColor: AppColors.accent11, borderRadius: s(13), marginRight: s(12) },
  PrimeryButtonText: chipText,
  SecoundButton: { backgroundColor: AppColors.accent11, borderRadius: s(12) },
  SecoundButtonText: chipText,

  // text
  TextConatiner: { marginVertical: vs(15), marginHorizontal: s(20) },
  Header: text(FONT_FAMILY_EN_500, s(16), AppColors.textColorS),
  Description: { ...text(FONT_FAMILY_EN_300, s(14), AppColors.textColorS), marginTop: vs(8) },

  // review and explore row
  ReviewConatiner: { marginHorizontal: s(20), marginBottom: s(24) },
  ReviewButtons: { flexDirection: 'row', marginTop: vs(10) },
  ExploreText: {
    ...text(FONT_FAMILY_EN_500, s(16), AppColors.textColorS),
    marginHorizontal: s(15),
    marginBottom: vs(22),
  },
  slider: { marginLeft: s(20) },
  sliderConatiner: { marginRight: s(12) },
  Image: { width: 0.4 * windowWidth, height: 0.28 * windowWidth, resizeMode: 'contain' },
  SliderText: { ...text(FONT_FAMILY_EN_300, s(14), AppColors.textColorS), marginTop: vs(6) },

  // footer
  FooterConatiner: { alignItems: 'center', backgroundColor: AppColors.white_pure },
  DoneButton: { ...doneButton, ...lifted(7, '#FA53A3EB') },
  DoneText: doneText,
});
