import { StyleSheet } from 'react-native';

import { Text } from '@/components/Text';
import { AppColors, AppFonts, scale } from '@/theme';

/** The heading of a section: its first word leads in pink. */
export const TwoToneHeading = ({ lead, children }: { lead: string; children: string }) => (
  <Text role="heading" style={styles.heading}>
    {lead} <Text style={styles.rest}>{children}</Text>
  </Text>
);

const styles = StyleSheet.create({
  heading: {
    marginTop: 24,
    fontFamily: AppFonts.FONT_FAMILY_EN_700,
    fontSize: scale(17),
    textAlign: 'center',
    color: AppColors.THEME_PINK,
  },
  rest: { color: AppColors.headerColorP },
});
