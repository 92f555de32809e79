/*
 * Draws progress as a row of bars and dots with the count in words after it. With step 2 of 4 and
 * growing [1, 2] it shows two growing bars and two dots. Each Bar owns its animated value and runs
 * it once after it mounts.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { AppColors, AppFonts } from '@/theme';

export interface Steps {
  /** The step that she is at. */
  step: number;
  steps: number;
  /** The steps whose bars grow when the question opens. */
  growing?: number[];
}

/** A bar for each step reached and a dot for each one to come. */
export function StepIndicator({ step, steps, growing = [] }: Steps) {
  return (
    <View style={styles.row}>
      {Array.from({ length: steps }, (_, i) =>
        i < step ? <Bar key={i} grows={growing.includes(i + 1)} /> : <View key={i} style={styles.dot} />,
      )}
      <Text style={styles.text}>
        Step {step} of {steps}
      </Text>
    </View>
  );
}

function Bar({ grows }: { grows: boolean }) {
  // Made once per mount, so a later change of grows has no effect. A bar that doesn't grow starts
  // at 1, and its animation moves nothing.
  const [grown] = useState(() => new Animated.Value(grows ? 0 : 1));
  useEffect(() => {
    const growth = Animated.timing(grown, {
      toValue: 1,
      duration: 600,
      easing: Easing.out(Easing.back(1.5)),
      useNativeDriver: Platform.OS !== 'web',
    });
    growth.start();
    return () => growth.stop();
  }, [grown]);

  // Starts at 8 / 24, a third of the width, so the bar is first as wide as a dot and then grows
  // rightwards from its left edge. The easing overshoots, so it stretches slightly past its full
  // width before it settles.
  const scaleX = grown.interpolate({ inputRange: [0, 1], outputRange: [DOT / BAR, 1] });
  return (
    <Animated.View style={[styles.bar, { transform: [{ scaleX }] }]}>
      <Animated.View style={[styles.reached, { opacity: grown }]} />
    </Animated.View>
  );
}

const DOT = 8;
const BAR = 24;
const grey = '#E0E0E0';

/**
 * Reads DOT and BAR while the module loads, so both must be declared above it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2, backgroundColor: grey },
  bar: {
    width: BAR,
    height: 5,
    borderRadius: 3,
    overflow: 'hidden',
    backgroundColor: grey,
    transformOrigin: 'left',
  },
  reached: { flex: 1, backgroundColor: AppColors.THEME_PINK },
  text: {
    fontFamily: AppFonts.FONT_FAMILY_EN_500,
    marginLeft: 6,
    fontSize: 13,
    lineHeight: 20,
    color: '#757575',
  },
});
