/*
 * Holds the base styles of the batch choice as plain objects instead of a finished sheet, so that
 * a sheet can spread the whole set or build on a single entry, as YogaScheduleBatchStyle does. An
 * edit here reaches that sheet except in the entries it writes out in full, such as ScheduleButton
 * and scheduleWeek. The const assertion keeps values like 'contain' and '40%' as literals until
 * they reach StyleSheet.create; it also makes the entries read-only, so variants must copy and not
 * assign. Sizes are worked out once, when the module loads.
 */
import { AppColors, AppFonts, lifted, moderateScale as ms, scale as s, verticalScale as vs } from '@/theme';

import { backIcon, backTitle, centred, doneButton, doneText, row, rowApart, text } from './fragments';

/**
 * Medium marks titles and the week line, regular the button and schedule headings, and light the
 * descriptions and times.
 */
const { FONT_FAMILY_EN_300, FONT_FAMILY_EN_400, FONT_FAMILY_EN_500 } = AppFonts;

/** What the two batch choices have in common. */
export const batchEntries = {
  MainConatiner: { flex: 1, backgroundColor: AppColors.WHITE },

  // header bar
  HeaderFooterConatiner: {
    ...rowApart,
    backgroundColor: AppColors.boxBackgroundS,
    paddingVertical: vs(10),
    paddingHorizontal: s(20),
  },
  BackButtonContiner: row,
  BackButtonIcon: { ...backIcon, ...lifted(8, '#48313E66') },
  BackButtonText: backTitle(s(16)),

  // heading of a section
  HeaderConatiner: {
    backgroundColor: AppColors.boxBackgroundS,
    borderRadius: s(16),
    padding: ms(12),
    marginHorizontal: s(20),
    marginTop: vs(20),
  },
  title: text(FONT_FAMILY_EN_500, s(16), AppColors.descriptionColorS),
  Description: { ...text(FONT_FAMILY_EN_300, s(12), AppColors.descriptionColorS), marginTop: vs(8) },

  // batch card
  ScreenView: {
    backgroundColor: AppColors.WHITE,
    borderRadius: s(24),
    marginHorizontal: s(20),
    marginTop: vs(8),
    marginBottom: vs(12),
    paddingBottom: vs(12),
  },
  MorningConatiner: {
    borderRadius: s(16),
    marginHorizontal: s(12),
    marginTop: vs(12),
    paddingVertical: vs(13),
  },
  MorningHeader: { ...rowApart, marginHorizontal: s(12) },
  Header: text(FONT_FAMILY_EN_500, s(14), AppColors.accent14),
  CheckBoxIcon: { height: vs(21), width: s(21), resizeMode: 'contain' },
  ScheduleButton: { width: '40%', marginHorizontal: s(12), marginTop: vs(10) },
  ScheduleButtonText: {
    ...text(FONT_FAMILY_EN_400, s(12), AppColors.buttonTextP),
    marginVertical: vs(10),
    paddingHorizontal: s(12),
  },

  // lines of a batch's schedule
  ScheduleDetailsContainer: { marginHorizontal: s(12), marginBottom: vs(4) },
  ScheduleDetailsTextContainer: { marginBottom: vs(20) },
  listHeader: rowApart,
  scheduleHeader: text(FONT_FAMILY_EN_400, s(12), AppColors.Search),
  scheduleWeek: text(FONT_FAMILY_EN_500, s(12), AppColors.accent14),
  scheduleDetail: { ...text(FONT_FAMILY_EN_300, s(12), AppColors.Search), marginTop: vs(2) },
  scheduleTime: { ...text(FONT_FAMILY_EN_300, s(12), AppColors.textColorS), marginTop: vs(2) },

  // footer
  FooterConatiner: { ...centred, backgroundColor: AppColors.white_pure },
  DoneButton: doneButton,
  DoneText: doneText,
} as const;
