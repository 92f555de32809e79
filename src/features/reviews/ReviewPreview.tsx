/*
 * Shows one film as a tappable card: the picture lies underneath, and `SilentFilm` is laid over it
 * only while `isPlaying` is true. The film starts with a capped bit rate, stays transparent until
 * its first frame, and then covers the picture. If it fails, it draws nothing and the picture
 * remains.
 */
import { useState } from 'react';
import { Image, Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Spinner } from '@/components/Spinner';
import { videoLink } from '@/domain/videoLink';
import { useLater } from '@/lib/useLater';
import { VideoView } from '@/platform/VideoView';
import { useSpoken } from '@/texts/spoken';
import { AppColors } from '@/theme';

import type { ReviewVideo } from './pages';
import { useRatio } from './useRatio';

interface Props {
  video: ReviewVideo;
  /** Its place in the list. */
  place: number;
  isPlaying: boolean;
  width: number;
  /** Its width over its height, until its picture has been measured. */
  usualRatio: number;
  style: StyleProp<ViewStyle>;
  onPress(): void;
}

/** A card of someone's film: its picture, and while it is this card's turn the film itself without sound. */
export function ReviewPreview({ video, place, isPlaying, width, usualRatio, style, onPress }: Props) {
  const spoken = useSpoken();
  const { uri, thumbnailUri } = video;
  // A width of 146 at a ratio of 2/3 gives a height of 219; the height changes once the measured
  // ratio is known.
  const height = width / (useRatio(thumbnailUri) ?? usualRatio);
  return (
    <Pressable
      role="button"
      aria-label={spoken('Story {{number}}', { number: place + 1 })}
      style={({ pressed }) => [styles.card, { width, height }, style, pressed && { opacity: 0.9 }]}
      onPress={onPress}
    >
      <Image
        source={thumbnailUri ? { uri: thumbnailUri } : pictures.logo_pn}
        resizeMode={thumbnailUri ? 'cover' : 'contain'}
        style={styles.picture}
      />
      {isPlaying && <SilentFilm uri={uri} />}
    </Pressable>
  );
}

/** Starts on a thin line; what a good one can carry comes once it runs. */
const firstBitRate = 350_000;
/**
 * Milliseconds from the first frame until the bit rate limit is lifted.
 */
const fullRateAfter = 1200;
/**
 * All in milliseconds; an HLS stream gets larger buffers than a plain file.
 */
const buffers = {
  stream: {
    minBufferMs: 1500,
    maxBufferMs: 5000,
    bufferForPlaybackMs: 350,
    bufferForPlaybackAfterRebufferMs: 650,
  },
  file: {
    minBufferMs: 800,
    maxBufferMs: 2500,
    bufferForPlaybackMs: 150,
    bufferForPlaybackAfterRebufferMs: 250,
  },
};

/**
 * Mounted anew for each turn, so a film that failed is tried again next time, and loading begins
 * with the low bit rate once more.
 */
function SilentFilm({ uri }: { uri: string }) {
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>('loading');
  const [maxBitRate, setMaxBitRate] = useState<number | undefined>(firstBitRate);
  const later = useLater();
  // Stands after the hooks, which must run in the same order on each render.
  if (state === 'failed') return null;
  const loaded = () => {
    setState('ready');
    later(fullRateAfter, () => setMaxBitRate(undefined));
  };
  return (
    <View style={[StyleSheet.absoluteFill, styles.film]}>
      <VideoView
        muted
        repeat
        cover
        uri={uri}
        maxBitRate={maxBitRate}
        buffer={videoLink(uri)?.kind === 'hls' ? buffers.stream : buffers.file}
        onFirstFrame={loaded}
        onError={() => setState('failed')}
        style={[styles.fill, state === 'loading' && { opacity: 0 }]}
      />
      {state === 'loading' && <Spinner color={AppColors.white_pure} style={StyleSheet.absoluteFill} />}
    </View>
  );
}

/**
 * The film takes no touches, so a tap on it reaches the card; the hidden overflow cuts the picture
 * and film to the rounded corners given from outside.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden', backgroundColor: AppColors.LIGHT_PINK },
  picture: { width: '100%', height: '100%' },
  film: { pointerEvents: 'none' },
  fill: { flex: 1 },
});
