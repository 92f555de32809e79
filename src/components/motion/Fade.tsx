import { useEffect, type ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

import { move, useValue } from './motion';

export interface FadeProps {
  shown: boolean;
  /** Of its coming and going, in milliseconds. */
  duration: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Lets what it holds come and go. */
export function Fade({ shown, duration, style, children }: FadeProps) {
  const opacity = useValue(shown ? 1 : 0);
  useEffect(() => {
    const fading = move(opacity, shown ? 1 : 0, duration);
    fading.start();
    return () => fading.stop();
  }, [opacity, shown, duration]);
  return <Animated.View style={[style, { opacity }]}>{children}</Animated.View>;
}
