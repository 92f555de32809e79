/*
 * Lists films as cards and plays the chosen one in a player above the list. Two states go
 * together: the link that the player shows, and the place in the list of the card marked as
 * playing. A tap sets both, and a language event clears both before the films are fetched again.
 * The list is drawn only when the films are ready, while `Unready` is given every state.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { FlatList, Image, Pressable, StyleSheet, View } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text } from '@/components/Text';
import { analyticsForScreen } from '@/core/analytics';
import { EventBus } from '@/core/events';
import { AppKeys } from '@/domain/appKeys';
import type { AboutMediaItem } from '@/domain/records/content';
import { filmsOf, useAboutMedia } from '@/features/about/useAboutMedia';
import { Unready } from '@/features/content/Unready';
import { LinkPlayer } from '@/features/video/LinkPlayer';
import { useVideoLink } from '@/features/video/useVideoLink';
import { useLater } from '@/lib/useLater';
import { osName } from '@/platform/device';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts, scale as s, verticalScale as vs } from '@/theme';

/** Films about the programme; the chosen one plays above them. */
export function VideoJourney() {
  const films = useAboutMedia(filmsOf, 300);
  const later = useLater();
  const { link, open, close } = useVideoLink(true);
  // A place in the list, not an address, so two films with the same link are not both marked. It
  // holds only for the list that it was chosen from.
  const [playing, setPlaying] = useState<number | null>(null);

  // Stops the film and clears its mark before the reload, because the same place may hold another
  // film in the new list. As an effect event it sees the values of the latest render, although the
  // subscription is made only once.
  const handleUserLangData = useEffectEvent(() => {
    close();
    setPlaying(null);
    later(200, films.retry);
  });
  useEffect(() => {
    void analyticsForScreen('About_video', 'About_video', osName);
    // What `on` returns is handed to React as the effect's cleanup, so it must stay the returned
    // value.
    return EventBus.on(AppKeys.userlang_schema, () => handleUserLangData());
  }, []);

  const _categoryClickEventListner = ({ video_url }: AboutMediaItem, place: number) => {
    // Leaves before either state changes: a film that is already playing goes on, and its card
    // stays marked.
    if (!video_url) return fireSnackbar('Invalid video URL', AppColors.red_color);
    setPlaying(place);
    open(video_url);
  };

  return (
    <View style={styles.page}>
      {!!link && <LinkPlayer strict link={link} />}
      <Unready of={films} empty="Data not available" />
      {films.state === 'ready' && (
        <FlatList
          data={films.value}
          keyExtractor={(_, place) => String(place)}
          contentContainerStyle={styles.list}
          renderItem={({ item, index }) => (
            <VideoCard
              item={item}
              isPlaying={index === playing}
              isRight={index % 2 === 1}
              onPress={() => _categoryClickEventListner(item, index)}
            />
          )}
        />
      )}
    </View>
  );
}

interface CardProps {
  item: AboutMediaItem;
  isPlaying: boolean;
  isRight: boolean;
  onPress(): void;
}

/**
 * Shows a film's title in two colours, its text and its picture. The play sign goes away while the
 * film plays, but the picture can still be pressed and calls `onPress` again.
 */
function VideoCard({ item, isPlaying, isRight, onPress }: CardProps) {
  const spoken = useSpoken();
  // The default covers only an absent title, which then splits into one empty word and leaves the
  // second line out.
  const { title = '', short_description, media_file } = item;
  // "Films about our work" becomes "Films about" and "our work". The heading carries the whole
  // title as its label, so that it is read out as one.
  const words = title.split(' ');
  // False for cards on the left, which React Native skips in a list of styles.
  const side = isRight && styles.right;
  return (
    <View style={[styles.card, isPlaying && styles.playing]}>
      <View role="heading" aria-label={title}>
        <Text style={[styles.title, side]}>{words.slice(0, 2).join(' ')}</Text>
        {words.length > 2 && (
          <Text style={[styles.title, styles.titleEnd, side]}>{words.slice(2).join(' ')}</Text>
        )}
      </View>
      {!!short_description && <Text style={[styles.text, side]}>{short_description}</Text>}
      <Pressable
        role="button"
        aria-label={spoken('Play {{name}}', { name: title })}
        style={({ pressed }) => [styles.picture, pressed && { opacity: 0.85 }]}
        onPress={onPress}
      >
        {!!media_file && <Image source={{ uri: media_file }} style={StyleSheet.absoluteFill} />}
        {!isPlaying && (
          <View style={styles.play}>
            <LineIcon name="play" size={24} color={AppColors.THEME_PINK} />
          </View>
        )}
      </Pressable>
    </View>
  );
}

/**
 * `as const` keeps the values as literal types; as plain strings they would not fit the style
 * types once spread below.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/**
 * The picture's `overflow: 'hidden'` cuts the absolutely placed image to the rounded corners.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.WHITE },
  list: { flexGrow: 1, paddingBottom: vs(24) },
  card: {
    marginHorizontal: s(15),
    marginVertical: vs(8),
    paddingHorizontal: s(16),
    paddingTop: vs(12),
    paddingBottom: vs(16),
    borderRadius: s(20),
    backgroundColor: AppColors.white_pure,
  },
  playing: { backgroundColor: AppColors.THEME_LIGHT },
  title: {
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: s(20),
    lineHeight: s(28),
    color: AppColors.accent17,
  },
  titleEnd: { color: AppColors.black_new },
  text: {
    marginTop: 2,
    fontFamily: AppFonts.FONT_FAMILY_EN_300,
    fontSize: s(13),
    lineHeight: s(20),
    color: AppColors.textColorS,
  },
  right: { textAlign: 'right' },
  picture: {
    ...centred,
    alignSelf: 'center',
    width: s(280),
    height: vs(150),
    marginTop: vs(10),
    overflow: 'hidden',
    borderRadius: s(8),
    backgroundColor: AppColors.LIGHT_PINK,
  },
  play: { ...centred, width: 48, height: 48, borderRadius: 24, backgroundColor: '#FFFFFFE6' },
});
