/*
 * Plays a short celebration once, from the moment it mounts: a word springs up and fades while six
 * hearts rise behind it. Two sequences run side by side, one for the word and one for the hearts,
 * and both wait 600 ms first so that they start together. The parent decides the moment by
 * mounting it.
 */
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { move, useMotion, useValue } from '@/components/motion/motion';
import { Text } from '@/components/Text';
import { AppFonts, scale as s, verticalScale as vs } from '@/theme';
import { StoryColors } from '@/theme/sheets/OnboardingStoryStyle';

/** Springs up under the result when that stands, among rising hearts, and fades away a second later. */
export function Greeting({ text }: { text: string }) {
  const wowOpacity = useValue(0);
  const wowScale = useValue(0);
  // One value drives all the hearts; they differ through their own size, place and way, not
  // through timing.
  const rise = useValue(0);
  useMotion(true, () =>
    Animated.sequence([
      Animated.delay(600),
      Animated.parallel([
        move(wowOpacity, 1, 500),
        Animated.spring(wowScale, { toValue: 1, friction: 4, useNativeDriver: true }),
      ]),
      Animated.delay(1000),
      move(wowOpacity, 0, 500),
    ]),
  );
  useMotion(true, () =>
    Animated.sequence([Animated.delay(600), move(rise, 1, 2200, Easing.out(Easing.quad))]),
  );
  return (
    <View style={styles.place}>
      {hearts.map((heart) => (
        <Heart key={heart.x} rise={rise} {...heart} />
      ))}
      <Animated.View style={{ opacity: wowOpacity, transform: [{ scale: wowScale }] }}>
        <Text style={styles.text}>{text}</Text>
      </Animated.View>
    </View>
  );
}

/**
 * x is the sideways shift from the centre and way the height climbed. x is also the React key, so
 * no two hearts may share it.
 */
const hearts = [
  { x: -118, size: 18, way: 150 },
  { x: -74, size: 12, way: 220 },
  { x: -30, size: 15, way: 120 },
  { x: 26, size: 11, way: 250 },
  { x: 70, size: 16, way: 170 },
  { x: 112, size: 13, way: 110 },
];

function Heart({ rise, x, size, way }: { rise: Animated.Value } & (typeof hearts)[number]) {
  // Follows the progress of the climb, not the clock: a heart is fully visible after a tenth of
  // its way, barely paler at 0.6 and gone at the top. With way 150 it has climbed 90 at 0.6.
  const opacity = rise.interpolate({ inputRange: [0, 0.1, 0.6, 1], outputRange: [0, 1, 0.9, 0] });
  const translateY = rise.interpolate({ inputRange: [0, 1], outputRange: [0, -way] });
  return (
    <Animated.Image
      source={pictures.story_eq}
      style={[
        styles.heart,
        { width: size, height: size, opacity, transform: [{ translateX: s(x) }, { translateY }] },
      ]}
    />
  );
}

/**
 * The whole layer lets touches through, since it lies over other content with its zIndex.
 */
const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: -vs(75),
    alignItems: 'center',
    zIndex: 10,
    pointerEvents: 'none',
  },
  heart: { position: 'absolute', top: 8 },
  text: {
    fontFamily: AppFonts.FONT_FAMILY_EN_700,
    fontSize: s(24),
    color: StoryColors.pink,
    textShadowColor: '#00000022',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 3,
  },
});
