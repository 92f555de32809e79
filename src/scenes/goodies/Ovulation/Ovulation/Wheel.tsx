/*
 * Draws the month of `today` as a ring of coloured arcs with a numbered dot for each day, and
 * explains the selected day in the middle. The arcs, the dots and the middle read the same `kinds`
 * array, in which day n stands at index n - 1. `./ring` says where arcs and numbers go, and turns
 * a touch back into a day. The one piece of state is the selected day, which a touch on the ring
 * or the two arrows change.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

import { IconButton } from '@/components/IconButton';
import { Text } from '@/components/Text';
import { monthOfCycle, type DayKind } from '@/domain/cycle';
import { showDay, type Day } from '@/domain/day';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts } from '@/theme';

import { arcOf, centre, dayAt, labelOf, ringRadius, size } from './ring';

interface Props {
  today: Day;
  /** Empty without an entry. */
  ovulation: Day;
  /**
   * Already formatted for display, so it is printed as it comes; the screen passes a dash when
   * there is no date.
   */
  periodDate: string;
}

/**
 * `safe` and `prog` both belong to normal days, before today and from today on. `border` colours
 * the arrows and the selected dot.
 */
const colours = {
  bg: AppColors.white_pure,
  safe: '#e2e2e2',
  prog: '#E1D7FF',
  fertile: '#D0F6CC',
  ovulate: '#f7c8d5',
  border: '#E75B82',
};

/**
 * Spread into both arrow buttons, so that the two look alike.
 */
const arrow = { size: 18, color: colours.border };

/**
 * The type asks for an entry for each `DayKind`, so a new kind needs its title, text and colour
 * here.
 */
const meanings: Record<DayKind, { title: string; text: string; colour: string }> = {
  ovulation: { title: 'Ovulation Day', text: 'Highest chance of pregnancy', colour: '#E75B82' },
  fertile: { title: 'Fertility Day', text: 'Moderate chances of getting pregnant', colour: '#4C9A45' },
  normal: { title: 'Normal Day', text: 'Low chances of getting pregnant', colour: AppColors.BLACK },
};

/** The days of this month in a ring; in its middle, what the selected one means. */
export function Wheel({ today, ovulation, periodDate }: Props) {
  const spoken = useSpoken();
  // Cuts off year and month by position, which relies on four digits, a dash, two digits and a
  // dash in front: an ending of `-07` gives 7.
  const thisDay = Number(today.slice(8));
  const [selected, setSelected] = useState(thisDay);
  const kinds = monthOfCycle(today, ovulation);
  // Days count from 1 and the array from 0, so day 1 reads `kinds[0]`. The lookup needs `selected`
  // to lie between 1 and `kinds.length`.
  const meaning = meanings[kinds[selected - 1]!];

  // The order matters: ovulation and fertile days keep their colour whether they are past or to
  // come, and only normal days are split by date. With today the 12th, a normal 11 gets `safe` and
  // a normal 12 gets `prog`.
  const colourOf = (kind: DayKind, day: number) => {
    if (kind === 'ovulation') return colours.ovulate;
    if (kind === 'fertile') return colours.fertile;
    return day < thisDay ? colours.safe : colours.prog;
  };

  // Later siblings lie on top. The touch layer covers the dots, and the middle comes after it so
  // that its arrows still get their presses. The touch layer fills the wheel, so a touch has the
  // same origin as the ring's coordinates; where `dayAt` gives null the selection stays. The
  // drawing is hidden from screen readers, which use the arrows and hear the new meaning from the
  // live region.
  return (
    <View style={styles.wheel}>
      <Svg width={size} height={size} style={styles.ring} aria-hidden>
        <Circle cx={centre} cy={centre} r={ringRadius} fill="none" stroke={colours.bg} strokeWidth={2.5} />
        {kinds.map((kind, index) => (
          <Path
            key={index}
            d={arcOf(index + 1, kinds.length)}
            fill="none"
            stroke={colourOf(kind, index + 1)}
            strokeWidth={2.5}
            strokeLinecap="round"
          />
        ))}
      </Svg>
      <View aria-hidden>
        {kinds.map((kind, index) => {
          const day = index + 1;
          const isSelected = day === selected;
          // This is the middle of the number. The box around it is 30 by 30, so taking 15 off both
          // coordinates centres it there.
          const { x, y } = labelOf(day, kinds.length);
          return (
            <View key={day} style={[styles.day, { left: x - 15, top: y - 15 }]}>
              <View
                style={[
                  styles.dot,
                  { backgroundColor: colourOf(kind, day) },
                  isSelected && styles.selectedDot,
                ]}
              >
                <Text
                  style={[
                    styles.number,
                    (isSelected || kind !== 'normal') && styles.strong,
                    isSelected && styles.selectedNumber,
                  ]}
                >
                  {day}
                </Text>
              </View>
            </View>
          );
        })}
      </View>
      {/* The days stand closer than a finger is wide, so the whole ring takes the touch. */}
      <View
        style={StyleSheet.absoluteFill}
        onStartShouldSetResponder={() => true}
        onResponderRelease={({ nativeEvent: { locationX, locationY } }) =>
          setSelected(dayAt(locationX, locationY, kinds.length) ?? selected)
        }
      />
      <View style={styles.middle} aria-live="polite">
        <View style={styles.stepper}>
          <IconButton
            {...arrow}
            icon="left"
            label={spoken('The day before')}
            disabled={selected === 1}
            onPress={() => setSelected(selected - 1)}
          />
          <Text style={styles.date}>
            {showDay(today, 'MMM')} {selected}
          </Text>
          <IconButton
            {...arrow}
            icon="right"
            label={spoken('The day after')}
            disabled={selected === kinds.length}
            onPress={() => setSelected(selected + 1)}
          />
        </View>
        <Text style={[styles.meaning, { color: meaning.colour }]}>{meaning.title}</Text>
        <Text style={styles.text}>{meaning.text}</Text>
        <Text style={styles.text}>Period date: {periodDate}</Text>
      </View>
    </View>
  );
}

/**
 * `day` and `selectedDot` are both 30 wide and belong with the 15 taken off above: the plain dot
 * of 24 is centred in the box and grows to 30 without moving. `middle` is 200 wide and starts 100
 * left of the centre, so it runs from 60 to 260.
 */
const styles = StyleSheet.create({
  wheel: { alignSelf: 'center', width: size, height: size },
  ring: { position: 'absolute' },
  day: { position: 'absolute', width: 30, height: 30, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center', borderRadius: 15 },
  selectedDot: { width: 30, height: 30, backgroundColor: colours.border },
  number: { fontFamily: AppFonts.FONT_FAMILY_EN_400, fontSize: 10, color: 'black' },
  strong: { fontFamily: AppFonts.FONT_FAMILY_EN_700 },
  selectedNumber: { fontSize: 13 },
  middle: { position: 'absolute', top: 96, left: centre - 100, width: 200, alignItems: 'center', gap: 6 },
  stepper: { flexDirection: 'row', alignItems: 'center', marginBottom: -10 },
  date: {
    minWidth: 56,
    textAlign: 'center',
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: 14,
    color: 'black',
  },
  meaning: { fontFamily: AppFonts.FONT_FAMILY_BOLD, fontSize: 22, lineHeight: 30 },
  text: { fontFamily: AppFonts.FONT_FAMILY_EN_400, fontSize: 12, textAlign: 'center', color: 'black' },
});
