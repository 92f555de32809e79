/*
 * Draws one meal as a radio button whose colours follow the selection; it keeps no state, so the
 * parent has to change isSelected after onPress.
 */
import { Pressable } from 'react-native';

import { Text } from '@/components/Text';
import { AppColors } from '@/theme';
import { RecipeStyle as styles } from '@/theme/sheets/RecipeStyle';

interface Props {
  item: { title: string; isSelected: boolean };
  onPress(): void;
}

/** The chip of one of the day's meals. */
export function Slider({ item: { title, isSelected }, onPress }: Props) {
  // The colour objects stand last in their style arrays, so they win over whatever the sheet sets
  // for the same keys.
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      onPress={onPress}
      style={[
        styles.viewMenu,
        {
          borderColor: AppColors.DARL_GRAY,
          backgroundColor: isSelected ? AppColors.THEME_PINK : AppColors.WHITE,
        },
      ]}
    >
      <Text style={[styles.txtMenuTitle, { color: isSelected ? AppColors.WHITE : AppColors.LIGHT_GRAY }]}>
        {title}
      </Text>
    </Pressable>
  );
}
