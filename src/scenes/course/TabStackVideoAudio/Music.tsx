/*
 * Lists music in rows by category and plays the chosen track above them. Each time the screen
 * gains focus it loads the list again and notes whether the answer was truly empty, which leads to
 * one of three pages: the empty text, the failure view or the rows. Playback runs through one
 * shared link: play opens it, LinkPlayer shows it, and losing focus closes it.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { audioListAPI } from '@/api';
import { Loader } from '@/components/overlays/Loader';
import { Text } from '@/components/Text';
import { analyticsForScreen } from '@/core/analytics';
import { whenOnline } from '@/core/whenOnline';
import { asLanguage } from '@/domain/language';
import type { AudioTrack } from '@/domain/records/content';
import { listOf } from '@/domain/records/listOf';
import NoData from '@/features/content/NoData';
import { useDayContent } from '@/features/content/useDayContent';
import { LinkPlayer } from '@/features/video/LinkPlayer';
import { useVideoLink } from '@/features/video/useVideoLink';
import { useReloadOnFocus } from '@/lib/useReloadOnFocus';
import { osName } from '@/platform/device';
import { AppColors, facesOf, height_layout, width_layout } from '@/theme';

import { useActivity } from '../shared/activity/ActivityProvider';

/** Music by mood. It is asked for at every visit; a track plays above the list. */
export function Music() {
  const { launch } = useActivity();
  const { items, isLoading, hasFailed, load } = useDayContent(launch, audioListAPI);
  // Kept apart from items, since an empty list there can also mean that nothing has been loaded
  // yet.
  const [isEmpty, setEmpty] = useState(false);
  const player = useVideoLink();
  const { w400, w700 } = facesOf(asLanguage(launch.user_lang));
  useEffect(() => void analyticsForScreen('audiotab', 'audiotab', osName), []);

  useReloadOnFocus(async () => {
    // There is nothing to run once online, so the call is made only for what whenOnline does by
    // itself. It is not awaited, and the load starts either way.
    void whenOnline(() => undefined);
    const answer = await load();
    // A 200 without items sets the flag, and a 200 with items clears it. Another status clears it
    // too, so the failure view gets its turn. Without an answer the flag stays as it was.
    if (answer) setEmpty(answer.status === 200 && listOf(answer.data).length === 0);
  });
  const isFocused = useIsFocused();
  // An effect event, so the cleanup below reaches the current player although the effect depends
  // on isFocused alone.
  const leave = useEffectEvent(() => player.close());
  // The cleanup exists only for a focused run: it closes the track when focus goes, or when the
  // screen is unmounted while in front.
  useEffect(() => (isFocused ? () => leave() : undefined), [isFocused]);

  // Only a track of type 'url' reaches the player; a press on another leaves what is playing
  // untouched.
  const play = ({ type, music_file }: AudioTrack) => {
    if (type === 'url') player.open(music_file);
  };

  // Comes before the failure check, so a day that was answered without music gets this text even
  // if hasFailed is set. Both early returns stand below the hooks, whose order must not change
  // between renders.
  if (isEmpty) return <Text style={[styles.none, { fontFamily: w400 }]}>Not Available</Text>;
  if (hasFailed) return <NoData statusCode={0} currentDay={launch.current_day} segment="audio" />;
  // Copied before it is reversed, because reverse() changes the array it is called on and items
  // belongs to the hook. The last category comes out on top.
  return (
    <View style={styles.page}>
      <LinkPlayer link={player.link} share={0.28} />
      {[...items].reverse().map(({ category_name, musicDetail }, place) => {
        // Tracks pass through listOf before they are counted; a category left with none is
        // skipped, heading included.
        const tracks = listOf(musicDetail);
        if (tracks.length === 0) return null;
        return (
          <View key={place}>
            <Text style={[styles.category, { fontFamily: w700 }]} role="heading">
              {category_name}
            </Text>
            <ScrollView
              horizontal
              nestedScrollEnabled
              showsHorizontalScrollIndicator={false}
              contentContainerStyle={styles.tracks}
            >
              {tracks.map((track, index) => (
                <Pressable key={index} role="button" onPress={() => play(track)} style={styles.track}>
                  <Image source={{ uri: track.music_icon }} style={styles.icon} resizeMode="cover" />
                  <Text style={[styles.name, { fontFamily: w400 }]}>{track.title}</Text>
                </Pressable>
              ))}
            </ScrollView>
          </View>
        );
      })}
      <Loader isLoading={isLoading} />
    </View>
  );
}

/**
 * The page keeps a minimum height, so it does not collapse while there are no rows to show.
 */
const styles = StyleSheet.create({
  page: { gap: 15, minHeight: height_layout(30) },
  none: { paddingVertical: 60, textAlign: 'center', fontSize: 15, color: AppColors.LIGHT_GRAY },
  category: { paddingHorizontal: 20, fontSize: 18, lineHeight: 28, color: AppColors.DARL_GRAY },
  tracks: { gap: 12, paddingHorizontal: 20, paddingVertical: 8 },
  track: { width: width_layout(30), gap: 6 },
  icon: { width: '100%', aspectRatio: 1, borderRadius: 18, backgroundColor: AppColors.LIGHT_PINK },
  name: { fontSize: 14, lineHeight: 21, textAlign: 'center', color: AppColors.LIGHT_GRAY },
});
