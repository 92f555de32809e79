/*
 * Lists music in rows by category and plays the chosen track in a player above them. Focus drives
 * both ends of a visit: it is passed to the load as isWanted, and losing it closes the player. A
 * press goes through play, which opens the track's address in useVideoLink; LinkPlayer reads the
 * link from that same object, so one player serves all the rows.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { audioListAPI } from '@/api';
import { useScrollPageTo } from '@/components/pages/PageContent';
import { Text } from '@/components/Text';
import { whenOffline } from '@/core/useAnswer';
import { asLanguage } from '@/domain/language';
import type { AudioTrack } from '@/domain/records/content';
import { Unready } from '@/features/content/Unready';
import { useDayContent } from '@/features/content/useDayContent';
import { LinkPlayer } from '@/features/video/LinkPlayer';
import { useVideoLink } from '@/features/video/useVideoLink';
import { AppColors, facesOf, height_layout, width_layout } from '@/theme';

import { useActivity } from '../shared/activity/ActivityProvider';
import { useScreenView } from '../shared/activity/useScreenView';

/** Music by mood. It is asked for at every visit; a track plays above the list. */
export function AudioScreen() {
  const { launch } = useActivity();
  const isFocused = useIsFocused();
  // mayBeEmpty belongs with the check further down, where a ready answer without items gets a text
  // of its own.
  const music = useDayContent(launch, audioListAPI, {
    isWanted: isFocused,
    mayBeEmpty: true,
    alsoOffline: false,
    say: whenOffline,
  });
  useScreenView('audiotab');
  // Marks the top of the page, where the player sits, as the target for scrolling back from a row
  // further down.
  const page = useRef<View>(null);
  const scrollPageTo = useScrollPageTo();
  const player = useVideoLink();
  const { w400, w700 } = facesOf(asLanguage(launch.user_lang));

  // Calls the player of the latest render without making it a dependency. As a dependency, a new
  // player object would run the cleanup and close a track that had just been opened.
  const leave = useEffectEvent(() => player.close());
  // Only a focused run returns a cleanup, so the player is closed when focus is lost or the screen
  // is unmounted while in front; gaining focus closes nothing.
  useEffect(() => (isFocused ? () => leave() : undefined), [isFocused]);

  // A track of another type is ignored and leaves the current one playing. The page scrolls only
  // if open reports success, so a link it turns down does not move the list.
  const play = ({ type, music_file }: AudioTrack) => {
    if (type === 'url' && player.open(music_file)) scrollPageTo(page.current, 8);
  };

  // The state is checked before the number of items, as an empty list means "Not Available" only
  // once the answer is ready.
  if (music.state !== 'ready') return <Unready of={music} isSection={music.state === 'loading'} />;
  if (music.items.length === 0) return <Text style={[styles.none, { fontFamily: w400 }]}>Not Available</Text>;
  // The categories are shown last first: A, B, C appear as C, B, A. The list is copied before the
  // turn because reverse() works in place and would flip the loaded items again on every render.
  return (
    <View ref={page} style={styles.page}>
      <LinkPlayer link={player.link} share={0.28} />
      {[...music.items].reverse().map(({ category_name, musicDetail: tracks = [] }, place) => {
        // A category without tracks is left out together with its heading.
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
                // A drag that begins on a track scrolls its row, not the tabs.
                <Pressable
                  key={index}
                  role="button"
                  cancelable={false}
                  onPress={() => play(track)}
                  style={styles.track}
                >
                  <Image source={{ uri: track.music_icon }} style={styles.icon} resizeMode="cover" />
                  <Text style={[styles.name, { fontFamily: w400 }]}>{track.title}</Text>
                </Pressable>
              ))}
            </ScrollView>
          </View>
        );
      })}
    </View>
  );
}

/**
 * An icon takes its track's full width and aspectRatio 1 makes it square, so its height follows
 * the width of the screen.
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
