/*
 * Shows the current song with buttons for the previous one, the next one and play or pause. Which
 * song is current is shared state from songs.ts, so a choice made in the song list appears here
 * too, while the play state belongs to this card alone. Both arrows look up the place of the
 * current song in `songs` and store its neighbour, and the store then renders the card again.
 */
import { useEffect, useState } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { IconButton } from '@/components/IconButton';
import { PinkButton } from '@/components/PinkButton';
import { Text } from '@/components/Text';
import { mediaTime } from '@/domain/playback';
import { useSpoken } from '@/texts/spoken';
import { AppColors, lifted } from '@/theme';

import { pink, sheet } from '../sheet';
import { setCurrentTrack, songs, useCurrentTrack } from './songs';
import { TrackName } from './TrackName';

/** The card of the walking music. No screen places it, and it makes no sound. */
export function Music({ onViewAll }: { onViewAll(): void }) {
  const spoken = useSpoken();
  const track = useCurrentTrack();
  // Switches just the picture and the label of the middle button. It stays as it is when the track
  // changes, and starts at false again when the card is mounted anew.
  const [isPlaying, setPlaying] = useState(false);
  // Picks the first song if none has been chosen, and leaves an earlier choice alone. It waits for
  // an effect because writing to a shared value during render would disturb the other components
  // that read it. Setting the song runs the effect once more, which then finds a track and stops.
  useEffect(() => {
    if (!track) setCurrentTrack(songs[0]);
  }, [track]);

  // An id is not a place in the list: the song with id "4" stands at index 2, so its neighbours
  // are "2" and "5". Without a track this is -1, and "next" leads to index 0.
  const position = songs.findIndex(({ id }) => id === track?.id);
  // On the first song this reads index -1, which is undefined, and setCurrentTrack ignores that.
  // So the arrows need no check for the ends and do not wrap around.
  const handlePrevious = () => setCurrentTrack(songs[position - 1]);
  const handleNext = () => setCurrentTrack(songs[position + 1]);
  const togglePlayback = () => setPlaying(!isPlaying);
  const arrow = { size: 24, color: AppColors.DARL_GRAY };

  // The first render can come before the effect has chosen a song, hence the fallbacks for the
  // title and the artist and the optional poster.
  return (
    <View style={[sheet.card, styles.card]}>
      <Image source={track?.poster} style={styles.poster} />
      <View style={styles.player}>
        <View style={styles.row}>
          <TrackName title={track?.title ?? 'Title'} artist={track?.artist ?? 'Artist'} />
          <PinkButton
            plain
            title="View all"
            style={styles.all}
            textStyle={styles.allText}
            onPress={onViewAll}
          />
        </View>
        <View style={styles.row}>
          <Text style={[sheet.value, styles.time]}>{mediaTime(0)}</Text>
          <View style={styles.slider}>
            <View style={styles.knob} />
          </View>
          <Text style={[sheet.value, styles.time]}>{mediaTime(0)}</Text>
        </View>
        <View style={styles.buttons}>
          <IconButton {...arrow} icon="left" label={spoken('Previous')} onPress={handlePrevious} />
          <Pressable
            role="button"
            aria-label={spoken(isPlaying ? 'Pause' : 'Play')}
            style={styles.play}
            onPress={togglePlayback}
          >
            <Image
              source={isPlaying ? pictures.ic_pause_sound : pictures.ic_play_sound}
              style={styles.sign}
            />
          </Pressable>
          <IconButton {...arrow} icon="right" label={spoken('Next')} onPress={handleNext} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 10, borderRadius: 12, ...lifted(2) },
  poster: { width: 100, height: 100, borderRadius: 6 },
  player: { flex: 1, gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  all: { paddingHorizontal: 10, borderColor: pink },
  allText: { fontSize: 12, color: pink },
  time: { fontSize: 11 },
  slider: { flex: 1, height: 2, justifyContent: 'center', backgroundColor: AppColors.BLACK },
  knob: { position: 'absolute', width: 10, height: 10, borderRadius: 5, backgroundColor: pink },
  buttons: { flexDirection: 'row', justifyContent: 'space-evenly' },
  play: { padding: 10 },
  sign: { width: 24, height: 24 },
});
