/*
 * Lays out one announcement card as a row: an icon in a round sign, the text with an optional note
 * under it, and whatever action the caller passes as children. It holds no state and handles no
 * press itself.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { LineIcon, type LineIconName } from '@/components/illustrations/LineIcon';
import { Text } from '@/components/Text';
import { AppColors, lifted, scale } from '@/theme';

interface Props {
  icon: LineIconName;
  text: string;
  /**
   * Laid over the text style, which names no family itself, so the caller picks the face that
   * suits its language.
   */
  fontFamily: string;
  /** Stands under the text. */
  note?: ReactNode;
  /** What she can do about it. */
  children?: ReactNode;
}

/** A short message in one row: its sign, its text and a button. */
export const Slide = ({ icon, text, fontFamily, note, children }: Props) => (
  <View style={styles.card}>
    <View style={styles.sign}>
      <LineIcon name={icon} size={22} color={AppColors.THEME_PINK} />
    </View>
    <View style={styles.texts}>
      <Text style={[styles.text, { fontFamily }]} numberOfLines={2}>
        {text}
      </Text>
      {note}
    </View>
    {children}
  </View>
);

/**
 * The texts take the width that the sign and the action leave; the card grows from its minimum
 * height when they need more.
 */
const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(10),
    minHeight: 72,
    marginHorizontal: scale(15),
    marginVertical: 6,
    paddingHorizontal: scale(12),
    paddingVertical: 10,
    borderRadius: scale(16),
    backgroundColor: AppColors.white_pure,
    ...lifted(3),
  },
  sign: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: AppColors.LIGHT_PINK,
  },
  texts: { flex: 1, gap: 2 },
  text: { fontSize: scale(13), lineHeight: scale(19), color: AppColors.headerColorP },
});
