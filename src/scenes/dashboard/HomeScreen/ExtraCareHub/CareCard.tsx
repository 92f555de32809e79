/*
 * Draws one of the two cards of the hub: a picture with an icon, two lines of title and an arrow.
 * The parent decides whether it is open; the card only reports the press and animates towards the
 * state it is given. One animated value drives both the white tab behind the picture and the turn
 * of the arrow.
 */
import { useEffect } from 'react';
import { Animated, Image, ImageBackground, Pressable, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { move, useValue } from '@/components/motion/motion';
import { Text } from '@/components/Text';
import type { Language } from '@/domain/language';
import { getString } from '@/texts/landing';
import { AppColors, facesOf, lifted, scale } from '@/theme';

import { unfoldingTime } from './Unfolding';

/**
 * A new card needs an entry here, and the hub's list and panel have to know it as well: the panel
 * shows the problems for every card but SmartTools.
 */
const looks = {
  ProblemLanding: {
    title: 'landing_preg_8',
    title_2: 'landing_preg_8_1',
    image: pictures.ic_landing_problem,
    icon: pictures.ic_problem_m,
  },
  SmartTools: {
    title: 'landing_preg_6',
    title_2: 'landing_preg_6_1',
    image: pictures.ic_landing_tools,
    icon: pictures.ic_tool_m,
  },
} as const;
export type Card = keyof typeof looks;

interface Props {
  card: Card;
  language: Language;
  isOpen: boolean;
  onPress(): void;
}

/** Open, it is a tab on top of what it holds. */
export function CareCard({ card, language, isOpen, onPress }: Props) {
  const { title, title_2, image, icon } = looks[card];
  const { w400, bold } = facesOf(language);
  const opening = useValue(0);
  // Takes as long as Unfolding does, so the tab fades in while the panel below it grows. A change
  // midway stops the running motion before the next one starts on the same value.
  useEffect(() => {
    const motion = move(opening, isOpen ? 1 : 0, unfoldingTime);
    motion.start();
    return () => motion.stop();
  }, [opening, isOpen]);
  // Halfway, at 0.5, the arrow stands at 90 degrees and the tab is half opaque.
  const rotate = opening.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });

  return (
    <Pressable role="button" aria-expanded={isOpen} style={styles.card} onPress={onPress}>
      <Animated.View style={[styles.tab, { opacity: opening }]} />
      <ImageBackground
        source={image}
        resizeMode="stretch"
        style={styles.picture}
        imageStyle={styles.background}
      >
        <Image source={icon} style={styles.icon} />
        <View>
          <Text style={[styles.title, { fontFamily: w400 }]}>{getString(language, title)}</Text>
          <Text style={[styles.title, styles.strong, { fontFamily: bold }]}>
            {getString(language, title_2)}
          </Text>
        </View>
        <View style={styles.badge}>
          <Animated.Image source={pictures.down_arrow} style={[styles.arrow, { transform: [{ rotate }] }]} />
        </View>
      </ImageBackground>
    </Pressable>
  );
}

/**
 * Only the upper corners of the tab are round, because its lower edge meets the panel.
 */
const styles = StyleSheet.create({
  card: { flex: 1, padding: scale(8) },
  tab: {
    ...StyleSheet.absoluteFill,
    borderTopLeftRadius: scale(16),
    borderTopRightRadius: scale(16),
    backgroundColor: AppColors.white_pure,
  },
  picture: { aspectRatio: 340 / 220, justifyContent: 'space-between', padding: scale(10) },
  background: { width: '100%', height: '100%' },
  icon: { width: scale(42), height: scale(42) },
  title: { fontSize: scale(12), color: AppColors.headerColorP, textTransform: 'uppercase' },
  strong: { fontSize: scale(13) },
  badge: {
    position: 'absolute',
    right: scale(8),
    bottom: scale(8),
    width: scale(22),
    height: scale(22),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scale(11),
    backgroundColor: AppColors.white_pure,
    ...lifted(2),
  },
  arrow: { width: scale(12), height: scale(12) },
});
