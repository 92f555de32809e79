/*
 * Shows the counsellor's picture as a button that can be dragged and pressed and may turn like a
 * coin. makeDrag keeps the position in an Animated value outside React's state, so a drag moves
 * the button without a new render. The pan handlers sit on the outer view and the Pressable inside
 * it; a small threshold and a short pause after a drop keep drags and presses apart.
 */
import { useState, type ReactNode } from 'react';
import {
  Animated,
  Dimensions,
  PanResponder,
  Pressable,
  StyleSheet,
  View,
  type ImageSourcePropType,
} from 'react-native';

import { Repeating } from '@/components/motion/Repeating';
import { AppColors, scale } from '@/theme';

import { Portrait, statusColour } from './Portrait';

interface Props {
  name: string;
  picture: ImageSourcePropType;
  isOnline: boolean;
  /**
   * Doubled for Repeating, as a pulse goes up and comes back: 700 gives 1400 ms from an opacity of
   * 0.3 to 1 and back to 0.3.
   */
  blinkDurationMs: number;
  /** From 0 to 1 for each turn; null once it rests. */
  spin: Animated.Value | null;
  onPress(): void;
}

const size = scale(50);

/** A move of the finger takes the button along; let go outside the window, it jumps back in. */
function makeDrag() {
  const { width, height } = Dimensions.get('window');
  // Offsets count from the button's place at the bottom right, so left and up are negative. With a
  // room of 400 and a scale(60) of 60, the way is held between -340 and 0: -500 becomes -340, and
  // 30 becomes 0.
  const within = (way: number, room: number) => Math.min(Math.max(way, scale(60) - room), 0);
  const place = new Animated.ValueXY();
  // Where the last drop left the button. dx and dy begin at 0 with each gesture, so they are added
  // to this.
  let rest = { x: 0, y: 0 };
  // Being 0 at first, it lies far in the past, and a press before the first drag goes through.
  let droppedAt = 0;
  const drop = (_: unknown, { dx, dy }: { dx: number; dy: number }) => {
    rest = { x: within(rest.x + dx, width), y: within(rest.y + dy, height) };
    place.setValue(rest);
    droppedAt = Date.now();
  };
  const { panHandlers } = PanResponder.create({
    // A move of up to 4 in both directions stays a press; beyond that the pan responder asks for
    // the gesture.
    onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > 4 || Math.abs(dy) > 4,
    onPanResponderMove: (_, { dx, dy }) => place.setValue({ x: rest.x + dx, y: rest.y + dy }),
    onPanResponderRelease: drop,
    onPanResponderTerminate: drop,
  });
  // A browser ends the drag of a mouse with a click.
  return { place, panHandlers, isJustDropped: () => Date.now() - droppedAt < 100 };
}

/** The counsellor's picture as a round button that she can drag out of her way. */
export function Fab({ name, picture, isOnline, blinkDurationMs, spin, onPress }: Props) {
  // makeDrag is passed, not called, so React keeps the result of the first render; a fresh one at
  // each render would lose the position.
  const [{ place, panHandlers, isJustDropped }] = useState(makeDrag);
  const badge = [styles.badge, { backgroundColor: statusColour(isOnline) }];
  const face = (
    <>
      <Portrait source={picture} size={size} />
      {isOnline ? (
        <Repeating
          duration={2 * blinkDurationMs}
          opacity={[0.3, 1, 0.3]}
          scale={[0.8, 1.25, 0.8]}
          style={badge}
        />
      ) : (
        <View style={badge} />
      )}
    </>
  );

  return (
    <Animated.View {...panHandlers} style={{ transform: place.getTranslateTransform() }}>
      <Pressable
        role="button"
        aria-label={name}
        style={styles.button}
        onPress={() => isJustDropped() || onPress()}
      >
        {spin ? <Turning spin={spin}>{face}</Turning> : <View>{face}</View>}
      </Pressable>
    </Animated.View>
  );
}

/** Both sides of a coin that turns. */
const Turning = ({ spin, children }: { spin: Animated.Value; children: ReactNode }) =>
  [0, 180].map((from) => {
    // The second side runs from 180 to 540 degrees, half a turn ahead of the first. As back faces
    // are hidden, one side shows while the other is turned away.
    const rotateY = spin.interpolate({ inputRange: [0, 1], outputRange: [`${from}deg`, `${from + 360}deg`] });
    return (
      <Animated.View key={from} style={[styles.side, { transform: [{ perspective: 800 }, { rotateY }] }]}>
        {children}
      </Animated.View>
    );
  });

const styles = StyleSheet.create({
  button: { width: size, height: size, opacity: 0.8 },
  side: { position: 'absolute', backfaceVisibility: 'hidden' },
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: scale(15),
    height: scale(15),
    borderWidth: 2,
    borderColor: AppColors.white_pure,
    borderRadius: scale(8),
  },
});
