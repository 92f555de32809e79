import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

import { AppColors } from '@/theme';
import { LanguageStyle } from '@/theme/sheets/LanguageStyle';

import { Text, type TextProps } from './Text';

interface Props {
  title: string;
  disabled?: boolean;
  /** Looks as if it were disabled, yet answers a press. */
  isFaded?: boolean;
  /** Takes the room that its row leaves. */
  fillsRow?: boolean;
  onPress(): void;
  /** Of the pill; its margins keep the button's place. */
  style?: StyleProp<ViewStyle>;
  textStyle?: TextProps['style'];
}

/** The pink pill that leads on. */
export function GradientButton({
  title,
  disabled,
  isFaded = disabled,
  fillsRow,
  onPress,
  style,
  textStyle,
}: Props) {
  return (
    <Pressable
      role="button"
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => ({
        flex: fillsRow ? 1 : undefined,
        alignSelf: 'center',
        opacity: isFaded ? 0.5 : pressed ? 0.85 : 1,
      })}
    >
      <LinearGradient
        colors={[AppColors.LinerFirst, AppColors.LinerSecound]}
        style={[LanguageStyle.lanSubmitButton, style]}
      >
        <Text style={[LanguageStyle.lanSubmitButtonText, textStyle]}>{title}</Text>
      </LinearGradient>
    </Pressable>
  );
}
