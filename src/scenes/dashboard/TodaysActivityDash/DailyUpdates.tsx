/*
 * Draws a fixed box of three rows about the daily change of content, in which just the day number
 * of the last row varies.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { AppFonts, scale, verticalScale } from '@/theme';

/** Why the same twelve activities are new every day. */
export function DailyUpdates({ day }: { day: number }) {
  // day has to be a number, as the plus would join a string: 4 gives Day 5, but '4' would give Day
  // 41. The const assertion keeps each row a triple of known length for the destructuring below.
  const rows = [
    ['📋', '12 Activity Categories', 'stay the same (Story, Puzzle, Biography, etc.)'],
    ['✨', 'Content Inside Changes Daily:', 'Today "The Wise Elephant" → Tomorrow "The Kind Princess"'],
    ['🌙', 'Updates at midnight', `- Come back tomorrow for Day ${day + 1}'s fresh content!`],
  ] as const;
  // The sign doubles as the React key, so a new row needs a sign that no other row has.
  return (
    <View style={styles.box}>
      <Text role="heading" style={[styles.text, styles.title]}>
        How Daily Updates Work
      </Text>
      {rows.map(([sign, start, rest]) => (
        <View key={sign} style={styles.row}>
          <Text style={styles.text}>{sign}</Text>
          <Text style={[styles.text, styles.fill]}>
            <Text style={styles.bold}>{start}</Text> {rest}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: verticalScale(8),
    marginHorizontal: scale(16),
    marginTop: verticalScale(16),
    padding: scale(14),
    borderWidth: 1,
    borderColor: '#FFD54F',
    borderRadius: scale(16),
    backgroundColor: '#FFF8E1',
  },
  row: { flexDirection: 'row', gap: scale(8) },
  fill: { flex: 1 },
  text: {
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: scale(12),
    lineHeight: scale(18),
    color: '#5D4037',
  },
  bold: { fontFamily: AppFonts.FONT_FAMILY_EN_700 },
  title: { fontFamily: AppFonts.FONT_FAMILY_EN_700, fontSize: scale(14), lineHeight: scale(21) },
});
