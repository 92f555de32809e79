/*
 * A bottom sheet with two number fields for the first and last day of the overall report. The
 * typed text lives here, while opening, closing and the request belong to the parent. Submitting
 * first goes through whenOnline, then through filterProblem; a problem is shown as a snackbar, and
 * only days without one reach onSubmit.
 */
import { useState, type Ref } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { Input } from '@/components/fields/Field';
import { GradientButton } from '@/components/GradientButton';
import { BottomSheetNew, type BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { Loader } from '@/components/overlays/Loader';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text } from '@/components/Text';
import { whenOnline } from '@/core/whenOnline';
import { AppColors, AppFonts, height_layout } from '@/theme';

import { filterProblem, type ReportDays } from './filter';

interface Props {
  /**
   * The parent's handle for showing and closing the sheet; the component never closes itself.
   */
  ref: Ref<BottomSheetRef>;
  /**
   * The range that both typed days must lie in, ends included.
   */
  days: ReportDays;
  /**
   * Lays a loader over the sheet while the parent fetches the filtered report.
   */
  busy: boolean;
  onClose(): void;
  /**
   * Gets trimmed digits that have passed the check, with `from` not later than `to`.
   */
  onSubmit(from: string, to: string): void;
}

/** The days that the overall report shall be about. */
export function FilterSheet({ ref, days, busy, onClose, onSubmit }: Props) {
  // Kept as text, so that an empty field can be told from a zero and gets its own message.
  const [from_day, setFromDay] = useState('');
  const [to_day, setToDay] = useState('');

  const _filterOverallReport = () =>
    void whenOnline(() => {
      // Judged at the press and not while typing, so half-typed numbers raise no complaint.
      // filterProblem trims for itself, hence the second trim when the days are passed on.
      const problem = filterProblem(from_day, to_day, days);
      if (problem) fireSnackbar(problem);
      else onSubmit(from_day.trim(), to_day.trim());
    });

  // Called as a plain function, not used as a component: a component defined in here would be a
  // new type at each render, and its input would be mounted afresh and lose focus at every
  // keystroke.
  const field = (label: string, value: string, onChangeText: (text: string) => void) => (
    <View style={styles.field}>
      <Input
        placeHolder={label}
        placeholderTextColor={AppColors.LIGHT_GRAY}
        keyboardType="number-pad"
        maxLength={3}
        value={value}
        onChangeText={onChangeText}
        styleTextInput={styles.input}
      />
    </View>
  );

  return (
    <BottomSheetNew
      label="Filter the report"
      ref={ref}
      height={Platform.select({ ios: height_layout(50), default: 270 })}
      radius={24}
      onRequestClose={onClose}
    >
      <View style={styles.content}>
        <Text role="heading" style={styles.title}>
          Filter the report
        </Text>
        <View style={styles.fields}>
          {field('from day', from_day, setFromDay)}
          {field('to day', to_day, setToDay)}
        </View>
        <GradientButton title="Submit" onPress={_filterOverallReport} />
      </View>
      <Loader isLoading={busy} />
    </BottomSheetNew>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, paddingTop: 22 },
  title: {
    fontFamily: AppFonts.FONT_FAMILY_EN_700,
    fontSize: 18,
    lineHeight: 27,
    textAlign: 'center',
    color: AppColors.DARL_GRAY,
  },
  fields: { flexDirection: 'row', gap: 14, marginVertical: 20 },
  field: {
    flex: 1,
    height: 50,
    paddingHorizontal: 14,
    borderRadius: 14,
    backgroundColor: AppColors.accent25,
  },
  input: {
    height: '100%',
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: 15,
    color: AppColors.DARL_GRAY,
  },
});
