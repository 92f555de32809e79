import { useEffect } from 'react';
import { Animated, Pressable } from 'react-native';

import { move, useValue } from '@/components/motion/motion';
import { Text } from '@/components/Text';
import { OnboardingStoryStyle as sheet, StoryColors } from '@/theme/sheets/OnboardingStoryStyle';

interface Props {
  title: string;
  onPress(): void;
  isFull?: boolean;
  /** Without one the button looks the same while it is pressed. */
  highlight?: boolean;
  isRed?: boolean;
  /** While its slide is out of sight. */
  disabled?: boolean;
}

export function StoryButton({ title, onPress, isFull, highlight, isRed, disabled }: Props) {
  return (
    <Pressable
      role="button"
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [
        isFull ? sheet.btnFull : sheet.btnPrimary,
        isRed && { backgroundColor: StoryColors.red },
        highlight && pressed && { opacity: 0.85 },
      ]}
    >
      <Text style={sheet.btnText}>{title}</Text>
    </Pressable>
  );
}

/** A button that comes in a moment after its slide has arrived. */
export function LateButton({ isArrived, ...props }: Props & { isArrived: boolean }) {
  const opacity = useValue(0);
  useEffect(() => {
    if (!isArrived) return;
    const timer = setTimeout(() => move(opacity, 1, 500).start(), 500);
    return () => clearTimeout(timer);
  }, [isArrived, opacity]);
  return (
    <Animated.View style={{ opacity }}>
      <StoryButton {...props} disabled={!isArrived} />
    </Animated.View>
  );
}
