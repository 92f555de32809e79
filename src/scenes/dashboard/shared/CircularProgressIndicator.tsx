/*
 * Draws a ring as dashed circles laid over one another, pale ones for the three parts and coloured
 * ones for those done, with the count as text in the middle.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { Text } from '@/components/Text';
import { AppColors, AppFonts, normalize } from '@/theme';

const size = 56;
/**
 * Half the size less half the stroke, 28 - 2.5, so the outer edge just touches the box and is not
 * cut off.
 */
const radius = 25.5;
const round = 2 * Math.PI * radius;
/**
 * Length along the ring for an angle: the full round is about 160.2, so 105 degrees give about
 * 46.7.
 */
const arc = (degrees: number) => (degrees / 360) * round;

/** A ring of three parts, from nine o'clock on; each activity done fills one. */
export function CircularProgressIndicator({ progress }: { progress: number }) {
  // One dash of 105 degrees and a gap of 255 make exactly one round, so each circle shows a single
  // arc. The round caps add some 5.6 degrees at either end, leaving a narrow gap within the 120 of
  // each part. An SVG circle starts at three o'clock, hence the 180; the parts begin at 180, 300
  // and 420 degrees.
  const part = (index: number, color: string) => (
    <Circle
      key={`${index}${color}`}
      cx={size / 2}
      cy={size / 2}
      r={radius}
      fill="none"
      stroke={color}
      strokeWidth={5}
      strokeLinecap="round"
      strokeDasharray={`${arc(105)} ${arc(255)}`}
      rotation={180 + 120 * index}
      origin={`${size / 2}, ${size / 2}`}
    />
  );
  // Indexes count from 0, so a progress of 2 colours parts 0 and 1. The coloured arcs come after
  // the pale ones because later SVG children are painted on top.
  const parts = [0, 1, 2];
  return (
    <View style={styles.ring} role="img" aria-label={`${progress}/3`}>
      <Svg width={size} height={size} viewBox={`0 0 ${size} ${size}`} style={StyleSheet.absoluteFill}>
        {parts.map((index) => part(index, '#DCE4F0'))}
        {parts.filter((index) => progress > index).map((index) => part(index, AppColors.accent23))}
      </Svg>
      <Text style={styles.label}>{progress}/3</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { width: size, height: size, alignItems: 'center', justifyContent: 'center' },
  label: {
    fontFamily: AppFonts.FONT_FAMILY_EN_700,
    fontWeight: '900',
    fontSize: normalize(14),
    color: AppColors.textColorS,
  },
});
