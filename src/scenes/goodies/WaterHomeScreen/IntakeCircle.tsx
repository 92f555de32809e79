/*
 * Shows today's intake inside the shared Ring, with the amount, the goal and what is left. An
 * unknown amount draws an empty ring and a dash instead of a number, and the line about the rest
 * is left out, so she isn't told a wrong distance.
 */
import { Image, StyleSheet } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Ring } from '@/components/Ring';
import { Text } from '@/components/Text';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts } from '@/theme';

import { WaterColors } from '../shared/water/colors';

/** What she has drunk, as a part of her goal; null while that is not known. */
export function IntakeCircle({ drunk, goal }: { drunk: number | null; goal: number }) {
  const spoken = useSpoken();
  const left = Math.max(goal - (drunk ?? 0), 0);
  // Screen readers get no current value while it is unknown, and later one that never exceeds the
  // maximum: 2300 of 2000 ml is announced as 2000, while the text still shows 2300.
  return (
    <Ring
      part={(drunk ?? 0) / goal}
      size={230}
      widths={[16, 16]}
      colors={[WaterColors.primary, WaterColors.tertiary]}
      role="progressbar"
      aria-label={spoken('Water')}
      aria-valuenow={drunk === null ? undefined : Math.min(drunk, goal)}
      aria-valuemax={goal}
    >
      <Image source={pictures.wateremoji} style={styles.drop} />
      <Text style={styles.drunk}>{drunk ?? '–'} ml</Text>
      <Text style={styles.goal}>of {goal} ml</Text>
      {drunk !== null && <Text style={styles.left}>{left > 0 ? `${left} ml to go` : 'Goal reached'}</Text>}
    </Ring>
  );
}

const styles = StyleSheet.create({
  drop: { width: 40, height: 40, marginBottom: 4 },
  drunk: { fontFamily: AppFonts.FONT_FAMILY_BOLD, fontSize: 30, color: AppColors.DARL_GRAY },
  goal: { fontFamily: AppFonts.FONT_FAMILY_REGULAR, fontSize: 14, color: AppColors.LIGHT_GRAY },
  left: {
    marginTop: 8,
    fontFamily: AppFonts.FONT_FAMILY_EN_500,
    fontSize: 14,
    color: AppColors.DARL_GRAY,
  },
});
