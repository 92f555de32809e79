/*
 * Lists daily problems in groups and opens the one pressed. The groups come from useDailyProblems
 * for the user's language and type. A press and a tap replayed from before both go through
 * pressProblem with the same opener, so they lead to the same place.
 */
import { StyleSheet, View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/routes';
import { useIntentReplay } from '@/core/session/guest';
import { asLanguage } from '@/domain/language';
import { Unready } from '@/features/content/Unready';
import { DailyProblems } from '@/features/tools/DailyProblems';
import { pressProblem } from '@/features/tools/pressProblem';
import type { Opener } from '@/features/tools/pressTool';
import { SmartToolsStyle } from '@/theme/sheets/SmartToolsStyle';

import { useDailyProblems } from './useDailyProblems';
import { LandingPage } from '../shared/LandingPage';
import { useLandingUser } from '../shared/useLandingUser';

/** What troubles many women day by day, each with what helps. */
export default function ProblemLanding({ navigation, route }: ScreenProps<'ProblemLanding'>) {
  const her = useLandingUser(route.params);
  // The whole answer is kept, not just its value: Unready takes it as it is, and the frame needs
  // its state.
  const problems = useDailyProblems(her.user_lang, her.user_type);
  // No value yet and an empty list look alike below: the panel is left out.
  const groups = problems.value ?? [];
  const opener: Opener = { her, parentScreen: 'LandingScreen' };
  // Replays without asking whether she is signed in, hence the plain true.
  useIntentReplay('isFromProblemAction', true, ({ item, dailyProblem }) =>
    pressProblem(item, dailyProblem, opener),
  );

  return (
    <LandingPage
      page="ProblemLanding"
      her={her}
      navigation={navigation}
      isLoading={problems.state === 'loading'}
    >
      <Unready of={problems} isSection />
      {groups.length > 0 && (
        <View style={[SmartToolsStyle.probSolConatinerLanding, styles.panel]}>
          <DailyProblems
            groups={groups}
            language={asLanguage(her.user_lang)}
            onPress={(problem, group) => void pressProblem(problem, group, opener)}
          />
        </View>
      )}
    </LandingPage>
  );
}

/**
 * Comes after the shared style in the array, so it undoes a flex set there and lets the panel be
 * as tall as its groups.
 */
const styles = StyleSheet.create({ panel: { flex: undefined, flexBasis: 'auto' } });
