/*
 * Draws the second slide of the story: a progress bar above a timeline whose first stop is the
 * current one. Both are fed by the same list of weeks; with an empty list the timeline falls back
 * to fixed stops and the bar's labels to fixed texts. The blinking badge and the late button
 * depend on whether the story stands at this slide.
 */
import { Image, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Repeating } from '@/components/motion/Repeating';
import { Text } from '@/components/Text';
import type { OnboardingWeekEntry } from '@/domain/records/user';
import type { getIntermediateString } from '@/texts/onboardingStories';
import { verticalScale as vs } from '@/theme';
import { OnboardingStoryStyle as sheet } from '@/theme/sheets/OnboardingStoryStyle';

import { currentWeek, weekProgress } from './weeks';
import { LateButton } from '../shared/story/StoryButton';
import { Slide } from '../shared/story/StoryStage';
import type { Story } from '../shared/story/useStory';

/**
 * The key type is borrowed from getIntermediateString, so only keys of that text table are
 * accepted.
 */
type TextOf = (key: Parameters<typeof getIntermediateString>[1]) => string;

interface Props {
  story: Story;
  weeks: OnboardingWeekEntry[];
  text: TextOf;
  onPress(): void;
}

interface Stop {
  badge: string;
  title: string;
  description: string;
}

/**
 * Only the first entry keeps its own second text; later ones get the shared upcoming line. Entries
 * for weeks 12 and 16 give the badges "WEEK 12" and "WEEK 16", and only week 12 shows its
 * onboarding_text_2. Missing fields become empty strings.
 */
const stopsOf = (weeks: OnboardingWeekEntry[], text: TextOf): Stop[] =>
  weeks.map((entry, index) => ({
    badge: `WEEK ${entry.onboarding_week ?? ''}`,
    title: entry.onboarding_text_1 ?? '',
    description: index === 0 ? (entry.onboarding_text_2 ?? '') : text('slide_common_upcoming'),
  }));

/**
 * Used for an empty list: the current stop, then weeks 16 and 20. The current one must come first,
 * because the slide treats index 0 as current. `as const` keeps 16 and 20 literal, so the keys
 * built from them are still checked.
 */
const usualStops = (text: TextOf): Stop[] => [
  {
    badge: text('slide_2_timeline_current_1'),
    title: text('slide_2_timeline_current_2'),
    description: text('slide_2_timeline_current_3'),
  },
  ...([16, 20] as const).map((week) => ({
    badge: text(`slide_2_timeline_week${week}_1`),
    title: text(`slide_2_timeline_week${week}_2`),
    description: text('slide_common_upcoming'),
  })),
];

/** Where she stands in her pregnancy, and what comes next. */
export function WeekSlide({ story, weeks, text, onPress }: Props) {
  // The same position as `at` below; if the two differed, the button and the blinking would start
  // on another slide.
  const isArrived = story.currentSlide === 2;
  // Week 12 gives "WEEK 12", "12/40 WEEKS" and a bar of 30 percent. Without a readable week this
  // is 0: the labels come from the text table and the bar stands at 10 percent.
  const week = currentWeek(weeks);
  const stops = weeks.length ? stopsOf(weeks, text) : usualStops(text);
  return (
    <Slide
      story={story}
      at={2}
      button={<LateButton isArrived={isArrived} title={text('slide_2_button')} onPress={onPress} />}
    >
      <Image source={pictures.story_weeks} style={styles.picture} />
      <Text style={sheet.h2} role="heading">
        {text('slide_2_headline')}
      </Text>
      <View style={[sheet.cardShadow, styles.card]}>
        <View style={sheet.progressBarContainer}>
          <View style={sheet.progressLabel}>
            <Text style={sheet.progressLabelText}>
              {week > 0 ? `WEEK ${week}` : text('slide_2_progress_1')}
            </Text>
            <Text style={sheet.progressLabelText}>
              {week > 0 ? `${week}/40 WEEKS` : text('slide_2_progress_2')}
            </Text>
          </View>
          <View style={sheet.progressTrack}>
            <View style={[sheet.progressFill, { width: `${weekProgress(week)}%` }]} />
          </View>
        </View>
        <View style={sheet.timelineBox}>
          <View style={sheet.timelineLine} />
          {stops.map((stop, index) => (
            <TimelineStop key={index} stop={stop} isCurrent={index === 0} isBlinking={isArrived} />
          ))}
        </View>
      </View>
      <Text style={[sheet.resolutionText, styles.footer]}>
        {text('slide_2_footer_1')}
        <Text style={sheet.resolutionHighlight}>{text('slide_2_footer_2')}</Text>
      </Text>
    </Slide>
  );
}

/**
 * Only the current stop gets the active dot and badge, and only its badge fades to 0.3 and back,
 * as long as the slide is on show.
 */
function TimelineStop({
  stop,
  isCurrent,
  isBlinking,
}: {
  stop: Stop;
  isCurrent: boolean;
  isBlinking: boolean;
}) {
  return (
    <View style={sheet.timelineItem}>
      <View style={[sheet.timelineDot, isCurrent && sheet.timelineDotActive]} />
      <Repeating duration={2000} opacity={[1, 0.3, 1]} isOn={isCurrent && isBlinking}>
        <Text style={[sheet.tBadge, isCurrent && sheet.tBadgeActive]}>{stop.badge}</Text>
      </Repeating>
      <Text style={sheet.tTitle}>{stop.title}</Text>
      <Text style={sheet.tDesc}>{stop.description}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: vs(190), height: vs(131), marginBottom: vs(10) },
  card: { marginTop: vs(12) },
  footer: { marginTop: vs(16), marginBottom: vs(10) },
});
