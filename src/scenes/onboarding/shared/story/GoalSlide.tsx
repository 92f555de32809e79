/*
 * Shows the goals as checkbox cards with a late button beneath them, as slide 4 of the story. The
 * selection, the validation flag and the shake all live in the story object: a tap on a card calls
 * toggleGoal and the new selectedGoals come back to mark it. The button's press goes straight to
 * the caller's onPress, and this code reacts to the outcome only through showValidation and
 * shakeAnim.
 */
import { Animated, Image, Pressable, StyleSheet, View } from 'react-native';

import { pictures, type PictureName } from '@/assets/pictures';
import { Text } from '@/components/Text';
import { verticalScale as vs } from '@/theme';
import { OnboardingStoryStyle as sheet } from '@/theme/sheets/OnboardingStoryStyle';

import { LateButton } from './StoryButton';
import { Slide } from './StoryStage';
import { Tick } from './Tick';
import type { GoalId, Story } from './useStory';

/**
 * Typed as a Record over GoalId, so a new goal doesn't compile until it has a picture here.
 */
const images: Record<GoalId, PictureName> = {
  iq: 'story_iq',
  eq: 'story_eq',
  sq: 'story_sq',
  pq: 'story_pq',
};

export interface Goal {
  /**
   * Also the React key of its card, so an id may occur only once in goals.
   */
  id: GoalId;
  title: string;
  description: string;
}

interface Props {
  story: Story;
  headline: string;
  /**
   * When absent or empty, no line is drawn for it.
   */
  subtitle?: string;
  goals: Goal[];
  button: string;
  onPress(): void;
}

/** The slide on which she picks what she wishes for her baby: as many goals as she likes, but one at least. */
export function GoalSlide({ story, headline, subtitle, goals, button, onPress }: Props) {
  const { selectedGoals, showValidation, shakeAnim, toggleGoal } = story;
  // Holds back both the button and the cards until the story stands at this slide, so that nothing
  // can be picked while it is out of sight. The number must match the position given to Slide
  // below.
  const isArrived = story.currentSlide === 4;
  return (
    <Slide
      story={story}
      at={4}
      button={
        <LateButton
          isArrived={isArrived}
          title={showValidation ? 'Please select at least one' : button}
          isRed={showValidation}
          highlight
          onPress={onPress}
        />
      }
    >
      <Image source={pictures.story_goals} style={styles.picture} />
      <Text style={sheet.h2} role="heading">
        {headline}
      </Text>
      {subtitle ? <Text style={[sheet.subtitle, styles.subtitle]}>{subtitle}</Text> : null}
      <Animated.View style={[sheet.goalGrid, styles.goals, { transform: [{ translateX: shakeAnim }] }]}>
        {goals.map((goal) => (
          <GoalCard
            key={goal.id}
            goal={goal}
            isSelected={selectedGoals.includes(goal.id)}
            disabled={!isArrived}
            onPress={() => toggleGoal(goal.id)}
          />
        ))}
      </Animated.View>
    </Slide>
  );
}

/**
 * A card keeps no state: isSelected comes from the story, so its look and aria-checked can't drift
 * apart.
 */
interface CardProps {
  goal: Goal;
  isSelected: boolean;
  disabled: boolean;
  onPress(): void;
}

/**
 * Looks up its picture in two steps, from the goal's id to a picture name and from there to the
 * image. An empty description leaves out its line, and the title then stands alone.
 */
function GoalCard({ goal, isSelected, disabled, onPress }: CardProps) {
  return (
    <Pressable
      role="checkbox"
      aria-checked={isSelected}
      disabled={disabled}
      onPress={onPress}
      style={[sheet.goalCard, isSelected && sheet.goalCardSelected]}
    >
      <Image source={pictures[images[goal.id]]} style={sheet.goalIcon} resizeMode="contain" />
      <View style={sheet.goalContent}>
        <Text style={sheet.goalTitle}>{goal.title}</Text>
        {goal.description ? (
          <Text style={[sheet.goalDesc, isSelected && sheet.goalDescSelected]}>{goal.description}</Text>
        ) : null}
      </View>
      <Tick style={[sheet.checkmark, isSelected && sheet.checkmarkSelected]} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  picture: { width: vs(180), height: vs(124), marginBottom: vs(12) },
  subtitle: { marginTop: vs(4) },
  goals: { marginTop: vs(18), marginBottom: vs(14) },
});
