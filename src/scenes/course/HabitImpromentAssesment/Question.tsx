import { Pressable, StyleSheet, View } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { Text } from '@/components/Text';
import type { HabitQuestion } from '@/domain/records/content';
import { AppColors, type Faces } from '@/theme';

const optionNames = ['option_1', 'option_2', 'option_3'] as const;
export type OptionName = (typeof optionNames)[number];

interface Props {
  question: HabitQuestion;
  chosen?: OptionName;
  faces: Faces;
  onChoose(name: OptionName): void;
}

export function Question({ question, chosen, faces, onChoose }: Props) {
  return (
    <View style={styles.question} role="radiogroup">
      <Text style={[styles.text, { fontFamily: faces.w700 }]} role="heading">
        {question.question}
      </Text>
      {optionNames.map((name) => {
        const isChosen = name === chosen;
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
    </View>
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
  chosen: { borderColor: AppColors.THEME_PINK, backgroundColor: AppColors.LIGHT_PINK },
  label: { flex: 1, fontSize: 16, lineHeight: 24, color: AppColors.DARL_GRAY },
});
