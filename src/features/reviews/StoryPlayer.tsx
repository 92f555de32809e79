/*
 * Plays a list of films over the whole screen, with one progress segment per film. The parent owns
 * the index: `StoryPlayer` turns it into a film and asks for changes through `onIndex`, while
 * `Story` holds what belongs to a single film, such as position and pause. The end of a film and a
 * tap on the right take the same path, `onNext`, which closes the player after the last film.
 */
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LightStatusBar } from '@/components/bars/LightStatusBar';
import { LineIcon, Outline } from '@/components/illustrations/LineIcon';
import { ModalLayer } from '@/components/overlays/ModalLayer';
import { VideoView } from '@/platform/VideoView';
import { useSpoken } from '@/texts/spoken';
import { AppColors } from '@/theme';

import type { ReviewVideo } from './pages';

interface Props {
  videos: ReviewVideo[];
  /** The film shown; null: closed. */
  index: number | null;
  onIndex(index: number | null): void;
}

/** Films over the whole screen, one after the other; a tap left or right leads back or on, the last one closes. */
export function StoryPlayer({ videos, index, onIndex }: Props) {
  const spoken = useSpoken();
  // An index outside the list also gives no film, and then the layer is not visible.
  const video = index === null ? undefined : videos[index];
  return (
    <ModalLayer label={spoken('Video')} visible={!!video} onBack={() => onIndex(null)}>
      {video && (
        <Story
          key={video.uri}
          uri={video.uri}
          place={index!}
          count={videos.length}
          onPrevious={() => index! > 0 && onIndex(index! - 1)}
          onNext={() => onIndex(index! < videos.length - 1 ? index! + 1 : null)}
          onClose={() => onIndex(null)}
        />
      )}
    </ModalLayer>
  );
}

interface StoryProps {
  uri: string;
  /**
   * Counted from 0; it decides which segments are full, running or empty.
   */
  place: number;
  count: number;
  onPrevious(): void;
  onNext(): void;
  onClose(): void;
}

/**
 * Milliseconds after which the controls hide by themselves.
 */
const controlsStay = 8000;
/**
 * In milliseconds, and larger than the buffers of the small previews: playback waits for 1500
 * here, against 350 or 150 there.
 */
const buffer = {
  minBufferMs: 3000,
  maxBufferMs: 8000,
  bufferForPlaybackMs: 1500,
  bufferForPlaybackAfterRebufferMs: 2500,
};

/**
 * The parent gives it the film's `uri` as key, so going to another film mounts it anew: position
 * and duration return to 0, it plays, and the controls are hidden.
 */
function Story({ uri, place, count, onPrevious, onNext, onClose }: StoryProps) {
  const spoken = useSpoken();
  const { top } = useSafeAreaInsets();
  // Stays 0 until the film has loaded, which `played` has to allow for.
  const [duration, setDuration] = useState(0);
  const [position, setPosition] = useState(0);
  // Independent of the controls: when they hide, a paused film stays paused, and a tap in the
  // middle brings the button back.
  const [paused, setPaused] = useState(false);
  const [hasControls, setControls] = useState(false);

  // The time runs from the moment the controls appear, and pressing pause does not prolong it. The
  // cleanup stops the timer when a tap hides them earlier or the film changes, so an old timer
  // cannot cut short the next showing.
  useEffect(() => {
    if (!hasControls) return;
    const timer = setTimeout(() => setControls(false), controlsStay);
    return () => clearTimeout(timer);
  }, [hasControls]);

  // Without the check, an unknown duration would mean dividing by zero; the cap keeps a position
  // past the end from exceeding the segment. Position 3 of 12 gives 0.25, a width of 25%.
  const played = duration > 0 ? Math.min(position / duration, 1) : 0;
  // With place 2 of five films, segments 0 and 1 are full, 2 shows `played`, and 3 and 4 are
  // empty.
  const filled = (segment: number) => (segment < place ? 1 : segment === place ? played : 0);
  return (
    <View style={styles.screen}>
      <LightStatusBar />
      <VideoView
        insists
        uri={uri}
        paused={paused}
        buffer={buffer}
        onLoad={setDuration}
        onPosition={setPosition}
        onEnd={onNext}
        style={styles.film}
      />
      <View style={styles.zones}>
        <Pressable role="button" aria-label={spoken('Previous')} style={{ flex: 1 }} onPress={onPrevious} />
        <Pressable
          role="button"
          aria-label={spoken('Controls')}
          style={{ flex: 0.7 }}
          onPress={() => setControls(!hasControls)}
        />
        <Pressable role="button" aria-label={spoken('Next')} style={{ flex: 1 }} onPress={onNext} />
      </View>
      {hasControls && (
        <View style={styles.middle}>
          <Pressable
            role="button"
            aria-label={paused ? spoken('Play') : spoken('Pause')}
            style={styles.pause}
            onPress={() => setPaused(!paused)}
          >
            {paused ? (
              <LineIcon name="play" size={34} color={AppColors.white_pure} />
            ) : (
              <Outline d="M8.5 6V18M15.5 6V18" size={34} strokeWidth={3} color={AppColors.white_pure} />
            )}
          </Pressable>
        </View>
      )}
      <View style={[styles.top, { top: top + 12 }]}>
        <View style={styles.segments}>
          {Array.from({ length: count }, (_, segment) => (
            <View key={segment} style={styles.segment}>
              <View style={[styles.played, { width: `${filled(segment) * 100}%` }]} />
            </View>
          ))}
        </View>
        <Pressable role="button" aria-label={spoken('Close')} style={styles.close} onPress={onClose}>
          <Outline d="M6 6L18 18M18 6L6 18" color={AppColors.white_pure} />
        </Pressable>
      </View>
    </View>
  );
}

/**
 * The layers overlap in drawing order: film, tap zones, pause button, top bar. `box-none` on the
 * last two lets touches beside their buttons fall through to the zones; without it the middle
 * layer would block all three zones while the controls show.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.BLACK },
  film: { flex: 1 },
  zones: { ...StyleSheet.absoluteFill, flexDirection: 'row' },
  middle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  pause: {
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 32,
    backgroundColor: '#00000080',
  },
  top: { position: 'absolute', left: 12, right: 12, pointerEvents: 'box-none' },
  segments: { flexDirection: 'row', gap: 4 },
  segment: { flex: 1, height: 2, borderRadius: 1, overflow: 'hidden', backgroundColor: '#FFFFFF59' },
  played: { height: 2, backgroundColor: AppColors.white_pure },
  close: {
    alignSelf: 'flex-end',
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 8,
    borderRadius: 22,
    backgroundColor: '#00000059',
  },
});
