/*
 * Shows testimonials in a sideways list, where a film can play inside its card and both films and
 * pictures can open in a large viewer. A tap on a film starts a short timer: if it runs out, the
 * card becomes a player, and if a second tap comes first, the viewer opens instead. The list
 * component holds the playing index, the item in the viewer and that timer, and openFullscreen
 * resets the first and the last before it sets the viewer's item. When a film ends, the card
 * returns to its picture or the viewer closes.
 */
import { useEffect, useRef, useState } from 'react';
import { FlatList, Image, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LineIcon, Outline } from '@/components/illustrations/LineIcon';
import { ModalLayer } from '@/components/overlays/ModalLayer';
import { Text } from '@/components/Text';
import type { PackageTestimonial } from '@/domain/records/user';
import { videoLink } from '@/domain/videoLink';
import { LinkPlayer } from '@/features/video/LinkPlayer';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts, scale, width_layout } from '@/theme';

// Two and a half cards fill the window.
const gap = scale(12);
/**
 * Two gaps are taken off before dividing, as two lie between the visible cards. With a window of
 * 360 and a gap of 12 this gives (360 - 24) / 2.5 = 134.4, so 134, and a height of 201.
 */
const cardWidth = Math.floor((width_layout(100) - 2 * gap) / 2.5);
const cardHeight = Math.round(cardWidth * 1.5);
/**
 * Milliseconds to wait for a second tap. It is also the delay before a single tap starts a film,
 * so a larger value makes playing feel slower.
 */
const doubleTap = 300;

/**
 * Both must hold: the record says "url" and the link is recognised as YouTube. A link that
 * videoLink cannot read counts as not YouTube, and filmOf then falls back to testimonial_video.
 */
const isYoutube = ({ video_upload_type, video_url }: PackageTestimonial) =>
  video_upload_type === 'url' && videoLink(video_url, true)?.kind === 'youtube';

/** The video at YouTube, or else the file. */
const filmOf = (item: PackageTestimonial) => (isYoutube(item) ? item.video_url : item.testimonial_video);

/** What other women say, in pictures and films: a tap plays a film in its card, two show it large. */
export function TestimonialVideoList({ packageTestimonial }: { packageTestimonial: PackageTestimonial[] }) {
  const spoken = useSpoken();
  // A single index, so at most one card plays at a time; null means that none does. It is a
  // position in the list, as are the list's keys.
  const [playingIndex, setPlaying] = useState<number | null>(null);
  const [fullscreenItem, setFullscreenItem] = useState<PackageTestimonial | null>(null);
  // Holds the timer of a first tap. Undefined means that no tap is waiting, which handleTap relies
  // on, so it must be reset whenever the timer ends or is cancelled. A ref suits it, as a change
  // here needs no new render.
  const firstTap = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Leaving the page within the wait must not start a film afterwards.
  useEffect(() => () => clearTimeout(firstTap.current), []);

  const openFullscreen = (item: PackageTestimonial) => {
    // Without this the waiting first tap would still fire and start the film in its card behind
    // the viewer.
    clearTimeout(firstTap.current);
    // Clearing the timer does not empty the ref; left as it was, the next single tap would pass
    // for a second one.
    firstTap.current = undefined;
    // Stops a film that plays in a card, so that it does not run on under the large one.
    setPlaying(null);
    setFullscreenItem(item);
  };
  const handleTap = (item: PackageTestimonial, index: number) => {
    // Pictures have nothing to play, so one tap opens them at once. For a film, a timer still
    // waiting means that this is the second tap.
    if (item.testimonials_type === 'image' || firstTap.current !== undefined) return openFullscreen(item);
    // If 300 ms pass without another tap, the film plays in its card. A second tap after 200 ms
    // finds the ref filled and opens the viewer instead.
    firstTap.current = setTimeout(() => {
      firstTap.current = undefined;
      setPlaying(index);
    }, doubleTap);
  };

  // The data stays the same when a film starts, so extraData tells the list that its cards also
  // depend on playingIndex. The playing card is no longer a Card and takes no double tap; its
  // corner button leads to the viewer. It has no controls, and the end of the film brings the
  // picture back.
  return (
    <>
      <FlatList
        horizontal
        data={packageTestimonial}
        extraData={playingIndex}
        keyExtractor={(_, index) => String(index)}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.list}
        renderItem={({ item, index }) =>
          index === playingIndex ? (
            <View style={styles.card}>
              <LinkPlayer
                strict
                isFile
                autoPlay
                controls={false}
                cover
                height="fill"
                link={filmOf(item)}
                onState={(state) => state === 'ended' && setPlaying(null)}
              />
              <Pressable
                role="button"
                aria-label={spoken('Full screen')}
                style={styles.enlarge}
                onPress={() => openFullscreen(item)}
              >
                <Outline
                  d="M4 9V4H9M15 4H20V9M20 15V20H15M9 20H4V15"
                  size={22}
                  color={AppColors.white_pure}
                />
              </Pressable>
            </View>
          ) : (
            <Card item={item} onPress={() => handleTap(item, index)} />
          )
        }
      />
      {fullscreenItem && <Viewer item={fullscreenItem} closeModal={() => setFullscreenItem(null)} />}
    </>
  );
}

/**
 * A picture stays until she closes it, while a film also closes the viewer when it ends or fails.
 * A YouTube film gets a height in the ratio 16:9, for a width of 360 that is 202.5, rounded to
 * 203; a file fills the panel. The bottom inset keeps the content clear of the system's edge.
 */
function Viewer({ item, closeModal }: { item: PackageTestimonial; closeModal(): void }) {
  const spoken = useSpoken();
  const { bottom } = useSafeAreaInsets();
  return (
    <ModalLayer visible label={item.testimonial_user_name || spoken('Video')} onBack={closeModal}>
      <View style={styles.veil}>
        <View style={[styles.panel, { paddingBottom: bottom }]}>
          {item.testimonials_type === 'image' ? (
            <>
              <Image
                source={{ uri: item.package_banner_image }}
                resizeMode="contain"
                style={styles.picture}
              />
              <Text style={[styles.name, styles.centred]}>{item.testimonial_user_name}</Text>
              <Text style={[styles.words, styles.centred, styles.grey]}>{item.testimonial_description}</Text>
            </>
          ) : (
            <LinkPlayer
              strict
              isFile
              autoPlay
              link={filmOf(item)}
              height={isYoutube(item) ? Math.round((width_layout(100) * 9) / 16) : 'fill'}
              onState={(state) => state === 'ended' && closeModal()}
              onError={closeModal}
            />
          )}
          <Pressable role="button" aria-label={spoken('Close')} style={styles.close} onPress={closeModal}>
            <LineIcon name="close" color={AppColors.GOODIES_AUM_ORANGE} />
          </Pressable>
        </View>
      </View>
    </ModalLayer>
  );
}

/**
 * A picture with a description shows a caption, and its label is left undefined so that a screen
 * reader can read the caption's words. Films and pictures without a description have no visible
 * text, so there the name is the label. Films show their banner whole under a play sign; pictures
 * are cropped to fill the card.
 */
function Card({ item, onPress }: { item: PackageTestimonial; onPress(): void }) {
  const isPicture = item.testimonials_type === 'image';
  return (
    <Pressable
      role="button"
      aria-label={isPicture && item.testimonial_description ? undefined : item.testimonial_user_name}
      style={styles.card}
      onPress={onPress}
    >
      <Image
        source={{ uri: item.package_banner_image }}
        resizeMode={isPicture ? 'cover' : 'contain'}
        style={StyleSheet.absoluteFill}
      />
      {!isPicture && (
        <View style={styles.play}>
          <LineIcon name="play" size={38} color={AppColors.white_pure} />
        </View>
      )}
      {isPicture && !!item.testimonial_description && (
        <View style={styles.caption}>
          <Text style={styles.name}>{item.testimonial_user_name}</Text>
          <Text style={styles.words} numberOfLines={3}>
            {item.testimonial_description}
          </Text>
        </View>
      )}
    </Pressable>
  );
}

const { FONT_FAMILY_EN_400: regular, FONT_FAMILY_EN_700: bold } = AppFonts;

/**
 * In the viewer, centred is listed after name and words, so its size of 14 wins over their 12 and
 * 11, which are meant for the small card. The caption's automatic top margin pushes it to the
 * bottom of the card.
 */
const styles = StyleSheet.create({
  list: { paddingLeft: 15, paddingRight: 10, paddingVertical: 14 },
  card: {
    width: cardWidth,
    height: cardHeight,
    marginRight: gap,
    overflow: 'hidden',
    borderRadius: 12,
    backgroundColor: AppColors.borderP,
  },
  play: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#00000066',
  },
  caption: { marginTop: 'auto', padding: 8, backgroundColor: '#00000080' },
  name: { fontFamily: bold, fontSize: 12, color: AppColors.white_pure },
  words: { fontFamily: regular, fontSize: 11, lineHeight: 16, color: AppColors.white_pure },
  enlarge: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: '#00000080',
  },
  veil: { flex: 1, justifyContent: 'flex-end', backgroundColor: '#000000D9' },
  panel: {
    height: '90%',
    justifyContent: 'center',
    overflow: 'hidden',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: AppColors.BLACK,
  },
  close: {
    position: 'absolute',
    top: 6,
    right: 6,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  picture: { alignSelf: 'center', width: width_layout(100) - 40, height: '60%' },
  grey: { color: AppColors.VERY_LIGHT_GRAY },
  centred: { marginTop: 10, marginHorizontal: 24, fontSize: 14, lineHeight: 20, textAlign: 'center' },
});
