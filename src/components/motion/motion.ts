import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, type EasingFunction } from 'react-native';

/** Everything that moves in a story is a transform or an opacity, so that the phone moves it without the script. */
export const useValue = (start: number) => useState(() => new Animated.Value(start))[0];

export const ease = Easing.inOut(Easing.ease);

export const move = (
  value: Animated.Value,
  toValue: number,
  duration: number,
  easing: EasingFunction = ease,
) => Animated.timing(value, { toValue, duration, easing, useNativeDriver: true });

/** Runs an animation from when it is wanted until it is not, or its widget goes; then tells that it has ended. */
export function useMotion(wanted: boolean, make: () => Animated.CompositeAnimation, onEnd?: () => void) {
  const ended = useEffectEvent(() => onEnd?.());
  const start = useEffectEvent(() => {
    const motion = make();
    motion.start(({ finished }) => finished && ended());
    return motion;
  });

  useEffect(() => {
    if (!wanted) return;
    const motion = start();
    return () => motion.stop();
  }, [wanted]);
}

/** Runs from 0 to 1, round after round, while it is wanted; at rest it stands at 0. */
export function useRounds(wanted: boolean, duration: number) {
  const round = useValue(0);
  useMotion(wanted, () => {
    const rounds = Animated.loop(move(round, 1, duration, Easing.linear));
    // The phone begins every round where it found the value.
    rounds.reset();
    return rounds;
  });
  // What the phone has moved stays where it was stopped, whatever is drawn next: only a motion brings it back.
  useMotion(!wanted, () => move(round, 0, 0));
  return round;
}
