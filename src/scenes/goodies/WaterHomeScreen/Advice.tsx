/*
 * Draws the two kinds of advice on the water screen: a suggestion beside a bulb, and a tip on a
 * raised card with a line after it. Both take finished text and keep no state, and WaterDay leaves
 * them out when there is no text.
 */
import { Image, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { Text } from '@/components/Text';
import { AppColors, AppFonts, lifted } from '@/theme';

import { WaterColors } from '../shared/water/colors';

export const Suggestion = ({ text }: { text: string }) => (
  <View style={styles.row}>
    <LineIcon name="bulb" size={24} color={WaterColors.primary} />
    <View style={styles.texts}>
      <Text style={styles.heading}>Suggestion</Text>
      <Text style={styles.text}>{text}</Text>
    </View>
  </View>
);

/**
 * The fragment hands card and line to the parent as two children, so the parent's gap also falls
 * between them.
 */
export const Tips = ({ text }: { text: string }) => (
  <>
    <View style={[styles.row, styles.card]}>
      <Image source={pictures.water_tips} style={styles.picture} />
      <Text style={[styles.texts, styles.text, styles.tip]}>{text}</Text>
    </View>
    <View style={styles.divider} />
  </>
);

/**
 * row and text serve both kinds. In the tip, the later style wins and replaces the font family of
 * text.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', gap: 12, paddingHorizontal: 14 },
  card: { paddingVertical: 14, borderRadius: 14, backgroundColor: AppColors.white_pure, ...lifted(3) },
  texts: { flex: 1 },
  heading: { fontFamily: AppFonts.FONT_FAMILY_BOLD, fontSize: 15, color: AppColors.DARL_GRAY },
  text: {
    fontFamily: AppFonts.FONT_FAMILY_REGULAR,
    fontSize: 13,
    lineHeight: 19,
    color: AppColors.LIGHT_GRAY,
  },
  tip: { fontFamily: AppFonts.FONT_FAMILY_EN_500 },
  picture: { width: 24, height: 24 },
  divider: { alignSelf: 'stretch', height: 1, backgroundColor: AppColors.OFF_WHITE },
});
