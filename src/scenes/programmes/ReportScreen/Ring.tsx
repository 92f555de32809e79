/*
 * Draws a percentage as an arc over a full circular track, with the rounded number in the middle.
 * One animated count drives both arc and number, so they rise together from 0 to the value within
 * 800 milliseconds.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { ease, useValue } from '@/components/motion/motion';
import { Text } from '@/components/Text';
import { ReportStyle as sheet } from '@/theme/sheets/ReportStyle';

interface Props {
  percent: number;
  diameter: number;
  /** Of the arc and of the track beneath it. */
  widths: [arc: number, track: number];
  textSize?: number;
  label?: string;
  labelStyle?: { fontFamily?: string; fontSize?: number; lineHeight?: number };
}

/** Runs up to the value. */
function useCount(target: number) {
  // The animated value moves outside React's state; the listener copies each step into count,
  // which renders the ring again.
  const value = useValue(0);
  const [count, setCount] = useState(0);
  useEffect(() => {
    const listener = value.addListener((now) => setCount(now.value));
    const motion = Animated.timing(value, {
      toValue: target,
      duration: 800,
      easing: ease,
      useNativeDriver: false,
    });
    motion.start();
    // Runs before a new target starts its own motion and on unmounting, so that no two motions
    // compete and no state is set afterwards.
    return () => {
      motion.stop();
      value.removeListener(listener);
    };
  }, [value, target]);
  return count;
}

/** How much of something is done. */
export function Ring({ percent, diameter, widths: [arc, track], textSize = 14, label, labelStyle }: Props) {
  // Held between 0 and 100, so the arc is never longer than the circle.
  const count = useCount(Math.min(100, Math.max(0, percent)));
  const middle = diameter / 2;
  // A stroke lies half on each side of its path. With a diameter of 110 and an arc of 10 the
  // radius is 50, and the outer edge just reaches 55. A track wider than the arc would be cut off.
  const radius = (diameter - arc) / 2;
  // The dash pattern is measured in this length: at a radius of 50 it is about 314, so 25 percent
  // draws a dash of about 78.5.
  const around = 2 * Math.PI * radius;
  const circle = { cx: middle, cy: middle, r: radius, fill: 'none' } as const;
  // An SVG circle begins at three o'clock; the turn by 150 degrees moves the start to eight
  // o'clock. At zero the arc is left out, as its round caps could still show as a dot.
  return (
    <View style={styles.place}>
      <View style={[styles.ring, { width: diameter, height: diameter }]}>
        <Svg width={diameter} height={diameter} style={StyleSheet.absoluteFill} aria-hidden>
          <Circle {...circle} stroke="#000000" strokeWidth={track} />
          {count > 0 && (
            <Circle
              {...circle}
              stroke="#48ac48"
              strokeWidth={arc}
              strokeLinecap="round"
              strokeDasharray={`${(around * count) / 100} ${around}`}
              transform={`rotate(150 ${middle} ${middle})`}
            />
          )}
        </Svg>
        <Text style={[sheet.percentageTextReport, { fontSize: textSize }]}>{Math.round(count)}%</Text>
      </View>
      {label && <Text style={[sheet.reportSubText, labelStyle]}>{label}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center', paddingHorizontal: 2 },
  ring: { alignItems: 'center', justifyContent: 'center' },
});
