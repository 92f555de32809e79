/*
 * Styles a wizard page from top to bottom: a step bar with titles, a list of pill-shaped option
 * cards, and a bottom bar with a round and a wide button. The pill and circle shapes depend on
 * radii that are half the size, such as s(74) with s(37) or s(50) with s(25), so both numbers must
 * change together. The selected look of the indicator holds colours alone and has to be layered
 * over the base entry, which gives the size and border width.
 */
import { StyleSheet } from 'react-native';

import { AppColors, AppFonts, moderateScale as ms, scale as s, verticalScale as vs } from '@/theme';

import { centred, disc, row, text } from './fragments';

/** The colours of the goals, which the home screen shows too. */
export const COLORS = {
  bg: '#F4F5F7',
  text: '#1D1E22',
  muted: '#8E9AA2',
  white: '#FFFFFF',
  teal: '#35BFC7',
  purple: '#9D6ED9',
  orange: '#F28C62',
  pink: '#C764A2',
} as const;

/**
 * Light for the subtitle, medium for option labels, bold for the title and the main button. Here s
 * is scale, whereas StepCountStyle binds the same letter to scaleSize, so a size copied between
 * them may not come out equal.
 */
const { FONT_FAMILY_EN_300, FONT_FAMILY_EN_500, FONT_FAMILY_EN_700 } = AppFonts;

/** The interests wizard and the goal editor. */
export const StepWizardStyle = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.bg },

  // header
  header: { paddingHorizontal: s(20), paddingTop: vs(14), paddingBottom: vs(8) },
  stepper: { flexDirection: 'row', gap: 8, marginBottom: vs(18) },
  bar: { flex: 1, height: 5, borderRadius: 3 },
  title: { ...text(FONT_FAMILY_EN_700, s(20), COLORS.text), lineHeight: s(30), textAlign: 'center' },
  subtitle: { ...text(FONT_FAMILY_EN_300, s(12), COLORS.muted), lineHeight: s(18), textAlign: 'center' },

  // options
  list: { gap: 12, paddingHorizontal: s(16), paddingVertical: vs(12) },
  card: {
    ...row,
    minHeight: s(74),
    paddingVertical: 10,
    paddingLeft: s(12),
    paddingRight: s(18),
    borderRadius: s(37),
    backgroundColor: COLORS.white,
  },
  picture: { width: s(50), height: s(50), borderRadius: s(25), marginRight: s(14) },
  label: { ...text(FONT_FAMILY_EN_500, ms(14), COLORS.text), lineHeight: ms(21), flex: 1 },
  indicator: { ...disc(20), marginLeft: 10, borderWidth: 1, borderColor: '#D8DDE2' },
  indicatorSelected: { backgroundColor: AppColors.THEME_PINK, borderColor: AppColors.THEME_PINK },
  tick: { width: 10, height: 10 },

  // bottom bar
  bottom: { backgroundColor: COLORS.white, paddingHorizontal: s(16), paddingVertical: vs(12) },
  buttons: { ...row, gap: 12, width: '100%', maxWidth: 720, alignSelf: 'center' },
  previous: { ...disc(48), borderWidth: 1, borderColor: AppColors.LinerFirst, backgroundColor: COLORS.white },
  main: { ...centred, minHeight: 48, marginVertical: 0, borderRadius: 24, paddingHorizontal: 16 },
  mainText: text(FONT_FAMILY_EN_700, 16, COLORS.white),
});
