import LottieView, { type AnimationObject } from 'lottie-react-native';
import { useEffect, useImperativeHandle, useRef, type Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface AnimationHandle {
  /** From the start, or from one frame to another. */
  play(from?: number, to?: number): void;
}

export interface AnimationProps {
  source: AnimationObject;
  autoPlay?: boolean;
  loop?: boolean;
  speed?: number;
  /** It holds still until it may go on. */
  isResting?: boolean;
  /** The animation has run to its end; one that loops never does. */
  onFinish?: () => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<AnimationHandle>;
}

export function Animation({ loop = false, isResting = false, onFinish, ref, ...props }: AnimationProps) {
  const view = useRef<LottieView>(null);
  useImperativeHandle(ref, () => ({ play: (from, to) => view.current?.play(from, to) }), []);
  useEffect(() => {
    if (!isResting) return;
    const player = view.current;
    player?.pause();
    return () => player?.resume();
  }, [isResting]);
  return (
    <LottieView
      {...props}
      ref={view}
      loop={loop}
      onAnimationFinish={(cancelled) => !cancelled && onFinish?.()}
    />
  );
}
