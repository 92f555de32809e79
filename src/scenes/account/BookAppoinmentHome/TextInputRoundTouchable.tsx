/*
 * Draws a box that looks like an input but can't be typed in: it shows a value, or a hint in its
 * place, and passes each press to the parent.
 */
import { Pressable, StyleSheet } from 'react-native';

import { MenuIcon } from '@/components/illustrations/MenuIcon';
import { Text } from '@/components/Text';
import { AppColors, AppFonts, lifted } from '@/theme';
import { AccountProfileStyle } from '@/theme/sheets/AccountProfileStyle';

interface Props {
  placeHolder: string;
  /**
   * An empty string means not filled yet: the hint is then shown in the lighter colour. The spoken
   * label joins both and drops what is empty, so "select date" alone becomes "select date,
   * 05-03-2025" once a day is picked.
   */
  value: string;
  onPress(): void;
}

/** A field that is filled elsewhere: a press leads there. */
export const TextInputRoundTouchable = ({ placeHolder, value, onPress }: Props) => (
  <Pressable
    role="button"
    aria-label={[placeHolder, value].filter(Boolean).join(', ')}
    onPress={onPress}
    style={({ pressed }) => [styles.box, pressed && styles.pressed]}
  >
    <Text style={[AccountProfileStyle.postDateInput, styles.text, !value && styles.empty]}>
      {value || placeHolder}
    </Text>
    <MenuIcon name="calendar" size={23} color={AppColors.LIGHT_GRAY} />
  </Pressable>
);

const styles = StyleSheet.create({
  box: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 16,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: AppColors.VERY_LIGHT_GRAY,
    borderRadius: 16,
    backgroundColor: AppColors.white_pure,
    ...lifted(3),
  },
  pressed: { opacity: 0.7 },
  text: { flex: 1, fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: 15 },
  empty: { color: AppColors.LIGHT_GRAY },
});
