/*
 * Draws a row of period buttons and, for 'Custom', two more that pick a start and an end day. It
 * keeps no state: each change goes out through `onChange` as a changed copy of `choice`, and the
 * caller hands the result back as the new `choice`. Picked days are checked here against today and
 * the start before they are passed on.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { localDay, showDay, type Day } from '@/domain/day';
import { periods, type PeriodChoice } from '@/domain/period';
import { MomentInput, type MomentInputProps } from '@/platform/MomentInput';
import { useSpoken } from '@/platform/spoken';
import { AppColors, AppFonts } from '@/theme';

import CalendarIcon from '../illustrations/CalendarIcon';
import { fireSnackbar, fireToast } from '../overlays/snackbar';
import { Text } from '../Text';

interface Props {
  choice: PeriodChoice;
  onChange(choice: PeriodChoice): void;
  color: string;
  /** The calendars offer only days that can be taken, and she may begin with either end. */
  isBounded?: boolean;
  /** Stands between the periods and her own days. */
  children?: ReactNode;
}

/**
 * The added time makes this midnight in local time. A date alone would be read as UTC and could
 * turn into the day before in zones west of it. An empty day gives undefined.
 */
const dateOf = (day: Day) => (day ? new Date(`${day}T00:00`) : undefined);
const refuse = (text: string) => fireToast('Invalid Date', text);

/** What a history shows: a day, a week, a month, or the time between two days of her choice. */
export function PeriodChooser({ choice, onChange, color, isBounded = false, children }: Props) {
  const spoken = useSpoken();
  const today = localDay(new Date());
  // Without a start, today is the earliest end.
  const earliestEnd = choice.from || today;

  // A future start is not just refused, it also empties the field: on '2024-05-10', picking
  // '2024-05-11' sends `from: ''`. Today itself is accepted.
  const start = (from: Day) => {
    if (from > today) refuse('Start date cannot be in the future.');
    onChange({ ...choice, from: from > today ? '' : from });
  };
  // A refused end leaves the choice as it was. The same day as the start passes, which makes a
  // period of one day.
  const end = (to: Day) => {
    if (to < earliestEnd) refuse('End date cannot be before the start date.');
    else onChange({ ...choice, to });
  };
  // Handed to the end button as `mayOpen`: unless the calendars are bounded, an end needs a start
  // to be measured against.
  const mayEnd = () => {
    if (isBounded || choice.from) return true;
    fireSnackbar('Please select a start date first.');
    return false;
  };

  // Switching the period keeps `from` and `to`, so her own days are still there when she returns
  // to 'Custom'. Only a bounded start calendar gets a latest day; otherwise the check in `start`
  // is what stops a future one.
  return (
    <>
      <View style={styles.row} role="radiogroup" aria-label={spoken('Period')}>
        {periods.map((period) => {
          const isChosen = period === choice.period;
          return (
            <Pressable
              key={period}
              role="radio"
              aria-checked={isChosen}
              style={[styles.button, { borderColor: color }, isChosen && { backgroundColor: color }]}
              onPress={() => onChange({ ...choice, period })}
            >
              <Text style={[styles.text, isChosen && styles.chosenText]}>{period}</Text>
            </Pressable>
          );
        })}
      </View>
      {children}
      {choice.period === 'Custom' && (
        <View style={styles.row}>
          <DayButton
            label="Start Date"
            day={choice.from}
            maximumDate={isBounded ? dateOf(today) : undefined}
            onPick={start}
          />
          <DayButton
            label="End Date"
            day={choice.to}
            minimumDate={dateOf(earliestEnd)}
            mayOpen={mayEnd}
            onPick={end}
          />
        </View>
      )}
    </>
  );
}

interface DayProps extends Pick<MomentInputProps, 'label' | 'minimumDate' | 'maximumDate' | 'mayOpen'> {
  day: Day;
  onPick(day: Day): void;
}

/**
 * Turns the day into a `Date` for the picker and the picked moment back into a local day, so the
 * rest of the code deals only in days. While no day is set, the label stands in its place.
 */
const DayButton = ({ day, onPick, ...input }: DayProps) => (
  <MomentInput
    {...input}
    mode="date"
    value={dateOf(day) ?? null}
    style={styles.button}
    onPick={(moment) => onPick(localDay(moment))}
  >
    <CalendarIcon />
    <Text style={styles.text}>{showDay(day, 'DD-MM-YY') || input.label}</Text>
  </MomentInput>
);

/**
 * `flex: 1` gives the buttons of a row equal widths, for the periods and the two days alike.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 44,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: AppColors.VERY_LIGHT_GRAY,
  },
  text: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: 14, color: AppColors.DARL_GRAY },
  chosenText: { color: AppColors.white_pure },
});
