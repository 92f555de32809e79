/*
 * Styles for the quick solutions screen: a banner with chips on it, a white panel with the text
 * and videos, and the dialog that plays a video. State styles such as `chosen` and `pressed` hold
 * just what differs and are meant to follow the base style in an array.
 */
import { StyleSheet } from 'react-native';

import { AppColors, AppFonts, scale as s, verticalScale as vs } from '@/theme';

const { FONT_FAMILY_EN_400: regular, FONT_FAMILY_EN_500: medium } = AppFonts;
/**
 * `as const` keeps the literal types; widened to string, the values would not be accepted as style
 * values when spread below.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/**
 * The panel's margin of -20 pulls it over the lower edge of the banner, and `overflow: 'hidden'`
 * clips scrolled content to its rounded top. Radii of 22 on a height of 44 give the pill shape,
 * and 24 on 48 makes the play button a circle.
 */
export const QuickSolutionStyle = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.white_pure },
  pressed: { opacity: 0.75 },

  banner: { height: vs(180), backgroundColor: AppColors.LIGHT_PINK },
  chipRow: { flexGrow: 0, marginTop: 16 },
  chips: { gap: 8, paddingHorizontal: 20 },
  chip: {
    ...centred,
    minHeight: 44,
    paddingHorizontal: s(16),
    borderRadius: 22,
    backgroundColor: AppColors.LIGHT_PINK,
  },
  chosen: { backgroundColor: AppColors.LinerSecound },
  chipText: { fontFamily: regular, fontSize: s(13), lineHeight: s(20), color: AppColors.BLACK },
  chosenText: { color: AppColors.white_pure },

  panel: {
    flex: 1,
    marginTop: -20,
    overflow: 'hidden',
    borderTopLeftRadius: s(24),
    borderTopRightRadius: s(24),
    backgroundColor: AppColors.white_pure,
  },
  content: { paddingHorizontal: s(20), paddingTop: vs(20), paddingBottom: vs(32) },
  title: {
    fontFamily: medium,
    fontSize: s(22),
    lineHeight: s(32),
    textAlign: 'center',
    color: AppColors.black_new,
  },

  heading: {
    marginTop: vs(16),
    marginBottom: vs(10),
    fontFamily: medium,
    fontSize: s(13),
    letterSpacing: 0.6,
    color: AppColors.DARL_GRAY,
  },
  videos: { gap: 12 },
  video: {
    ...centred,
    width: s(240),
    height: vs(150),
    overflow: 'hidden',
    borderRadius: s(12),
    backgroundColor: AppColors.LIGHT_PINK,
  },
  play: { ...centred, width: 48, height: 48, borderRadius: 24, backgroundColor: '#00000080' },

  veil: { flex: 1, justifyContent: 'center', padding: 20, backgroundColor: AppColors.modelBackground },
  dialog: { gap: 12, padding: 16, borderRadius: 16, backgroundColor: AppColors.white_pure },
  player: { height: vs(180) },
  close: {
    ...centred,
    alignSelf: 'center',
    minWidth: 120,
    height: 44,
    borderRadius: 22,
    backgroundColor: AppColors.THEME_PINK,
  },
  closeText: { fontFamily: medium, fontSize: 15, color: AppColors.white_pure },
});
