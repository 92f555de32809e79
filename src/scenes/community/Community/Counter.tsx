import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { Text } from '@/components/Text';
import type { Num } from '@/domain/records/envelope';
import { PostStyle } from '@/theme/sheets/PostStyle';

interface Props {
  /** What is counted. */
  label: string;
  count: Num;
  'aria-pressed'?: boolean;
  'aria-expanded'?: boolean;
  onPress(): void;
  /** Its sign. */
  children: ReactNode;
}

/** The number of likes or comments, as the button that adds one. */
export const Counter = ({ label, count, children, ...button }: Props) => (
  <Pressable role="button" aria-label={`${label} ${count}`} style={styles.button} {...button}>
    {children}
    <Text style={PostStyle.IconsText}>{count}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  // Large enough for a finger, while its row stays as low as the sign.
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    minWidth: 44,
    minHeight: 44,
    marginVertical: -12,
    paddingRight: 14,
  },
});
