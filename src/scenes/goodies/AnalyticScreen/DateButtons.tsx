/*
 * Two buttons with which she picks the ends of a period. The days live with the parent: an
 * accepted pick goes out through `onChange` together with the other end, and a refused one is
 * explained in a snackbar. No end can be picked before there is a start.
 */
import { StyleSheet, View } from 'react-native';

import CalendarIcon from '@/components/illustrations/CalendarIcon';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text } from '@/components/Text';
import { localDay, type Day } from '@/domain/day';
import { shortDay } from '@/domain/water';
import { MomentInput } from '@/platform/MomentInput';
import { AppColors, AppFonts } from '@/theme';

import { WaterColors } from '../shared/water/colors';

interface Props {
  /** "" where she has not chosen yet. */
  from: Day;
  to: Day;
  onChange: (days: { from: Day; to: Day }) => void;
}

/**
 * With a time but no zone the text is read as local midnight. The day alone would be read as
 * midnight UTC, which is still the day before to the west of it.
 */
const dateOf = (day: Day) => (day ? new Date(`${day}T00:00`) : null);

/** The first and the last day of her own choice. */
export function DateButtons({ from, to, onChange }: Props) {
  const start = (moment: Date) => {
    const day = localDay(moment);
    // Days are compared as text. Today itself is allowed.
    if (day <= localDay(new Date())) return onChange({ from: day, to });
    fireSnackbar('Start date cannot be in the future.');
    // A refused start also clears the earlier one, so the end button stays shut until she has
    // picked again.
    onChange({ from: '', to });
  };
  const end = (moment: Date) => {
    const day = localDay(moment);
    // The same day passes and makes a period of one day; an earlier one leaves both ends as they
    // were.
    if (day < from) fireSnackbar('End date cannot be before the start date.');
    else onChange({ from, to: day });
  };
  const mayEnd = () => {
    if (!from) fireSnackbar('Please select a start date first.');
    return Boolean(from);
  };
  return (
    <View style={styles.row}>
      <MomentInput mode="date" label="Start Date" value={dateOf(from)} onPick={start} style={styles.button}>
        <CalendarIcon />
        <Text style={styles.text}>{from ? shortDay(from) : 'Start Date'}</Text>
      </MomentInput>
      <MomentInput
        mode="date"
        label="End Date"
        value={dateOf(to)}
        minimumDate={dateOf(from) ?? undefined}
        mayOpen={mayEnd}
        onPick={end}
        style={styles.button}
      >
        <CalendarIcon />
        <Text style={styles.text}>{to ? shortDay(to) : 'End Date'}</Text>
      </MomentInput>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 44,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: WaterColors.border,
  },
  text: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: 14, color: AppColors.DARL_GRAY },
});
