/*
 * Draws a button that is either filled with pink or white with a pink border.
 */
import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Text } from '@/components/Text';
import { AppColors, AppFonts } from '@/theme';

interface Props {
  title: string;
  /** A border in place of the filling. */
  plain?: boolean;
  onPress: () => void;
  /**
   * Goes to the pressable area and not to the title. It comes last in the list of styles, so it
   * can override both looks.
   */
  style?: StyleProp<ViewStyle>;
}

export const PinkButton = ({ title, plain, onPress, style }: Props) => (
  <Pressable role="button" style={[styles.button, plain && styles.plain, style]} onPress={onPress}>
    <Text style={[styles.title, plain && styles.plainTitle]}>{title}</Text>
  </Pressable>
);

/**
 * The filled button has a border too, in the colour of its filling. Both looks thus have the same
 * size, and `plain` needs to change no more than the background and the colour of the title.
 */
const styles = StyleSheet.create({
  button: {
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 18,
    borderWidth: 1,
    borderRadius: 14,
    borderColor: AppColors.THEME_PINK,
    backgroundColor: AppColors.THEME_PINK,
  },
  plain: { backgroundColor: AppColors.white_pure },
  title: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: 15, color: AppColors.white_pure },
  plainTitle: { color: AppColors.THEME_PINK },
});
