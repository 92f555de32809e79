/*
 * Draws a gradient button that grows to fill its row. isFaded only halves the opacity and leaves
 * the button open to taps; disabled alone stops them, so a screen can still answer a press made
 * before anything is chosen.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Pressable } from 'react-native';

import { Text } from '@/components/Text';
import { AppColors } from '@/theme';
import { StepWizardStyle as styles } from '@/theme/sheets/StepWizardStyle';

interface Props {
  title: string;
  /** Nothing is chosen yet. */
  isFaded: boolean;
  disabled?: boolean;
  onPress(): void;
}

/** The pill that fills its row in the bottom bar. */
export function MainButton({ title, isFaded, disabled, onPress }: Props) {
  return (
    <Pressable
      role="button"
      disabled={disabled}
      onPress={onPress}
      style={{ flex: 1, opacity: isFaded ? 0.5 : 1 }}
    >
      <LinearGradient colors={[AppColors.LinerFirst, AppColors.LinerSecound]} style={styles.main}>
        <Text style={styles.mainText}>{title}</Text>
      </LinearGradient>
    </Pressable>
  );
}
