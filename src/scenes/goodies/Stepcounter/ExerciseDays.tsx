/*
 * Shows the week as a row of columns, each with the first letter of a day above its steps.
 * weekSteps turns the records into the entries shown, and `day` is the key, so it has to differ
 * between them. The whole `day` goes into the label, since one letter cannot tell Tuesday from
 * Thursday.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { weekSteps, type DaySteps } from '@/domain/walk';
import { AppColors, AppFonts } from '@/theme';

import { sheet } from './sheet';

/** The steps of each day of the week. */
export const ExerciseDays = ({ week }: { week: DaySteps[] }) => (
  <View>
    <Text style={sheet.heading} role="heading">
      Exercise Days
    </Text>
    <View style={[sheet.card, styles.days]}>
      {weekSteps(week).map(({ day, steps }) => (
        <View key={day} style={styles.day} role="group" aria-label={day}>
          <Text style={styles.letter}>{day[0]}</Text>
          <Text style={styles.steps}>{steps}</Text>
        </View>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  days: { flexDirection: 'row', paddingHorizontal: 6 },
  day: { flex: 1, alignItems: 'center', gap: 6 },
  letter: { fontFamily: AppFonts.FONT_FAMILY_BOLD, fontSize: 15, color: AppColors.DARL_GRAY },
  steps: { fontFamily: AppFonts.FONT_FAMILY_REGULAR, fontSize: 12, color: '#6B6B6B' },
});
