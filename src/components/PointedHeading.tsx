/*
 * Draws a hand icon and a heading side by side. The text alone carries the heading role, and a
 * caller's style is laid over that of the row.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { AppColors, AppFonts, scale } from '@/theme';

import { LineIcon } from './illustrations/LineIcon';
import { Text } from './Text';

/** The heading of a list, behind a finger that points at it. */
export const PointedHeading = ({ children, style }: { children: string; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.row, style]}>
    <View style={styles.finger}>
      <LineIcon name="hand" size={23} strokeWidth={1.7} color={AppColors.THEME_PINK} />
    </View>
    <Text role="heading" style={styles.text}>
      {children}
    </Text>
  </View>
);

/**
 * The quarter turn clockwise sits on the view around the icon, so the icon's own drawing stays
 * unchanged.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  finger: { transform: [{ rotate: '90deg' }] },
  text: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: scale(16), color: AppColors.headerColorP },
});
