import { Image, StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { pictures } from '@/assets/pictures';
import { Text } from '@/components/Text';
import { AppColors, AppFonts } from '@/theme';

import { usePedometer } from './pedometer';
import { palePink, pink } from './sheet';

const size = 260;
const width = 25;
const radius = (size - width) / 2;
const length = 2 * Math.PI * radius;
const ring = { cx: size / 2, cy: size / 2, r: radius, strokeWidth: width, fill: 'none' };

/** Her steps as a part of the goal. */
export function GoalRing({ goal }: { goal: number }) {
  const { steps, distance } = usePedometer();
  const part = Math.min(steps / goal, 1);
  return (
    <View
      style={styles.ring}
      role="progressbar"
      aria-label="Steps"
      aria-valuenow={Math.min(steps, goal)}
      aria-valuemax={goal}
    >
      <Svg width={size} height={size} style={StyleSheet.absoluteFill}>
        <Circle {...ring} stroke={palePink} />
        {part > 0 && (
          <Circle
            {...ring}
            stroke={pink}
            strokeLinecap="round"
            strokeDasharray={[length * part, length]}
            transform={`rotate(-90 ${size / 2} ${size / 2})`}
          />
        )}
      </Svg>
      <Image source={pictures.step} style={styles.shoe} />
      <Text style={styles.steps}>{steps}</Text>
      <Text style={styles.goal}>{`${steps}/${goal} Steps`}</Text>
      <Text style={styles.distance}>{`${distance}KM`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { alignSelf: 'center', width: size, height: size, alignItems: 'center', justifyContent: 'center' },
  shoe: { width: 48, height: 48 },
  steps: { fontFamily: AppFonts.FONT_FAMILY_BOLD, fontSize: 44, lineHeight: 54, color: AppColors.DARL_GRAY },
  goal: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: 15, color: AppColors.DARL_GRAY },
  distance: { marginTop: 4, fontFamily: AppFonts.FONT_FAMILY_REGULAR, fontSize: 14, color: '#6B6B6B' },
});
