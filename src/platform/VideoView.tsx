import { useImperativeHandle, useRef, type Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Video, { type BufferConfig, type VideoRef } from 'react-native-video';

import { videoLink } from '@/domain/videoLink';

export interface VideoHandle {
  seek: (seconds: number) => void;
  openFullScreen: () => void;
  closeFullScreen: () => void;
}

export interface VideoViewProps {
  /** The address of a video file or of a stream. */
  uri: string;
  headers?: Record<string, string>;
  poster?: string;
  paused?: boolean;
  muted?: boolean;
  repeat?: boolean;
  /** The player's own buttons. */
  controls?: boolean;
  /** Fills the box and cuts off what stands over, in place of showing the whole picture. */
  cover?: boolean;
  /** Bits a second; on the phone only, a browser chooses by itself. */
  maxBitRate?: number;
  /** On the phone only. */
  buffer?: BufferConfig;
  /** The length in seconds; 0 for an endless stream. */
  onLoad?: (duration: number) => void;
  onFirstFrame?: () => void;
  onBuffering?: (buffering: boolean) => void;
  onPlaying?: (playing: boolean) => void;
  /** In seconds, about four times a second while it plays. */
  onPosition?: (position: number) => void;
  onSeek?: (position: number) => void;
  onEnd?: () => void;
  onError?: (text?: string) => void;
  onFullScreen?: (open: boolean) => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<VideoHandle>;
}

const length = (seconds: number) => (Number.isFinite(seconds) ? Math.max(seconds, 0) : 0);

/** A video of the app's own, in the phone's player. */
export function VideoView({
  uri,
  headers,
  poster,
  paused = false,
  muted = false,
  cover = false,
  buffer,
  style,
  ref,
  ...props
}: VideoViewProps) {
  const video = useRef<VideoRef>(null);
  useImperativeHandle(ref, () => ({
    seek: (seconds) => video.current?.seek(seconds),
    openFullScreen: () => video.current?.setFullScreen(true),
    closeFullScreen: () => video.current?.setFullScreen(false),
  }));

  return (
    <Video
      ref={video}
      source={{
        uri,
        headers,
        bufferConfig: buffer,
        type: videoLink(uri)?.kind === 'hls' ? 'm3u8' : undefined,
      }}
      poster={poster ? { source: { uri: poster }, resizeMode: 'cover' } : undefined}
      paused={paused}
      muted={muted}
      // A silent preview leaves other sounds of the phone alone.
      disableFocus={muted}
      repeat={props.repeat}
      controls={props.controls}
      resizeMode={cover ? 'cover' : 'contain'}
      maxBitRate={props.maxBitRate}
      onLoad={({ duration }) => props.onLoad?.(length(duration))}
      onReadyForDisplay={props.onFirstFrame}
      onBuffer={({ isBuffering }) => props.onBuffering?.(isBuffering)}
      onPlaybackStateChanged={({ isPlaying }) => props.onPlaying?.(isPlaying)}
      onProgress={({ currentTime }) => props.onPosition?.(currentTime)}
      onSeek={({ seekTime }) => props.onSeek?.(seekTime)}
      onEnd={props.onEnd}
      onError={({ error }) => props.onError?.(error.localizedDescription ?? error.errorString)}
      onFullscreenPlayerDidPresent={() => props.onFullScreen?.(true)}
      onFullscreenPlayerDidDismiss={() => props.onFullScreen?.(false)}
      style={style}
    />
  );
}
