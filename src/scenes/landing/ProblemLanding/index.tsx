import { StyleSheet, View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/routes';
import { useIntentReplay } from '@/core/session/guest';
import { asLanguage } from '@/domain/language';
import type { Problem } from '@/domain/records/user';
import { DailyProblems } from '@/features/tools/DailyProblems';
import { pressProblem } from '@/features/tools/pressProblem';
import type { Opener } from '@/features/tools/pressTool';
import { AppColors, lifted } from '@/theme';

import { useDailyProblems } from './useDailyProblems';
import { LandingPage } from '../shared/LandingPage';
import { useLandingUser } from '../shared/useLandingUser';

/** What troubles many women day by day, each with what helps. */
export default function ProblemLanding({ navigation, route }: ScreenProps<'ProblemLanding'>) {
  const her = useLandingUser(route.params);
  const { groups, isLoading } = useDailyProblems(her.user_lang, her.user_type);
  const opener: Opener = { her, parentScreen: 'LandingScreen' };
  useIntentReplay('isFromProblemAction', true, ({ item, dailyProblem }) =>
    pressProblem(item as Problem | undefined, dailyProblem, opener),
  );

  return (
    <LandingPage page="ProblemLanding" her={her} navigation={navigation} isLoading={isLoading}>
      {groups.length > 0 && (
        <View style={styles.panel}>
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

const styles = StyleSheet.create({
  panel: {
    marginHorizontal: 15,
    marginTop: 18,
    paddingHorizontal: 14,
    paddingVertical: 8,
    borderRadius: 20,
    backgroundColor: AppColors.white_pure,
    ...lifted(2),
  },
});
