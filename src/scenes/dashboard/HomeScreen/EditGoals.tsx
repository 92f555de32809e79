/*
 * Shows a small pencil button that leads to the goal editor. The press hands the navigation to
 * whenOnline as a function, so that whenOnline decides if and when it runs.
 */
import { Pressable, StyleSheet } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { Text } from '@/components/Text';
import { whenOnline } from '@/core/whenOnline';
import { getString } from '@/texts/home';
import { AppColors, facesOf, scale } from '@/theme';

import type { SectionProps } from '../shared/sections';

/** The way to the goals from which her routine is made. */
export function EditGoals({ user: { info, language }, navigation }: SectionProps) {
  // Only defined here and not run: called straight from the press, it would skip whenOnline.
  // isFromEdit is the text 'yes', not a boolean.
  const _editGoalScreen = () =>
    navigation.navigate('EditGoalScreen', {
      user_lang: language,
      user_type: info.user_type,
      isFromEdit: 'yes',
    });
  return (
    <Pressable
      role="button"
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      onPress={() => void whenOnline(_editGoalScreen)}
    >
      <LineIcon name="pencil" color={AppColors.THEME_PINK} size={scale(14)} />
      <Text style={[styles.text, { fontFamily: facesOf(language).w500 }]}>
        {getString(language, 'edit_goals')}
      </Text>
    </Pressable>
  );
}

/**
 * minHeight keeps the button easy to hit though its text is small.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(5),
    minHeight: 44,
    paddingHorizontal: scale(10),
  },
  pressed: { opacity: 0.6 },
  text: { fontSize: scale(11), color: AppColors.textColorS },
});
