import { useEffect } from 'react';
import { Animated, View } from 'react-native';

import { move, useValue } from '@/components/motion/motion';
import { AumChantingStyle as sheet } from '@/theme/sheets/AumChantingStyle';

import { speeds, type Speed } from './speeds';

const rings = [0, 1, 2, 3];
/** How many times its size a ring grows to. */
const growth = 6;

/** Rings that leave the middle at the pace of the chant. */
export function RingBorder({ speed }: { speed: Speed }) {
  const { period, step } = speeds[speed];
  return (
    <View style={[sheet.ringContainer, { pointerEvents: 'none' }]} aria-hidden>
      {rings.map((place) => (
        <Ring key={place} style={sheet.ring} period={period} delay={place * step} />
      ))}
      {rings.map((place) => (
        <Ring key={place} style={sheet.ring2} period={period} delay={(place + 0.5) * step} />
      ))}
    </View>
  );
}

interface RingProps {
  style: object;
  period: number;
  delay: number;
}

function Ring({ style, period, delay }: RingProps) {
  const progress = useValue(0);
  useEffect(() => {
    const round = move(progress, 1, period);
    const timer = setTimeout(() => Animated.loop(round).start(), delay);
    return () => {
      clearTimeout(timer);
      progress.stopAnimation();
    };
  }, [progress, period, delay]);

  const look = {
    // Unseen until its turn, and again at four fifths of its way.
    opacity: progress.interpolate({ inputRange: [0, 0.001, 0.8, 1], outputRange: [0, 0.8, 0, 0] }),
    transform: [{ scale: Animated.multiply(progress, growth) }],
  };
  return <Animated.View style={[style, look]} />;
}
