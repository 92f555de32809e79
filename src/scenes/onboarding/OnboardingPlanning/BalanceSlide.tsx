import { Animated, Image, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { move, swing, useMotion, useValue } from '@/components/motion/motion';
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

/** Two things that help; the story passes it over for now. */
export function BalanceSlide({ story, title, calm, balance, button, onPress }: Props) {
  const isArrived = story.currentSlide === 3;
  const jitterRotation = useValue(0);
  const glowOpacity = useValue(0.15);
  useMotion(isArrived, () =>
    Animated.loop(
      Animated.sequence([
        ...[-1, 1, -1, 1, 0].map((turn) => move(jitterRotation, turn, 60)),
        Animated.delay(1000),
      ]),
    ),
  );
  useMotion(isArrived, () => swing(glowOpacity, 0.25, 0.1, 1500));

  const rotate = jitterRotation.interpolate({ inputRange: [-1, 1], outputRange: ['-1deg', '1deg'] });
  const glow = glowOpacity.interpolate({ inputRange: [0.1, 0.25], outputRange: [0.4, 1] });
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
        <Animated.View style={[sheet.comparisonCard, styles.calm, { transform: [{ rotate }] }]}>
          <Image source={pictures.story_iq} style={sheet.compIcon} resizeMode="contain" />
          <Text style={[sheet.compTitle, sheet.compTextContainer]}>{calm}</Text>
        </Animated.View>
        <View>
          <Animated.View style={[styles.glow, { opacity: glow }]} />
          <View style={[sheet.comparisonCard, sheet.comparisonCardGood, styles.balance]}>
            <Image source={pictures.story_balance} style={sheet.compIcon} resizeMode="contain" />
            <Text style={[sheet.compTitle, sheet.compTextContainer]}>{balance}</Text>
          </View>
        </View>
      </View>
    </Slide>
  );
}

const styles = StyleSheet.create({
  cards: { width: '100%', maxWidth: 360, gap: vs(18), marginVertical: vs(28) },
  calm: { backgroundColor: '#E0F2FE', borderColor: '#BAE6FD', opacity: 0.9 },
  balance: { borderColor: StoryColors.pink },
  glow: { position: 'absolute', inset: 0, borderRadius: 16, boxShadow: `0px 4px 26px ${StoryColors.pink}55` },
});
