/*
 * Lists the water records of a chosen period and adds them up. The choice gives the days, their
 * start tells `useHistory` how far back to load, and what has come is cut to the period. The list
 * and the total take the same cut, so they cannot disagree.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { PeriodChooser } from '@/components/fields/PeriodChooser';
import { NamedAnimation } from '@/components/motion/NamedAnimation';
import { Text } from '@/components/Text';
import type { ScreenProps } from '@/core/navigation/routes';
import { localDay, showDay } from '@/domain/day';
import { daysOf, headingOf, isWithin, onlyToday, type Days } from '@/domain/period';
import { dayOfDrink, totalMl } from '@/domain/water';
import { AppColors, AppFonts } from '@/theme';

import { useHistory } from './useHistory';
import { HistoryList, isKnown } from '../shared/HistoryList';
import { WaterColors } from '../shared/water/colors';
import { WaterCard } from '../shared/water/WaterCard';

/**
 * Handed to `headingOf`, which words the choice, so that the form of the dates is settled here.
 */
const range = ({ from, to }: Days) => `(${showDay(from, 'DD-MM-YY')} to ${showDay(to, 'DD-MM-YY')})`;

/** What she has drunk in a day, a week, a month or between two days. */
export default function AnalyticScreen({ navigation, route }: ScreenProps<'AnalyticScreen'>) {
  const [choice, setChoice] = useState(onlyToday);
  // Worked out anew at each render, so today is the day of the last render. There may be no days;
  // then `useHistory` gets no start and does not go on asking for older pages.
  const days = daysOf(choice, localDay(new Date()));
  const history = useHistory(route.params?.token, days?.from);
  // A page holds a number of records, not of days, so the last one may reach back before the
  // period. Without this cut the total would be too high.
  const shown = history.records.filter((record) => isWithin(dayOfDrink(record), days));

  // The total is a dash until `isKnown` accepts the history, since adding up a part would show a
  // sum that is too low.
  return (
    <SafeAreaView style={styles.page}>
      <ToolBarNew titleName="Analytics" onLeftImagePress={() => navigation.goBack()} />
      <HistoryList
        of={history}
        items={shown}
        card={(record) => <WaterCard record={record} />}
        heading={headingOf(choice, range)}
        empty="Record not available"
      >
        <PeriodChooser choice={choice} onChange={setChoice} color={WaterColors.primary}>
          <View style={styles.total}>
            <View style={styles.glass}>
              <NamedAnimation name="glass_fills" autoPlay style={styles.glass} />
            </View>
            <View>
              <Text style={styles.totalLabel}>Total</Text>
              <Text style={styles.totalValue}>{isKnown(history) ? totalMl(shown) : '–'} ml</Text>
            </View>
          </View>
        </PeriodChooser>
      </HistoryList>
    </SafeAreaView>
  );
}

/**
 * `glass` sizes both the frame and the animation in it, so the two stay alike.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.white_pure },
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
});
