/*
 * Draws the given batches as a wrapping grid of small cards under a heading, each with its
 * language, its number and its time. It only displays: nothing can be tapped, and an empty list
 * leaves just the heading.
 */
import { StyleSheet, View } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { Text } from '@/components/Text';
import type { Batch } from '@/domain/records/user';
import { AppColors, AppFonts, scale } from '@/theme';

/** At which hours the daily yoga is held, for who has not chosen yet. */
export const BatchList = ({ batches }: { batches: Batch[] }) => (
  <View style={styles.list}>
    <View style={styles.head}>
      <LineIcon name="clock" size={16} color={AppColors.THEME_PINK} />
      <Text style={styles.title}>Available yoga batches</Text>
    </View>
    {batches.map((batch, index) => (
      <View key={index} style={styles.batch}>
        <View style={styles.row}>
          <Text style={styles.language}>{batch.batch_language_tag}</Text>
          <Text style={styles.pill}>Batch {index + 1}</Text>
        </View>
        <Text style={styles.time}>{batch.batch_time_tag}</Text>
      </View>
    ))}
  </View>
);

/**
 * Short names for the two font families, taken once for the styles below.
 */
const { FONT_FAMILY_EN_400: regular, FONT_FAMILY_EN_500: medium } = AppFonts;

/**
 * The heading takes the full width and so a row of its own. Two cards of 48.5% fill 97% of the
 * next row, and the remaining 3% becomes the gap between them; a third card wraps. The pill hides
 * its overflow so that its background is clipped to the rounded corners, which a text needs on
 * iOS.
 */
const styles = StyleSheet.create({
  list: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', marginTop: scale(10) },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6, width: '100%' },
  title: { fontFamily: medium, fontSize: scale(12), color: AppColors.headerColorP },
  batch: {
    width: '48.5%',
    marginTop: 8,
    padding: scale(8),
    borderRadius: scale(10),
    backgroundColor: AppColors.LIGHT_PINK,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  language: { flexShrink: 1, fontFamily: medium, fontSize: scale(11), color: AppColors.headerColorP },
  pill: {
    paddingHorizontal: 7,
    paddingVertical: 2,
    borderRadius: 9,
    overflow: 'hidden',
    fontFamily: medium,
    fontSize: scale(10),
    color: AppColors.white_pure,
    backgroundColor: AppColors.DEEP_PINK,
  },
  time: { marginTop: 4, fontFamily: regular, fontSize: scale(11), color: AppColors.LIGHT_GRAY },
});
