/*
 * Draws the planning story's second slide: a timeline with one active dot for each text in `path`,
 * closed by a highlighted line. It holds no state of its own; texts and press handler come from
 * the caller, and the button follows the story's current position.
 */
import { Image, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Text } from '@/components/Text';
import { verticalScale as vs } from '@/theme';
import { OnboardingStoryStyle as sheet } from '@/theme/sheets/OnboardingStoryStyle';

import { LateButton } from '../shared/story/StoryButton';
import { Slide } from '../shared/story/StoryStage';
import type { Story } from '../shared/story/useStory';

interface Props {
  story: Story;
  title: string;
  /**
   * Each text also serves as the React key of its stop, so the entries must differ from one
   * another.
   */
  path: string[];
  closing: string;
  button: string;
  onPress(): void;
}

/** The three months that lie before them. */
export function PathSlide({ story, title, path, closing, button, onPress }: Props) {
  return (
    <Slide
      story={story}
      at={2}
      button={<LateButton isArrived={story.currentSlide === 2} title={button} onPress={onPress} />}
    >
      <Image source={pictures.story_path} style={styles.picture} />
      <Text style={sheet.h2} role="heading">
        {title}
      </Text>
      <View style={[sheet.cardShadow, styles.card]}>
        <View style={styles.path}>
          <View style={sheet.timelineLine} />
          {path.map((stop) => (
            <View key={stop} style={sheet.timelineItem}>
              <View style={[sheet.timelineDot, sheet.timelineDotActive]} />
              <Text style={styles.stop}>{stop}</Text>
            </View>
          ))}
        </View>
        <Text style={[sheet.resolutionText, sheet.resolutionHighlight, styles.closing]}>{closing}</Text>
      </View>
    </Slide>
  );
}

/**
 * In `stop`, flatten gives the sheet's title style as a plain object that can be spread. The
 * marginTop has to come after the spread, or the sheet's own value would win.
 */
const styles = StyleSheet.create({
  picture: { width: vs(270), height: vs(186), marginBottom: vs(20) },
  card: { marginTop: vs(18), marginBottom: vs(18) },
  path: { gap: vs(20) },
  stop: { ...StyleSheet.flatten(sheet.tTitle), marginTop: 0 },
  closing: { marginTop: vs(20) },
});
