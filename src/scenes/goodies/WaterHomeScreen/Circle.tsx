/*
 * Draws the amount drunk as an arc over a full ring, with the numbers inside. The constants fix
 * the geometry once, and each render only works out which part of the circumference to colour.
 */
import { Image, StyleSheet, View } from 'react-native';
import Svg, { Circle as Ring } from 'react-native-svg';

import { pictures } from '@/assets/pictures';
import { Text } from '@/components/Text';
import { AppColors, AppFonts } from '@/theme';

import { WaterColors } from '../shared/water/colors';

const size = 230;
const width = 16;
/**
 * A stroke lies half outside its path, so the radius leaves room for it: (230 - 16) / 2 = 107, and
 * 107 + 8 = 115 just touches the edge.
 */
const radius = (size - width) / 2;
const length = 2 * Math.PI * radius;

/** What she has drunk, as a part of her goal. */
export function Circle({ drunk, goal }: { drunk: number; goal: number }) {
  // Drinking more than the goal stops at a full ring, and left stops at 0.
  const part = Math.min(drunk / goal, 1);
  const left = Math.max(goal - drunk, 0);
  const ring = { cx: size / 2, cy: size / 2, r: radius, strokeWidth: width, fill: 'none' };
  // With 500 of 2000 ml, the dash covers a quarter of about 672, so 168. The gap is a whole
  // circumference, so no second dash appears. The rotation moves the start from the right to the
  // top. At 0 the arc is left out, because its round caps could still paint a dot.
  return (
    <View
      style={styles.circle}
      role="progressbar"
      aria-label="Water"
      aria-valuenow={drunk}
      aria-valuemax={goal}
    >
      <Svg width={size} height={size} style={StyleSheet.absoluteFill}>
        <Ring {...ring} stroke={WaterColors.tertiary} />
        {part > 0 && (
          <Ring
            {...ring}
            stroke={WaterColors.primary}
            strokeLinecap="round"
            strokeDasharray={[length * part, length]}
            transform={`rotate(-90 ${size / 2} ${size / 2})`}
          />
        )}
      </Svg>
      <Image source={pictures.wateremoji} style={styles.drop} />
      <Text style={styles.drunk}>{drunk} ml</Text>
      <Text style={styles.goal}>of {goal} ml</Text>
      <Text style={styles.left}>{left > 0 ? `${left} ml to go` : 'Goal reached'}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { width: size, height: size, alignItems: 'center', justifyContent: 'center' },
  drop: { width: 40, height: 40, marginBottom: 4 },
  drunk: { fontFamily: AppFonts.FONT_FAMILY_BOLD, fontSize: 30, color: AppColors.DARL_GRAY },
  goal: { fontFamily: AppFonts.FONT_FAMILY_REGULAR, fontSize: 14, color: AppColors.LIGHT_GRAY },
  left: {
    marginTop: 8,
    fontFamily: AppFonts.FONT_FAMILY_EN_500,
    fontSize: 14,
    color: WaterColors.primary,
  },
});
