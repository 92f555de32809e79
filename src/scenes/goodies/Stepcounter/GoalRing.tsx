/*
 * Draws the steps from the pedometer as a ring that fills towards the goal, with the figures
 * inside. The steps and the distance come from usePedometer, while the goal comes from the caller.
 */
import { Image, StyleSheet } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Ring } from '@/components/Ring';
import { Text } from '@/components/Text';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts } from '@/theme';

import { usePedometer } from './pedometer';
import { palePink, pink } from './sheet';

/** Her steps as a part of the goal. */
export function GoalRing({ goal }: { goal: number }) {
  const spoken = useSpoken();
  // `goal` has to be above 0, because it divides the steps. With 3000 of 6000 the part is 0.5;
  // with 9000 it is 1.5, which Ring receives uncapped. The value for screen readers stops at the
  // goal, 6000 here, so that it does not exceed aria-valuemax, while the text still reads
  // 9000/6000.
  const { steps, distance } = usePedometer();
  return (
    <Ring
      part={steps / goal}
      size={260}
      widths={[25, 25]}
      colors={[pink, palePink]}
      style={styles.ring}
      role="progressbar"
      aria-label={spoken('Steps')}
      aria-valuenow={Math.min(steps, goal)}
      aria-valuemax={goal}
    >
      <Image source={pictures.step} style={styles.shoe} />
      <Text style={styles.steps}>{steps}</Text>
      <Text style={styles.goal}>{`${steps}/${goal} Steps`}</Text>
      <Text style={styles.distance}>{`${distance}KM`}</Text>
    </Ring>
  );
}

const styles = StyleSheet.create({
  ring: { alignSelf: 'center' },
  shoe: { width: 48, height: 48 },
  steps: { fontFamily: AppFonts.FONT_FAMILY_BOLD, fontSize: 44, lineHeight: 54, color: AppColors.DARL_GRAY },
  goal: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: 15, color: AppColors.DARL_GRAY },
  distance: { marginTop: 4, fontFamily: AppFonts.FONT_FAMILY_REGULAR, fontSize: 14, color: '#6B6B6B' },
});
