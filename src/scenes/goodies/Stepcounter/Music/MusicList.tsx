/*
 * Lists the songs, each with its poster, its names and a play button. The choice travels through
 * the shared value behind setCurrentTrack and not through navigation params, so every component
 * that reads useCurrentTrack sees it. The ids of the songs are distinct strings, which is what the
 * list needs for its keys.
 */
import { FlatList, Image, Pressable, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { pictures } from '@/assets/pictures';
import { ToolBarMainSvgNew } from '@/components/bars/ToolBarMainSvgNew';
import type { Navigation } from '@/core/navigation/routes';
import { useSpoken } from '@/texts/spoken';
import { AppColors, lifted } from '@/theme';

import { pink, sheet } from '../sheet';
import { setCurrentTrack, songs, type Track } from './songs';
import { TrackName } from './TrackName';

/** All the walking music, to choose from. No route leads here. */
export default function MusicList({ navigation }: { navigation: Navigation }) {
  const spoken = useSpoken();
  // Stores the track before going back, so the screen she returns to can already read the new one.
  // Pressing the song that is current already also just leads back.
  const handlePlayPress = (track: Track) => {
    setCurrentTrack(track);
    navigation.goBack();
  };
  return (
    <SafeAreaView style={sheet.page}>
      <ToolBarMainSvgNew
        titleName="All Music"
        leftImage={pictures.arrow_left}
        onLeftImagePress={() => navigation.goBack()}
      />
      <FlatList
        data={songs}
        keyExtractor={({ id }) => id}
        contentContainerStyle={styles.list}
        renderItem={({ item }) => (
          <View style={[sheet.card, styles.row]}>
            <Image source={item.poster} style={styles.poster} />
            <TrackName {...item} />
            <Pressable
              role="button"
              aria-label={spoken('Play {{name}}', { name: item.title })}
              style={styles.play}
              onPress={() => handlePlayPress(item)}
            >
              <Image source={pictures.ic_play_sound} style={styles.sign} tintColor={AppColors.white_pure} />
            </Pressable>
          </View>
        )}
      />
    </SafeAreaView>
  );
}

/**
 * In `row`, lifted(2) is spread last, so a key that it sets wins over the same key written before
 * it.
 */
const styles = StyleSheet.create({
  list: { gap: 12, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 10, borderRadius: 12, ...lifted(2) },
  poster: { width: 50, height: 50, borderRadius: 6 },
  play: { padding: 10, borderRadius: 22, backgroundColor: pink },
  sign: { width: 24, height: 24 },
});
