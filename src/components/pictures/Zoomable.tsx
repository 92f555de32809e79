import { useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

const largest = 4;
const tapped = 2.5;
/** How far a finger goes before its direction counts, and how far down for a swipe. */
const slack = 15;
const swipe = 80;

const within = (value: number, limit: number) => Math.min(Math.max(value, -limit), limit);

/** Where a picture is while she enlarges and moves it; it never leaves its box. */
function makeZoom() {
  const scale = new Animated.Value(1);
  const x = new Animated.Value(0);
  const y = new Animated.Value(0);
  const size = { width: 0, height: 0 };
  const at = { scale: 1, x: 0, y: 0 };
  const start = { ...at };

  const show = (next: typeof at) => {
    at.scale = Math.min(Math.max(next.scale, 1), largest);
    at.x = within(next.x, (size.width * (at.scale - 1)) / 2);
    at.y = within(next.y, (size.height * (at.scale - 1)) / 2);
    scale.setValue(at.scale);
    x.setValue(at.x);
    y.setValue(at.y);
  };

  return {
    transform: [{ translateX: x }, { translateY: y }, { scale }],
    measured: (width: number, height: number) => void Object.assign(size, { width, height }),
    begin: () => void Object.assign(start, at),
    pinch: (by: number) => show({ ...at, scale: start.scale * by }),
    move: (dx: number, dy: number) => show({ ...at, x: start.x + dx, y: start.y + dy }),
    toggle: () => show({ scale: at.scale > 1 ? 1 : tapped, x: 0, y: 0 }),
    isLarge: () => at.scale > 1,
  };
}

interface Props {
  children: ReactNode;
  /** While the picture is large its surroundings must not scroll. */
  onZoom?: (isLarge: boolean) => void;
  /** Heeded while the picture is small. */
  onSwipeDown?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A picture that two fingers or a double tap enlarge, and one finger moves while it is large. */
export function Zoomable({ children, onZoom, onSwipeDown, style }: Props) {
  const [zoom] = useState(makeZoom);
  const [isLarge, setLarge] = useState(false);
  const settled = () => {
    setLarge(zoom.isLarge());
    onZoom?.(zoom.isLarge());
  };

  const pinch = Gesture.Pinch()
    .runOnJS(true)
    .onStart(zoom.begin)
    .onUpdate((event) => zoom.pinch(event.scale))
    .onEnd(settled);
  // On Android the lists around it would take two fingers for a scroll long before they count as a pinch.
  const hold = Gesture.Pan().runOnJS(true).minPointers(2).minDistance(1);
  const move = Gesture.Pan()
    .runOnJS(true)
    .enabled(isLarge)
    .onStart(zoom.begin)
    .onUpdate((event) => zoom.move(event.translationX, event.translationY));
  const swipeDown = Gesture.Pan()
    .runOnJS(true)
    .enabled(!!onSwipeDown && !isLarge)
    .maxPointers(1)
    .activeOffsetY(slack)
    .failOffsetX([-slack, slack])
    .onEnd(({ translationY }, isWhole) => isWhole && translationY > swipe && onSwipeDown?.());
  const doubleTap = Gesture.Tap()
    .runOnJS(true)
    .numberOfTaps(2)
    .onEnd(() => {
      zoom.toggle();
      settled();
    });

  return (
    <View style={[styles.box, style]}>
      <GestureDetector
        gesture={Gesture.Simultaneous(hold, pinch, move, swipeDown, doubleTap)}
        touchAction={isLarge ? 'none' : onSwipeDown ? 'pan-x' : 'manipulation'}
      >
        <Animated.View
          style={{ transform: zoom.transform }}
          onLayout={({ nativeEvent: { layout } }) => zoom.measured(layout.width, layout.height)}
        >
          {children}
        </Animated.View>
      </GestureDetector>
    </View>
  );
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
