/*
 * Reads the stored entry, derives the ovulation day from it and passes that to the wheel, the
 * cards and the reminder. Over these it shows at most one of two notices: one while the entry is
 * incomplete, the other once a complete entry's cycle has run out. Two pieces of state remember
 * which notice she has dealt with, so that it doesn't show again as soon as she returns.
 */
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { Text } from '@/components/Text';
import type { ScreenProps } from '@/core/navigation/routes';
import { isCycleOver, ovulationDay } from '@/domain/cycle';
import { localDay, showDay } from '@/domain/day';
import { useNow } from '@/lib/useNow';
import { AppFonts } from '@/theme';

import { useCycle } from '../cycle';
import { CycleToolColors } from '../cycleColors';
import { Cards } from './Cards';
import { Notice } from './Notice';
import { useOvulationReminder } from './useOvulationReminder';
import { Wheel } from './Wheel';

/** When she can conceive, reckoned from her last period and the usual length of her cycle. */
export default function Ovulation({ navigation }: ScreenProps<'Ovulation'>) {
  // Null until the first read is done. Both notices wait for that, so neither flashes up before it
  // is known what is stored.
  const cycle = useCycle();
  const today = localDay(useNow(60_000));
  // Set once she goes to fill in the details, and not reset: the notice stays away for as long as
  // this screen is mounted.
  const [isAsked, setIsAsked] = useState(false);
  /** The entry whose end she has been told about. */
  const [toldOf, setToldOf] = useState('');

  // Stands in for an entry that isn't read yet, so that the wheel and the cards can be drawn from
  // the start.
  const { lmp = null, cycleDay = '' } = cycle ?? {};
  // An empty `cycleDay` parses to NaN, which is falsy, so the next line gives an empty day instead
  // of calling `ovulationDay` with it.
  const length = parseInt(cycleDay, 10);
  const ovulation = lmp && length ? ovulationDay(lmp, length) : '';
  // Date and length together identify the entry, such as a date followed by `28`. Changing either
  // gives a new key, so a notice dismissed for the old entry can appear for the new one.
  const entry = `${lmp} ${cycleDay}`;
  useOvulationReminder(ovulation);

  const onHistory = () => navigation.navigate('HistoryScreen');
  // Marked before leaving, so that the notice is gone when she comes back.
  const onFillPress = () => {
    setIsAsked(true);
    navigation.navigate('DetaileScreen', { isFromScreen: 'home' });
  };
  // The notice's button and its back action both mark the entry as told; only the button goes on
  // to the history.
  const onCycleOver = () => {
    setToldOf(entry);
    onHistory();
  };

  return (
    <SafeAreaView style={styles.page}>
      <ToolBarNew titleName="Ovulation" onLeftImagePress={() => navigation.goBack()} />
      <ScrollView contentContainerStyle={styles.content}>
        <Wheel today={today} ovulation={ovulation} periodDate={showDay(lmp, 'MMM-DD') || '–'} />
        <View style={styles.head}>
          <Text style={styles.title} role="heading">
            My Cycle
          </Text>
          <Pressable
            role="button"
            style={styles.edit}
            onPress={() => navigation.navigate('DetaileScreen', { isFromScreen: 'edit' })}
          >
            <LineIcon name="pencil" color={CycleToolColors.primary} size={18} />
            <Text style={styles.editText}>Edit</Text>
          </Pressable>
        </View>
        <Cards cycleDay={cycleDay} ovulation={ovulation} onHistory={onHistory} />
      </ScrollView>
      {!!cycle && !cycle.isDataFilled && !isAsked && (
        <Notice
          title="Missing Ovulation Data"
          text="It looks like you haven't filled in your ovulation data yet. To get personalized cycle insights and accurate predictions, please provide your LMP date and cycle length."
          action="Fill the details"
          onPress={onFillPress}
          onBack={() => navigation.goBack()}
        />
      )}
      {!!cycle?.isDataFilled && !!lmp && isCycleOver(lmp, length, today) && toldOf !== entry && (
        <Notice
          title="Your cycle is over!"
          text="Please enter your data."
          action="Submit"
          onPress={onCycleOver}
          onBack={() => setToldOf(entry)}
        />
      )}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: CycleToolColors.background },
  content: { padding: 16, paddingTop: 0 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginVertical: 6 },
  title: { fontFamily: AppFonts.FONT_FAMILY_BOLD, fontSize: 18, color: CycleToolColors.textPrimary },
  edit: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44, paddingHorizontal: 6 },
  editText: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: 14, color: CycleToolColors.textPrimary },
});
