/*
 * Draws one step of the plan and reports when its time is up. The parent moves state from waiting
 * to active to completed: active starts the fill, its end is reported through onFilled, and the
 * parent answers with completed, which starts the tick's spring.
 */
import { Animated, Easing, Image, StyleSheet, View } from 'react-native';

import { pictures, type PictureName } from '@/assets/pictures';
import { move, useMotion, useValue } from '@/components/motion/motion';
import { Repeating } from '@/components/motion/Repeating';
import { Text } from '@/components/Text';
import { OnboardingStoryStyle as sheet, StoryColors } from '@/theme/sheets/OnboardingStoryStyle';

import { Tick } from './Tick';

export type StepState = 'waiting' | 'active' | 'completed';

interface Props {
  text: string;
  icon: PictureName;
  state: StepState;
  onFilled(): void;
}

/** A step of the plan: while it is active a bar fills under it, and then its tick springs in. */
export function PlanStep({ text, icon, state, onFilled }: Props) {
  const isActive = state === 'active';
  const isCompleted = state === 'completed';
  // Belongs to the step, not to the bar, which is drawn only while the step is active.
  const fill = useValue(0);
  const checkScale = useValue(0);

  // Linear over 3 seconds, so three steps in a row take about 9 seconds. onFilled goes along as
  // the callback; without that report the parent would never activate the next step.
  useMotion(isActive, () => move(fill, 1, 3000, Easing.linear), onFilled);
  // The tick is in the layout from the start at scale 0, so the text doesn't shift when it springs
  // in.
  useMotion(isCompleted, () =>
    Animated.spring(checkScale, { toValue: 1, friction: 5, useNativeDriver: true }),
  );

  return (
    <View style={isActive && styles.active}>
      {isActive && <Repeating duration={1500} opacity={[0.5, 1, 0.5]} style={styles.glow} />}
      <View
        style={[sheet.processStep, isActive && styles.activeEdge, isCompleted && sheet.processStepCompleted]}
      >
        <View style={sheet.stepHeader}>
          <Image source={pictures[icon]} style={sheet.processIcon} resizeMode="contain" />
          <Text style={sheet.processText}>{text}</Text>
          <Animated.View style={{ transform: [{ scale: checkScale }] }}>
            <Tick style={sheet.processCheck} />
          </Animated.View>
        </View>
        {isActive && (
          <View style={sheet.stepLoader}>
            <Animated.View style={[sheet.stepLoaderFill, { transform: [{ scaleX: fill }] }]} />
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * The glow appends 55 to StoryColors.pink as an alpha of about a third, which needs that colour to
 * be a six-digit hex value.
 */
const styles = StyleSheet.create({
  active: { transform: [{ scale: 1.02 }] },
  activeEdge: { borderColor: StoryColors.pink },
  // Not by elevation, which would lift it above the step.
  glow: { position: 'absolute', inset: 0, borderRadius: 16, boxShadow: `0px 4px 22px ${StoryColors.pink}55` },
});
