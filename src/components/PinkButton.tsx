/*
 * Draws a button with a word in it, filled with pink or, when plain, white with a pink border and
 * pink word. Its look is built by layering styles, later ones overriding earlier ones.
 */
import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { AppColors, AppFonts } from '@/theme';

import { Text, type TextProps } from './Text';

interface Props {
  title: string;
  /** A border in place of the filling. */
  plain?: boolean;
  onPress: () => void;
  /**
   * Applied last, even after the pressed style: an opacity given here also replaces the 0.8 of a
   * press.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * Comes after the plain title's style, so a colour given here wins in both looks.
   */
  textStyle?: TextProps['style'];
}

/** A button that is only its word. */
export const PinkButton = ({ title, plain, onPress, style, textStyle }: Props) => (
  <Pressable
    role="button"
    style={({ pressed }) => [styles.button, plain && styles.plain, pressed && styles.pressed, style]}
    onPress={onPress}
  >
    <Text style={[styles.title, plain && styles.plainTitle, textStyle]}>{title}</Text>
  </Pressable>
);

/**
 * The border is there in both looks, so plain changes no measurements.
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
  pressed: { opacity: 0.8 },
  title: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: 15, color: AppColors.white_pure },
  plainTitle: { color: AppColors.THEME_PINK },
});
