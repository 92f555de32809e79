/*
 * Draws the slide at position 3, two cards beneath a heading, with its texts handed in by the
 * caller. Movement depends on whether the story stands here: the first card shakes, the glow
 * behind the second one pulses, and the button learns of the arrival as well.
 */
import { Image, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Repeating } from '@/components/motion/Repeating';
import { Text } from '@/components/Text';
import { verticalScale as vs } from '@/theme';
import { OnboardingStoryStyle as sheet, StoryColors } from '@/theme/sheets/OnboardingStoryStyle';

import { LateButton } from '../shared/story/StoryButton';
import { Slide } from '../shared/story/StoryStage';
import type { Story } from '../shared/story/useStory';

interface Props {
  story: Story;
  title: string;
  calm: string;
  balance: string;
  button: string;
  onPress(): void;
}

/** Five quick turns, then a second of rest. */
const jitter = {
  duration: 1300,
  rotate: [0, -1, 1, -1, 1, 0, 0],
  at: [0, 60, 120, 180, 240, 300, 1300].map((time) => time / 1300),
};

/** Two things that help; the story passes it over for now. */
export function BalanceSlide({ story, title, calm, balance, button, onPress }: Props) {
  // Switches both animations, so neither is on while another slide is showing; it has to name the
  // same position as `at` below.
  const isArrived = story.currentSlide === 3;
  return (
    <Slide
      story={story}
      at={3}
      button={<LateButton isArrived={isArrived} title={button} onPress={onPress} />}
    >
      <Text style={sheet.h2} role="heading">
        {title}
      </Text>
      <View style={styles.cards}>
        <Repeating {...jitter} isOn={isArrived} style={[sheet.comparisonCard, styles.calm]}>
          <Image source={pictures.story_iq} style={sheet.compIcon} resizeMode="contain" />
          <Text style={[sheet.compTitle, sheet.compTextContainer]}>{calm}</Text>
        </Repeating>
        <View>
          <Repeating duration={3000} opacity={[1, 0.4, 1]} isOn={isArrived} style={styles.glow} />
          <View style={[sheet.comparisonCard, sheet.comparisonCardGood, styles.balance]}>
            <Image source={pictures.story_balance} style={sheet.compIcon} resizeMode="contain" />
            <Text style={[sheet.compTitle, sheet.compTextContainer]}>{balance}</Text>
          </View>
        </View>
      </View>
    </Slide>
  );
}

/**
 * `glow` fills the wrapper that it shares with the balance card and is rendered first, so the card
 * covers it and the shadow shows around the edges. The 55 after the pink is a hexadecimal alpha of
 * about one third, which works only while StoryColors.pink is a six-digit hex colour.
 */
const styles = StyleSheet.create({
  cards: { width: '100%', maxWidth: 360, gap: vs(18), marginVertical: vs(28) },
  calm: { backgroundColor: '#E0F2FE', borderColor: '#BAE6FD', opacity: 0.9 },
  balance: { borderColor: StoryColors.pink },
  glow: { position: 'absolute', inset: 0, borderRadius: 16, boxShadow: `0px 4px 26px ${StoryColors.pink}55` },
});
