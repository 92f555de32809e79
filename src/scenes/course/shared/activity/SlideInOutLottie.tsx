/*
 * Slides an animation in from one edge, holds it, and slides it out at the opposite edge, over an
 * optional dimmed backdrop. One animated value drives position and opacity through the whole
 * course. Mounting starts the full sequence; a backdrop tap or a close request can replace it with
 * the way out alone. Switching visible off unmounts everything, so the next switch on begins from
 * the start.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  Animated,
  Easing,
  Modal,
  Pressable,
  StyleSheet,
  useWindowDimensions,
  View,
  type ColorValue,
  type EasingFunction,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import type { AnimationName } from '@/assets/animations';
import { move, useValue } from '@/components/motion/motion';
import { NamedAnimation } from '@/components/motion/NamedAnimation';
import { verticalScale } from '@/theme';

/** Where it comes from, in windows; it leaves on the other side. */
const entries = { up: [0, 1], down: [0, -1], left: [1, 0], right: [-1, 0] } as const;

interface Props {
  /** Turning it on plays the animation once; the owner turns it off when it is hidden. */
  visible: boolean;
  animation: AnimationName;
  /** Where it travels to. */
  direction?: keyof typeof entries;
  /**
   * In milliseconds, like the two below; by default 700 + 2000 + 700, or 3.4 seconds in all.
   */
  inDuration?: number;
  pauseDuration?: number;
  outDuration?: number;
  easing?: EasingFunction;
  containerStyle?: StyleProp<ViewStyle>;
  lottieStyle?: StyleProp<ViewStyle>;
  overlay?: boolean;
  overlayColor?: ColorValue;
  dismissOnBackdropPress?: boolean;
  onBackdropPress?: () => void;
  /** The whole of it has been shown. */
  onShown?: () => void;
  onHidden?: () => void;
  /**
   * Repeats the drawing while it is on screen; the slide itself still runs once.
   */
  loop?: boolean;
  useModal?: boolean;
}

/** A short celebration that slides over the screen and off again. */
export const SlideInOutLottie = ({ visible, ...props }: Props) => (visible ? <Slide {...props} /> : null);

function Slide({
  animation,
  direction = 'up',
  inDuration = 700,
  pauseDuration = 2000,
  outDuration = 700,
  easing = Easing.inOut(Easing.cubic),
  containerStyle,
  lottieStyle,
  overlay = true,
  overlayColor = 'rgba(0,0,0,0.35)',
  dismissOnBackdropPress,
  onBackdropPress,
  onShown,
  onHidden,
  loop = true,
  useModal,
}: Omit<Props, 'visible'>) {
  const { width, height } = useWindowDimensions();
  /** 0 before it comes, 1 in its place, 2 when it has left. */
  const place = useValue(0);
  // The motion now under way, kept in a ref so that the early exit and the unmount can stop it
  // without a render.
  const running = useRef<Animated.CompositeAnimation>(null);
  const [isGone, setGone] = useState(false);

  // Stopping the old motion ends it with finished false, so its callback returns early and
  // onHidden is not called twice. Only the full sequence reports onShown; a dismissed one goes
  // straight to onHidden.
  const run = (motion: Animated.CompositeAnimation, isWhole: boolean) => {
    running.current?.stop();
    running.current = motion;
    motion.start(({ finished }) => {
      if (!finished) return;
      if (isWhole) onShown?.();
      setGone(true);
      onHidden?.();
    });
  };
  const out = () => move(place, 2, outDuration, easing);
  // Starts from wherever the value stands, so an early tap sends the card out from the middle of
  // its way in.
  const forceOut = () => run(out(), false);
  // An effect event sees the current props without being a dependency, so a new callback or
  // duration from the owner does not start the show again.
  const play = useEffectEvent(() =>
    run(Animated.sequence([move(place, 1, inDuration, easing), Animated.delay(pauseDuration), out()]), true),
  );
  useEffect(() => {
    play();
    // An unmount stops the motion as unfinished, so neither callback fires.
    return () => running.current?.stop();
  }, []);

  if (isGone) return null;
  const [x, y] = entries[direction] ?? entries.up;
  // For 'up' in a window 800 high, translateY runs from 800 to 0 to -800, while x stays at 0. The
  // backdrop fades out again on the way to 2, but the card's opacity is clamped and stays at 1.
  const path = (from: number) => place.interpolate({ inputRange: [0, 1, 2], outputRange: [from, 0, -from] });
  const layer = (
    <View style={styles.layer}>
      {overlay && (
        <Animated.View
          style={[
            StyleSheet.absoluteFill,
            { backgroundColor: overlayColor },
            { opacity: place.interpolate({ inputRange: [0, 1, 2], outputRange: [0, 1, 0] }) },
          ]}
        >
          <Pressable
            style={styles.fill}
            aria-hidden
            onPress={() => {
              // The owner hears of every backdrop tap; the card leaves only if dismissing was
              // asked for.
              onBackdropPress?.();
              if (dismissOnBackdropPress) forceOut();
            }}
          />
        </Animated.View>
      )}
      <Animated.View
        style={[
          styles.card,
          containerStyle,
          { opacity: place.interpolate({ inputRange: [0, 1], outputRange: [0, 1], extrapolate: 'clamp' }) },
          { transform: [{ translateX: path(x * width) }, { translateY: path(y * height) }] },
        ]}
      >
        <NamedAnimation name={animation} autoPlay loop={loop} style={[styles.animation, lottieStyle]} />
      </Animated.View>
    </View>
  );
  // In a modal, a close request such as Android's back button sends the card out whatever
  // dismissOnBackdropPress says.
  return useModal ? (
    <Modal transparent visible onRequestClose={forceOut}>
      {layer}
    </Modal>
  ) : (
    layer
  );
}

/**
 * The card takes no touches, so a tap on it reaches the backdrop behind.
 */
const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 9999,
    elevation: 9999,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: verticalScale(60),
  },
  fill: { flex: 1 },
  card: { padding: 16, pointerEvents: 'none' },
  animation: { width: 180, height: 180 },
});
