import {
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
  useSyncExternalStore,
  type Ref,
  type RefObject,
} from 'react';
import { AppState, Platform, type StyleProp, type ViewStyle } from 'react-native';
import Video, {
  SelectedTrackType,
  SelectedVideoTrackType,
  type BufferConfig,
  type OnLoadData,
  type SelectedTrack,
  type SelectedVideoTrack,
  type VideoRef,
} from 'react-native-video';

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
  /** Starts anew until it plays: during a call the phone refuses the sound. On the phone only. */
  insists?: boolean;
  /** Plays on beside another film with sound. On the phone only, a browser always does. */
  sharesSound?: boolean;
  repeat?: boolean;
  /** The player's own buttons. */
  controls?: boolean;
  /** Fills the box and cuts off what stands over, in place of showing the whole picture. */
  cover?: boolean;
  /** Bits a second; on the phone only, a browser chooses by itself. */
  maxBitRate?: number;
  /** Loads while it is paused; a browser would wait for the first play. */
  loadsAhead?: boolean;
  /** Takes the stream's H.264 and AAC tracks, which every phone plays; a browser chooses by itself. */
  plainTracks?: boolean;
  /** On the phone only. */
  buffer?: BufferConfig;
  /** The length in seconds; 0 for an endless stream. */
  onLoad?: (duration: number) => void;
  /** The picture's width over its height. */
  onShape?: (aspect: number) => void;
  onFirstFrame?: () => void;
  onBuffering?: (buffering: boolean) => void;
  onPlaying?: (playing: boolean) => void;
  /** In seconds, about four times a second while it plays. */
  onPosition?: (position: number) => void;
  onSeek?: (position: number) => void;
  onEnd?: () => void;
  onError?: (text?: string, code?: number) => void;
  onFullScreen?: (open: boolean) => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<VideoHandle>;
}

const length = (seconds: number) => (Number.isFinite(seconds) ? Math.max(seconds, 0) : 0);

interface Tracks {
  selectedVideoTrack?: SelectedVideoTrack;
  selectedAudioTrack?: SelectedTrack;
}

const firstOf = (codecs: (string | undefined)[], wanted: RegExp) =>
  codecs.findIndex((codec) => wanted.test(codec ?? ''));

const lightest = (tracks: OnLoadData['videoTracks']) =>
  tracks.reduce(
    (best, { bitrate = Infinity }, i) => (bitrate < (tracks[best]?.bitrate ?? Infinity) ? i : best),
    0,
  );

/** The tracks that every phone plays; where the stream has none, the lightest picture and the first sound. */
function plainTracksOf({ videoTracks, audioTracks }: OnLoadData): Tracks {
  const picture = firstOf(
    videoTracks.map(({ codecs }) => codecs),
    /avc|h264/i,
  );
  const sound = firstOf(
    audioTracks.map(({ type }) => type),
    /aac|mp4a/i,
  );
  const index = picture < 0 ? lightest(videoTracks) : picture;
  return {
    selectedVideoTrack: videoTracks.length
      ? { type: SelectedVideoTrackType.INDEX, value: videoTracks[index]?.index ?? index }
      : undefined,
    selectedAudioTrack: audioTracks.length
      ? { type: SelectedTrackType.INDEX, value: audioTracks[Math.max(sound, 0)]!.index }
      : undefined,
  };
}

const onAppState = (changed: () => void) => {
  const subscription = AppState.addEventListener('change', changed);
  return () => subscription.remove();
};

const startsAnewAfter = 2000;
const restsAfter = 500;

/**
 * Android's player keeps the phone awake while it rests, goes on by itself when she comes back to the app, and stands
 * still for good where it was refused the sound. Gives what is to be told of the film.
 */
function useRest(
  video: RefObject<VideoRef | null>,
  { paused, controls, insists }: Pick<VideoViewProps, 'paused' | 'controls' | 'insists'>,
) {
  const [film, setFilm] = useState({ isPlaying: false, isBuffering: true, isOver: false });
  const isInFront = useSyncExternalStore(onAppState, () => AppState.currentState !== 'background');
  const isResting = Platform.OS === 'android' && isInFront && !film.isPlaying && !film.isBuffering;

  const isPaused = isResting && !!(paused || controls);
  useEffect(() => {
    if (!isPaused) return;
    const timer = setTimeout(() => video.current?.pause(), restsAfter);
    return () => clearTimeout(timer);
  }, [video, isPaused]);

  const isRefused = isResting && !isPaused && !!insists && !film.isOver;
  useEffect(() => {
    if (!isRefused) return;
    const timer = setInterval(() => video.current?.resume(), startsAnewAfter);
    return () => clearInterval(timer);
  }, [video, isRefused]);

  return (change: Partial<typeof film>) => setFilm((last) => ({ ...last, ...change }));
}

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
  const [tracks, setTracks] = useState<Tracks>();
  const tell = useRest(video, { paused, ...props });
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
      // A silent preview leaves other sounds of the phone alone, and lets it go to sleep.
      disableFocus={muted || props.sharesSound}
      preventsDisplaySleepDuringVideoPlayback={!props.repeat}
      repeat={props.repeat}
      controls={props.controls}
      resizeMode={cover ? 'cover' : 'contain'}
      maxBitRate={props.maxBitRate}
      {...tracks}
      onLoad={(loaded) => {
        // iOS names no pictures' tracks, and chooses by itself.
        if (props.plainTracks && Platform.OS !== 'ios') setTracks(plainTracksOf(loaded));
        const { width, height } = loaded.naturalSize;
        if (width > 0 && height > 0) props.onShape?.(width / height);
        props.onLoad?.(length(loaded.duration));
      }}
      onReadyForDisplay={props.onFirstFrame}
      onBuffer={({ isBuffering }) => {
        tell({ isBuffering });
        props.onBuffering?.(isBuffering);
      }}
      onPlaybackStateChanged={({ isPlaying }) => {
        tell(isPlaying ? { isPlaying, isOver: false } : { isPlaying });
        props.onPlaying?.(isPlaying);
      }}
      onProgress={({ currentTime }) => props.onPosition?.(currentTime)}
      onSeek={({ seekTime }) => props.onSeek?.(seekTime)}
      onEnd={() => {
        tell({ isOver: true });
        props.onEnd?.();
      }}
      onError={({ error }) => {
        tell({ isBuffering: false, isOver: true });
        props.onError?.(error.localizedDescription ?? error.errorString, error.code);
      }}
      onFullscreenPlayerDidPresent={() => props.onFullScreen?.(true)}
      onFullscreenPlayerDidDismiss={() => props.onFullScreen?.(false)}
      style={style}
    />
  );
}
