/*
 * Draws a centred section heading in two colours, as one text with the role of a heading.
 */
import { StyleSheet } from 'react-native';

import { Text } from '@/components/Text';
import { AppColors, scale } from '@/theme';
import { SmartToolsStyle } from '@/theme/sheets/SmartToolsStyle';

/** The heading of a section: its first word leads in pink. */
export const TwoToneHeading = ({ lead, children }: { lead: string; children: string }) => (
  <Text role="heading" style={[SmartToolsStyle.HeaderText, styles.heading]}>
    {lead} <Text style={styles.rest}>{children}</Text>
  </Text>
);

/**
 * `rest` sets only the colour; the lead keeps the one it has from `HeaderText`.
 */
const styles = StyleSheet.create({
  heading: { marginTop: 24, fontSize: scale(20), textAlign: 'center' },
  rest: { color: AppColors.headerColorP },
});
