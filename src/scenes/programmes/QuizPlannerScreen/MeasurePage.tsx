/*
 * Draws three number fields for one measure, the main unit on its own row and the other two below.
 * It holds no state and converts nothing: what is typed goes to onChange with its unit, and the
 * fields show whatever values come back.
 */
import { StyleSheet, View } from 'react-native';

import { Input } from '@/components/fields/Field';
import { Text } from '@/components/Text';
import { AppColors } from '@/theme';
import { QuizPlannerStyle as sheet } from '@/theme/sheets/QuizPlannerStyle';

/**
 * One Unit type binds units, values and onChange together, so weight and height names can't be
 * mixed.
 */
interface Props<Unit extends string> {
  question: string;
  fontFamily: string;
  /** The one that counts, and its two companions. */
  units: [[Unit, string], [Unit, string], [Unit, string]];
  values: Record<Unit, string>;
  onChange(unit: Unit, typed: string): void;
}

/** A measure in the unit of her choice. */
export function MeasurePage<Unit extends string>({
  question,
  fontFamily,
  units,
  values,
  onChange,
}: Props<Unit>) {
  const [main, ...others] = units;
  // The placeholder vanishes once something is typed, so the unit then appears beside the value,
  // without its star: 'kgs*' becomes 'kgs'.
  const field = ([unit, placeHolder]: [Unit, string]) => (
    <View key={unit} style={[sheet.inputView, styles.field]}>
      <Input
        placeHolder={placeHolder}
        placeholderTextColor={AppColors.LIGHT_GRAY}
        keyboardType="numeric"
        maxLength={7}
        value={values[unit]}
        onChangeText={(typed) => onChange(unit, typed)}
        styleTextInput={[sheet.inputText, styles.input]}
      />
      {!!values[unit] && (
        <Text style={styles.unit} aria-hidden>
          {placeHolder.replace('*', '')}
        </Text>
      )}
    </View>
  );
  return (
    <>
      <Text role="heading" style={[sheet.questionText, { fontFamily }]}>
        {question}
      </Text>
      <View style={{ flexDirection: 'row' }}>{field(main)}</View>
      <View style={sheet.weightComponentView}>{others.map(field)}</View>
    </>
  );
}

/**
 * minWidth 0 lets the input shrink to leave the unit its room.
 */
const styles = StyleSheet.create({
  field: { flexDirection: 'row', alignItems: 'center' },
  input: { flex: 1, minWidth: 0 },
  unit: { fontSize: 15, color: AppColors.LIGHT_GRAY },
});
