/*
 * Draws a card with a small grey line above a bolder pink quote, both centred. It keeps no state
 * and shows the two strings as they are given.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { AppColors, AppFonts, lifted, scale as s } from '@/theme';

import { Text } from './Text';

/** A quote on a card, and what leads to it. */
export function GradientSecretBox({ topText, quoteText }: { topText: string; quoteText: string }) {
  // The colours run diagonally, from white in the top left corner to light pink in the bottom
  // right, as x and y are fractions of the card's size.
  return (
    <LinearGradient
      colors={[AppColors.WHITE, AppColors.LIGHT_PINK]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={styles.card}
    >
      <Text style={styles.top}>{topText}</Text>
      <Text style={styles.quote}>{quoteText}</Text>
    </LinearGradient>
  );
}

/**
 * The result of lifted is spread last, so its keys win over equal ones above.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    marginTop: s(20),
    padding: s(16),
    borderWidth: 0.5,
    borderColor: AppColors.THEME_LIGHT,
    borderRadius: s(16),
    ...lifted(2, AppColors.BLACK, {
      shadowOpacity: 0.06,
      shadowRadius: 8,
      shadowOffset: { width: 0, height: 3 },
    }),
  },
  top: {
    fontFamily: AppFonts.FONT_FAMILY_EN_300,
    fontSize: s(14),
    lineHeight: 22,
    color: '#5B6770',
    textAlign: 'center',
  },
  quote: {
    marginTop: 6,
    fontFamily: AppFonts.FONT_FAMILY_EN_700,
    fontSize: s(16),
    lineHeight: 24,
    color: AppColors.THEME_PINK,
    textAlign: 'center',
  },
});
