/*
 * Puts the local water counter on one screen. useGlasses owns the counts, the target and the
 * celebration, and useHourlyReminder owns the reminder switch. This component only hands their
 * values and actions to the parts below. Nothing but the loader is shown until the stored values
 * have been read, so a press can't act on a default that storage is about to replace. When the
 * glasses start celebrating, the ribbons run and report back through endCelebration.
 */
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { pictures } from '@/assets/pictures';
import { ToolBarMain } from '@/components/bars/ToolBarMain';
import { Switch } from '@/components/fields/Switch';
import { Loader } from '@/components/overlays/Loader';
import { Text } from '@/components/Text';
import { analyticsForScreen } from '@/core/analytics';
import type { ScreenProps } from '@/core/navigation/routes';
import { dayOfInstant } from '@/domain/day';
import { ToolKeys } from '@/features/tools/toolStore';
import { usePersistenceState } from '@/features/tools/usePersistenceState';
import { useOpening } from '@/lib/useOpening';
import { osName } from '@/platform/device';
import { requestPermission } from '@/platform/notifications';
import { useSpoken } from '@/texts/spoken';
import { AppColors } from '@/theme';
import { WaterCalculatorStyle as sheet } from '@/theme/sheets/WaterCalculatorStyle';

import { GlassStepper } from './GlassStepper';
import { SelectInterval } from './SelectInterval';
import { useGlasses } from './useGlasses';
import { useHourlyReminder } from './useHourlyReminder';
import { WaterRemaining } from './WaterRemaining';
import { CelebrationRibbons } from '../shared/CelebrationRibbons';

/** Counts the glasses of the day against a target, on this phone alone. */
export default function WaterCalculator({ navigation }: ScreenProps<'WaterCalculator'>) {
  const spoken = useSpoken();
  const glasses = useGlasses();
  // The reminder needs the glasses that remain for its message, so useGlasses has to come first.
  const reminder = useHourlyReminder(glasses.remaining);
  // The last argument checks what was stored: a text from which dayOfInstant gets no day is not
  // accepted as a time.
  const [time, setTime, , isTimeKnown] = usePersistenceState(
    ToolKeys.WATER_NOTIFICATION_TIME,
    '2022-01-01T01:30:00',
    'string',
    (stored) => !!dayOfInstant(stored),
  );
  const isOpening = useOpening(1000);
  // All four conditions must hold. One value that is still being read keeps the whole content
  // unmounted, even if the opening is over.
  const isReady = !isOpening && glasses.isLoaded && reminder.isLoaded && isTimeKnown;

  // Runs once when the screen mounts. Neither call is awaited, so the screen doesn't wait for the
  // analytics or for her answer about notifications.
  useEffect(() => {
    void analyticsForScreen('water_tools', 'water_tools', osName);
    void requestPermission();
  }, []);

  // Lowering the target is disabled once it is reached, since it would fall below what she has
  // drunk: with 6 of 6 glasses, a target of 5 would leave -1 remaining. The drinking stepper gets
  // no number because WaterRemaining already shows the count.
  return (
    <SafeAreaView style={sheet.rootContainer}>
      {isReady && (
        <>
          <ToolBarMain
            titleName="Water"
            leftImage={pictures.ic_back}
            onLeftImagePress={() => navigation.goBack()}
          />
          <ScrollView contentContainerStyle={sheet.container} showsVerticalScrollIndicator={false}>
            <View style={sheet.actions}>
              <View style={sheet.selectInterval}>
                <Text style={sheet.remindText}>Time between glasses</Text>
                <SelectInterval time={time} setTime={setTime} />
              </View>
              <View style={sheet.divider} />
              <View style={sheet.notificationToggle}>
                <Text style={sheet.remindText}>Hourly reminder</Text>
                <Switch
                  label="Hourly reminder"
                  isOn={reminder.isOn}
                  onColor={AppColors.GOODIES_WATER_BLUE}
                  onToggle={reminder.toggle}
                />
                <Text style={sheet.notificationStatus}>
                  Reminder {reminder.isOn ? 'enabled' : 'disabled'}
                </Text>
              </View>
            </View>
            <WaterRemaining {...glasses} />
            <View style={sheet.targetCompleteContainer}>
              {glasses.isReached && <Text style={sheet.targetComplete}>You have reached your target</Text>}
            </View>
            <View style={sheet.waterFooter}>
              <GlassStepper
                title="Set target"
                number={glasses.target}
                fewer={{
                  label: spoken('Lower target'),
                  disabled: glasses.isReached,
                  onPress: glasses.decreaseTarget,
                }}
                more={{ label: spoken('Higher target'), onPress: glasses.increaseTarget }}
              />
              <View style={sheet.divider} />
              <GlassStepper
                title="Drink water"
                fewer={{ label: spoken('One glass less'), onPress: glasses.decreaseDrinkCount }}
                more={{ label: spoken('One glass more'), onPress: glasses.increaseDrinkCount }}
              />
            </View>
          </ScrollView>
          <CelebrationRibbons start={glasses.isCelebrating} onEnd={glasses.endCelebration} />
        </>
      )}
      <Loader isLoading={!isReady} />
    </SafeAreaView>
  );
}
