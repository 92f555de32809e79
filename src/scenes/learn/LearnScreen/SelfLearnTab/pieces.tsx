import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { moderateScale as m, scale as h, verticalScale as v } from '@/theme';
import { COLORS, FONTS, RADIUS } from '@/theme/sheets/LearnStyle';

/** The large box of a pane while there is nothing to show in it yet, or nothing at all. */
export const Waiting = ({ children }: { children: ReactNode }) => (
  <View style={styles.waiting}>{children}</View>
);

interface CardProps {
  width: number;
  height: number;
  picture?: string | null;
  /** In place of a missing picture. */
  icon: ReactNode;
  title?: string;
  isSelected: boolean;
  /** She has started it since she came. */
  isStarted?: boolean;
  /** Says that she has seen it, in this colour. */
  mark?: { text: string; color: string } | false;
  onPress(): void;
}

/** One of several films or books. */
export function MaterialCard({
  width,
  height,
  picture,
  icon,
  title,
  isSelected,
  isStarted,
  mark,
  onPress,
}: CardProps) {
  const borderColor = mark ? mark.color : isSelected || isStarted ? COLORS.pink200 : COLORS.gray200;
  return (
    <Pressable
      role="button"
      aria-pressed={isSelected}
      onPress={onPress}
      style={({ pressed }) => [styles.card, { width, borderColor }, pressed && { opacity: 0.8 }]}
    >
      <View style={[styles.thumbnail, { height }]}>
        {picture ? <Image source={{ uri: picture }} style={StyleSheet.absoluteFill} /> : icon}
        {mark && <Text style={[styles.mark, { backgroundColor: mark.color }]}>{mark.text}</Text>}
      </View>
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  waiting: {
    minHeight: v(125),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS.lg,
    backgroundColor: COLORS.gray100,
  },
  card: { overflow: 'hidden', borderWidth: 1, borderRadius: RADIUS.md, backgroundColor: COLORS.white },
  thumbnail: { alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.gray100 },
  mark: {
    position: 'absolute',
    top: 4,
    right: 4,
    overflow: 'hidden',
    paddingHorizontal: h(6),
    paddingVertical: 2,
    borderRadius: RADIUS.full,
    fontFamily: FONTS.semibold,
    fontSize: m(9),
    color: COLORS.white,
  },
  title: {
    paddingHorizontal: h(8),
    paddingVertical: v(7),
    fontFamily: FONTS.regular,
    fontSize: m(11),
    lineHeight: m(16),
    color: COLORS.gray800,
  },
});
