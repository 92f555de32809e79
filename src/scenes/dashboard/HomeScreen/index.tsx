import { useEffect } from 'react';
import { RefreshControl, ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { analyticsForScreen, bqLogEvent } from '@/app/analytics';
import { Loader } from '@/components/Loader';
import { osName } from '@/platform/device';
import { AppColors, verticalScale } from '@/theme';
import { HomeScreenStyle as styles } from '@/theme/sheets/HomeScreenStyle';

import { ChatWithUs } from './ChatWithUs';
import { DayPanel } from './DayPanel';
import { DayTracker } from './DayTracker';
import { ExtraCareHub } from './ExtraCareHub';
import { HomeDialogs } from './HomeDialogs';
import { ProgressCard } from './ProgressCard';
import { QuizBanner } from './QuizBanner';
import { RoutineHeading } from './RoutineHeading';
import type { HomeNavigation } from './sections';
import { useHomeUser } from './useHomeUser';

/** Where a signed-in user lands: her day of the course, its activities and classes, and help when she needs it. */
export default function HomeScreen({ navigation }: { navigation: HomeNavigation }) {
  const { user, isLoading, isRefreshing, refresh } = useHomeUser();

  useEffect(() => {
    void analyticsForScreen('dashboard', 'dashboard', osName);
    void bqLogEvent('dashboard_viewed', { flow_name: 'dash_flow' });
  }, []);

  const section = user && { user, navigation };
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={styles.safeAreaViewMain}>
      {section && !isLoading && (
        <ScrollView
          nestedScrollEnabled
          contentContainerStyle={styles.scrollViewMain}
          refreshControl={
            <RefreshControl
              refreshing={isRefreshing}
              onRefresh={refresh}
              colors={[AppColors.THEME_PINK]}
              tintColor={AppColors.THEME_PINK}
            />
          }
        >
          {user.status === 'planner' ? <QuizBanner {...section} /> : <ProgressCard {...section} />}
          {user.status === 'pregnant' && <DayTracker {...section} />}
          <RoutineHeading {...section} />
          <DayPanel {...section} />
          <ExtraCareHub {...section} />
          <ChatWithUs {...section} />
          <View style={{ height: verticalScale(75) }} />
        </ScrollView>
      )}
      {section && <HomeDialogs {...section} />}
      <Loader isLoading={isLoading} />
    </SafeAreaView>
  );
}
