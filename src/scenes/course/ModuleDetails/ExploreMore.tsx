/*
 * Shows other days of an activity as a sideways strip and opens the one that is pressed. DayStrip
 * does the drawing, locking and navigation for two sources: ExploreMore feeds it entries from
 * useOtherDays and can load more, while HabitDays uses the exploreData already at hand. The two
 * also differ in which day counts as reached and in which launch params a press changes.
 */
import { useNavigation } from '@react-navigation/native';
import { FlatList, StyleSheet, View } from 'react-native';

import { fireSnackbar } from '@/components/overlays/snackbar';
import { Spinner } from '@/components/Spinner';
import { whenOnline } from '@/core/whenOnline';
import { isLocked } from '@/domain/activities';
import type { ExploreDay } from '@/domain/records/content';
import { getString } from '@/texts/home';

import type { Kind, Launch } from './kinds';
import type { Besides } from './part';
import { PastAndPreviousActivityItem } from './PastAndPreviousActivityItem';
import { SectionTitle } from './SectionTitle';
import { useOtherDays } from './useOtherDays';
import { useActivity } from '../shared/activity/ActivityProvider';

interface Props {
  days: ExploreDay[];
  /** What she has reached: later days stay closed. */
  reached: Launch['current_day'] | undefined;
  /** A press on a closed day says why. */
  closedText: string;
  /**
   * Gives the params that differ for that day; all others are carried over from the current
   * launch.
   */
  launchOf(day: ExploreDay): Partial<Launch>;
  isLoadingMore?: boolean;
  onEnd?(): void;
}

function DayStrip({ days: listed, reached, closedText, launchOf, isLoadingMore, onEnd }: Props) {
  const { launch } = useActivity();
  const navigation = useNavigation();
  const isPlanner = launch.user_type === 'planner';

  /** The two routes take turns, so that each day lies over the one before. */
  const open = (day: ExploreDay) =>
    whenOnline(() => {
      // From 'Dashboard' a press leads to ModuleDetailsScreenExplore with fromStack 'Details'; a
      // press there leads to ModuleDetailsScreenOuter with 'Dashboard' again. Navigating to the
      // route already in front would change its params instead of adding a screen.
      const [route, fromStack] =
        launch.fromStack === 'Dashboard'
          ? (['ModuleDetailsScreenExplore', 'Details'] as const)
          : (['ModuleDetailsScreenOuter', 'Dashboard'] as const);
      // The order of the spreads matters: the day's own params replace those of the current
      // launch, and fromStack comes last.
      navigation.navigate(route, { ...launch, ...launchOf(day), fromStack });
    });

  // The day number serves as list key, lock check and launch param, so entries without one are
  // dropped. If none remain, the heading goes too.
  const days = listed.filter((day) => day.pregnancy_day);
  if (!days.length) return null;
  // The threshold counts in visible lengths of the strip: a planner's list asks for more half a
  // length before its end, the others only when the end is nearly reached.
  return (
    <View>
      <SectionTitle text="Explore more" />
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        nestedScrollEnabled
        contentContainerStyle={styles.list}
        data={days}
        keyExtractor={(day) => String(day.pregnancy_day)}
        onEndReached={onEnd}
        onEndReachedThreshold={isPlanner ? 0.5 : 0.01}
        renderItem={({ item: day }) => {
          const isClosed = isLocked(day.pregnancy_day, reached);
          return (
            <PastAndPreviousActivityItem
              item={day}
              language={launch.user_lang}
              isLocked={isClosed}
              onPress={() => (isClosed ? fireSnackbar(closedText) : void open(day))}
            />
          );
        }}
        ListFooterComponent={isLoadingMore ? <Spinner style={styles.more} /> : null}
      />
    </View>
  );
}

/** The same activity on other days of the course. */
export function ExploreMore({ ask }: { ask: NonNullable<Kind['days']> }) {
  const { launch } = useActivity();
  const { entries, isLoadingMore, more } = useOtherDays(launch, ask);
  return (
    <DayStrip
      days={entries}
      reached={launch.current_day_change_next}
      closedText={getString(
        launch.user_lang,
        launch.user_type === 'planner' ? 'day_locked_planner' : 'day_locked_pregnant',
      )}
      launchOf={(day) => ({ current_day: day.pregnancy_day })}
      isLoadingMore={isLoadingMore}
      onEnd={more}
    />
  );
}

/** The days of her habit's course, the newest first. */
export function HabitDays({ besides }: { besides: Besides }) {
  // The copy is needed because reverse works in place and would turn the shared exploreData around
  // on every render. Here pregnancy_day carries the habit's day: of days 1, 2, 3 the strip shows 3
  // first, and pressing 2 launches with habit_day 2.
  const { launch } = useActivity();
  return (
    <DayStrip
      days={[...(besides.exploreData ?? [])].reverse()}
      reached={launch.habit_day_original}
      closedText="Will be unlock as per your habit day"
      launchOf={(day) => ({ current_day: launch.current_day_change_next, habit_day: day.pregnancy_day })}
    />
  );
}

const styles = StyleSheet.create({
  list: { gap: 14, paddingHorizontal: 20 },
  more: { width: 60, height: 100 },
});
