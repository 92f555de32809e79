/*
 * Plays the rounds through the browser's `Element.animate` and cancels them when they should rest.
 */
import { useEffect, useRef } from 'react';
import { View } from 'react-native';

import { useIsInFront } from '@/lib/useIsInFront';

import type { RepeatingProps } from './Repeating';

function keyframesOf({ opacity, scale, translateX, translateY, rotate, at }: RepeatingProps) {
  return {
    opacity,
    scale: scale?.map(String),
    translate: (translateX ?? translateY)?.map(
      (_, step) => `${translateX?.[step] ?? 0}px ${translateY?.[step] ?? 0}px`,
    ),
    rotate: rotate?.map((degrees) => `${degrees}deg`),
    offset: at,
  };
}

/** Moves what it holds round after round, and only on the screen in front. The browser moves it, not the script. */
export function Repeating(props: RepeatingProps) {
  const { duration, isOn = true, opacity, scale, style, children } = props;
  const view = useRef<View>(null);
  const isMoving = useIsInFront() && isOn;
  // As text, equal keyframes compare equal across renders, so fresh arrays don't restart the
  // motion.
  const keyframes = JSON.stringify(keyframesOf(props));

  useEffect(() => {
    if (!isMoving) return;
    const element = view.current as unknown as Element;
    const motion = element.animate(JSON.parse(keyframes), { duration, iterations: Infinity });
    return () => motion.cancel();
  }, [isMoving, keyframes, duration]);

  // Left out while moving, because CSS `scale` multiplies with `transform`: 0.8 would show as
  // 0.64.
  const atRest = !isMoving && scale && { transform: [{ scale: scale[0]! }] };
  return (
    <View ref={view} style={[style, opacity && { opacity: opacity[0] }, atRest]}>
      {children}
    </View>
  );
}
