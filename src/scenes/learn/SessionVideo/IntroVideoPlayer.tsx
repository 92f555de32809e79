/*
 * Plays one clip in a layer over the page, with a button for its sound. A dark cover with a
 * spinner lies over the clip until its first frame arrives. The end of the clip and an error both
 * call onEnd, and the page then decides what follows.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Outline } from '@/components/illustrations/LineIcon';
import { ModalLayer } from '@/components/overlays/ModalLayer';
import { Spinner } from '@/components/Spinner';
import { muteOutline, soundOutline } from '@/features/video/outlines';
import { Clip } from '@/platform/Clip';
import { useSpoken } from '@/texts/spoken';
import { AppColors } from '@/theme';

/** The clip that welcomes those who come early. It can't be left: a failure ends it like its end. */
export function IntroVideoPlayer({ url, onEnd }: { url: string; onEnd(): void }) {
  const spoken = useSpoken();
  const [muted, setMuted] = useState(false);
  // Begins true and is only ever set to false, so the cover doesn't return if the clip stalls
  // later on.
  const [isLoading, setLoading] = useState(true);
  // The layer gets no onBack, and onEnd is tied to the clip alone. Order matters in the box: the
  // cover comes after the clip and hides it, while the sound button comes last and can be pressed
  // even during loading.
  return (
    <ModalLayer label={spoken('Video')} visible>
      <View style={styles.backdrop}>
        <View style={styles.box}>
          <Clip
            insists
            uri={url}
            muted={muted}
            onFirstFrame={() => setLoading(false)}
            onEnd={onEnd}
            onError={onEnd}
            style={StyleSheet.absoluteFill}
          />
          {isLoading && (
            <View style={styles.cover}>
              <Spinner size="large" color={AppColors.white_pure} />
            </View>
          )}
          <Pressable
            role="button"
            aria-label={muted ? 'Unmute intro video' : 'Mute intro video'}
            hitSlop={8}
            onPress={() => setMuted(!muted)}
            style={styles.sound}
          >
            <Outline d={muted ? muteOutline : soundOutline} size={18} color={AppColors.THEME_PINK} />
          </Pressable>
        </View>
      </View>
    </ModalLayer>
  );
}

/**
 * The box keeps 16 to 9 at any width: at its widest, 720, it is 405 high.
 */
const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 12,
    backgroundColor: 'rgba(0, 0, 0, 0.85)',
  },
  box: {
    width: '100%',
    maxWidth: 720,
    aspectRatio: 16 / 9,
    overflow: 'hidden',
    borderRadius: 12,
    backgroundColor: AppColors.BLACK,
  },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: AppColors.BLACK,
  },
  sound: {
    position: 'absolute',
    top: 8,
    right: 8,
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderWidth: 1,
    borderColor: AppColors.BLACK,
    borderRadius: 16,
    backgroundColor: AppColors.white_pure,
  },
});
