/*
 * A large box shows one film above a sideways row of all of them. The hero object decides what the
 * box holds: the player while a place is playing, otherwise the still of the current film with a
 * play button. That button and the cards both go through startHeroPlayback, and signals from the
 * player become watched marks for the place that is playing. The section draws nothing when there
 * is no film at the current place.
 */
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { Text } from '@/components/Text';
import type { AboutMediaItem } from '@/domain/records/content';
import { LinkPlayer } from '@/features/video/LinkPlayer';
import { useSpoken } from '@/texts/spoken';
import { moderateScale as m, scale as h, verticalScale as v, width_layout } from '@/theme';
import { COLORS, FONTS, RADIUS, sharedStyles, SHADOW } from '@/theme/sheets/LearnStyle';

import type { Marks } from './marks';
import { MaterialCard } from './pieces';
import { videoOf, type useHero } from './useHero';

interface Props {
  videos: AboutMediaItem[];
  /**
   * Held by the parent, since this section is unmounted when another pane is chosen and the
   * current film has to outlast that.
   */
  hero: ReturnType<typeof useHero>;
  watched: Marks;
  /**
   * May be called again and again for the same place; a place already marked changes nothing.
   */
  onWatched(place: number): void;
}

/** Two and a half fill the row, so that she sees that it goes on. */
const cardWidth = Math.max(Math.floor((width_layout(100) - 2 * h(16) - 2 * h(12)) / 2.5), 120);

/**
 * Films of the kind 'gumlet' are not told to play by themselves, and a touch on the player already
 * marks them. For every kind a state reported by the player marks the film as watched.
 */
export function VideoSection({ videos, hero, watched, onWatched }: Props) {
  const spoken = useSpoken();
  const { current, started, playing, startHeroPlayback } = hero;
  const shown = videos[current];
  if (!shown) return null;
  // Compared with null because 0 is a valid place; a plain truth test would leave out the first
  // film.
  const film = playing === null ? undefined : videos[playing];

  return (
    <View>
      <View style={styles.hero}>
        {film ? (
          <LinkPlayer
            strict
            link={film.video_url}
            height="fill"
            autoPlay={videoOf(film)?.kind !== 'gumlet'}
            onState={() => onWatched(playing!)}
            onTouch={() => videoOf(film)?.kind === 'gumlet' && onWatched(playing!)}
          />
        ) : (
          <>
            {!!shown.media_file && (
              <Image source={{ uri: shown.media_file }} style={StyleSheet.absoluteFill} />
            )}
            <Pressable
              role="button"
              aria-label={spoken('Play')}
              style={styles.play}
              onPress={() => startHeroPlayback(current)}
            >
              <LineIcon name="play" size={30} color={COLORS.pink600} />
            </Pressable>
          </>
        )}
      </View>
      <Text style={[sharedStyles.text13Bold, styles.title]}>
        Now playing : <Text style={{ color: COLORS.black50 }}>{shown.title}</Text>
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {videos.map(({ title, media_file }, place) => (
          <MaterialCard
            key={place}
            width={cardWidth}
            height={v(65)}
            picture={media_file}
            icon={<LineIcon name="play" color={COLORS.gray400} />}
            title={title}
            isSelected={place === current}
            isStarted={started.includes(place)}
            mark={!!watched[place] && { text: 'Watched', color: COLORS.emerald600 }}
            onPress={() => startHeroPlayback(place)}
          />
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * Both the still and the player sit in a box of fixed height, so the row below doesn't move when
 * one replaces the other. The radius of the play button is half its side, which makes it round.
 */
const styles = StyleSheet.create({
  hero: {
    height: v(165),
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS.lg,
    backgroundColor: COLORS.gray100,
  },
  play: {
    width: m(56),
    height: m(56),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: m(28),
    backgroundColor: COLORS.white,
    ...SHADOW.light,
  },
  title: { marginVertical: v(10), lineHeight: m(20), fontFamily: FONTS.medium },
  row: { gap: h(12), paddingRight: h(32) },
});
