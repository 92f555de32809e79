/*
 * Gives the gallery and the screens that borrow from it a titled block and a simple button, so
 * their layout and accessibility roles stay the same throughout.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { AppColors, AppFonts } from '@/theme';

/**
 * The title is used twice, as visible text and as the name of the region, so a section can be
 * found by its role and title.
 */
export function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.section} role="region" aria-label={title}>
      <Text style={styles.title}>{title}</Text>
      {children}
    </View>
  );
}

/**
 * Without chosen the style array holds undefined, which React Native skips. When it is true, the
 * later entry overrides the grey background.
 */
export function Button({ label, chosen, onPress }: { label: string; chosen?: boolean; onPress: () => void }) {
  return (
    <Pressable style={[styles.button, chosen && styles.chosen]} role="button" onPress={onPress}>
      <Text style={styles.label}>{label}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  section: { paddingTop: 20, gap: 10 },
  title: {
    paddingHorizontal: 12,
    fontFamily: AppFonts.FONT_FAMILY_EN_500,
    fontSize: 13,
    color: AppColors.LIGHT_GRAY,
  },
  button: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: AppColors.LIGHT_GRAY,
  },
  chosen: { backgroundColor: AppColors.BLACK },
  label: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: 13, color: AppColors.white_pure },
});
