/*
 * Derives a variant of batchEntries by spreading it whole and then redefining some keys, where the
 * later definition wins. Entries that spread their base again keep its other values, as Header
 * does when its size goes from s(14) to s(15). Entries written out in full drop the base
 * completely: MorningConatiner loses its vertical padding, and later edits to that base entry will
 * not reach it.
 */
import { StyleSheet } from 'react-native';

import { AppColors, AppFonts, lifted, scale as s, verticalScale as vs } from '@/theme';

import { batchEntries } from './batchEntries';
import { text } from './fragments';

const { FONT_FAMILY_EN_400, FONT_FAMILY_EN_500 } = AppFonts;

/** A second look of the batch choice. */
export const YogaScheduleBatchStyle = StyleSheet.create({
  ...batchEntries,
  HeaderFooterConatiner: {
    ...batchEntries.HeaderFooterConatiner,
    backgroundColor: AppColors.white_pure,
  },
  ScreenView: {
    ...batchEntries.ScreenView,
    backgroundColor: AppColors.white_pure,
    marginTop: vs(10),
  },
  MorningConatiner: { borderRadius: s(16), marginHorizontal: s(12), marginTop: vs(12) },
  MorningHeader: { ...batchEntries.MorningHeader, marginTop: vs(24) },
  Header: { ...batchEntries.Header, fontSize: s(15) },
  ScheduleButton: {
    alignItems: 'center',
    width: '40%',
    borderRadius: s(16),
    marginHorizontal: s(12),
    marginVertical: vs(12),
  },
  ScheduleButtonText: {
    ...text(FONT_FAMILY_EN_400, s(12), AppColors.buttonTextP),
    marginVertical: vs(10),
  },
  scheduleWeek: text(FONT_FAMILY_EN_500, s(12), AppColors.accent15),
  DoneButton: { ...batchEntries.DoneButton, paddingHorizontal: s(9), ...lifted(7, '#FA53A3EB') },
});
