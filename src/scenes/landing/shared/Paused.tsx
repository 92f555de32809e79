/*
 * Draws a small pink badge with a fixed English word, hence the English bold face; the caller's
 * style comes last in the array and wins wherever both set the same property.
 */
import { StyleSheet, type TextStyle } from 'react-native';

import { Text } from '@/components/Text';
import { AppColors, AppFonts } from '@/theme';

/** On the course's entry while her course is paused. */
export const Paused = ({ style }: { style?: TextStyle }) => <Text style={[styles.badge, style]}>Paused</Text>;

const styles = StyleSheet.create({
  badge: {
    paddingVertical: 3,
    paddingHorizontal: 9,
    overflow: 'hidden',
    borderRadius: 10,
    fontFamily: AppFonts.FONT_FAMILY_EN_700,
    fontSize: 11,
    color: AppColors.white_pure,
    backgroundColor: AppColors.THEME_PINK,
  },
});
