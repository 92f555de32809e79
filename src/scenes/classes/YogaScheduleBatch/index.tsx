import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { GradientButton } from '@/components/GradientButton';
import { TapArea } from '@/components/TapArea';
import { Text } from '@/components/Text';
import { goToDashboardDrawer } from '@/core/navigation/navHelpers';
import type { Navigation } from '@/core/navigation/routes';
import { YogaScheduleBatchStyle as sheet } from '@/theme/sheets/YogaScheduleBatchStyle';

import { dataList, type SampleBatch } from './dataList';
import { TickBox } from '../shared/TickBox';

/** A choice between two fixed yoga batches. No navigator holds it, and nothing receives what she picks. */
export default function YogaScheduleBatch({ navigation }: { navigation: Pick<Navigation, 'dispatch'> }) {
  const [selectedId, setSelectedId] = useState<number | null>(null);
  const [expandedSchedule, setExpandedSchedule] = useState<number | null>(null);
  const handleSelect = (id: number) => setSelectedId(id === selectedId ? null : id);
  const toggleSchedule = (id: number) => setExpandedSchedule(id === expandedSchedule ? null : id);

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
          {dataList.map((batch) => (
            <Card
              key={batch.id}
              batch={batch}
              isSelected={batch.id === selectedId}
              isOpen={batch.id === expandedSchedule}
              onSelect={() => handleSelect(batch.id)}
              onToggle={() => toggleSchedule(batch.id)}
            />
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

interface CardProps {
  batch: SampleBatch;
  isSelected: boolean;
  isOpen: boolean;
  onSelect(): void;
  onToggle(): void;
}

const Card = ({ batch, isSelected, isOpen, onSelect, onToggle }: CardProps) => (
  <TapArea onPress={onSelect}>
    <LinearGradient colors={batch.color} style={sheet.MorningConatiner}>
      <Pressable
        role="radio"
        aria-checked={isSelected}
        style={[sheet.MorningHeader, styles.head]}
        onPress={onSelect}
      >
        <Text style={[sheet.Header, styles.header, { color: batch.headerColor }]}>{batch.header}</Text>
        <TickBox isTicked={isSelected} color={batch.headerColor} />
      </Pressable>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        style={[sheet.ScheduleButton, styles.toggle]}
        onPress={onToggle}
      >
        <LinearGradient colors={batch.linerColor} style={styles.fill}>
          <Text style={sheet.ScheduleButtonText}>{isOpen ? 'Hide Schedule' : 'View Schedule'}</Text>
        </LinearGradient>
      </Pressable>
      {isOpen && (
        <View style={sheet.ScheduleDetailsContainer}>
          {batch.scheduleDetails.map(([teacher, weekday, role, time]) => (
            <View key={weekday} style={sheet.ScheduleDetailsTextContainer}>
              <View style={sheet.listHeader}>
                <Text style={sheet.scheduleHeader}>{teacher}</Text>
                <Text style={sheet.scheduleWeek}>{weekday}</Text>
              </View>
              <Text style={sheet.scheduleDetail}>{role}</Text>
              <Text style={sheet.scheduleTime}>{time}</Text>
            </View>
          ))}
        </View>
      )}
    </LinearGradient>
  </TapArea>
);

const styles = StyleSheet.create({
  head: { minHeight: 44, gap: 8, marginTop: 12 },
  header: { flexShrink: 1 },
  toggle: { overflow: 'hidden', marginTop: 2 },
  fill: { alignSelf: 'stretch', minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  submit: { minHeight: 44, minWidth: 160, justifyContent: 'center', paddingVertical: 0 },
});
