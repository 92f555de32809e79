/*
 * Draws a Lottie animation as SVG in the browser. The player's library loads on demand, so a
 * `play` may come before there is a player: it is kept in `waiting` and carried out once `item` is
 * filled. A change of source, loop, autoPlay, speed or isResting destroys the player and, unless
 * it rests, builds a new one.
 */
import type { AnimationItem } from 'lottie-web';
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';

import type { AnimationHandle, AnimationProps } from './Animation';

export type { AnimationHandle, AnimationProps } from './Animation';

const loadPlayer = async () => (await import('lottie-web/build/player/lottie_light')).default;

/**
 * On 90 frames, play(30) runs from 30 to 90. The first `true` counts in frames, not milliseconds;
 * the second starts the segment at once.
 */
function play(item: AnimationItem, from?: number, to?: number) {
  if (from === undefined) item.goToAndPlay(0, true);
  else item.playSegments([from, to ?? item.totalFrames], true);
}

export function Animation({
  source,
  autoPlay = false,
  loop = false,
  speed = 1,
  isResting = false,
  onFinish,
  style,
  ref,
}: AnimationProps) {
  const place = useRef<View>(null);
  const item = useRef<AnimationItem>(null);
  const waiting = useRef<Parameters<AnimationHandle['play']>>(null);
  // Calls the latest render's `onFinish`, so a new callback doesn't rebuild the player.
  const finished = useEffectEvent(() => onFinish?.());

  useImperativeHandle(
    ref,
    () => ({
      play(...frames) {
        if (item.current) play(item.current, ...frames);
        else waiting.current = frames;
      },
    }),
    [],
  );

  useEffect(() => {
    if (isResting) return;
    const container = place.current as unknown as Element;
    let wanted = true;
    const start = async () => {
      const player = await loadPlayer();
      // The cleanup may have run during the import; a player built after it would never be
      // destroyed.
      if (!wanted) return;
      // The player writes into the data that it is given.
      const animationData = structuredClone(source);
      item.current = player.loadAnimation({
        container,
        renderer: 'svg',
        loop,
        autoplay: autoPlay,
        animationData,
      });
      // Its own frames are enough; between them the script rests.
      item.current.setSubframe(false);
      item.current.setSpeed(speed);
      item.current.addEventListener('complete', () => finished());
      // Emptied afterwards, or the next player would repeat the same request.
      if (waiting.current) play(item.current, ...waiting.current);
      waiting.current = null;
    };
    start().catch(() => undefined);
    return () => {
      wanted = false;
      item.current?.destroy();
      item.current = null;
    };
  }, [source, loop, autoPlay, speed, isResting]);

  return <View ref={place} style={style} aria-hidden />;
}
