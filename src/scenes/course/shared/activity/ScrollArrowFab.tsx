import type { RefObject } from 'react';
import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, type ScrollView } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { swing, useMotion, useValue } from '@/components/motion/motion';
import { AppColors, hitSlop, scale } from '@/theme';

interface Props {
  scrollRef: RefObject<ScrollView | null>;
  isAtTop: boolean;
  bottom?: number;
  right?: number;
  disabled?: boolean;
}

const pulsesFor = 5000;

/** Takes a long page to its end, and from anywhere else back to its top. It blinks at first, to be noticed. */
export function ScrollArrowFab({ scrollRef, isAtTop, bottom = 24, right = 10, disabled }: Props) {
  const opacity = useValue(1);
  const [isPulsing, setPulsing] = useState(true);
  useMotion(isPulsing, () => swing(opacity, 1, 0.2, 500));
  useEffect(() => {
    const timer = setTimeout(() => setPulsing(false), pulsesFor);
    return () => clearTimeout(timer);
  }, []);
  useEffect(() => {
    if (!isPulsing) opacity.setValue(1);
  }, [isPulsing, opacity]);

  if (disabled) return null;
  const scroll = () =>
    isAtTop ? scrollRef.current?.scrollToEnd() : scrollRef.current?.scrollTo({ y: 0, animated: true });
  return (
    <Pressable
      role="button"
      aria-label={isAtTop ? 'To the end' : 'To the top'}
      hitSlop={hitSlop(4, 4, 4, 4)}
      style={[styles.button, { bottom, right }]}
      onPress={scroll}
    >
      <Animated.View style={[{ opacity }, !isAtTop && styles.up]}>
        <LineIcon name="down" size={scale(20)} strokeWidth={2.5} color={AppColors.white_pure} />
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    width: scale(40),
    height: scale(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: '#3b547ee6',
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
  },
  up: { transform: [{ rotate: '180deg' }] },
});
