/*
 * Lays out activity cards as a two-column grid or a sideways strip, and offers a grid of
 * placeholders to stand in for them. Both grids use the same half-width cells, so cards that
 * replace placeholders fall into the same columns.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { ACTIVITIES } from '@/domain/activities';
import type { Language } from '@/domain/language';
import type { DayModuleItem } from '@/domain/records/activities';
import { ActivityCard, edge, EmptyCard, place } from '@/features/activities/ActivityCard';
import { useOpenActivity } from '@/features/activities/openActivity';

interface Props {
  items: DayModuleItem[];
  language: Language;
  /** One row that scrolls sideways, in place of the grid. */
  isStrip: boolean;
}

/** The activities to choose from. */
export function DayCards({ items, language, isStrip }: Props) {
  const openActivity = useOpenActivity();
  // Where module_key is missing, the index serves as the key. That index is the place within
  // items, so in a filtered list it starts again from 0.
  const cards = items.map((item, index) => (
    <View key={item.module_key ?? index} style={isStrip ? styles.place : styles.half}>
      <ActivityCard {...{ item, index, language }} onPress={() => openActivity(item)} />
    </View>
  ));
  return isStrip ? (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
      {cards}
    </ScrollView>
  ) : (
    <View style={styles.grid}>{cards}</View>
  );
}

/** As many as the programme has activities. */
export function EmptyCards({ userType }: { userType: string | undefined }) {
  const isPlanner = userType === 'planner';
  // Compares two yes-or-no answers: 'planner' keeps the planner entries, while 'pregnant' or an
  // undefined type keeps all the others.
  const expected = ACTIVITIES.filter((activity) => (activity.userType === 'planner') === isPlanner);
  return (
    <View style={styles.grid} aria-hidden>
      {expected.map(({ code }) => (
        <View key={code} style={styles.half}>
          <EmptyCard />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { paddingHorizontal: edge },
  place: { width: place },
  // Of what there is: a scrollbar takes its part.
  half: { width: '50%' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: edge },
});
