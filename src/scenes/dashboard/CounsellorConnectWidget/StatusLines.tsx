/*
 * Fades in the status lines under a spinner while the parent waits to open the chat. Two opacities
 * run one after the other: the first line has its own, and the rest share the second, however many
 * they are.
 */
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { move, useMotion, useValue } from '@/components/motion/motion';
import { Spinner } from '@/components/Spinner';
import { Text } from '@/components/Text';
import type { Language } from '@/domain/language';
import { AppColors, facesOf } from '@/theme';

import { statusColour } from './Portrait';

/**
 * Milliseconds for one fade. Two in sequence make statusLasts 4000, which the widget's timer uses,
 * so a further step in the sequence needs a larger factor there.
 */
const fade = 2000;
/** The first line comes, then the others together. */
export const statusLasts = 2 * fade;

/** Tells her with whom she is being connected. */
export function StatusLines({ lines, language }: { lines: string[]; language: Language }) {
  const first = useValue(0);
  const others = useValue(0);
  useMotion(true, () =>
    Animated.sequence([first, others].map((opacity) => move(opacity, 1, fade, Easing.out(Easing.ease)))),
  );
  // The text of a line is also its key, so the lines have to differ from each other.
  return (
    <View style={styles.status} aria-live="polite">
      <Spinner color={statusColour(true)} />
      {lines.map((line, index) => (
        <Animated.View key={line} style={{ opacity: index === 0 ? first : others }}>
          <Text style={[styles.line, { fontFamily: facesOf(language).w500 }]}>{line}</Text>
        </Animated.View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  status: { gap: 14, paddingTop: 90 },
  line: { fontSize: 16, lineHeight: 24, textAlign: 'center', color: AppColors.DARL_GRAY },
});
