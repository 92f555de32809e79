/*
 * Plays one recording and shows a round button, a progress track and the time played. All playback
 * state comes from useSound; only the filled share of the track is worked out here, and the button
 * hands its press straight to toggle. While the sound loads, the button shows a spinner, is
 * announced as busy and takes no presses.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Spinner } from '@/components/Spinner';
import { Text } from '@/components/Text';
import { mediaTime } from '@/domain/playback';
import { useSound } from '@/lib/useSound';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts } from '@/theme';

/** The letter read aloud. */
export function LetterSound({ address, title }: { address: string; title: string }) {
  const spoken = useSpoken();
  const { isLoading, isPlaying, position, duration, toggle } = useSound(address, { title });
  // A duration of 0 gives an empty track instead of a division by zero, and the cap at 1 stops the
  // bar at full width if position runs past the end. Position 30 of 120 gives 0.25, drawn as 25%.
  const share = duration > 0 ? Math.min(position / duration, 1) : 0;
  return (
    <View style={styles.row}>
      <Pressable
        role="button"
        aria-label={isPlaying ? spoken('Pause the letter') : spoken('Listen to the letter')}
        aria-busy={isLoading}
        disabled={isLoading}
        style={styles.button}
        onPress={toggle}
      >
        {isLoading ? (
          <Spinner />
        ) : (
          <Image
            source={isPlaying ? pictures.ic_pause_sound : pictures.ic_play_sound}
            style={styles.icon}
            tintColor={AppColors.THEME_PINK}
          />
        )}
      </Pressable>
      <View style={styles.track}>
        <View style={[styles.played, { width: `${share * 100}%` }]} />
      </View>
      <Text style={styles.time}>{mediaTime(position)}</Text>
    </View>
  );
}

/**
 * The fixed width of time keeps the track from changing its length as the digits change.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  button: {
    width: 46,
    height: 46,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 23,
    backgroundColor: AppColors.LIGHT_PINK,
  },
  icon: { width: 36, height: 36 },
  track: { flex: 1, height: 6, borderRadius: 3, overflow: 'hidden', backgroundColor: AppColors.LIGHT_PINK },
  played: { height: 6, borderRadius: 3, backgroundColor: AppColors.THEME_PINK },
  time: {
    width: 44,
    fontFamily: AppFonts.FONT_FAMILY_REGULAR,
    fontSize: 13,
    textAlign: 'right',
    color: AppColors.LIGHT_GRAY,
  },
});
