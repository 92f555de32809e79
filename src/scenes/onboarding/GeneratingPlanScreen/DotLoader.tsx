/*
 * Shows a loading sign made of two dots driven by one animated value. The value springs from 0 to
 * 1 and back in a loop, and each dot maps it to the opposite direction.
 */
import { Animated, StyleSheet, View } from 'react-native';

import { useMotion, useValue } from '@/components/motion/motion';
import { useIsInFront } from '@/lib/useIsInFront';
import { useSpoken } from '@/texts/spoken';
import { AppColors, scale as s } from '@/theme';

const spring = (value: Animated.Value, toValue: number) =>
  Animated.spring(value, { toValue, friction: 4, tension: 60, useNativeDriver: true });

/** Two dots that swing past each other for as long as they are shown. */
export function DotLoader() {
  const spoken = useSpoken();
  const swing = useValue(0);
  useMotion(useIsInFront(), () => Animated.loop(Animated.sequence([spring(swing, 1), spring(swing, 0)])));

  // At 0 the dots stand at 15 and -15, and at 1 they have changed places. A spring that overshoots
  // carries them further: 1.1 puts the first at -18.
  const across = (from: number, to: number) => ({
    transform: [{ translateX: swing.interpolate({ inputRange: [0, 1], outputRange: [from, to] }) }],
  });
  return (
    <View style={styles.box} role="progressbar" aria-label={spoken('Loading')}>
      <Animated.View style={[styles.dot, styles.back, across(15, -15)]} />
      <Animated.View style={[styles.dot, across(-15, 15)]} />
    </View>
  );
}

/**
 * Wider than the distance the dots are apart, so they overlap, with the pink one, drawn last, on
 * top.
 */
const size = s(52);
const styles = StyleSheet.create({
  box: { width: 60, height: 40, alignItems: 'center', justifyContent: 'center' },
  dot: {
    position: 'absolute',
    width: size,
    height: size,
    borderRadius: size / 2,
    backgroundColor: AppColors.THEME_PINK,
  },
  back: { backgroundColor: AppColors.light_Black },
});
