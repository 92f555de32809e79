/*
 * Shows the recommended steps with their disclaimer and offers to make them the goal. The text
 * appears as it was received, while the number made from it by recommendedSteps is what gets
 * applied. `goal.isApplied` decides between resetting and applying, so one button at most is
 * shown.
 */
import { StyleSheet, View } from 'react-native';

import { PinkButton } from '@/components/PinkButton';
import { Text } from '@/components/Text';
import { recommendedSteps, type StepCounterInfo } from '@/domain/walk';

import { sheet } from './sheet';
import type { StepGoal } from './useStepGoal';

interface Props {
  recommendation: NonNullable<StepCounterInfo['recommendation']>;
  goal: StepGoal;
}

/** What we recommend, which she can take as her goal. */
export function Recommendation({ recommendation: { recommendation_step, disclaimer }, goal }: Props) {
  // A value of 0 or less leaves the apply button out. The comparison matters: `steps &&` alone
  // would hand a bare 0 to the View, and React Native allows text only inside a Text.
  const steps = recommendedSteps(recommendation_step);
  return (
    <View>
      <Text style={sheet.heading} role="heading">
        Recommendation
      </Text>
      <View style={[sheet.card, styles.card]}>
        <Text style={sheet.value}>
          <Text style={sheet.label}>Recommended Steps : </Text>
          {recommendation_step}
        </Text>
        <Text style={sheet.value}>
          <Text style={sheet.label}>Disclaimer : </Text>
          {disclaimer}
        </Text>
        {goal.isApplied ? (
          <PinkButton plain title="Reset Recommendation" onPress={goal.reset} />
        ) : (
          steps > 0 && <PinkButton title="Apply Recommendation" onPress={() => goal.apply(steps)} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ card: { gap: 10 } });
