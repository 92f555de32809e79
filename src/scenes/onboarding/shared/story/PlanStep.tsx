import { Animated, Easing, Image, StyleSheet, View } from 'react-native';

import { pictures, type PictureName } from '@/assets/pictures';
import { move, swing, useMotion, useValue } from '@/components/motion/motion';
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
  const fill = useValue(0);
  const checkScale = useValue(0);
  const breatheAnim = useValue(0);

  useMotion(isActive, () => move(fill, 1, 3000, Easing.linear), onFilled);
  useMotion(isActive, () => swing(breatheAnim, 0, 1, 750));
  useMotion(isCompleted, () =>
    Animated.spring(checkScale, { toValue: 1, friction: 5, useNativeDriver: true }),
  );

  const glow = breatheAnim.interpolate({ inputRange: [0, 1], outputRange: [0.5, 1] });
  return (
    <View style={isActive && styles.active}>
      {isActive && <Animated.View style={[styles.glow, { opacity: glow }]} />}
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

const styles = StyleSheet.create({
  active: { transform: [{ scale: 1.02 }] },
  activeEdge: { borderColor: StoryColors.pink },
  // Not by elevation, which would lift it above the step.
  glow: { position: 'absolute', inset: 0, borderRadius: 16, boxShadow: `0px 4px 22px ${StoryColors.pink}55` },
});
