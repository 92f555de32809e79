/*
 * Holds the two ends of the daily intro: a bar that asks for it and the card that shows it, with a
 * button to put it away. Both work on the same Intro object owned by the parent, which carries the
 * item, the loading flags and the open and close actions. Neither view keeps state of its own. The
 * card appears as soon as there is an item and is gone when there is none.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { pictures, type PictureName } from '@/assets/pictures';
import { Repeating } from '@/components/motion/Repeating';
import { Spinner } from '@/components/Spinner';
import { Text } from '@/components/Text';
import type { IntroDayItem } from '@/domain/records/content';
import { LinkPlayer } from '@/features/video/LinkPlayer';
import { useSpoken } from '@/texts/spoken';
import { AppColors, facesOf, lifted, normalize } from '@/theme';
import { HomeStyle } from '@/theme/sheets/HomeStyle';

import { card } from './pieces';
import type { Intro } from './useIntro';
import type { HomeUser } from '../shared/homeUser';

/**
 * While the request runs, a spinner takes the arrow's place. Afterwards the arrow is back, and it
 * bounces only if the intro is loaded.
 */
export const IntroOpener = ({ intro }: { intro: Intro }) => (
  <Pressable role="button" style={[HomeStyle.introIndicatorView, styles.opener]} onPress={intro.open}>
    <Text style={HomeStyle.introDashHeadingText}>click to view more</Text>
    {intro.isAsking ? (
      <Spinner color={AppColors.white_pure} />
    ) : (
      <Arrow picture="down_arrow" bounces={intro.isLoaded} />
    )}
  </Pressable>
);

/** The fruit that the baby is as large as today, with a tip, a picture or a film. */
export function IntroDashboard({ user, intro: { item, close } }: { user: HomeUser; intro: Intro }) {
  const spoken = useSpoken();
  const font = { fontFamily: facesOf(user.language).w400 };
  // Without an item nothing is drawn, not even the close button. The check follows the hook above,
  // which must run in each render.
  if (!item) return null;
  return (
    <>
      <View style={[card, styles.card]}>
        <Text style={[HomeStyle.introDashTopText, font]}>{item.top_message}</Text>
        <Image
          source={{ uri: item.fruits_image }}
          resizeMode="contain"
          style={[HomeStyle.fruitImage, styles.round]}
        />
        <Text style={[HomeStyle.introDashMiddleText, styles.bottom, font]}>{item.bottom_message}</Text>
        <Addition item={item} font={font} />
      </View>
      <Pressable role="button" aria-label={spoken('Close')} style={styles.close} onPress={close}>
        <Arrow picture="ic_up_arrow" bounces />
      </Pressable>
    </>
  );
}

/**
 * The field message_video has two uses: for 'text' it is the tip itself, and in the default case
 * it is the link of a film. Any type other than 'text' and 'image' therefore ends in the player.
 */
function Addition({ item, font }: { item: IntroDayItem; font: { fontFamily: string } }) {
  switch (item.type) {
    case 'text':
      return (
        <>
          <Text role="heading" style={[HomeStyle.allActivityTimelineHeadText, styles.tip]}>
            Tip of the day
          </Text>
          <Text style={[HomeStyle.introDashTopText, font]}>{item.message_video}</Text>
        </>
      );
    case 'image':
      return (
        <Image source={{ uri: item.image }} resizeMode="contain" style={[styles.picture, styles.round]} />
      );
    default:
      return <LinkPlayer link={item.message_video} />;
  }
}

/**
 * One bounce moves the arrow down by 7 and back within 2000 ms. The pictures are tinted white to
 * stand out on the coloured bar and button.
 */
const Arrow = ({ picture, bounces }: { picture: PictureName; bounces: boolean }) => (
  <Repeating duration={2000} translateY={[0, 7, 0]} isOn={bounces} style={styles.arrow}>
    <Image source={pictures[picture]} tintColor={AppColors.white_pure} style={styles.arrowPicture} />
  </Repeating>
);

/**
 * The close button is 44 high and its top margin of -22 pulls it up by half of that, towards the
 * card. The card's bottom padding of 34 is larger than those 22, so the button doesn't cover the
 * text or film above it.
 */
const styles = StyleSheet.create({
  opener: {
    justifyContent: 'space-between',
    minHeight: 44,
    marginTop: 15,
    marginHorizontal: 12,
    paddingHorizontal: 14,
    borderRadius: 12,
  },
  card: { paddingTop: 20, paddingBottom: 34 },
  bottom: { marginBottom: 10, fontSize: normalize(16) },
  tip: { marginVertical: 10 },
  round: { borderRadius: 12 },
  picture: { width: '100%', aspectRatio: 16 / 9 },
  close: {
    alignSelf: 'center',
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: -22,
    borderRadius: 22,
    backgroundColor: AppColors.THEME_PINK,
    ...lifted(4),
  },
  arrow: { marginTop: -4 },
  arrowPicture: { width: 20, height: 20 },
});
