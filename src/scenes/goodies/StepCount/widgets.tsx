/*
 * Holds the visible parts of the step counter: the goal with its buttons, the day's figures, the
 * running time and the walk controls. They keep no state; their numbers come in as props, and
 * presses go back through the handlers. Labels and blinking are worked out from `time`, `steps`
 * and `active` on each render.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/IconButton';
import { Text } from '@/components/Text';
import { twoDigits } from '@/domain/clock';
import { STEP } from '@/features/tools/images';
import { distanceOf } from '@/features/tools/toolCards';
import { useSpoken } from '@/texts/spoken';
import { AppColors } from '@/theme';
import { StepCountStyle as sheet } from '@/theme/sheets/StepCountStyle';

interface GoalProps {
  goal: number;
  decreaseGoal(): void;
  increaseGoal(): void;
}

export function SetStepGoal({ goal, decreaseGoal, increaseGoal }: GoalProps) {
  const spoken = useSpoken();
  // Shared by both buttons, so that minus and plus stay alike in size and colour.
  const look = { size: 25, color: AppColors.GOODIES_STEP_BROWN };
  return (
    <View style={sheet.goalView}>
      <Text style={sheet.goalText}>Set goal</Text>
      <View style={sheet.goalContainer}>
        <IconButton {...look} icon="minus" label={spoken('Fewer steps')} onPress={decreaseGoal} />
        <View style={sheet.goalValue}>
          <Text style={sheet.goalValueText}>{goal}</Text>
        </View>
        <IconButton {...look} icon="plus" label={spoken('More steps')} onPress={increaseGoal} />
      </View>
    </View>
  );
}

/**
 * The distance is derived from the steps on each render and isn't stored, so the two can't drift
 * apart.
 */
export const CompleteStep = ({ steps }: { steps: number }) => (
  <View style={sheet.stepRemainingContainer}>
    <View style={sheet.addition}>
      <Figure label="Steps" value={steps} />
      <Figure label="Distance" value={distanceOf(steps)} />
    </View>
    <STEP {...sheet.centerImage} />
    <Text style={sheet.stepRemainingText}>Today</Text>
  </View>
);

/**
 * The group carries the label, so a screen reader can tie the number to its meaning.
 */
const Figure = ({ label, value }: { label: string; value: string | number }) => (
  <View role="group" aria-label={label}>
    <Text style={sheet.stepDescription}>{label}</Text>
    <Text style={sheet.stepCountDescription}>{value}</Text>
  </View>
);

/** The colon between its minutes and seconds blinks while it runs. */
export const Timer = ({ time, active }: { time: number; active: boolean }) => (
  <View style={sheet.walkingContainer}>
    <Text style={sheet.timeText}>Time</Text>
    <View style={[sheet.timing, styles.digits]} role="timer">
      <Digits label="Min" value={(time / 60) % 60} />
      <View style={[sheet.blinkContainer, styles.colon]}>
        <Text style={[sheet.blink, active && time % 2 === 1 && styles.unseen]}>:</Text>
      </View>
      <Digits label="Sec" value={time % 60} />
    </View>
  </View>
);

/**
 * Minutes come in as a fraction: at 90 seconds the value is 1.5 and the seconds are 30, so making
 * whole digits is left to `twoDigits`. Minutes start over at 60, since the timer has no field for
 * hours.
 */
const Digits = ({ label, value }: { label: string; value: number }) => (
  <View style={sheet.center}>
    <View style={sheet.timeDigit}>
      <Text style={sheet.hourDigit}>{twoDigits(value)}</Text>
    </View>
    <Text style={sheet.minText}>{label}</Text>
  </View>
);

interface WalkingProps {
  active: boolean;
  time: number;
  steps: number;
  handleStartPause(): void;
  handleReset(): void;
}

/**
 * A fresh screen offers Start alone. A walk of 30 seconds shows Pause and Stop, and once paused
 * Resume and Stop. After Stop the time is 0, so Start returns, with Reset beside it as long as
 * there are steps to clear.
 */
export function Walking({ active, time, steps, handleStartPause, handleReset }: WalkingProps) {
  const timerText = active ? 'Pause' : time === 0 ? 'Start' : 'Resume';
  // Follows what `handleReset` does at that moment: with time on the clock it ends the walk and
  // keeps the steps, at zero it clears them.
  const stopText = time > 0 ? 'Stop' : 'Reset';
  return (
    <View style={sheet.walkingContainer}>
      <Text style={sheet.walkingText}>Walking</Text>
      <View style={sheet.btnContainer}>
        <Pressable role="button" style={sheet.fillBtn} onPress={handleStartPause}>
          <Text style={sheet.startText}>{timerText}</Text>
        </Pressable>
        {(time > 0 || steps > 0) && (
          <Pressable role="button" style={sheet.btn} onPress={handleReset}>
            <Text style={sheet.stopText}>{stopText}</Text>
          </Pressable>
        )}
      </View>
    </View>
  );
}

/**
 * `digits` aligns to the top and `colon` borrows the height of the digit box, which keeps the
 * colon beside the numbers and not beside the labels under them. `unseen` hides it by opacity, so
 * it keeps its width and the digits don't jump at each blink.
 */
const styles = StyleSheet.create({
  digits: { alignItems: 'flex-start' },
  colon: { height: sheet.timeDigit.height },
  unseen: { opacity: 0 },
});
