/*
 * Draws a row of day chips that behaves as one radio group and keeps no state of its own. The
 * parent passes the day that is shown, a press hands back the day of the pressed chip, and the
 * mark moves only when the parent passes that day in again.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import type { Day } from '@/domain/day';
import type { DayChip } from '@/domain/workshops';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts, normalize } from '@/theme';
import { EventDetailsStyle as sheet } from '@/theme/sheets/EventDetailsStyle';

interface Props {
  chips: DayChip[];
  /** The day whose workshops or times are listed. */
  shown: Day | null;
  onChoose(day: Day): void;
}

/** The days on which she can take part. */
export function DayChips({ chips, shown, onChoose }: Props) {
  const spoken = useSpoken();
  // The mark goes by id, not by day: if two chips had the same day, only the first would be
  // checked. With `shown` null or not among the chips, none is.
  const chosen = chips.find(({ day }) => day === shown)?.id;
  // Stands below `useSpoken`, since hooks must run in the same order on every render, with chips
  // or without.
  if (chips.length === 0) return null;
  // A chip without a duration gets a space instead, which keeps that line's height so that the
  // dates stay level. `day.slice(8)` drops the first eight characters: "2025-01-05" shows "05".
  return (
    <View role="radiogroup" aria-label={spoken('Day')} style={styles.row}>
      {chips.map(({ id, day, dayName, dayDuration }) => (
        <Pressable
          key={id}
          role="radio"
          aria-checked={id === chosen}
          style={[sheet.slotDateItemView, styles.chip, id === chosen && styles.chosen]}
          onPress={() => onChoose(day)}
        >
          <Text style={sheet.slotDateDurationText}>{dayDuration || ' '}</Text>
          <Text style={[sheet.slotDateMainText, id === chosen && styles.chosenDay]}>{day.slice(8)}</Text>
          <Text style={[sheet.slotDayNameText, styles.name]}>{dayName}</Text>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 10, marginTop: 14 },
  chip: { width: '31%', marginRight: 0 },
  chosen: { borderWidth: 1.5, borderColor: AppColors.THEME_PINK },
  chosenDay: {
    fontFamily: AppFonts.FONT_FAMILY_EN_700,
    fontSize: normalize(27),
    color: AppColors.THEME_PINK,
  },
  name: { color: AppColors.LIGHT_GRAY },
});
