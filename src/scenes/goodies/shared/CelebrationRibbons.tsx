/*
 * Shows a full-screen animation while `start` is true and calls `onEnd` when it finishes; the
 * layer takes no touches, so the page beneath still answers.
 */
import { StyleSheet, View } from 'react-native';

import { NamedAnimation } from '@/components/motion/NamedAnimation';

/** Petals and hearts over the whole screen, once. */
export const CelebrationRibbons = ({ start, onEnd }: { start: boolean; onEnd: () => void }) =>
  start && (
    <View style={styles.over}>
      <NamedAnimation name="celebration" autoPlay onFinish={onEnd} style={StyleSheet.absoluteFill} />
    </View>
  );

const styles = StyleSheet.create({ over: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
