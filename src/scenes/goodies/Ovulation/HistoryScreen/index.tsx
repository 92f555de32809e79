/*
 * Lists the saved cycle entries as cards. useEntries loads them on mount and keeps a load state
 * beside them; Unready receives both that state and the retry, and the list is drawn only in state
 * 'ready'. Each card works out its ovulation day from the stored date and cycle length at render
 * time.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { FlatList, Image, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { pictures } from '@/assets/pictures';
import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { Text } from '@/components/Text';
import type { ScreenProps } from '@/core/navigation/routes';
import type { LoadState } from '@/core/useAnswer';
import { ovulationDay } from '@/domain/cycle';
import { localDay, showDay } from '@/domain/day';
import { Unready } from '@/features/content/Unready';
import { useLanguage } from '@/lib/language';
import { SOMETHING_WENT_WRONG } from '@/texts/messages';
import { getString } from '@/texts/tools';
import { AppFonts } from '@/theme';

import { CycleToolColors } from '../cycleColors';
import { listEntries, type CycleRow } from '../cycleHistory';

/**
 * Pairs the rows with a state that starts at 'loading' and ends as 'ready', 'empty' or 'failed'.
 * Zero rows count as 'empty', so 'ready' promises at least one entry.
 */
function useEntries() {
  const [entries, setEntries] = useState<CycleRow[]>([]);
  const [state, setState] = useState<LoadState>('loading');
  // Doesn't go back to 'loading', so the former state stays in view until the new request settles.
  // A failure changes the state alone and leaves the rows as they were.
  const retry = () =>
    listEntries().then(
      (rows) => {
        setEntries(rows);
        setState(rows.length > 0 ? 'ready' : 'empty');
      },
      () => setState('failed'),
    );
  // Lets the mount effect call retry, which is a new function at each render, without listing it
  // as a dependency and so loading again each time.
  const open = useEffectEvent(retry);
  useEffect(() => void open(), []);
  return { entries, state, retry };
}

/** Every entry that she has saved, the newest first. */
export default function HistoryScreen({ navigation }: ScreenProps<'HistoryScreen'>) {
  const history = useEntries();
  const language = useLanguage();
  // Worked out once on mount, so the text stays the same while the screen is open.
  const [month] = useState(() => showDay(localDay(new Date()), 'MMMM YYYY'));

  return (
    <SafeAreaView style={styles.page}>
      <ToolBarNew titleName="History" onLeftImagePress={() => navigation.goBack()} />
      <Unready of={history} empty={getString(language, 'no_cycles')} failed={SOMETHING_WENT_WRONG} />
      {history.state === 'ready' && (
        <FlatList
          data={history.entries}
          keyExtractor={({ user_id }) => String(user_id)}
          contentContainerStyle={styles.list}
          renderItem={({ item }) => <Entry {...item} month={month} />}
        />
      )}
    </SafeAreaView>
  );
}

/**
 * user_day is the cycle length in days and user_date the period's first day; ovulationDay needs
 * both. The two dates share one format, so they can be compared at a glance.
 */
const Entry = ({ user_day, user_date, month }: CycleRow & { month: string }) => (
  <View style={styles.card} role="group" aria-label="Ovulation Day">
    <View style={styles.head}>
      <Image source={pictures.cycle_ovulation} style={styles.icon} />
      <Text style={styles.title}>Ovulation Day</Text>
      <Text style={styles.text}>{month}</Text>
    </View>
    <View style={styles.values}>
      <Value label="Cycle Length" value={`${user_day} Days`} />
      <Value label="Periods Date" value={showDay(user_date, 'MMM-D')} />
      <Value label="Ovulation Day" value={showDay(ovulationDay(user_date, user_day), 'MMM-D')} />
    </View>
  </View>
);

const Value = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.value}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.text}>{value}</Text>
  </View>
);

/**
 * The title's flex of 1 takes the free width and pushes the month to the card's right edge.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: CycleToolColors.background },
  list: { gap: 14, padding: 16 },
  card: { gap: 14, padding: 16, borderWidth: 1, borderRadius: 18, borderColor: CycleToolColors.border },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  icon: { width: 30, height: 30 },
  title: {
    flex: 1,
    fontFamily: AppFonts.FONT_FAMILY_BOLD,
    fontSize: 16,
    color: CycleToolColors.textPrimary,
  },
  values: { flexDirection: 'row', justifyContent: 'space-between' },
  value: { gap: 4 },
  label: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: 13, color: CycleToolColors.textPrimary },
  text: { fontFamily: AppFonts.FONT_FAMILY_EN_400, fontSize: 13, color: CycleToolColors.textSecondary },
});
