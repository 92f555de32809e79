/*
 * Draws one walk as a card: a shoe on a disc, a column of labelled values, and whatever the caller
 * puts in the corner. The values are shown as the record holds them, with no reckoning or
 * formatting here.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Text } from '@/components/Text';
import type { StepCountRecord } from '@/domain/walk';
import { AppColors } from '@/theme';

import { sheet } from './sheet';

interface Props {
  walk: StepCountRecord;
  /** As it is shown. */
  date?: string;
  /** Stands at the lower right. */
  children?: ReactNode;
}

/** One walk: when, how many steps, how far. */
export function WalkCard({ walk, date, children }: Props) {
  // An absent or empty `date` adds no row, so the card has four rows without it and five with it.
  // The labels differ from each other, which lets them serve as keys below.
  const rows = [
    ...(date ? [['Date :', date]] : []),
    ['Time :', walk.times],
    ['Step :', walk.steps],
    ['KM :', walk.kims],
    ['Cal :', walk.calorie],
  ];
  return (
    <View style={[sheet.card, styles.card]}>
      <View style={styles.disc}>
        <Image source={pictures.step} style={styles.shoe} />
      </View>
      <View style={styles.rows}>
        {rows.map(([label, value]) => (
          <Text key={label} style={sheet.value}>
            <Text style={sheet.label}>{label} </Text>
            {value}
          </Text>
        ))}
      </View>
      {children && <View style={styles.corner}>{children}</View>}
    </View>
  );
}

/**
 * The corner is placed absolutely, so it takes no width from the rows and may lie over the end of
 * a long one.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  disc: {
    width: 72,
    height: 72,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 36,
    backgroundColor: AppColors.LIGHT_PINK,
  },
  shoe: { width: 44, height: 44 },
  rows: { flex: 1, gap: 2 },
  corner: { position: 'absolute', right: 12, bottom: 12 },
});
