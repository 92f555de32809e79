/*
 * Shows a card with the day on show, the week and trimester, and the days to go. It keeps no
 * state: the day and the days to go follow the day passed in, while the week and its trimester
 * come from the user's record.
 */
import { Image, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Text } from '@/components/Text';
import { courseLength, trimesterOfWeek } from '@/domain/pregnancy';
import { scale } from '@/theme';
import { HomeCardsStyle as styles } from '@/theme/sheets/HomeCardsStyle';

import { withName } from '../shared/homeUser';
import type { DaySectionProps } from '../shared/sections';

/** Where she stands in her pregnancy, and how many days are left. Its words are the same in every language. */
export function DayTracker({ user: { info, status }, shownDay }: DaySectionProps) {
  // A record without a week counts as week 0, in the text and for the trimester alike.
  const week = info.current_week ?? 0;
  // Days to go stop at 0 instead of turning negative: in a course of 280 days, day 100 would leave
  // 180 and day 285 would leave 0.
  return (
    <View style={[styles.trackerCard, own.card]}>
      <View style={styles.trackerLeft}>
        <View style={styles.trackerTitleRow}>
          <Image source={pictures.ic_mother} style={styles.trackerIcon} />
          <Text style={[styles.trackerTitle, own.title]}>
            {withName(info.full_name, `Your Pregnancy Day ${shownDay}`)}
          </Text>
        </View>
        <Text style={styles.trackerSubtitle}>
          Week {week} • Trimester {trimesterOfWeek(week)}
        </Text>
        <View style={styles.trackerTag}>
          <Image source={pictures.ic_sparkles} style={own.sparkles} />
          <Text style={styles.trackerTagText}>All activities updated with Day {shownDay} content</Text>
        </View>
      </View>
      <View style={styles.trackerRight}>
        <Text style={styles.daysToGoLabel}>Days to go</Text>
        <Text style={styles.daysToGoValue}>{Math.max(courseLength(status) - shownDay, 0)}</Text>
      </View>
    </View>
  );
}

const own = StyleSheet.create({
  card: { marginHorizontal: scale(13) },
  title: { flex: 1 },
  sparkles: { width: 12, height: 12 },
});
