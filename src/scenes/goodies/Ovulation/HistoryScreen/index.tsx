import { useEffect, useState } from 'react';
import { FlatList, Image, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { pictures } from '@/assets/pictures';
import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { Text } from '@/components/Text';
import type { ScreenProps } from '@/core/navigation/routes';
import { ovulationDay } from '@/domain/cycle';
import { localDay, showDay } from '@/domain/day';
import { AppFonts } from '@/theme';

import { CycleToolColors } from '../cycleColors';
import { listEntries, type CycleRow } from '../cycleHistory';

/** Every entry that she has saved, the newest first. */
export default function HistoryScreen({ navigation }: ScreenProps<'HistoryScreen'>) {
  const [entries, setEntries] = useState<CycleRow[]>([]);
  const [month] = useState(() => showDay(localDay(new Date()), 'MMMM YYYY'));
  useEffect(() => void listEntries().then(setEntries, () => undefined), []);

  return (
    <SafeAreaView style={styles.page}>
      <ToolBarNew titleName="History" onLeftImagePress={() => navigation.goBack()} />
      <FlatList
        data={entries}
        keyExtractor={({ user_id }) => String(user_id)}
        contentContainerStyle={styles.list}
        renderItem={({ item }) => <Entry {...item} month={month} />}
      />
    </SafeAreaView>
  );
}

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
