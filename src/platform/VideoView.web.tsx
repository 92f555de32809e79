/*
 * Plays a file or an HLS stream in a video element and passes its events to the callbacks of
 * `VideoViewProps`. Three effects run in a fixed order: the first loads the address, the second
 * sets the sound, the third plays or pauses. A new `uri` undoes the loading and the waiting for a
 * touch, then loads and, unless paused, plays again.
 */
import type Stream from 'hls.js';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, type CSSProperties } from 'react';
import { View } from 'react-native';

import { videoLink } from '@/domain/videoLink';
import { AppColors } from '@/theme';

import { useSpoken } from './spoken';
import type { VideoViewProps } from './VideoView';

export type { VideoHandle, VideoViewProps } from './VideoView';

const fill: CSSProperties = {
  display: 'block',
  width: '100%',
  height: '100%',
  backgroundColor: AppColors.BLACK,
};

/** Gives the element its video; streams go through a player of their own where the browser has none. */
function load(element: HTMLVideoElement, uri: string, onError: (text?: string) => void): () => void {
  // `canPlayType` answers with a word such as "maybe" where the browser may play HLS itself; the
  // address then goes straight to the element, as a file's does.
  if (videoLink(uri)?.kind !== 'hls' || element.canPlayType('application/vnd.apple.mpegurl')) {
    element.src = uri;
    return () => {
      // Without the `load()` the element would keep the old video although its address is gone.
      element.removeAttribute('src');
      element.load();
    };
  }
  let player: Stream | undefined;
  let wanted = true;
  const start = async () => {
    const { default: Hls } = await import('hls.js');
    // The cleanup may have run during the import; a player made now would hold on to the element
    // with nobody to destroy it.
    if (!wanted) return;
    player = new Hls();
    // The player also reports troubles that it can get over; only a fatal one ends the film.
    player.on(Hls.Events.ERROR, (_, { fatal, error }) => fatal && onError(error.message));
    player.loadSource(uri);
    player.attachMedia(element);
  };
  start().catch(() => onError());
  return () => {
    wanted = false;
    player?.destroy();
  };
}

/** A browser may refuse sound before the first touch: the video then starts silent and is heard from that touch on. */
function play(element: HTMLVideoElement): () => void {
  const unmute = () => {
    element.muted = false;
  };
  element.play().catch((error: DOMException) => {
    // Other failures have nothing to do with sound, such as a `pause()` that interrupts the start.
    // If the element was silent already, there is nothing left to try.
    if (error.name !== 'NotAllowedError' || element.muted) return;
    element.muted = true;
    document.addEventListener('pointerdown', unmute, { once: true });
    element.play().catch(() => undefined);
  });
  // Takes back a touch still waited for, or it would unmute the element after a pause or a change
  // of video.
  return () => document.removeEventListener('pointerdown', unmute);
}

/** An iPhone knows only its own player's full screen. */
function openFullScreen(element: (HTMLVideoElement & { webkitEnterFullscreen?(): void }) | null) {
  if (element?.requestFullscreen) element.requestFullscreen().catch(() => undefined);
  else element?.webkitEnterFullscreen?.();
}

/** A video of the app's own, in the browser's player. */
export function VideoView({ uri, paused = false, muted = false, style, ref, ...props }: VideoViewProps) {
  const spoken = useSpoken();
  const video = useRef<HTMLVideoElement>(null);
  // Reads the latest `onError`, so the loading depends on `uri` alone and a new callback doesn't
  // start the video over.
  const failed = useEffectEvent((text?: string) => props.onError?.(text));
  useEffect(() => load(video.current!, uri, failed), [uri]);
  useEffect(() => {
    // Has to come before the effect that plays: a muted video would otherwise ask to start with
    // sound and might be refused.
    video.current!.muted = muted;
  }, [muted]);
  useEffect(() => {
    if (!paused) return play(video.current!);
    video.current!.pause();
  }, [uri, paused]);

  useImperativeHandle(ref, () => ({
    seek: (seconds) => {
      if (video.current) video.current.currentTime = seconds;
    },
    openFullScreen: () => openFullScreen(video.current),
    // Asks first, because `exitFullscreen` fails where nothing is in full screen.
    closeFullScreen: () => void (document.fullscreenElement && document.exitFullscreen()),
  }));

  // Runs on opening and on closing; the comparison gives true only while this very element fills
  // the screen.
  const fullScreen = useEffectEvent(() => props.onFullScreen?.(document.fullscreenElement === video.current));
  useEffect(() => {
    const element = video.current!;
    element.addEventListener('fullscreenchange', fullScreen);
    return () => element.removeEventListener('fullscreenchange', fullScreen);
  }, []);

  return (
    <View style={style}>
      <video
        ref={video}
        aria-label={spoken('Video')}
        playsInline
        preload={props.loadsAhead ? 'auto' : undefined}
        poster={props.poster}
        loop={props.repeat}
        controls={props.controls}
        onLoadedMetadata={({ currentTarget: { duration, videoWidth, videoHeight } }) => {
          // Both are 0 where there is no picture, and no shape is told then; 1920 by 1080 gives
          // about 1.78.
          if (videoWidth && videoHeight) props.onShape?.(videoWidth / videoHeight);
          // An endless stream has the duration Infinity and is told as 0.
          props.onLoad?.(Number.isFinite(duration) ? duration : 0);
        }}
        onLoadedData={props.onFirstFrame}
        onWaiting={() => props.onBuffering?.(true)}
        onCanPlay={() => props.onBuffering?.(false)}
        onPlaying={() => {
          props.onBuffering?.(false);
          props.onPlaying?.(true);
        }}
        onPause={() => props.onPlaying?.(false)}
        onTimeUpdate={({ currentTarget }) => props.onPosition?.(currentTarget.currentTime)}
        onSeeked={({ currentTarget }) => props.onSeek?.(currentTarget.currentTime)}
        onEnded={props.onEnd}
        onError={({ currentTarget }) => props.onError?.(currentTarget.error?.message)}
        style={{ ...fill, objectFit: props.cover ? 'cover' : 'contain' }}
      />
    </View>
  );
}
