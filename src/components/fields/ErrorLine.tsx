/*
 * Draws an alert icon and a red message in a centred row whose alert role lets screen readers
 * announce it.
 */
import { StyleSheet, View } from 'react-native';

import { AppColors } from '@/theme';

import { LineIcon } from '../illustrations/LineIcon';
import { Text } from '../Text';

/** Says what is missing, right beneath the control that lacks it. */
export function ErrorLine({ text, fontFamily }: { text: string; fontFamily: string }) {
  return (
    <View style={styles.line} role="alert">
      <LineIcon name="alert" size={16} color={AppColors.red_color} />
      <Text style={[styles.text, { fontFamily }]}>{text}</Text>
    </View>
  );
}

/**
 * `flexShrink` lets a long message wrap beside the icon instead of running past the edge.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, marginTop: 8 },
  text: { flexShrink: 1, fontSize: 13, lineHeight: 20, color: AppColors.red_color },
});
