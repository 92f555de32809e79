import { useEffect } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Loader } from '@/components/overlays/Loader';
import { Refreshable } from '@/components/pages/Refreshable';
import { analyticsForScreen, bqLogEvent } from '@/core/analytics';
import type { ScreenProps } from '@/core/navigation/routes';
import { useShownDay } from '@/features/activities/dayList';
import type { DayPages } from '@/features/activities/dayPages';
import { InAppAnnouncement } from '@/features/announcements';
import { TopNavigationNew } from '@/features/header/TopNavigationNew';
import { LiveNowStripList } from '@/features/live/LiveNowStripList';
import { osName } from '@/platform/device';
import { verticalScale } from '@/theme';
import { HomeScreenStyle as styles } from '@/theme/sheets/HomeScreenStyle';

import { ChatWithUs } from './ChatWithUs';
import { DayPanel } from './DayPanel';
import { DayTracker } from './DayTracker';
import { ExtraCareHub } from './ExtraCareHub';
import { HomeDialogs } from './HomeDialogs';
import { ProgressCard } from './ProgressCard';
import { QuizBanner } from './QuizBanner';
import { RoutineHeading } from './RoutineHeading';
import { TopBanner } from './TopBanner';
import { useHandOffs } from './useHandOffs';
import { useHomeLinks } from './useHomeLinks';
import { useHomeUser } from './useHomeUser';
import { YogaBatchChoice } from './YogaBatchChoice';

interface Props extends ScreenProps<'HomeScreen'> {
  /** Shown under the day strip. */
  dayPages: DayPages;
}

/** Where a signed-in user lands: her day of the course, its activities and classes, and help when she needs it. */
export default function HomeScreen({ navigation, dayPages }: Props) {
  const { user, isLoading, isRefreshing, refresh, reload } = useHomeUser();
  const shownDay = useShownDay();
  useHomeLinks(user, navigation);
  useHandOffs(user, navigation);

  useEffect(() => {
    void analyticsForScreen('dashboard', 'dashboard', osName);
    void bqLogEvent('dashboard_viewed', { flow_name: 'dash_flow' });
  }, []);

  const section = user && { user, navigation };
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={styles.safeAreaViewMain}>
      <TopNavigationNew navigation={navigation} />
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
      {section && <LiveNowStripList parentScreen="HomeScreen" />}
      {section && <HomeDialogs {...section} reload={() => void reload({ overlay: true })} />}
      {section && <YogaBatchChoice {...section} onChosen={refresh} />}
      <Loader isLoading={isLoading} />
    </SafeAreaView>
  );
}
