/*
 * Draws one choice as a radio button around whatever children it is given. It keeps no state: the
 * caller decides what is selected or wrong, and has to see to it that only one card of a group is
 * selected.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { Text } from '@/components/Text';
import { AppColors, AppFonts } from '@/theme';

interface Props {
  selected: boolean;
  /** An answer is missing. */
  wrong?: boolean;
  onPress(): void;
  children: ReactNode;
}

/** One of the answers to choose from. */
export function OptionCard({ selected, wrong, onPress, children }: Props) {
  // Later styles win, so a card that is both selected and wrong has the red border but keeps the
  // selected background.
  return (
    <Pressable
      role="radio"
      aria-checked={selected}
      onPress={onPress}
      style={({ pressed }) => [
        styles.card,
        selected && styles.selected,
        wrong && styles.wrong,
        pressed && { opacity: 0.9 },
      ]}
    >
      {children}
      {selected && (
        <View style={styles.mark}>
          <LineIcon name="check" size={14} strokeWidth={3} color={AppColors.THEME_PINK} />
          <Text style={styles.markText}>Selected</Text>
        </View>
      )}
    </Pressable>
  );
}

/**
 * The mark lies over the top right corner without taking up space, so children should leave that
 * corner free. overflow cuts content off at the rounded edge.
 */
const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    padding: 16,
    borderWidth: 1,
    borderColor: '#E0E0E0',
    borderRadius: 16,
    backgroundColor: AppColors.white_pure,
  },
  selected: { borderColor: AppColors.THEME_PINK, backgroundColor: '#FFF0F5' },
  wrong: { borderColor: AppColors.red_color },
  mark: { position: 'absolute', top: 8, right: 12, flexDirection: 'row', alignItems: 'center', gap: 4 },
  markText: {
    fontFamily: AppFonts.FONT_FAMILY_EN_500,
    fontSize: 12,
    lineHeight: 18,
    color: AppColors.THEME_PINK,
  },
});
