/*
 * A number field between a minus and a plus button, used by the glass and the goal dialog. The
 * parent owns the value as text, so the field can be empty while she types. Typing and stepping
 * both report through onChange, and whether the amount is acceptable is for the parent to check.
 */
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/IconButton';
import { Text, TextInput } from '@/components/Text';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts } from '@/theme';

import { WaterColors } from '../shared/water/colors';

interface Props {
  label: string;
  /** What she has typed so far. */
  value: string;
  /**
   * In ml, for one press of either button.
   */
  step: number;
  onChange: (value: string) => void;
}

/** An amount to type, or to change step by step. */
export function MlInput({ label, value, step, onChange }: Props) {
  const spoken = useSpoken();
  // Empty text counts as 0, and the result never goes below it: 30 less 50 gives 0, and an empty
  // field plus 50 gives 50.
  const by = (change: number) => onChange(String(Math.max((Number(value) || 0) + change, 0)));
  // Everything but digits is dropped from the typed text, so no sign or decimal point reaches the
  // parent, even from a pasted text.
  return (
    <View style={styles.row}>
      <IconButton disc={styles.disc} icon="minus" label={spoken('Less')} onPress={() => by(-step)} />
      <TextInput
        style={styles.input}
        aria-label={label}
        inputMode="numeric"
        maxLength={4}
        value={value}
        onChangeText={(text) => onChange(text.replace(/\D/g, ''))}
      />
      <Text style={styles.unit}>ml</Text>
      <IconButton disc={styles.disc} icon="plus" label={spoken('More')} onPress={() => by(step)} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, marginTop: 16 },
  input: {
    width: 90,
    height: 52,
    textAlign: 'center',
    fontFamily: AppFonts.FONT_FAMILY_BOLD,
    fontSize: 28,
    color: AppColors.DARL_GRAY,
  },
  unit: { fontFamily: AppFonts.FONT_FAMILY_REGULAR, fontSize: 15, color: AppColors.LIGHT_GRAY },
  disc: { width: 44, height: 44, borderRadius: 22, backgroundColor: WaterColors.primary },
});
