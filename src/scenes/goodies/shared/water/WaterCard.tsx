/*
 * Draws one drink as a card: a glass, three labelled values taken from the record, and whatever
 * the caller passes as children at the end of the row. It holds no state, so a changed record
 * shows with the next render.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Text } from '@/components/Text';
import { showDay } from '@/domain/day';
import { dayOfDrink, type WaterRecord } from '@/domain/water';
import { AppColors, AppFonts } from '@/theme';

import { WaterColors } from './colors';

/** One drink: how much, and when. */
export function WaterCard({ record, children }: { record: WaterRecord; children?: ReactNode }) {
  // The labels double as React keys, so no two may be alike. An amount that is missing or no
  // number shows as 0, while "250" shows as 250. The date comes from `dayOfDrink`, not straight
  // from a field of the record.
  const values = [
    ['ML', Number(record.water_ml) || 0],
    ['Time', record.water_drink_time],
    ['Date', showDay(dayOfDrink(record), 'DD-MM-YYYY')],
  ] as const;
  return (
    <View style={styles.card}>
      <Image source={pictures.glass} style={styles.glass} resizeMode="contain" />
      <View style={styles.text}>
        <Text style={styles.title}>Water</Text>
        <View style={styles.values}>
          {values.map(([label, value]) => (
            <View key={label}>
              <Text style={styles.value}>{value}</Text>
              <Text style={styles.label}>{label}</Text>
            </View>
          ))}
        </View>
      </View>
      {children}
    </View>
  );
}

/**
 * `text` takes the width that the glass and the children leave, which keeps the children at the
 * right edge.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    padding: 14,
    borderWidth: 1,
    borderRadius: 14,
    borderColor: WaterColors.border,
    backgroundColor: AppColors.white_pure,
  },
  glass: { width: 40, height: 48 },
  text: { flex: 1, gap: 6 },
  title: { fontFamily: AppFonts.FONT_FAMILY_BOLD, fontSize: 15, color: AppColors.DARL_GRAY },
  values: { flexDirection: 'row', justifyContent: 'space-between', paddingRight: 12 },
  value: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: 14, color: AppColors.DARL_GRAY },
  label: { fontFamily: AppFonts.FONT_FAMILY_REGULAR, fontSize: 12, color: AppColors.LIGHT_GRAY },
});
