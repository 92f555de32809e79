import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

import { Text } from '@/components/Text';
import { monthOfCycle, type DayKind } from '@/domain/cycle';
import { showDay, type Day } from '@/domain/day';
import { AppColors, AppFonts } from '@/theme';

import { CycleToolColors } from '../cycleColors';

interface Props {
  today: Day;
  /** Empty without an entry. */
  ovulation: Day;
  periodDate: string;
}

const size = 325;
const centre = 160;
const ringRadius = 116.25;
const labelRadius = 142.5;

const colours = {
  bg: AppColors.white_pure,
  safe: '#e2e2e2',
  prog: '#E1D7FF',
  fertile: '#D0F6CC',
  ovulate: '#f7c8d5',
  border: '#E75B82',
};

const meanings: Record<DayKind, { title: string; text: string; colour: string }> = {
  ovulation: { title: 'Ovulation Day', text: 'Highest chance of pregnancy', colour: '#E75B82' },
  fertile: { title: 'Fertility Day', text: 'Moderate chances of getting pregnant', colour: '#4C9A45' },
  normal: { title: 'Normal Day', text: 'Low chances of getting pregnant', colour: AppColors.BLACK },
};

/** Where a position lies on a circle around the centre: the month goes once around, clockwise from the top. */
function pointOf(position: number, month: number, radius: number) {
  const angle = (2 * Math.PI * position) / month - Math.PI / 2;
  return { x: centre + radius * Math.cos(angle), y: centre + radius * Math.sin(angle) };
}

function arcOf(day: number, month: number): string {
  const [from, to] = [pointOf(day, month, ringRadius), pointOf(day + 1, month, ringRadius)];
  return `M ${from.x} ${from.y} A ${ringRadius} ${ringRadius} 0 0 1 ${to.x} ${to.y}`;
}

/** The days of this month in a ring; in its middle, what the selected one means. */
export function Wheel({ today, ovulation, periodDate }: Props) {
  const thisDay = Number(today.slice(8));
  const [selected, setSelected] = useState(thisDay);
  const kinds = monthOfCycle(today, ovulation);
  const name = showDay(today, 'MMM');
  const meaning = meanings[kinds[selected - 1]!];

  const colourOf = (kind: DayKind, day: number) => {
    if (kind === 'ovulation') return colours.ovulate;
    if (kind === 'fertile') return colours.fertile;
    return day < thisDay ? colours.safe : colours.prog;
  };

  return (
    <View style={styles.wheel} role="radiogroup" aria-label={showDay(today, 'MMMM YYYY')}>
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
      {kinds.map((kind, index) => {
        const day = index + 1;
        const isSelected = day === selected;
        const { x, y } = pointOf(day + 0.5, kinds.length, labelRadius);
        return (
          <Pressable
            key={day}
            role="radio"
            aria-label={`${name} ${day}`}
            aria-checked={isSelected}
            onPress={() => setSelected(day)}
            style={[styles.day, { left: x - 14, top: y - 14 }]}
          >
            <View
              style={[styles.dot, { backgroundColor: colourOf(kind, day) }, isSelected && styles.selectedDot]}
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
          </Pressable>
        );
      })}
      <View style={styles.middle} accessibilityLiveRegion="polite">
        <Text style={styles.date}>
          {name} {selected}
        </Text>
        <Text style={[styles.meaning, { color: meaning.colour }]}>{meaning.title}</Text>
        <Text style={styles.text}>{meaning.text}</Text>
        <Text style={styles.text}>Period date: {periodDate}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  wheel: { alignSelf: 'center', width: size, height: size },
  ring: { position: 'absolute' },
  day: { position: 'absolute', width: 28, height: 28, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center', borderRadius: 14 },
  selectedDot: { width: 28, height: 28, backgroundColor: colours.border },
  number: { fontFamily: AppFonts.FONT_FAMILY_EN_400, fontSize: 10, color: 'black' },
  strong: { fontFamily: AppFonts.FONT_FAMILY_EN_700 },
  selectedNumber: { fontSize: 13, color: CycleToolColors.textTertiary },
  middle: {
    position: 'absolute',
    top: 110,
    left: centre - 100,
    width: 200,
    alignItems: 'center',
    gap: 6,
    pointerEvents: 'none',
  },
  date: { fontFamily: AppFonts.FONT_FAMILY_EN_400, fontSize: 14, color: 'black' },
  meaning: { fontFamily: AppFonts.FONT_FAMILY_BOLD, fontSize: 22, lineHeight: 30 },
  text: { fontFamily: AppFonts.FONT_FAMILY_EN_400, fontSize: 12, textAlign: 'center', color: 'black' },
});
