/*
 * Tries out three tool widgets: the music panel, the week picker and the full-screen glass
 * animation. The picker is controlled by state here, and the animation is opened and closed by
 * this screen on a timer.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { useLater } from '@/lib/useLater';
import { ShowWeeks } from '@/scenes/goodies/BabySizeGoodie/ShowWeeks';
import { Music } from '@/scenes/goodies/Stepcounter/Music';
import { GlassAnimationModal } from '@/scenes/goodies/WaterCalculator/GlassAnimation';
import { AppColors } from '@/theme';

import type { UnconnectedProps } from './table';
import { Button, Section } from '../Gallery/pieces';

/**
 * Defined outside the component, so the picker gets the same array on each render. The initial
 * week, 21, is the second entry.
 */
const weeks = [20, 21, 22, 23, 24, 25, 26];

export default function ToolWidgets({ navigation, open }: UnconnectedProps) {
  const [week, setWeek] = useState(21);
  // Both fields share one state, so the direction and the opening reach the modal in the same
  // render.
  const [glass, setGlass] = useState({ open: false, isIncreasing: true });
  const later = useLater();

  // Opens the glass with the given direction and schedules its closing in 3000 ms.
  const pour = (isIncreasing: boolean) => {
    setGlass({ open: true, isIncreasing });
    // Repeats the direction while closing; otherwise a glass that was emptying could turn to
    // filling as it goes away.
    later(3000, () => setGlass({ open: false, isIncreasing }));
  };

  return (
    <SafeAreaView style={styles.page}>
      <ToolBarNew titleName="Widgets of the tools" onLeftImagePress={() => navigation.goBack()} />
      <Section title="Walking music">
        <View style={styles.inset}>
          <Music onViewAll={() => open('MusicList')} />
        </View>
      </Section>
      <Section title="Weeks">
        <ShowWeeks
          color={AppColors.accent16}
          weekList={weeks}
          selectedWeek={week}
          setSelectedWeek={setWeek}
        />
      </Section>
      <Section title="The glass over the whole screen">
        <View style={styles.inset}>
          <Button label="A glass more" onPress={() => pour(true)} />
          <Button label="A glass less" onPress={() => pour(false)} />
        </View>
      </Section>
      <GlassAnimationModal {...glass} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.white_pure },
  inset: { gap: 8, paddingHorizontal: 16 },
});
