/*
 * Draws a pill with a centred title and an arrow at its right edge, either in the two-colour
 * gradient or in plain pink. It has no disabled state: each press reaches onPress, so the page
 * must deal with a missing answer itself.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Image, Pressable, StyleSheet } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Text } from '@/components/Text';
import { AppColors, AppFonts, lifted } from '@/theme';

interface Props {
  title: string;
  /** In one colour, as after the sign-in. */
  plain?: boolean;
  onPress(): void;
}

const gradient = [AppColors.LinerFirst, AppColors.LinerSecound] as const;
/**
 * The gradient takes at least two colours, so a flat fill is the same pink twice.
 */
const pink = [AppColors.THEME_PINK, AppColors.THEME_PINK] as const;

/** The wide button at the foot of a question. */
export function ContinueButton({ title, plain, onPress }: Props) {
  return (
    <Pressable role="button" onPress={onPress} style={({ pressed }) => ({ opacity: pressed ? 0.85 : 1 })}>
      <LinearGradient colors={plain ? pink : gradient} style={styles.pill}>
        <Text style={styles.title}>{title}</Text>
        <Image source={pictures.ic_next_payment} style={styles.arrow} />
      </LinearGradient>
    </Pressable>
  );
}

/**
 * The arrow is placed absolutely, which keeps the title centred on the whole pill. A radius of 26
 * is half the minimum height of 52 and gives round ends.
 */
const styles = StyleSheet.create({
  pill: {
    minHeight: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 26,
    ...lifted(4, AppColors.THEME_PINK),
  },
  title: {
    fontFamily: AppFonts.FONT_FAMILY_EN_500,
    fontSize: 17,
    lineHeight: 26,
    color: AppColors.white_pure,
  },
  arrow: { position: 'absolute', right: 20, width: 22, height: 22 },
});
