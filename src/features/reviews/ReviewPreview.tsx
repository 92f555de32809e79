import { useState } from 'react';
import { Image, Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Spinner } from '@/components/Spinner';
import { useLater } from '@/lib/useLater';
import { VideoView } from '@/platform/VideoView';
import { AppColors } from '@/theme';

import type { ReviewVideo } from './pages';

interface Props {
  video: ReviewVideo;
  label: string;
  isPlaying: boolean;
  style: StyleProp<ViewStyle>;
  onPress(): void;
}

/** A card of someone's film: its picture, and while it is this card's turn the film itself without sound. */
export const ReviewPreview = ({ video, label, isPlaying, style, onPress }: Props) => (
  <Pressable
    role="button"
    aria-label={label}
    style={({ pressed }) => [styles.card, style, pressed && { opacity: 0.9 }]}
    onPress={onPress}
  >
    <Image
      source={video.thumbnail ? { uri: video.thumbnail } : pictures.logo_pn}
      resizeMode={video.thumbnail ? 'cover' : 'contain'}
      style={StyleSheet.absoluteFill}
    />
    {isPlaying && <SilentFilm uri={video.uri} />}
  </Pressable>
);

/** Starts on a thin line; what a good one can carry comes once it runs. */
const firstBitRate = 350_000;
const fullRateAfter = 1200;
const buffer = {
  minBufferMs: 1500,
  maxBufferMs: 5000,
  bufferForPlaybackMs: 350,
  bufferForPlaybackAfterRebufferMs: 650,
};

function SilentFilm({ uri }: { uri: string }) {
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>('loading');
  const [maxBitRate, setMaxBitRate] = useState<number | undefined>(firstBitRate);
  const later = useLater();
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
        buffer={buffer}
        onFirstFrame={loaded}
        onError={() => setState('failed')}
        style={[styles.fill, state === 'loading' && { opacity: 0 }]}
      />
      {state === 'loading' && <Spinner color={AppColors.white_pure} style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden', backgroundColor: AppColors.LIGHT_PINK },
  film: { pointerEvents: 'none' },
  fill: { flex: 1 },
});
