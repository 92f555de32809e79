/*
 * Lists the yoga and the weekly class as cards, each with its next time, a title and description
 * in the user's language, and a foot with badges. Everything about time comes ready from
 * `classes`; a press anywhere on a card, the Schedule button included, goes to `classes.open` with
 * the card's kind. A failed load adds a retry section under the cards without taking them away.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { LineIcon, type LineIconName } from '@/components/illustrations/LineIcon';
import { Text } from '@/components/Text';
import { showDay } from '@/domain/day';
import { Unready } from '@/features/content/Unready';
import { getString } from '@/texts/classes';
import { AppColors, facesOf, normalize } from '@/theme';
import { HomeStyle } from '@/theme/sheets/HomeStyle';

import type { ClassStatus } from './useClassStatus';
import type { HomeUser } from '../../shared/homeUser';
import { card, DayOffBadge, LiveBadge, SectionHeading } from '../pieces';

/** Under the activities: the two classes, each with its next time. */
export function NextClasses({ user: { language }, classes }: { user: HomeUser; classes: ClassStatus }) {
  // Each language has its own font faces, so the weight is chosen by `fontFamily`, placed last in
  // the style arrays to win over the sheet's face.
  const { w400, w700 } = facesOf(language);
  return (
    <>
      <SectionHeading title="Live Classes" note="Complimentary Facility for subscribers" />
      {(['yoga', 'weekly'] as const).map((kind) => {
        // Each of the three may be missing. Without `next` the whole row of date and time is left
        // out; without `live` the label falls back to '', for which `LiveBadge` draws nothing,
        // just as `DayOffBadge` does for an empty `dayOff`. The kind also completes the text keys:
        // 'yoga' reads `live_class_yoga_title` and `live_class_yoga_desc`, so a new kind needs
        // both texts.
        const { live, next, dayOff } = classes[kind];
        return (
          <Pressable key={kind} role="button" style={card} onPress={() => classes.open(kind)}>
            {next && (
              <View style={[styles.row, styles.next]}>
                <View style={styles.dot} />
                <Text style={[HomeStyle.upcomingText, styles.small]}>Next Class</Text>
                <Chip icon="calendar" text={showDay(next.start, 'DD/MM/YYYY')} />
                <Chip icon="clock" text={`${next.start_time ?? ''} To ${next.end_time ?? ''}`} />
              </View>
            )}
            <Text style={[HomeStyle.uspHeadText, { fontFamily: w700 }]}>
              {getString(language, `live_class_${kind}_title`)}
            </Text>
            <Text style={[HomeStyle.uspSubText, styles.description, { fontFamily: w400 }]}>
              {getString(language, `live_class_${kind}_desc`)}
            </Text>
            <View style={[styles.row, styles.foot]}>
              <LiveBadge text={live?.label ?? ''} />
              <DayOffBadge text={dayOff} />
              <View style={[HomeStyle.scheduleBtnView, styles.schedule]}>
                <Text style={HomeStyle.scheduleBtnText}>Schedule</Text>
                <LineIcon name="right" size={16} color={AppColors.white_pure} />
              </View>
            </View>
          </Pressable>
        );
      })}
      {classes.of.state === 'failed' && <Unready of={classes.of} isSection />}
    </>
  );
}

const Chip = ({ icon, text }: { icon: LineIconName; text: string }) => (
  <View style={[styles.row, styles.chip]}>
    <LineIcon name={icon} size={13} color={AppColors.THEME_PINK} />
    <Text style={[HomeStyle.upcomingText, styles.small]}>{text}</Text>
  </View>
);

/**
 * The row of the next class wraps, since dot, label and two chips may not fit a narrow screen.
 * `marginLeft: 'auto'` takes up the free space of the foot, which keeps the Schedule button at the
 * right edge whether or not a badge stands before it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  next: { flexWrap: 'wrap', marginBottom: 10 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: AppColors.GREEN },
  chip: { paddingHorizontal: 6, paddingVertical: 4, borderRadius: 12, backgroundColor: AppColors.LIGHT_PINK },
  small: { fontSize: normalize(11) },
  description: { lineHeight: normalize(18), color: AppColors.LIGHT_GRAY },
  foot: { marginTop: 10 },
  schedule: { gap: 4, marginLeft: 'auto' },
});
