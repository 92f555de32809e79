/*
 * Draws a ring filled by the ratio of two counts, which also stand inside it as text and serve as
 * its label for screen readers.
 */
import { StyleSheet } from 'react-native';

import { Ring } from '@/components/Ring';
import { Text } from '@/components/Text';
import { moderateScale as m } from '@/theme';
import { COLORS, FONTS } from '@/theme/sheets/LearnStyle';

const size = m(48);

/** How much of a list she has been through; it fills clockwise from the top. */
export function ProgressRing({ value, total }: { value: number; total: number }) {
  // The total must not be 0, as 0 / 0 is NaN; the caller passes at least 1. With 2 of 8 the part
  // is 0.25.
  return (
    <Ring
      part={value / total}
      size={size}
      widths={[m(5), m(5)]}
      colors={[COLORS.pink600, COLORS.gray200]}
      style={styles.ring}
      role="img"
      aria-label={`${value}/${total}`}
    >
      <Text style={styles.text}>
        {value}/{total}
      </Text>
    </Ring>
  );
}

/**
 * Half the size as radius turns the gray background into a disc that fits the ring.
 */
const styles = StyleSheet.create({
  ring: { borderRadius: size / 2, backgroundColor: COLORS.gray100 },
  text: { fontFamily: FONTS.semibold, fontSize: m(11), color: COLORS.gray700 },
});
