/*
 * Builds slide 1 of the onboarding story as a timeline: the emblem is there at once, while
 * headline, subtitle, badge and button rise in after 300, 2000, 3000 and 4000 ms. The position
 * comes from the story object of useStory, which is also handed on to Slide. Being the current
 * slide turns the emblem's beat on and enables the button, but the entrances run without regard to
 * it.
 */
import type { ReactNode } from 'react';
import { Animated, Easing, Image, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { move, useMotion, useValue } from '@/components/motion/motion';
import { Repeating } from '@/components/motion/Repeating';
import { Text } from '@/components/Text';
import { useOpening } from '@/lib/useOpening';
import { moderateScale as ms, scale as s, verticalScale as vs } from '@/theme';
import { OnboardingStoryStyle as sheet } from '@/theme/sheets/OnboardingStoryStyle';

import { StoryButton } from './StoryButton';
import { Slide } from './StoryStage';
import type { Story } from './useStory';

interface Props {
  story: Story;
  headline: string;
  subtitle: string;
  /** One line of text. */
  badge: ReactNode;
  button: string;
  onPress(): void;
}

/** The first slide: a beating emblem, and one after another what the story is about. */
export function WelcomeSlide({ story, headline, subtitle, badge, button, onPress }: Props) {
  // useStory changes currentSlide when the 500 ms move has ended, so the emblem still beats and
  // the button stays enabled while this slide is leaving.
  const isCurrent = story.currentSlide === 1;
  return (
    <Slide
      story={story}
      at={1}
      button={
        <Rising after={4000}>
          <StoryButton title={button} disabled={!isCurrent} onPress={onPress} />
        </Rising>
      }
    >
      <Emblem isBeating={isCurrent} />
      <Rising after={300}>
        <Text style={[sheet.h1, styles.headline]} role="heading">
          {headline}
        </Text>
      </Rising>
      <Rising after={2000}>
        <Text style={[sheet.subtitle, styles.subtitle]}>{subtitle}</Text>
      </Rising>
      <Rising after={3000}>
        <View style={[sheet.scienceBadge, styles.badge]}>
          <Text style={sheet.scienceText}>{badge}</Text>
        </View>
      </Rising>
    </Slide>
  );
}

/** Fades in and rises to its place, `after` milliseconds from now. */
function Rising({ after, children }: { after: number; children: ReactNode }) {
  // One value from 0 to 1 drives both opacity and height, so the two cannot drift apart. With
  // after = 4000 the button starts at 4000 ms and stands in place 800 ms later, at 4800.
  const shown = useValue(0);
  useMotion(true, () =>
    Animated.sequence([Animated.delay(after), move(shown, 1, 800, Easing.out(Easing.ease))]),
  );
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [vs(15), 0] });
  return <Animated.View style={{ opacity: shown, transform: [{ translateY }] }}>{children}</Animated.View>;
}

function Emblem({ isBeating }: { isBeating: boolean }) {
  return (
    <View style={styles.emblem}>
      <Image source={pictures.story_bloom} style={styles.bloom} />
      <View style={sheet.heartbeatContainer}>
        <Ring isPulsing={isBeating} opacity={0.5} size={1} />
        <Ring isPulsing={isBeating} opacity={0.8} size={0.8} after={500} />
        <Repeating duration={1500} scale={[1, 1.1, 1]} at={[0, 0.25, 1]} isOn={isBeating}>
          <Image source={pictures.story_iq} style={sheet.babySilhouette} />
        </Repeating>
      </View>
    </View>
  );
}

/**
 * The rings swell by a tenth of their own size: size 0.8 runs 0.8, 0.88, 0.8 within 2000 ms.
 */
function Ring({
  isPulsing,
  opacity,
  size,
  after = 0,
}: Record<'opacity' | 'size', number> & { isPulsing: boolean; after?: number }) {
  // The pulse needs both the current slide and the end of the wait, so the ring with after = 500
  // joins later than the one with 0.
  const isWaiting = useOpening(after);
  return (
    <Repeating
      duration={2000}
      scale={[size, size * 1.1, size]}
      isOn={isPulsing && !isWaiting}
      style={[sheet.wombCircle, { opacity }]}
    />
  );
}

const styles = StyleSheet.create({
  emblem: { alignItems: 'center', justifyContent: 'center', height: s(236) },
  bloom: { position: 'absolute', width: s(300), height: s(250) },
  headline: { marginTop: vs(18), maxWidth: ms(290) },
  subtitle: { marginTop: vs(12), maxWidth: 340 },
  badge: { marginTop: vs(22), marginBottom: vs(24) },
});
