import { useImperativeHandle, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Policy } from '@/domain/playback';
import { useIsInFront } from '@/lib/useIsInFront';
import { VideoView } from '@/platform/VideoView';
import { AppColors } from '@/theme';

import { StreamNotice } from './StreamNotice';
import { givenStart, type StreamStart } from './streamStart';
import { useStream } from './useStream';

export interface StreamPlayerHandle {
  /** Where it stands, in seconds; 0 before it has said so. */
  getCurrentTime(): number;
  setPaused(paused: boolean | ((paused: boolean) => boolean)): void;
}

interface Props extends StreamStart {
  sourceUri: string;
  headers?: Record<string, string>;
  poster?: string;
  muted?: boolean;
  autoPlay?: boolean;
  /** Bits a second. */
  maxBitRate?: number;
  /** What counts more: the start that is given, or where she was. */
  resumePolicy?: Exclude<Policy, 'furthest'>;
  clearStoredResumeOnLoad?: boolean;
  onProgressSec?: (position: number, duration: number) => void;
  /** A class that is live says so while it reconnects, and leaves the choice of tracks to the phone. */
  isLive?: boolean;
  /** Fills its parent in place of a wide box of its own. */
  isFullScreen?: boolean;
  ref?: Ref<StreamPlayerHandle>;
}

const buffer = {
  minBufferMs: 15_000,
  maxBufferMs: 60_000,
  bufferForPlaybackMs: 2500,
  bufferForPlaybackAfterRebufferMs: 5000,
};

/** Plays a stream from where it is due, and comes back by itself when the connection does. */
export function StreamPlayer(props: Props) {
  const { sourceUri, resumePolicy, startAtSec, startTimeHms, startTimeLocalHms, startTimeUtc } = props;
  const start = [startAtSec, startTimeHms, startTimeLocalHms, startTimeUtc];
  return <Player key={[sourceUri, resumePolicy, ...start].join(' ')} {...props} />;
}

function Player({ sourceUri, resumePolicy = 'prefer-resume', isLive, isFullScreen, ref, ...props }: Props) {
  const stream = useStream({
    uri: sourceUri,
    policy: resumePolicy,
    clock: () => givenStart(props, Date.now()),
    autoPlay: props.autoPlay,
    forgetsPosition: props.clearStoredResumeOnLoad,
    onPosition: props.onProgressSec,
  });
  const isInFront = useIsInFront();
  useImperativeHandle(ref, () => ({ getCurrentTime: stream.position, setPaused: stream.setPaused }));

  return (
    <View style={[styles.box, isFullScreen ? styles.fill : styles.wide]}>
      <VideoView
        key={stream.load}
        {...stream.view}
        headers={props.headers}
        poster={props.poster}
        muted={props.muted}
        insists={isInFront}
        maxBitRate={props.maxBitRate ?? 1_800_000}
        buffer={buffer}
        plainTracks={!isLive}
        style={[StyleSheet.absoluteFill, { opacity: stream.isShown ? 1 : 0 }]}
      />
      <StreamNotice
        error={stream.error}
        waiting={stream.isWaiting && (isLive ? 'Reconnecting to live stream…' : 'Buffering…')}
        onRetry={stream.retry}
        playing={stream}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: '100%', overflow: 'hidden', backgroundColor: AppColors.BLACK },
  wide: { aspectRatio: 16 / 9 },
  fill: { flex: 1 },
});
