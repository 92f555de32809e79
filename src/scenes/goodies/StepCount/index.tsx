/*
 * Puts the step counter on the screen: goal, steps with distance, timer and walk buttons. All the
 * state comes from `useStepCount` and is spread into the widgets, each of which takes the values
 * and handlers it needs. The screen adds only the opening delay and the loader.
 */
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { pictures } from '@/assets/pictures';
import { ToolBarMain } from '@/components/bars/ToolBarMain';
import { Loader } from '@/components/overlays/Loader';
import { Text } from '@/components/Text';
import { analyticsForScreen } from '@/core/analytics';
import type { Navigation } from '@/core/navigation/routes';
import { useOpening } from '@/lib/useOpening';
import { osName } from '@/platform/device';
import { StepCountStyle as sheet } from '@/theme/sheets/StepCountStyle';

import { useStepCount } from './useStepCount';
import { CompleteStep, SetStepGoal, Timer, Walking } from './widgets';
import { CelebrationRibbons } from '../shared/CelebrationRibbons';

/** Counts the steps of the day against a goal, on this phone alone. No route leads here. */
export default function StepCount({ navigation }: { navigation: Navigation }) {
  const walk = useStepCount();
  const isOpening = useOpening(1000);
  // Both have to be true: the opening second is over and the stored values have been read.
  // Otherwise the default goal and zero counts would flash up before her own.
  const isReady = !isOpening && walk.isLoaded;

  useEffect(() => void analyticsForScreen('step_tools', 'step_tools', osName), []);

  // The goal text uses the same limit as the celebration in the hook: with a goal of 900 it is
  // absent at 900 steps and appears at 901. The ribbons stay mounted and are started by
  // `isCelebrating`, which `endCelebration` resets.
  return (
    <SafeAreaView style={sheet.rootContainer}>
      {isReady && (
        <>
          <ToolBarMain
            titleName="Step Count"
            leftImage={pictures.ic_back}
            onLeftImagePress={() => navigation.goBack()}
          />
          <ScrollView contentContainerStyle={sheet.container} showsVerticalScrollIndicator={false}>
            <SetStepGoal {...walk} />
            <CompleteStep steps={walk.steps} />
            <View style={sheet.targetCompleteContainer}>
              {walk.steps > walk.goal && <Text style={sheet.targetComplete}>You have reached your goal</Text>}
            </View>
            <View style={sheet.stepFooter}>
              <Timer {...walk} />
              <View style={sheet.divider} />
              <Walking {...walk} />
            </View>
            <View style={{ height: 300 }} />
          </ScrollView>
          <CelebrationRibbons start={walk.isCelebrating} onEnd={walk.endCelebration} />
        </>
      )}
      <Loader isLoading={!isReady} />
    </SafeAreaView>
  );
}
