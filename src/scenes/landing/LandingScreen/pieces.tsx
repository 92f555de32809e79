/*
 * Small parts that cards share: a line with a sign, a badge and a button on a coloured ground.
 * They hold no state. When and Badge draw nothing for an empty text, so callers can pass ''
 * instead of testing first.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { Text } from '@/components/Text';
import { AppColors } from '@/theme';
import { LandingScreenStyle as sheet } from '@/theme/sheets/LandingScreenStyle';

// What the cards of workshops and classes have in common.

/** A date or a time behind its sign. */
export const When = ({ sign, text }: { sign: 'calendar' | 'clock'; text: string }) =>
  text !== '' && (
    <View style={sheet.EventTimeContainer}>
      <LineIcon name={sign} size={14} color={AppColors.headerColorP} />
      <Text style={[sheet.EventTimeText, styles.when]}>{text}</Text>
    </View>
  );

/**
 * The double negation turns '' and undefined into false, which React leaves out.
 */
export const Badge = ({ text }: { text?: string }) =>
  !!text && (
    <View style={[sheet.headerTagConatiner, styles.badge]}>
      <Text style={sheet.headerTagText}>{text}</Text>
    </View>
  );

/**
 * A gradient takes at least two colours, so a plain ground names the same one twice. The keys are
 * also the permitted values of `ground`, so a new entry here widens ButtonProps by itself.
 */
const grounds = {
  pink: [AppColors.LinerFirst, AppColors.LinerSecound],
  green: [AppColors.GREEN, AppColors.GREEN],
  black: [AppColors.BLACK, AppColors.BLACK],
} as const;

export interface ButtonProps {
  title: string;
  ground?: keyof typeof grounds;
  style?: StyleProp<ViewStyle>;
  onPress(): void;
}

/**
 * The given style goes to the pressable area, not to the gradient inside, whose look stays the
 * same for all callers.
 */
export const CardButton = ({ title, ground = 'pink', style, onPress }: ButtonProps) => (
  <Pressable role="button" style={style} onPress={onPress}>
    <LinearGradient colors={grounds[ground]} style={[sheet.EventBookButton, styles.face]}>
      <Text style={sheet.EventBookButtonText}>{title}</Text>
    </LinearGradient>
  </Pressable>
);

const styles = StyleSheet.create({
  when: { flexShrink: 1 },
  badge: { backgroundColor: AppColors.red_color },
  face: { minHeight: 44, paddingHorizontal: 10 },
});
