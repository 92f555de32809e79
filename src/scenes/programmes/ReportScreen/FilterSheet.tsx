import { useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { Input } from '@/components/fields/Field';
import { GradientButton } from '@/components/GradientButton';
import { BottomSheetNew, type BottomSheetRef } from '@/components/overlays/BottomSheetNew';
import { Loader } from '@/components/overlays/Loader';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text } from '@/components/Text';
import { whenOnline } from '@/core/whenOnline';
import type { Language } from '@/domain/language';
import { getString } from '@/texts/report';
import { AppColors, facesOf } from '@/theme';

import { filterProblem, type ReportDays } from './filter';

interface Props {
  ref: Ref<BottomSheetRef>;
  language: Language;
  days: ReportDays;
  busy: boolean;
  onClose(): void;
  onSubmit(from: string, to: string): void;
}

/** The days that the overall report shall be about. */
export function FilterSheet({ ref, language, days, busy, onClose, onSubmit }: Props) {
  const [from_day, setFromDay] = useState('');
  const [to_day, setToDay] = useState('');
  const { w400, w700 } = facesOf(language);

  const _filterOverallReport = () =>
    void whenOnline(() => {
      const problem = filterProblem(from_day, to_day, days);
      if (problem) fireSnackbar(getString(language, problem));
      else onSubmit(from_day.trim(), to_day.trim());
    });

  const field = (label: string, value: string, onChangeText: (text: string) => void) => (
    <View style={styles.field}>
      <Input
        placeHolder={label}
        placeholderTextColor={AppColors.accent21}
        keyboardType="number-pad"
        maxLength={3}
        value={value}
        onChangeText={onChangeText}
        styleTextInput={[styles.input, { fontFamily: w400 }]}
      />
    </View>
  );

  return (
    <BottomSheetNew
      label={getString(language, 'filter')}
      ref={ref}
      height={270}
      radius={24}
      onRequestClose={onClose}
    >
      <View style={styles.content}>
        <Text role="heading" style={[styles.title, { fontFamily: w700 }]}>
          {getString(language, 'filter')}
        </Text>
        <View style={styles.fields}>
          {field(getString(language, 'from'), from_day, setFromDay)}
          {field(getString(language, 'to'), to_day, setToDay)}
        </View>
        <GradientButton title={getString(language, 'submit')} onPress={_filterOverallReport} />
      </View>
      <Loader isLoading={busy} />
    </BottomSheetNew>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, paddingTop: 22 },
  title: { fontSize: 18, lineHeight: 27, textAlign: 'center', color: AppColors.DARL_GRAY },
  fields: { flexDirection: 'row', gap: 14, marginVertical: 20 },
  field: {
    flex: 1,
    height: 50,
    paddingHorizontal: 14,
    borderRadius: 14,
    backgroundColor: AppColors.accent25,
  },
  input: { height: '100%', fontSize: 15, color: AppColors.DARL_GRAY },
});
