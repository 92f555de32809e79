import type { ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

import { useIsInFront } from '@/lib/useIsInFront';

import { useRounds } from './motion';

export interface RepeatingProps {
  /** Of one round, in milliseconds. */
  duration: number;
  /** Each lists its values through a round. At rest the first one holds. */
  opacity?: number[];
  scale?: number[];
  translateX?: number[];
  translateY?: number[];
  /** In degrees. */
  rotate?: number[];
  /** Where in the round the values stand, from 0 to 1; evenly spread unless told. */
  at?: number[];
  isOn?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Moves what it holds round after round, without the script, and only on the screen in front. */
export function Repeating({ duration, at, isOn = true, style, children, ...values }: RepeatingProps) {
  const round = useRounds(useIsInFront() && isOn, duration);

  const through = (outputRange: number[] | string[]) => {
    const inputRange = at ?? outputRange.map((_, step) => step / (outputRange.length - 1));
    return round.interpolate({ inputRange, outputRange });
  };
  const { opacity, scale, translateX, translateY, rotate } = values;
  const transform = [
    translateX && { translateX: through(translateX) },
    translateY && { translateY: through(translateY) },
    scale && { scale: through(scale) },
    rotate && { rotate: through(rotate.map((degrees) => `${degrees}deg`)) },
  ].filter(Boolean);
  const moved = { transform, ...(opacity && { opacity: through(opacity) }) } as ViewStyle;

  return <Animated.View style={[style, moved]}>{children}</Animated.View>;
}
