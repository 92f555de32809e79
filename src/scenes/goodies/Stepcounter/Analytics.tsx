import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { step_counter_report_api } from '@/api/steps';
import { pictures } from '@/assets/pictures';
import { ToolBarMainSvgNew } from '@/components/bars/ToolBarMainSvgNew';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { PinkButton } from '@/components/PinkButton';
import { Text } from '@/components/Text';
import type { ScreenProps } from '@/core/navigation/routes';
import { localDay, showDay, type Day } from '@/domain/day';
import { listOf } from '@/domain/records/listOf';
import { dayOfWalk, type SavedWalk } from '@/domain/walk';
import { daysOf, periods, shortDay, type Period } from '@/domain/water';
import { MomentInput } from '@/platform/MomentInput';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts } from '@/theme';

import { Achievement } from './Achievement';
import { pink, sheet } from './sheet';
import { useAchievement } from './useAchievement';
import { useToken } from './useToken';
import { WalkCard } from './WalkCard';

const headings = { Day: 'Today', Weekly: 'Last 7 Days', Monthly: 'This Month', Custom: 'Filtered Data' };

/** Her walks of a day, a week, a month or between two days. */
export default function Analytics({ navigation, route }: ScreenProps<'Analytics'>) {
  const spoken = useSpoken();
  const walks = useWalks(useToken(route.params?.token));
  const { achieved } = useAchievement();
  const [period, setPeriod] = useState<Period>('Day');
  const [chosen, setChosen] = useState({ from: '', to: '' });
  const days = daysOf(period, localDay(new Date()), chosen);
  const shown = walks.filter((walk) => days && days.from <= dayOfWalk(walk) && dayOfWalk(walk) <= days.to);
  const range = period === 'Custom' && days ? ` : ( ${shortDay(days.from)}  to  ${shortDay(days.to)} )` : '';
  const total = shown.reduce((sum, { steps }) => sum + (Number(steps) || 0), 0);

  const start = (from: Day) => {
    if (from > localDay(new Date())) fireSnackbar('Start date cannot be in the future.');
    else setChosen({ ...chosen, from });
  };

  return (
    <SafeAreaView style={sheet.page}>
      <ToolBarMainSvgNew
        titleName="Analytics"
        leftImage={pictures.arrow_left}
        onLeftImagePress={() => navigation.goBack()}
      />
      <FlatList
        contentContainerStyle={styles.content}
        data={shown}
        keyExtractor={({ step_counter_key }, index) => `${step_counter_key} ${index}`}
        renderItem={({ item }) => <WalkCard walk={item} date={showDay(dayOfWalk(item), 'DD-MM-YYYY')} />}
        ListHeaderComponent={
          <View style={styles.head}>
            <Text style={styles.total}>{`Total Steps : ${total}`}</Text>
            <View style={styles.row} role="group" aria-label={spoken('Period')}>
              {periods.map((each) => (
                <PinkButton
                  key={each}
                  title={each}
                  plain={each !== period}
                  style={styles.period}
                  onPress={() => setPeriod(each)}
                />
              ))}
            </View>
            {period === 'Custom' && (
              <View style={styles.row}>
                <DateButton label="Start Date" day={chosen.from} onPick={start} />
                <DateButton
                  label="End Date"
                  day={chosen.to}
                  earliest={chosen.from}
                  onPick={(to) => setChosen({ ...chosen, to })}
                />
              </View>
            )}
            {achieved > 0 && <Achievement achieved={achieved} />}
            <Text style={sheet.heading} role="heading">
              {headings[period] + range}
            </Text>
          </View>
        }
        ListEmptyComponent={<Text style={styles.empty}>Data Not Available</Text>}
      />
    </SafeAreaView>
  );
}

/** The last ones that the server keeps; none while they can't be had. */
function useWalks(token: string) {
  const [walks, setWalks] = useState<SavedWalk[]>([]);
  useEffect(() => {
    if (!token) return;
    void step_counter_report_api(token).then(({ data }) => Array.isArray(data) && setWalks(listOf(data)));
  }, [token]);
  return walks;
}

interface DateProps {
  label: string;
  /** "" before she has chosen one. */
  day: Day;
  earliest?: Day;
  onPick: (day: Day) => void;
}

const dateOf = (day: Day) => (day ? new Date(`${day}T00:00`) : new Date());

const DateButton = ({ label, day, earliest, onPick }: DateProps) => (
  <MomentInput
    mode="date"
    label={label}
    value={dateOf(day)}
    minimumDate={earliest === undefined ? undefined : dateOf(earliest)}
    onPick={(moment) => onPick(localDay(moment))}
    style={styles.date}
  >
    <LineIcon name="day" size={18} color={pink} />
    <Text style={sheet.label}>{day ? shortDay(day) : label}</Text>
  </MomentInput>
);

const styles = StyleSheet.create({
  content: { gap: 12, paddingHorizontal: 16, paddingBottom: 32 },
  head: { gap: 16 },
  total: { fontFamily: AppFonts.FONT_FAMILY_BOLD, fontSize: 20, color: AppColors.THEME_PINK },
  row: { flexDirection: 'row', gap: 8 },
  period: { flex: 1, paddingHorizontal: 4 },
  date: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 44,
    borderWidth: 1,
    borderRadius: 14,
    borderColor: pink,
  },
  empty: {
    marginTop: 80,
    textAlign: 'center',
    fontFamily: AppFonts.FONT_FAMILY_REGULAR,
    fontSize: 15,
    color: AppColors.LIGHT_GRAY,
  },
});
