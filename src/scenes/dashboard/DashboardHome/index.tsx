/*
 * Puts together the second home screen: `useHomeUser` loads the user, a row of hooks reacts to
 * each answer, and the column, dialogs and loader are drawn from the same result. The main column
 * needs both `user` and `answered`, the dialogs only `answered`, and a failure text brings up
 * `NoHome` with a way to reload. `refresh` serves the pull and the return from other screens,
 * `reload` the dialogs and the retry.
 */
import { DrawerActions, StackActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Loader } from '@/components/overlays/Loader';
import { analyticsForScreen } from '@/core/analytics';
import { EventBus } from '@/core/events';
import { navigationRef } from '@/core/navigation/navigationRef';
import type { ScreenProps } from '@/core/navigation/routes';
import { whenOnline } from '@/core/whenOnline';
import { AppKeys } from '@/domain/appKeys';
import { localDay } from '@/domain/day';
import { TopNavigationNew } from '@/features/header/TopNavigationNew';
import { osName } from '@/platform/device';
import { OVER_NINE_MONTHS } from '@/texts/messages';
import { AppColors } from '@/theme';

import { LanguageDialog } from './LanguageDialog';
import { MainColumn } from './MainColumn';
import { useCallDash, useSetUp } from './useSetUp';
import { HomeDialogs } from '../shared/HomeDialogs';
import { NoHome } from '../shared/NoHome';
import { useAsOnlyHome } from '../shared/oneHome';
import { useHandOffs } from '../shared/useHandOffs';
import { useHomeUser, type HomeLoads } from '../shared/useHomeUser';

/**
 * Kept outside the component, so the same object is handed to `useHomeUser` at every render.
 */
const loads: HomeLoads = {
  opening: 0,
  settling: 3600,
  pull: { after: 0, overlay: true },
  withWorkshops: false,
  tellsFailures: true,
};

/** Which LMP a planner may give at the end of her course. */
const lmpRule = { today: localDay, max: 280, shift: undefined, texts: { old: OVER_NINE_MONTHS } };

/** A second home screen: the same course, day by day, in one long column. Nothing in the app leads to it. */
export default function DashboardHome({ navigation }: ScreenProps<'DashboardHome'>) {
  const { answered, user, failure, isLoading, isRefreshing, refresh, reload } = useHomeUser(loads);
  const [isModalVisibleLanguage, setLanguageVisible] = useState(false);
  // Closing passes through `whenOnline` just as opening does, so both changes of the dialog depend
  // on its check.
  const toggleModalLanguage = (visible: boolean) => void whenOnline(() => setLanguageVisible(visible));

  // The side menu holds content of its own, so it is told to reload along with the page.
  // `useCallDash` gets this same function, which means a return from the plan screens renews the
  // menu too.
  const onRefresh = () => {
    EventBus.emit(AppKeys.RELOAD_LEFTMENU, { name: 'refresh_menu' });
    refresh();
  };
  // `answered` may still be null here. Hooks must run in the same order at every render, so they
  // are called regardless and deal with null themselves.
  useAsOnlyHome();
  useHandOffs(answered, navigation);
  useSetUp(answered, navigation);
  useCallDash(user, navigation, onRefresh);
  useEffect(() => void analyticsForScreen('dashboard', 'dashboard', osName), []);

  // The side menu lies beside the tabs.
  const openMenu = () => {
    // The drawer can open only once its own screen is in front, hence the pop comes first and the
    // opening waits for a later task. It goes through `navigationRef` because by then this screen,
    // to which `navigation` belongs, has been popped.
    navigation.dispatch(StackActions.popTo('Drawer'));
    setTimeout(() => navigationRef.dispatch(DrawerActions.openDrawer()));
  };

  return (
    <SafeAreaView style={styles.screen}>
      <TopNavigationNew
        navigation={navigation}
        onMenu={openMenu}
        onLanguage={() => toggleModalLanguage(true)}
      />
      {user && answered && (
        <MainColumn {...{ user, answered, navigation, onRefresh }} refreshing={isRefreshing} />
      )}
      {failure !== '' && <NoHome failure={failure} onRetry={reload} />}
      {answered && <HomeDialogs user={answered} reload={reload} lmpRule={lmpRule} />}
      {isModalVisibleLanguage && (
        <LanguageDialog current={user?.language} onClose={() => toggleModalLanguage(false)} />
      )}
      <Loader isLoading={isLoading} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: AppColors.white_pure } });
