/*
 * Shows the dots and a sentence for three seconds, then moves on by itself. While the dots run,
 * the user's onboarding info is loaded; it picks the sentence and decides where the wait leads.
 * The wait doesn't grow if the info is slow.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { goToDashboardDrawer, goToOnBoardingChoose } from '@/core/navigation/navHelpers';
import type { ScreenProps } from '@/core/navigation/routes';
import { AppKeys } from '@/domain/appKeys';
import { keep } from '@/lib/kept';
import { getString } from '@/texts/startChooser';
import { AppColors, AppFonts, scale as s } from '@/theme';

import { DotLoader } from './DotLoader';
import { isWorkshopBooked, useOnboardInfo } from '../shared/useOnboardInfo';

/** The short wait while her plan is prepared. It leads to the start chooser, or past it when she has a seat already. */
export default function GeneratingPlanScreen({
  navigation,
  route,
}: ScreenProps<'GeneratingPlanScreen' | 'GeneratingPlanScreenDash'>) {
  const { value: info, state } = useOnboardInfo();

  // The timer is set once, on mount, but this reads the route and info of the latest render, so
  // info that arrives during the wait still counts.
  const goOn = useEffectEvent(() => {
    // Who only edited her goals leaves before the onboarding marks below are written.
    if (route.params?.isFromScreen === 'EditGoalScreen') return goToDashboardDrawer(navigation);
    void keep(AppKeys.intermidiate_new, 'yes');
    if (!isWorkshopBooked(info)) return goToOnBoardingChoose(navigation);
    void keep(AppKeys.onboardingchoose_option, 'yes');
    goToDashboardDrawer(navigation);
  });
  useEffect(() => {
    const timer = setTimeout(() => goOn(), 3000);
    // Without this, leaving the screen early would still navigate when the time is up.
    return () => clearTimeout(timer);
  }, []);

  // Any type but 'planner' gets the pregnancy text, and so does info that is missing after loading
  // has ended.
  const key = info?.user_type === 'planner' ? 'generate_plan_text_planner' : 'generate_plan_text_preg';
  return (
    <View style={styles.page}>
      <DotLoader />
      <View style={styles.place}>
        {state !== 'loading' && (
          <Text style={styles.text} role="status">
            {getString(info?.user_lang, key)}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: s(28),
    backgroundColor: AppColors.white_pure,
  },
  // The dots stay where they are when the sentence comes.
  place: { height: s(60), marginTop: s(40) },
  text: {
    fontFamily: AppFonts.FONT_FAMILY_EN_500,
    fontSize: s(18),
    lineHeight: s(28),
    color: AppColors.LIGHT_GRAY,
    textAlign: 'center',
  },
});
