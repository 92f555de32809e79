/*
 * Draws a round gauge of two nested gradient discs with an animation in the middle, coloured by
 * the number of wishes picked. It keeps no state: the parent passes the count, the taps and the
 * moods, and `ringOf` turns the count into five colours. A growing tap count replays part of the
 * animation, and confetti lies over everything while the parent celebrates.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { NamedAnimation } from '@/components/motion/NamedAnimation';
import type { AnimationHandle } from '@/platform/Animation';
import { AppColors } from '@/theme';

import { FULL, ringOf } from './ring';

interface Props {
  label: string;
  /**
   * May exceed `FULL`: five picks are announced as 4 and coloured like four.
   */
  picked: number;
  /** Counts her taps: the baby answers each. */
  taps: number;
  isHappy: boolean;
  isCelebrating: boolean;
}

/**
 * Runs from the lower right to the upper left, the order in which `ringOf` lists its colours.
 */
const diagonal = { start: { x: 1, y: 1 }, end: { x: 0, y: 0 } };

/** Fills with her wishes; the baby inside is glad of each. */
export function ProgressRing({ label, picked, taps, isHappy, isCelebrating }: Props) {
  const mood = useRef<AnimationHandle>(null);
  // Depends on the tap count, so taking a wish back plays too; at 0, before the first tap, nothing
  // is played.
  useEffect(() => {
    if (taps) mood.current?.play(30, 120);
  }, [taps]);
  return (
    <View
      style={styles.place}
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={FULL}
      aria-valuenow={Math.min(picked, FULL)}
    >
      <LinearGradient
        {...diagonal}
        colors={['#d6d2d2', '#d6d2d2', '#d6d2d2', '#d6d2d2', AppColors.white_pure]}
        style={styles.frame}
      >
        <LinearGradient {...diagonal} colors={ringOf(picked)} style={styles.disc}>
          <NamedAnimation
            ref={mood}
            name={isHappy ? 'quality_picked' : 'quality_idle'}
            autoPlay
            style={styles.mood}
          />
        </LinearGradient>
      </LinearGradient>
      {isCelebrating && (
        <View style={styles.confetti}>
          <NamedAnimation name="celebration" autoPlay speed={2.5} style={styles.fill} />
        </View>
      )}
    </View>
  );
}

/**
 * The 150 disc centred in the 180 frame leaves a rim of 15 all round.
 */
const styles = StyleSheet.create({
  place: { alignSelf: 'center', marginVertical: 10 },
  frame: { width: 180, height: 180, borderRadius: 90, alignItems: 'center', justifyContent: 'center' },
  disc: { width: 150, height: 150, borderRadius: 75, alignItems: 'center', justifyContent: 'center' },
  mood: { width: 110, height: 110 },
  confetti: { position: 'absolute', top: -40, left: -60, right: -60, bottom: -40, pointerEvents: 'none' },
  fill: { width: '100%', height: '100%' },
});
