import { StyleSheet } from 'react-native';

import { Text } from '@/components/Text';
import { AppColors, AppFonts } from '@/theme';

/** Of what she writes about an activity. */
export const maxLength = 200;

/** How much room is left. */
export const Counter = ({ text }: { text: string }) => (
  <Text style={styles.counter}>
    {Math.max(maxLength - text.length, 0)}/{maxLength}
  </Text>
);

const styles = StyleSheet.create({
  counter: {
    alignSelf: 'flex-end',
    fontFamily: AppFonts.FONT_FAMILY_REGULAR,
    fontSize: 12,
    lineHeight: 18,
    color: AppColors.LIGHT_GRAY,
  },
});
