/*
 * A centred line of fixed English text without props, so it reads the same whatever language has
 * been chosen.
 */
import { StyleSheet } from 'react-native';

import { Text } from '@/components/Text';
import { AppColors, AppFonts } from '@/theme';

/** Stands where no workshop can be booked. */
export const NoSlot = () => <Text style={styles.none}>Slot will be available soon.</Text>;

const styles = StyleSheet.create({
  none: {
    paddingVertical: 16,
    textAlign: 'center',
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: 14,
    color: AppColors.LIGHT_GRAY,
  },
});
