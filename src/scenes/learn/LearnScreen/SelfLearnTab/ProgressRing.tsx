import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { Text } from '@/components/Text';
import { moderateScale as m } from '@/theme';
import { COLORS, FONTS } from '@/theme/sheets/LearnStyle';

const size = m(48);
const strokeWidth = m(5);
const r = (size - strokeWidth) / 2 - 1;
const around = 2 * Math.PI * r;

/** How much of a list she has been through; it fills clockwise from the top. */
export function ProgressRing({ value, total }: { value: number; total: number }) {
  const circle = { cx: size / 2, cy: size / 2, r, strokeWidth, fill: 'none' };
  return (
    <View style={styles.ring} role="img" aria-label={`${value}/${total}`}>
      <Svg width={size} height={size} style={StyleSheet.absoluteFill}>
        <Circle {...circle} stroke={COLORS.gray200} />
        {value > 0 && (
          <Circle
            {...circle}
            stroke={COLORS.pink600}
            strokeLinecap="round"
            strokeDasharray={around}
            strokeDashoffset={around * (1 - Math.min(value / total, 1))}
            transform={`rotate(-90 ${size / 2} ${size / 2})`}
          />
        )}
      </Svg>
      <Text style={styles.text}>
        {value}/{total}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  ring: {
    width: size,
    height: size,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: size / 2,
    backgroundColor: COLORS.gray100,
  },
  text: { fontFamily: FONTS.semibold, fontSize: m(11), color: COLORS.gray700 },
});
