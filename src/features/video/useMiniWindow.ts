import { useEffect, useState } from 'react';
import { Animated, useWindowDimensions } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { bottomRightPosition, clampToBounds, computeSize } from './miniWindow';

const wide = 16 / 9;

/** A small window that she can lay anywhere between the system bars. */
export function useMiniWindow() {
  const { width, height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const app = { width, height: height - top - bottom };
  const [aspect, setAspect] = useState(wide);
  const size = computeSize(aspect, app);
  const [place, setPlace] = useState(() => bottomRightPosition(size, app));
  const [pan] = useState(() => new Animated.ValueXY(place));

  const { x, y } = clampToBounds(place, size, app);
  useEffect(() => {
    Animated.spring(pan, { toValue: { x, y }, useNativeDriver: true }).start();
    // A place outside is a new one even where it leads back to the old.
  }, [pan, place, x, y]);

  const drag = Gesture.Pan()
    .runOnJS(true)
    .maxPointers(1)
    .minDistance(4)
    .onUpdate((move) => pan.setValue({ x: x + move.translationX, y: y + move.translationY }))
    .onEnd((move) => setPlace({ x: x + move.translationX, y: y + move.translationY }));

  const shaped = (now: number) => Math.abs(now - aspect) > 0.01 && setAspect(now);
  return { area: { top, bottom }, size, pan, drag, shaped };
}
