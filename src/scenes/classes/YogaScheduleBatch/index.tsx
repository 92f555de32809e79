/*
 * Shows the batches of dataList as cards, of which at most one is ticked and at most one unfolded.
 * Both facts live here as ids; the cards get them as booleans and report presses back, which set
 * the ids and redraw the list. The toolbar and the Submit button stand outside the scroll, so they
 * stay in view however many classes are unfolded.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { GradientButton } from '@/components/GradientButton';
import { Text } from '@/components/Text';
import { goToDashboardDrawer } from '@/core/navigation/navHelpers';
import type { Navigation } from '@/core/navigation/routes';
import { YogaScheduleBatchStyle as sheet } from '@/theme/sheets/YogaScheduleBatchStyle';

import { dataList } from './dataList';
import { BatchCard, ClassLines } from '../shared/BatchCard';

/** A choice between two fixed yoga batches. No navigator holds it, and nothing receives what she picks. */
export default function YogaScheduleBatch({ navigation }: { navigation: Pick<Navigation, 'dispatch'> }) {
  // Null means that no batch is ticked.
  const [selectedId, setSelectedId] = useState<number | null>(null);
  // Kept apart from the ticked id, so she can read one batch's classes while another stays ticked.
  const [expandedSchedule, setExpandedSchedule] = useState<number | null>(null);
  // A second press takes the tick away: from null, pressing 1 gives 1, pressing 2 then gives 2,
  // and pressing 2 again gives null.
  const handleSelect = (id: number) => setSelectedId(id === selectedId ? null : id);
  // Opening one batch folds the other, since a single id is held.
  const toggleSchedule = (id: number) => setExpandedSchedule(id === expandedSchedule ? null : id);

  // Taking id and scheduleDetails out of an entry leaves header and the three colour fields, which
  // are just what the spread hands to BatchCard.
  return (
    <SafeAreaView style={sheet.MainConatiner}>
      <ToolBarNew titleName="Schedule Your Batch" onLeftImagePress={() => goToDashboardDrawer(navigation)} />
      <ScrollView>
        <View style={sheet.HeaderConatiner}>
          <Text role="heading" style={sheet.title}>
            Daily Live Yoga
          </Text>
          <Text style={sheet.Description}>( Select any one batch )</Text>
        </View>
        <View style={sheet.ScreenView}>
          {dataList.map(({ id, scheduleDetails, ...batch }) => (
            <BatchCard
              key={id}
              {...batch}
              sheet={sheet}
              isTicked={id === selectedId}
              isOpen={id === expandedSchedule}
              toggleText={id === expandedSchedule ? 'Hide Schedule' : 'View Schedule'}
              onPress={() => handleSelect(id)}
              onToggle={() => toggleSchedule(id)}
            >
              {scheduleDetails.map(([teacher, weekday, role, time]) => (
                <ClassLines
                  key={weekday}
                  sheet={sheet}
                  name={teacher}
                  weekday={weekday}
                  details={[role]}
                  time={time}
                />
              ))}
            </BatchCard>
          ))}
        </View>
      </ScrollView>
      <View style={sheet.FooterConatiner}>
        <GradientButton
          title="Submit"
          style={[sheet.DoneButton, styles.submit]}
          textStyle={sheet.DoneText}
          onPress={() => undefined}
        />
      </View>
    </SafeAreaView>
  );
}

/**
 * Comes after the sheet's DoneButton in the style array, so these values replace the same keys
 * there.
 */
const styles = StyleSheet.create({
  submit: { minHeight: 44, minWidth: 160, justifyContent: 'center', paddingVertical: 0 },
});
