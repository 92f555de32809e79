/*
 * Plays the making of the plan as slide 5 and then reveals the result. The count completed drives
 * it all: the step with that index is active, its bar fills, and its onFilled raises the count,
 * which activates the next. When the count reaches the number of steps, the result fades in over
 * the placeholder picture and the slide scrolls to its end.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, Image, StyleSheet, View, type ScrollView } from 'react-native';

import { pictures, type PictureName } from '@/assets/pictures';
import { move, useMotion, useValue } from '@/components/motion/motion';
import { Text } from '@/components/Text';
import { verticalScale as vs } from '@/theme';
import { OnboardingStoryStyle as sheet } from '@/theme/sheets/OnboardingStoryStyle';

import { PlanResult, type Result } from './PlanResult';
import { PlanStep, type StepState } from './PlanStep';
import { Slide } from './StoryStage';
import { Tick } from './Tick';
import type { Story } from './useStory';

/**
 * In the order of the steps; both hold three entries, so the look-up by step index finds an icon
 * each time.
 */
const icons: PictureName[] = ['story_shield', 'story_target', 'story_chart'];

interface Props extends Result {
  story: Story;
  headline: string;
  /** Where she stands, what she chose, how long it will be. */
  summary: string[];
  steps: [string, string, string];
}

/** The last slide: her plan is put together before her eyes, step by step, and then handed to her. */
export function PlanSlide({ story, headline, summary, steps, ...result }: Props) {
  const isArrived = story.currentSlide === 5;
  const [completed, setCompleted] = useState(0);
  // Nothing lowers completed, so once the plan is ready it stays so, even if the story moves off
  // this slide.
  const isReady = completed === steps.length;
  const scroll = useRef<ScrollView>(null);
  const resultShown = useValue(0);

  useMotion(isReady, () => move(resultShown, 1, 600, Easing.bezier(0.34, 1.56, 0.64, 1)));
  // The result takes up its room from the start, so the end of the content is already where it
  // belongs when this scrolls there.
  useEffect(() => {
    if (isReady) scroll.current?.scrollToEnd();
  }, [isReady]);

  // With completed at 1, step 0 is completed, step 1 active and step 2 waiting. Before the slide
  // has arrived no step is active, so the first bar can't fill unseen.
  const stateOf = (step: number): StepState =>
    step < completed ? 'completed' : isArrived && step === completed ? 'active' : 'waiting';

  return (
    <Slide story={story} at={5} scrollRef={scroll} below={result.greeting ? 60 : 8}>
      <Text style={sheet.h2} role="heading">
        {headline}
      </Text>
      <View style={[sheet.cardShadow, styles.card]}>
        <View style={sheet.inputSummary}>
          {summary.map((row) => (
            <View key={row} style={sheet.inputRow}>
              <Tick style={sheet.inputIcon} />
              <Text style={sheet.inputText}>{row}</Text>
            </View>
          ))}
        </View>
        <View style={styles.steps}>
          {steps.map((text, step) => (
            <PlanStep
              key={step}
              text={text}
              icon={icons[step]!}
              state={stateOf(step)}
              onFilled={() => setCompleted(step + 1)}
            />
          ))}
        </View>
        <View>
          <PlanResult {...result} shown={resultShown} isReady={isReady} />
          <Preparing shown={resultShown} />
        </View>
      </View>
    </Slide>
  );
}

/** Keeps the result's place until it comes. */
function Preparing({ shown }: { shown: Animated.Value }) {
  // Gone by the time the result is half shown. Without the clamp the opacity would run on below
  // zero, to -1 at the end.
  const opacity = shown.interpolate({ inputRange: [0, 0.5], outputRange: [1, 0], extrapolate: 'clamp' });
  return (
    <Animated.View style={[styles.preparing, { opacity }]} pointerEvents="none">
      <Image source={pictures.story_plan} style={styles.picture} resizeMode="contain" />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: vs(16) },
  steps: { gap: vs(8), marginTop: vs(12) },
  preparing: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  picture: { width: '88%', height: '88%' },
});
