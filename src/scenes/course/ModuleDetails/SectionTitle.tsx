/*
 * A section's heading in one common look, marked as a heading for screen readers.
 */
import { StyleSheet } from 'react-native';

import { Text } from '@/components/Text';
import { AppColors, AppFonts } from '@/theme';

export const SectionTitle = ({ text }: { text: string }) => (
  <Text style={styles.title} role="heading">
    {text}
  </Text>
);

/**
 * The side margin equals the 20 points that the strips use as padding.
 */
const styles = StyleSheet.create({
  title: {
    marginHorizontal: 20,
    marginBottom: 12,
    fontFamily: AppFonts.FONT_FAMILY_BOLD,
    fontSize: 17,
    lineHeight: 28,
    color: AppColors.DARL_GRAY,
  },
});
