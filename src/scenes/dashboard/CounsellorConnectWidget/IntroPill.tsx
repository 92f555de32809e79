/*
 * Shows the counsellor's picture and name in a pill that comes, rests and goes. A single value,
 * slide, drives it: useMotion runs the sequence, translateX turns the value into a shift, and
 * onGone is handed to useMotion so that the parent can put something else in its place. A press is
 * passed on through onPress, and nothing here stops the motion for it.
 */
import { Animated, Easing, Pressable, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { move, useMotion, useValue } from '@/components/motion/motion';
import { Text } from '@/components/Text';
import type { Language } from '@/domain/language';
import { getString } from '@/texts/counsellor';
import { AppColors, facesOf, lifted, scale } from '@/theme';

import { Portrait } from './Portrait';

interface Props {
  name: string;
  picture: ImageSourcePropType;
  /** She has a counsellor of her own. */
  isHers: boolean;
  language: Language;
  onPress(): void;
  onGone(): void;
}

/** Slides in from the right edge, says who is there, and leaves again. */
export function IntroPill({ name, picture, isHers, language, onPress, onGone }: Props) {
  const { w400, w700 } = facesOf(language);
  // Takes 600 ms to come, 2000 to rest and 600 to go, 3200 in all. The arrival slows down towards
  // its end, and the leaving gathers speed.
  const slide = useValue(0);
  useMotion(
    true,
    () =>
      Animated.sequence([
        move(slide, 1, 600, Easing.out(Easing.cubic)),
        Animated.delay(2000),
        move(slide, 0, 600, Easing.in(Easing.cubic)),
      ]),
    onGone,
  );
  // At 0 the pill is pushed right by scale(260), more than its maxWidth of scale(240); at 1 it
  // stands in its place.
  const translateX = slide.interpolate({ inputRange: [0, 1], outputRange: [scale(260), 0] });

  return (
    <Animated.View style={{ transform: [{ translateX }] }}>
      <Pressable role="button" style={styles.pill} onPress={onPress}>
        <Portrait source={picture} size={scale(42)} />
        <View style={styles.texts}>
          {isHers && (
            <Text style={[styles.head, { fontFamily: w400 }]}>
              {getString(language, 'support_title_head')}
            </Text>
          )}
          <Text numberOfLines={1} style={[styles.name, { fontFamily: w700 }]}>
            {name}
          </Text>
        </View>
      </Pressable>
    </Animated.View>
  );
}

/**
 * The radius of 27 is half the height of 54, which makes the ends round. The picture of 42 leaves
 * 6 above and below, the same as paddingLeft.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    maxWidth: scale(240),
    height: scale(54),
    paddingLeft: scale(6),
    paddingRight: scale(18),
    borderRadius: scale(27),
    backgroundColor: AppColors.white_pure,
    ...lifted(6),
  },
  texts: { flexShrink: 1 },
  head: { fontSize: scale(11), color: AppColors.LIGHT_GRAY },
  name: { fontSize: scale(14), color: AppColors.headerColorP },
});
