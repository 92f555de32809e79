import { useState } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { NamedAnimation } from '@/components/motion/NamedAnimation';
import { Loader } from '@/components/overlays/Loader';
import { Text } from '@/components/Text';
import type { ScreenProps } from '@/core/navigation/routes';
import { localDay } from '@/domain/day';
import { daysOf, isWithin, periods, shortDay, totalMl, type Period } from '@/domain/water';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts } from '@/theme';

import { DateButtons } from './DateButtons';
import { useHistory } from './useHistory';
import { WaterColors } from '../shared/water/colors';
import { WaterCard } from '../shared/water/WaterCard';

const headings = { Day: 'Today', Weekly: 'Last 7 Days', Monthly: 'This Month', Custom: 'Filtered Data' };

/** What she has drunk in a day, a week, a month or between two days. */
export default function AnalyticScreen({ navigation, route }: ScreenProps<'AnalyticScreen'>) {
  const spoken = useSpoken();
  const [period, setPeriod] = useState<Period>('Day');
  const [chosen, setChosen] = useState({ from: '', to: '' });
  const days = daysOf(period, localDay(new Date()), chosen);
  const { records, isLoading } = useHistory(route.params?.token, days?.from);
  const shown = days ? records.filter((record) => isWithin(record, days)) : [];
  const range = period === 'Custom' && days ? ` : (${shortDay(days.from)} to ${shortDay(days.to)})` : '';

  return (
    <SafeAreaView style={styles.page}>
      <ToolBarNew titleName="Analytics" onLeftImagePress={() => navigation.goBack()} />
      <FlatList
        contentContainerStyle={styles.content}
        data={shown}
        keyExtractor={({ water_counter_key }, index) => `${water_counter_key} ${index}`}
        renderItem={({ item }) => <WaterCard record={item} />}
        ListHeaderComponent={
          <View style={styles.head}>
            <View style={styles.periods} role="radiogroup" aria-label={spoken('Period')}>
              {periods.map((each) => (
                <PeriodButton
                  key={each}
                  title={each}
                  isChosen={each === period}
                  onPress={() => setPeriod(each)}
                />
              ))}
            </View>
            <View style={styles.total}>
              <NamedAnimation name="glass_fills" autoPlay style={styles.glass} />
              <View>
                <Text style={styles.totalLabel}>Total</Text>
                <Text style={styles.totalValue}>{totalMl(shown)} ml</Text>
              </View>
            </View>
            {period === 'Custom' && <DateButtons {...chosen} onChange={setChosen} />}
            <Text style={styles.heading} role="heading">
              {headings[period] + range}
            </Text>
          </View>
        }
        ListEmptyComponent={isLoading ? null : <Text style={styles.empty}>Record not available</Text>}
      />
      <Loader isLoading={isLoading} />
    </SafeAreaView>
  );
}

interface ButtonProps {
  title: string;
  isChosen: boolean;
  onPress: () => void;
}

const PeriodButton = ({ title, isChosen, onPress }: ButtonProps) => (
  <Pressable
    role="radio"
    aria-checked={isChosen}
    style={[styles.period, isChosen && styles.chosen]}
    onPress={onPress}
  >
    <Text style={[styles.periodText, isChosen && styles.chosenText]}>{title}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.white_pure },
  content: { gap: 12, paddingHorizontal: 16, paddingBottom: 32 },
  head: { gap: 18 },
  periods: { flexDirection: 'row', gap: 8 },
  period: {
    flex: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: WaterColors.primary,
  },
  chosen: { backgroundColor: WaterColors.primary },
  periodText: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: 13, color: WaterColors.primary },
  chosenText: { color: AppColors.white_pure },
  total: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 20,
    padding: 16,
    borderRadius: 18,
    backgroundColor: AppColors.LIGHT_PINK,
  },
  glass: { width: 90, height: 90 },
  totalLabel: { fontFamily: AppFonts.FONT_FAMILY_REGULAR, fontSize: 14, color: '#00000080' },
  totalValue: { fontFamily: AppFonts.FONT_FAMILY_BOLD, fontSize: 26, color: AppColors.DARL_GRAY },
  heading: { fontFamily: AppFonts.FONT_FAMILY_BOLD, fontSize: 16, color: AppColors.DARL_GRAY },
  empty: {
    paddingVertical: 32,
    textAlign: 'center',
    fontFamily: AppFonts.FONT_FAMILY_REGULAR,
    fontSize: 14,
    color: AppColors.LIGHT_GRAY,
  },
});
