/*
 * Puts the chanting page together: instructions, a choice of minutes, the disc that chants and a
 * choice of pace. Both choices are persisted and feed the disc. The loader stands until the
 * opening wait is over and both stored values are known, so that no disc is built on a default
 * that is then replaced.
 */
import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { Loader } from '@/components/overlays/Loader';
import { analyticsForScreen } from '@/core/analytics';
import type { ScreenProps } from '@/core/navigation/routes';
import { asLanguage } from '@/domain/language';
import { ToolKeys } from '@/features/tools/toolStore';
import { usePersistenceState } from '@/features/tools/usePersistenceState';
import { useLanguage } from '@/lib/language';
import { useOpening } from '@/lib/useOpening';
import { osName } from '@/platform/device';
import { useSpoken } from '@/texts/spoken';
import { AumChantingStyle as sheet } from '@/theme/sheets/AumChantingStyle';

import { AumMusic } from './AumMusic';
import { HowToChant } from './HowToChant';
import { isSpeed, speeds } from './speeds';
import { TimeSelection } from './TimeSelection';

const times = [1, 3, 5].map((value) => ({ value, text: value }));
/**
 * The key is what gets stored and the label what she reads: `short` is shown as "Slow". The cards
 * stand in the order of `speeds`.
 */
const paces = Object.entries(speeds).map(([value, { label }]) => ({ value, text: label }));

/** Om, to chant along with for a few minutes. */
export default function AumChanting({ navigation, route }: ScreenProps<'AumChanting'>) {
  // Three minutes unless something else is stored. The check asks only for more than zero, so 2
  // would pass it though no card offers it.
  const [time, setTime, , isTimeKnown] = usePersistenceState(
    ToolKeys.AUM_TIME,
    3,
    'number',
    (minutes) => minutes > 0,
  );
  const [speed, setSpeed, , isSpeedKnown] = usePersistenceState(
    ToolKeys.AUM_SPEED,
    'medium',
    'string',
    isSpeed,
  );
  const spoken = useSpoken();
  // Only the fallback: a language in the route params goes before it.
  const hers = useLanguage();
  const isOpening = useOpening(1000);
  const isReady = !isOpening && isTimeKnown && isSpeedKnown;

  useEffect(() => void analyticsForScreen('om_chanter_tools', 'om_chanter_tools', osName), []);

  // The key of `AumMusic` joins both choices, as in "3 medium". Another choice therefore mounts a
  // new, idle disc and clears the timers of the old one, and she has to press Start again.
  return (
    <SafeAreaView style={sheet.rootContainer}>
      <ToolBarNew titleName="Om Chanting" onLeftImagePress={() => navigation.goBack()} />
      {isReady && <HowToChant language={asLanguage(route.params?.user_lang || hers)} />}
      {isReady && (
        <ScrollView contentContainerStyle={sheet.container}>
          <TimeSelection
            label={spoken('How long to chant')}
            options={times}
            unit="min"
            selected={time}
            onSelect={setTime}
          />
          <AumMusic key={`${time} ${speed}`} selectedTime={time} selectedSpeed={speed} />
          <TimeSelection
            label={spoken('How fast to chant')}
            options={paces}
            selected={speed}
            onSelect={setSpeed}
          />
        </ScrollView>
      )}
      <Loader isLoading={!isReady} />
    </SafeAreaView>
  );
}
