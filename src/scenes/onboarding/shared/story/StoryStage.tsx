/*
 * Provides the frame of the story: StoryStage paints the moving background and the progress marks
 * around its children, and Slide is the panel for a single position. Both are driven by the same
 * story object. Its journey value moves scenery and marks continuously, while currentSlide decides
 * which panel can be touched, focused and read aloud.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode, Ref } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { pictures } from '@/assets/pictures';
import { AppColors, height_layout, scale as s, verticalScale as vs, width_layout } from '@/theme';
import { OnboardingStoryStyle as sheet, StoryColors } from '@/theme/sheets/OnboardingStoryStyle';

import type { SlidePosition, Story } from './useStory';

/**
 * Position 3 gets no mark, so the row has four marks for positions that run from 1 to 5.
 */
const told = [1, 2, 4, 5] as const;

/** The stage on which a story's slides pass by. Its sky and its garden go along, less far than the slides do. */
export function StoryStage({ story: { journey }, children }: { story: Story; children: ReactNode }) {
  // At journey 1 a layer stands at its start, at 3 it has gone half its way and at 5 all of it.
  // Each way must fit the layer's width in the styles: the garden, width_layout(220) wide, moves
  // by width_layout(120), and a longer way could bare its right edge.
  const along = (way: number) => ({
    transform: [
      { translateX: journey.interpolate({ inputRange: [1, 5], outputRange: [0, -width_layout(way)] }) },
    ],
  });
  return (
    <View style={sheet.container}>
      <LinearGradient colors={['#FFE9F0', AppColors.white_pure]} style={styles.sky} />
      <Animated.Image source={pictures.story_petals} style={[styles.petals, along(45)]} />
      <Animated.Image source={pictures.story_garden} style={[styles.garden, along(120)]} />
      {children}
      <Progress journey={journey} />
    </View>
  );
}

/** One mark for each slide that is told; it fills as the slide comes in. */
function Progress({ journey }: Pick<Story, 'journey'>) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.progress, { top: top + vs(14) }]} aria-hidden>
      {told.map((position, index) => {
        // The mark starts to fill at the mark before it, or at 0 for the first. The one for
        // position 4 fills from 2 to 4 and is half full as the journey passes 3. The clamp keeps
        // passed marks full and later ones empty.
        const before = told[index - 1] ?? 0;
        const opacity = journey.interpolate({
          inputRange: [before, position],
          outputRange: [0, 1],
          extrapolate: 'clamp',
        });
        return (
          <View key={position} style={styles.mark}>
            <Animated.View style={[styles.mark, styles.reached, { opacity }]} />
          </View>
        );
      })}
    </View>
  );
}

interface SlideProps {
  story: Story;
  at: SlidePosition;
  /**
   * Lets the owner of a slide scroll it, as PlanSlide does when its result is ready.
   */
  scrollRef?: Ref<ScrollView>;
  /** Room under the content, for what comes in there. */
  below?: number;
  children: ReactNode;
  /** The way on; it stays in sight however long the content is. */
  button?: ReactNode;
}

/** A panel as large as the window, in which a longer content scrolls. */
export function Slide({
  story: { offsets, currentSlide },
  at,
  scrollRef,
  below = 6,
  children,
  button,
}: SlideProps) {
  const { top, bottom } = useSafeAreaInsets();
  // A panel that isn't current stays mounted at its own offset, so it has to be closed to touch,
  // keyboard focus and screen readers here.
  const isCurrent = currentSlide === at;
  return (
    <Animated.View
      style={[
        sheet.slide,
        styles.slide,
        {
          paddingTop: top + vs(26),
          paddingBottom: bottom + vs(20),
          transform: [{ translateX: offsets[at] }],
        },
      ]}
      aria-hidden={!isCurrent}
      pointerEvents={isCurrent ? 'auto' : 'none'}
    >
      <ScrollView
        ref={scrollRef}
        tabIndex={isCurrent ? 0 : -1}
        showsVerticalScrollIndicator={false}
        style={styles.scroll}
        contentContainerStyle={[styles.content, { paddingBottom: vs(below) }]}
      >
        {children}
      </ScrollView>
      {button}
    </Animated.View>
  );
}

/**
 * The scroll view doesn't grow, so short content stays centred together with the button, while
 * long content scrolls above it. The marks sit at vs(14) below the top inset and the slides start
 * at vs(26), which leaves room for them.
 */
const styles = StyleSheet.create({
  sky: { position: 'absolute', top: 0, left: 0, right: 0, height: height_layout(60) },
  petals: {
    position: 'absolute',
    top: -vs(30),
    left: -s(60),
    width: width_layout(180),
    height: width_layout(90),
  },
  garden: { position: 'absolute', bottom: 0, left: 0, width: width_layout(220), height: width_layout(33) },
  progress: {
    position: 'absolute',
    alignSelf: 'center',
    flexDirection: 'row',
    gap: 6,
    pointerEvents: 'none',
  },
  mark: { width: 26, height: 4, borderRadius: 2, backgroundColor: '#F6D3DE' },
  reached: { backgroundColor: StoryColors.pink },
  slide: { justifyContent: 'center' },
  scroll: { flexGrow: 0, marginBottom: vs(8) },
  content: { alignItems: 'center', paddingTop: vs(8), paddingHorizontal: s(20) },
});
