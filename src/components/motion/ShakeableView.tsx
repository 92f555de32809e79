/*
 * Lets an owner shake a piece of content through a ref: one call vibrates the phone and starts a
 * short sideways movement that ends where it began.
 */
import { useImperativeHandle, useState, type ReactNode, type Ref } from 'react';
import { Animated, Platform, type StyleProp, type ViewStyle } from 'react-native';

import { vibrate } from '@/platform/vibration';

export interface ShakeableRef {
  /** Shakes the content and the phone: something in it has still to be put right. */
  startShake(): void;
}

interface Props {
  ref?: Ref<ShakeableRef>;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function ShakeableView({ ref, style, children }: Props) {
  const [translateX] = useState(() => new Animated.Value(0));
  const moveTo = (toValue: number) =>
    Animated.timing(translateX, { toValue, duration: 50, useNativeDriver: Platform.OS !== 'web' });

  const startShake = () => {
    vibrate();
    // Each step takes 50 ms, so the four last about 200 ms; the closing 0 puts the content back in
    // its place.
    Animated.sequence([10, -10, 10, 0].map(moveTo)).start();
  };
  useImperativeHandle(ref, () => ({ startShake }));

  return <Animated.View style={[style, { transform: [{ translateX }] }]}>{children}</Animated.View>;
}
