import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Spinner } from '@/components/Spinner';
import { embedPage, videoLink, type EmbeddedVideo, type MediaFile, type VideoLink } from '@/domain/videoLink';
import { isWebAddress } from '@/platform/outsideLinks';
import { VideoView } from '@/platform/VideoView';
import { WebFrame, type WebFrameHandle } from '@/platform/WebFrame';
import { AppColors } from '@/theme';

export interface LinkPlayerProps {
  /** Any link of the server; one that is no video shows nothing. */
  link: unknown;
  /** It names a film's file, whatever it ends in, unless it is a service's link. */
  isFile?: boolean;
  /** Only whole YouTube ids, and no service under a host of its own. */
  strict?: boolean;
  /** Without it the user starts the video. */
  autoPlay?: boolean;
  /** The player's buttons. */
  controls?: boolean;
  /** A file is cropped to fill the player. */
  cover?: boolean;
  /** The share of the window's height; Gumlet's page always takes 0.3. */
  share?: number;
  /** A height of its own in place of a share, or all the room that its parent gives. */
  height?: number | 'fill';
  /** YouTube and files tell when they play and when they have ended. */
  onState?: (state: 'playing' | 'ended') => void;
  /** YouTube and files tell that they can't play. */
  onError?: () => void;
  /** A touch on the page of a service. */
  onTouch?: () => void;
}

const usualShare = 0.3;

const isMedia = (video: VideoLink): video is MediaFile => video.kind === 'file' || video.kind === 'hls';

const fileAt = (link: unknown): MediaFile | null =>
  typeof link === 'string' && isWebAddress(link) ? { kind: 'file', id: link } : null;

/** Plays whatever kind of video a link names. Another link replaces the video, the same one leaves it running. */
export function LinkPlayer({ link, isFile, strict, share = usualShare, height, ...props }: LinkPlayerProps) {
  const window = useWindowDimensions();
  const video = videoLink(link, strict) ?? (isFile ? fileAt(link) : null);
  if (!video) return null;

  const part = video.kind === 'gumlet' ? usualShare : share;
  const size = height === 'fill' ? styles.fill : { height: height ?? window.height * part };
  const { autoPlay = false, controls = true, onState, onError } = props;
  return (
    <View style={[styles.box, size]}>
      {isMedia(video) ? (
        <VideoView
          key={video.id}
          uri={video.id}
          paused={!autoPlay}
          controls={controls}
          cover={props.cover}
          onPlaying={(playing) => playing && onState?.('playing')}
          onEnd={() => onState?.('ended')}
          onError={onError}
          style={styles.fill}
        />
      ) : (
        <ServicePage key={video.kind + video.id} {...props} video={video} />
      )}
    </View>
  );
}

interface ServicePageProps extends Pick<
  LinkPlayerProps,
  'autoPlay' | 'controls' | 'onState' | 'onError' | 'onTouch'
> {
  video: EmbeddedVideo;
}

const youtubeStates: Partial<Record<string, 'playing' | 'ended'>> = { 1: 'playing', 0: 'ended' };

/** What YouTube's page is told before it reports its states and errors. */
const youtubeGreeting = [
  { event: 'listening' },
  { event: 'command', func: 'addEventListener', args: ['onStateChange'] },
  { event: 'command', func: 'addEventListener', args: ['onError'] },
].map((message) => JSON.stringify(message));

function readMessage(text: string): { event?: unknown; info?: unknown } {
  try {
    return Object(JSON.parse(text));
  } catch {
    return {};
  }
}

function ServicePage({ video, autoPlay, controls = true, onState, onError, onTouch }: ServicePageProps) {
  const frame = useRef<WebFrameHandle>(null);
  const [isLoading, setLoading] = useState(true);
  const isYoutube = video.kind === 'youtube';
  const page = embedPage(video, autoPlay);

  const loaded = () => {
    setLoading(false);
    if (isYoutube) youtubeGreeting.forEach((message) => frame.current?.post(message));
  };
  const heard = (text: string) => {
    const { event, info } = readMessage(text);
    const state = event === 'onStateChange' && youtubeStates[String(info)];
    if (state) onState?.(state);
    if (event === 'onError') onError?.();
  };

  return (
    <>
      <WebFrame
        ref={frame}
        title="Video"
        url={isYoutube && !controls ? `${page}&controls=0` : page}
        onLoad={loaded}
        onMessage={isYoutube ? heard : undefined}
        onTouch={onTouch}
        style={styles.fill}
      />
      {video.kind === 'gumlet' && isLoading && (
        <View style={styles.cover}>
          <Spinner size="large" />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  box: { alignSelf: 'stretch', overflow: 'hidden', backgroundColor: AppColors.BLACK },
  fill: { flex: 1 },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: AppColors.BLACK,
  },
});
