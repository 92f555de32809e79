/*
 * Shows one question as a radio group and reports a choice by the name of its option, not by its
 * text. The choice is held by the parent and comes back as chosen. The parent mounts a fresh
 * Question for each page through its key, so each one starts from its own offset and slides in
 * anew.
 */
import { Animated, Pressable, StyleSheet } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { move, useMotion, useValue } from '@/components/motion/motion';
import { Text } from '@/components/Text';
import type { HabitQuestion } from '@/domain/records/content';
import { AppColors, screenWidth, type Faces } from '@/theme';

/**
 * These names are fields of HabitQuestion, the values that are sent as answers, and the order on
 * the screen. OptionName is derived from the list, so the type follows when a name is added.
 */
const optionNames = ['option_1', 'option_2', 'option_3'] as const;
export type OptionName = (typeof optionNames)[number];

interface Props {
  question: HabitQuestion;
  chosen?: OptionName;
  faces: Faces;
  /** The side from which it slides in: -1 left, 1 right; with 0 it just stands there. */
  side: number;
  onChoose(name: OptionName): void;
}

export function Question({ question, chosen, faces, side, onChoose }: Props) {
  // On a screen 390 wide, side 1 starts at 390, just past the right edge, and side -1 at -390; the
  // motion then brings it to 0. With side 0 it starts in place and the motion is off.
  const translateX = useValue(side * screenWidth);
  useMotion(side !== 0, () => move(translateX, 0, 250));
  return (
    <Animated.View
      style={[styles.question, { transform: [{ translateX }] }]}
      role="radiogroup"
      aria-label={question.question}
    >
      <Text style={[styles.text, { fontFamily: faces.w700 }]} role="heading">
        {question.question}
      </Text>
      {optionNames.map((name) => {
        const isChosen = name === chosen;
        // A missing option, or one of spaces only, isn't drawn. The others keep their names: with
        // option_2 blank she sees two rows, and the second still reports option_3.
        const option = question[name]?.trim();
        return (
          !!option && (
            <Pressable
              key={name}
              role="radio"
              aria-checked={isChosen}
              style={[styles.option, isChosen && styles.chosen]}
              onPress={() => onChoose(name)}
            >
              <Text style={[styles.label, { fontFamily: faces.w400 }]}>{option}</Text>
              {isChosen && <LineIcon name="check" size={20} color={AppColors.THEME_PINK} />}
            </Pressable>
          )
        );
      })}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  question: { gap: 12 },
  text: { marginBottom: 12, fontSize: 20, lineHeight: 30, color: AppColors.DARL_GRAY },
  option: {
    minHeight: 54,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderWidth: 1,
    borderColor: AppColors.borderS,
    borderRadius: 14,
  },
  chosen: { borderColor: AppColors.THEME_PINK, backgroundColor: AppColors.THEME_LIGHT },
  label: { flex: 1, fontSize: 16, lineHeight: 24, color: AppColors.DARL_GRAY },
});
