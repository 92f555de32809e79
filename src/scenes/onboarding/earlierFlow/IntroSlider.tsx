/*
 * Shows three slides in the stored language and then enters the visitor as a guest. Nothing
 * renders until the stored answers are there, since the texts and the registration both need them.
 * Next moves along the slides array and leaves after the last one, while Skip leaves at once; both
 * presses go through whenOnline first. Leaving keeps the intro flag and passes the stored answers
 * to enterAsGuest, whose busy flag drives the loader.
 */
import { useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { pictures } from '@/assets/pictures';
import { GradientButton } from '@/components/GradientButton';
import { useValue } from '@/components/motion/motion';
import { Loader } from '@/components/overlays/Loader';
import { Text } from '@/components/Text';
import { whenOnline } from '@/core/whenOnline';
import { AppKeys } from '@/domain/appKeys';
import { keep } from '@/lib/kept';
import { getString } from '@/texts/earlierOnboarding';
import { AppColors, facesOf } from '@/theme';
import { LanguageStyle } from '@/theme/sheets/LanguageStyle';

import { useGuestRegistration } from './shared/useGuestRegistration';
import { useStoredAnswers } from './shared/useStoredAnswers';

/**
 * The names are parts of text keys: 'two' reads intro_two_main and intro_two_sub. A further slide
 * needs both texts, and the const assertion keeps the names literal so that the keys are typed
 * exactly.
 */
const slides = [
  { name: 'one', picture: pictures.ic_intro_1 },
  { name: 'two', picture: pictures.ic_intro_2 },
  { name: 'three', picture: pictures.ic_intro_3 },
] as const;

type Slide = (typeof slides)[number];

/** Three slides about the programme; after them, or in place of them, she enters as a guest. */
export default function IntroSlider() {
  const stored = useStoredAnswers();
  // Holds the object from the array itself, because indexOf and the indicator compare by identity.
  // A copy would give -1, and Next would then lead to the first slide.
  const [slide, setSlide] = useState<Slide>(slides[0]);
  const { busy, enterAsGuest } = useGuestRegistration();
  const bounce = useValue(1);
  // Stands below the hooks, so that they run in the same order whether or not the answers are
  // there.
  if (!stored) return null;
  const { language } = stored;
  const { w300, w500 } = facesOf(language);

  const leave = () => {
    // Not awaited, so the registration starts without waiting for the write.
    void keep(AppKeys.intro_screen, 'yes');
    enterAsGuest(stored);
  };

  const next = () => {
    // On the third slide indexOf gives 2, and slides[3] is undefined, which ends the intro.
    const following = slides[slides.indexOf(slide) + 1];
    if (!following) return leave();
    setSlide(following);
    // The picture has to shrink first: a spring from 1 to 1 would show no movement.
    bounce.setValue(0.8);
    Animated.spring(bounce, { toValue: 1, friction: 3, tension: 40, useNativeDriver: true }).start();
  };

  return (
    <SafeAreaView style={LanguageStyle.containerView}>
      <View style={LanguageStyle.introSliderMainView}>
        <Pressable role="link" style={styles.skip} onPress={() => void whenOnline(leave)}>
          <Text style={LanguageStyle.skipText}>Skip</Text>
        </Pressable>
        <Animated.Image
          source={slide.picture}
          resizeMode="contain"
          style={[styles.picture, { transform: [{ scale: bounce }] }]}
        />
      </View>
      <View style={[LanguageStyle.bottomViewMain, styles.panel]}>
        <View style={LanguageStyle.indicatorView} aria-hidden>
          {slides.map((each) => (
            <View key={each.name} style={[styles.cell, each === slide && styles.reached]} />
          ))}
        </View>
        <View style={LanguageStyle.introBottomTextView}>
          <Text style={[LanguageStyle.introBottomTextMain, { fontFamily: w500 }]} role="heading">
            {getString(language, `intro_${slide.name}_main`)}
          </Text>
          <Text style={[LanguageStyle.introBottomTextSub, { fontFamily: w300 }]}>
            {getString(language, `intro_${slide.name}_sub`)}
          </Text>
        </View>
        <GradientButton title="Next" onPress={() => void whenOnline(next)} />
      </View>
      <Loader isLoading={busy} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  skip: { alignSelf: 'flex-end', justifyContent: 'center', minWidth: 44, minHeight: 44 },
  picture: { flex: 1, width: '100%', maxWidth: 600, maxHeight: 700, marginVertical: 10 },
  // The picture takes the room that the panel leaves, so that none of it is covered.
  panel: { position: 'relative' },
  cell: { flex: 1, height: 6, borderRadius: 5 },
  reached: { backgroundColor: AppColors.todayText },
});
