/*
 * Loads the reported walks, narrows them to a chosen period and shows them as cards under their
 * total. The choice in state becomes a pair of days, the pair filters the loaded list, and the
 * same filtered list feeds both the cards and the sum, so the two agree. The period is applied
 * here and is not part of the request.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { step_counter_report_api } from '@/api/steps';
import { pictures } from '@/assets/pictures';
import { ToolBarMainSvgNew } from '@/components/bars/ToolBarMainSvgNew';
import { PeriodChooser } from '@/components/fields/PeriodChooser';
import { Text } from '@/components/Text';
import type { ScreenProps } from '@/core/navigation/routes';
import { useAnswer } from '@/core/useAnswer';
import { localDay, showDay } from '@/domain/day';
import { daysOf, headingOf, isWithin, onlyToday, type Days } from '@/domain/period';
import { dayOfWalk } from '@/domain/walk';
import { AppColors, AppFonts } from '@/theme';

import { Achievement } from './Achievement';
import { sheet } from './sheet';
import { useAchievement } from './useAchievement';
import { WalkCard } from './WalkCard';
import { HistoryList, isKnown } from '../shared/HistoryList';

const range = ({ from, to }: Days) => `( ${showDay(from, 'DD/MM/YY')}  to  ${showDay(to, 'DD/MM/YY')} )`;

/** Her walks of a day, a week, a month or between two days. */
export default function Analytics({ navigation, route }: ScreenProps<'Analytics'>) {
  // A token in the route's params goes before the one handed in, and an empty one falls through
  // because of `||`. An answer without `data` becomes an empty list.
  const walks = useAnswer(
    (token) => step_counter_report_api(route.params?.token || token),
    ({ data = [] }) => data,
  );
  const { achieved } = useAchievement();
  const [choice, setChoice] = useState(onlyToday);
  // Worked out on every render, so "today" follows the calendar at the next render after midnight.
  const days = daysOf(choice, localDay(new Date()));
  const shown = (walks.value ?? []).filter((walk) => isWithin(dayOfWalk(walk), days));
  // A count that is missing or no number adds 0 and does not turn the sum into NaN: "1200",
  // undefined and "300" give 1500.
  const total = shown.reduce((sum, { steps }) => sum + (Number(steps) || 0), 0);

  return (
    <SafeAreaView style={sheet.page}>
      <ToolBarMainSvgNew
        titleName="Analytics"
        leftImage={pictures.arrow_left}
        onLeftImagePress={() => navigation.goBack()}
      />
      <HistoryList
        of={walks}
        items={shown}
        card={(walk) => <WalkCard walk={walk} date={showDay(dayOfWalk(walk), 'DD-MM-YYYY')} />}
        heading={headingOf(choice, range)}
        empty="Data Not Available"
      >
        <Text style={styles.total}>{`Total Steps : ${isKnown(walks) ? total : '–'}`}</Text>
        <PeriodChooser isBounded choice={choice} onChange={setChoice} color={AppColors.THEME_PINK} />
        {achieved > 0 && <Achievement achieved={achieved} />}
      </HistoryList>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  total: { fontFamily: AppFonts.FONT_FAMILY_BOLD, fontSize: 20, color: AppColors.THEME_PINK },
});
