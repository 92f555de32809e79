/*
 * Draws one labelled option with a ring that is filled with a dot when chosen; it keeps no state,
 * so the parent decides which one of a group holds.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { AppColors, AppFonts } from '@/theme';

interface Props {
  label: string;
  /**
   * A press doesn't change this by itself; the mark moves only when the parent passes a new value.
   */
  isChosen: boolean;
  onPress(): void;
}

/** One of several of which one holds. */
export const RadioButton = ({ label, isChosen, onPress }: Props) => (
  <Pressable
    role="radio"
    aria-checked={isChosen}
    style={({ pressed }) => [styles.choice, pressed && styles.pressed]}
    onPress={onPress}
  >
    <View style={[styles.ring, isChosen && styles.chosen]}>{isChosen && <View style={styles.dot} />}</View>
    <Text style={styles.label}>{label}</Text>
  </Pressable>
);

/**
 * Each radius is half the width, which makes circles. `chosen` follows `ring` in the style list
 * and overrides just its border colour.
 */
const styles = StyleSheet.create({
  choice: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 46 },
  pressed: { opacity: 0.8 },
  ring: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: AppColors.LIGHT_GRAY,
    borderRadius: 10,
  },
  chosen: { borderColor: AppColors.THEME_PINK },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: AppColors.THEME_PINK },
  label: { flexShrink: 1, fontFamily: AppFonts.FONT_FAMILY_EN_400, fontSize: 15, color: AppColors.DARL_GRAY },
});
