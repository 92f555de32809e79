/*
 * Puts the home page together from one load of the user, and chooses between the day's sections, a
 * sign-in prompt and a failure notice. `useHomeUser` supplies the user, the state of loading and
 * the ways to load again. The hooks that follow links or ask her something, and the dialogs, work
 * from `answered`, while the sections are drawn from `user`. The shown day comes from
 * `useShownDay` and is handed to the tracker, the heading and the panel, so the three agree.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Loader } from '@/components/overlays/Loader';
import { Refreshable } from '@/components/pages/Refreshable';
import { analyticsForScreen, bqLogEvent } from '@/core/analytics';
import type { ScreenProps } from '@/core/navigation/routes';
import { isUnchosen } from '@/domain/batches';
import { useShownDay } from '@/features/activities/dayList';
import type { DayPages } from '@/features/activities/dayPages';
import { InAppAnnouncement } from '@/features/announcements';
import { TopNavigationNew } from '@/features/header/TopNavigationNew';
import { LiveNowStripList } from '@/features/live/LiveNowStripList';
import { SignInPrompt } from '@/features/signIn/SignInPrompt';
import { osName } from '@/platform/device';
import { verticalScale } from '@/theme';
import { HomeScreenStyle as styles } from '@/theme/sheets/HomeScreenStyle';

import { ChatWithUs } from './ChatWithUs';
import { DayPanel } from './DayPanel';
import { DayTracker } from './DayTracker';
import { ExtraCareHub } from './ExtraCareHub';
import { ProgressCard } from './ProgressCard';
import { RoutineHeading } from './RoutineHeading';
import { TopBanner } from './TopBanner';
import { useHomeLinks } from './useHomeLinks';
import { usePressedPost } from './usePressedPost';
import { useScreenTrace } from './useScreenTrace';
import { YogaBatchChoice } from './YogaBatchChoice';
import { HomeDialogs } from '../shared/HomeDialogs';
import { NoHome } from '../shared/NoHome';
import { useIsHomeTaken } from '../shared/oneHome';
import { QuizBanner } from '../shared/QuizBanner';
import { useAfterAnswer } from '../shared/useAfterAnswer';
import { askForQualities, useHandOffs } from '../shared/useHandOffs';
import { useHomeUser, type HomeLoads } from '../shared/useHomeUser';

interface Props extends ScreenProps<'HomeScreen'> {
  /** Shown under the day strip. */
  dayPages: DayPages;
}

/**
 * Kept outside the component, so each render hands `useHomeUser` the same object.
 */
const loads: HomeLoads = {
  opening: 700,
  settling: 600,
  pull: { after: 1500, overlay: false },
  withWorkshops: true,
  tellsFailures: false,
};

/** Where a signed-in user lands: her day of the course, its activities and classes, and help when she needs it. */
export default function HomeScreen(props: Props) {
  // The check stands in a component of its own so that the hooks of `Home` don't run at all while
  // home is taken. Moved into `Home`, it would come after loads and analytics had been set going.
  return useIsHomeTaken() ? null : <Home {...props} />;
}

function Home({ navigation, dayPages }: Props) {
  const { answered, user, stranger, failure, isLoading, isRefreshing, refresh, reload } = useHomeUser(loads);
  const shownDay = useShownDay();
  useHomeLinks(answered, navigation);
  useHandOffs(answered, navigation);
  // With no yoga batch chosen the first half is true and `askForQualities` isn't called, so its
  // question doesn't compete with the batch dialog that `YogaBatchChoice` opens on the same field.
  // Once a batch is chosen, the right half runs.
  useAfterAnswer(
    answered,
    2900,
    (her) => isUnchosen(her.info.yoga_batch_schedul) || askForQualities(her, navigation),
  );
  usePressedPost(answered, navigation);
  useScreenTrace(navigation);

  // The empty list reports one view for each mount, not one for each refresh. `void` leaves the
  // calls unawaited, so the page doesn't wait for them.
  useEffect(() => {
    void analyticsForScreen('dashboard', 'dashboard', osName);
    void bqLogEvent('dashboard_viewed', { flow_name: 'dash_flow' });
  }, []);

  // Bundles what the sections share, and stays empty without a user, so one test guards them all.
  const section = user && { user, navigation };
  // The sections are taken away while `isLoading` holds and mounted afresh afterwards, so state
  // kept inside them is lost; the header and the live strip are merely hidden and keep theirs. The
  // dialogs and the batch choice depend on `answered` alone, not on loading. A planner gets
  // `QuizBanner` in the place of `ProgressCard`, and no `DayTracker`. Choosing a batch calls
  // `refresh`, while the failure notice retries with `reload`. The spacer of 75 at the end lets
  // the last section scroll clear of the bottom edge.
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={styles.safeAreaViewMain}>
      {/* Hidden, not gone: what it has opened or is waiting for goes on. */}
      <View style={isLoading ? own.hidden : own.header}>
        <TopNavigationNew navigation={navigation} />
      </View>
      {section && !isLoading && (
        <Refreshable
          refreshing={isRefreshing}
          onRefresh={refresh}
          contentContainerStyle={styles.scrollViewMain}
        >
          <InAppAnnouncement user={user} />
          <TopBanner {...section} />
          {user.status === 'planner' ? <QuizBanner {...section} /> : <ProgressCard {...section} />}
          {user.status === 'pregnant' && <DayTracker {...section} shownDay={shownDay} />}
          <RoutineHeading {...section} shownDay={shownDay} />
          <DayPanel {...section} shownDay={shownDay} pages={dayPages} />
          <ExtraCareHub {...section} />
          <ChatWithUs {...section} />
          <View style={{ height: verticalScale(75) }} />
        </Refreshable>
      )}
      {stranger && !isLoading && (
        <ScrollView contentContainerStyle={styles.scrollViewMain}>
          <SignInPrompt />
          <ChatWithUs user={stranger} navigation={navigation} />
        </ScrollView>
      )}
      {failure !== '' && <NoHome failure={failure} onRetry={reload} />}
      {/* It comes with the page, so that nothing slips from under her finger. */}
      {section && (
        <View style={isLoading && own.hidden}>
          <LiveNowStripList parentScreen="HomeScreen" />
        </View>
      )}
      {answered && <HomeDialogs user={answered} reload={reload} asksUnlessSilent />}
      {answered && <YogaBatchChoice user={answered} navigation={navigation} onChosen={refresh} />}
      <Loader isLoading={isLoading} />
    </SafeAreaView>
  );
}

/**
 * `display: 'none'` takes a view out of the layout but leaves it mounted, which the header and the
 * strip rely on. The `zIndex` lifts the header above the page that follows it, which would
 * otherwise be drawn over it where they overlap.
 */
const own = StyleSheet.create({ header: { zIndex: 1 }, hidden: { display: 'none' } });
