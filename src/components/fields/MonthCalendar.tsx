/*
 * Shows one month of pressable days, using react-native-calendars for the grid and its own header
 * and day cells. The bounds travel two ways: to the library as `minDate` and `maxDate`, and
 * through the `Offered` context to `DayCell`, which the library renders, so it can't get them as
 * props from here. `month` follows the month on show and tells when an arrow has reached a bound.
 * Days are texts like '2024-03-15', so comparing them as texts gives their order in time.
 */
import { createContext, use, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Calendar, { type CalendarProps } from 'react-native-calendars/src/calendar';
import type { CalendarHeaderProps } from 'react-native-calendars/src/calendar/header';

import { showDay, type Day } from '@/domain/day';
import { useSpoken } from '@/platform/spoken';
import { AppColors, AppFonts } from '@/theme';

import { LineIcon } from '../illustrations/LineIcon';
import { Text } from '../Text';

interface Range {
  /** The days that can be picked; without them there is no end on that side. */
  first?: Day;
  /**
   * Both bounds are inclusive: the day itself can still be picked.
   */
  last?: Day;
}

interface Props extends Range {
  /** Of the month shown first; without it that of `last`, else the present one. */
  opensOn?: Day;
  marked?: Day | null;
  onPick(day: Day): void;
}

const Offered = createContext<Range>({});

/**
 * '2024-03-15' gives '2024-03'.
 */
const monthOf = (day: Day) => day.slice(0, 7);
/**
 * Kept outside the component so that the library gets the same object at each render.
 */
const theme = { weekVerticalMargin: 0 };
const weekdays = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];

/** One month at a time. */
export default function MonthCalendar({ first, last, opensOn = last, marked, onPick }: Props) {
  // `opensOn` counts only at the first render; after that the month changes through
  // `onMonthChange`.
  const [month, setMonth] = useState(opensOn && monthOf(opensOn));
  // With `last` at '2024-03-10', the right arrow goes off while '2024-03' is shown. `Header` and
  // `DayCell` are passed as components defined outside, since new functions at each render would
  // make React mount them afresh.
  return (
    <Offered value={{ first, last }}>
      <Calendar
        initialDate={opensOn}
        minDate={first}
        maxDate={last}
        hideExtraDays
        disableArrowLeft={!!first && month === monthOf(first)}
        disableArrowRight={!!last && month === monthOf(last)}
        onMonthChange={({ dateString }) => setMonth(monthOf(dateString))}
        onDayPress={({ dateString }) => onPick(dateString)}
        markedDates={marked ? { [marked]: { selected: true } } : {}}
        customHeader={Header}
        dayComponent={DayCell}
        theme={theme}
        style={styles.calendar}
      />
    </Offered>
  );
}

/**
 * The library passes in the month and `addMonth`, which the arrows call with -1 or 1. The month's
 * name is a live region, so a screen reader hears the new month after a press. The weekday names
 * are hidden from it, because each day's own label already includes its weekday.
 */
function Header({ month, addMonth, disableArrowLeft, disableArrowRight }: CalendarHeaderProps) {
  const spoken = useSpoken();
  return (
    <View>
      <View style={styles.header}>
        <Arrow label={spoken('Previous month')} disabled={disableArrowLeft} onPress={() => addMonth?.(-1)} />
        <Text style={styles.month} role="heading" accessibilityLiveRegion="polite">
          {month?.toString('MMMM yyyy')}
        </Text>
        <Arrow
          label={spoken('Next month')}
          forward
          disabled={disableArrowRight}
          onPress={() => addMonth?.(1)}
        />
      </View>
      <View style={styles.weekdays} aria-hidden>
        {weekdays.map((name) => (
          <Text key={name} style={styles.weekday}>
            {name}
          </Text>
        ))}
      </View>
    </View>
  );
}

interface ArrowProps {
  label: string;
  forward?: boolean;
  disabled?: boolean;
  onPress(): void;
}

function Arrow({ label, forward, disabled, onPress }: ArrowProps) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      disabled={disabled}
      onPress={onPress}
      style={[styles.arrow, disabled && styles.arrowOff]}
    >
      <LineIcon name={forward ? 'right' : 'left'} color={AppColors.THEME_PINK} />
    </Pressable>
  );
}

const DayCell: CalendarProps['dayComponent'] = ({ date, state, marking, onPress, children }) => {
  const { first = '', last = '9999' } = use(Offered);
  const day = date?.dateString ?? '';
  // The calendar itself calls today "today", also when it can't be picked.
  const off = day < first || day > last;
  // `marking` can be absent for a day that isn't marked, and the accessibility props need a true
  // or false.
  const selected = !!marking?.selected;
  // The order of the text styles matters: a closed day is grey even when it is today, and the
  // white of the marked day comes last, so that it stays readable on the pink disc.
  return (
    <Pressable
      role="button"
      aria-label={showDay(day, 'dddd D MMMM YYYY')}
      aria-current={state === 'today' && 'date'}
      aria-pressed={selected}
      accessibilityState={{ selected }}
      disabled={off}
      onPress={() => onPress?.(date)}
      style={styles.cell}
    >
      <View style={[styles.disc, selected && styles.marked]}>
        <Text
          style={[
            styles.day,
            off ? styles.off : state === 'today' && styles.today,
            selected && styles.markedDay,
          ]}
        >
          {children}
        </Text>
      </View>
    </Pressable>
  );
};

/**
 * The zero paddings override the library's own, so the grid uses the full width. A disc of 38 with
 * a radius of 19 is a circle.
 */
const styles = StyleSheet.create({
  calendar: { paddingLeft: 0, paddingRight: 0 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  month: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: 16, color: AppColors.black_new },
  arrow: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  arrowOff: { opacity: 0.25 },
  weekdays: { flexDirection: 'row', marginBottom: 2 },
  weekday: {
    flex: 1,
    textAlign: 'center',
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: 12,
    color: AppColors.LIGHT_GRAY,
  },
  cell: { width: '100%', height: 46, alignItems: 'center', justifyContent: 'center' },
  disc: { width: 38, height: 38, borderRadius: 19, alignItems: 'center', justifyContent: 'center' },
  marked: { backgroundColor: AppColors.THEME_PINK },
  day: { fontFamily: AppFonts.FONT_FAMILY_EN_400, fontSize: 15, color: AppColors.DARL_GRAY },
  today: { fontFamily: AppFonts.FONT_FAMILY_EN_700, color: AppColors.THEME_PINK },
  off: { color: AppColors.VERY_LIGHT_GRAY },
  markedDay: { fontFamily: AppFonts.FONT_FAMILY_EN_700, color: AppColors.white_pure },
});
