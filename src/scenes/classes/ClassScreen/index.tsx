import { useEffect } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';

import { TabScreens } from '@/components/pages/TabScreens';
import { analyticsForScreen } from '@/core/analytics';
import type { ScreenProps } from '@/core/navigation/routes';
import type { DashboardUser } from '@/core/session/useDashboardUser';
import { RecordingList } from '@/features/video/RecordingList';
import { osName } from '@/platform/device';
import { LiveDailyYogaStyle as sheet } from '@/theme/sheets/LiveDailyYogaStyle';

import { ClassSchedule } from './ClassSchedule';
import { classPages, type ClassPage } from './pages';
import { useOwnSchedule, useSharedSchedule, type Schedule } from './schedules';
import { useBatchChoice } from './useBatchChoice';
import { BatchHeader } from '../shared/BatchHeader';
import { useClassUser } from '../shared/useClassUser';

const views = { yoga: 'live_yoga', weekly: 'weekly_class' };

/** The coming classes of a kind, in most of its routes beside the recorded ones. */
export default function ClassScreen({
  route,
}: ScreenProps<
  | 'LiveDailyYoga'
  | 'YogaSchedule'
  | 'WeeklyExpertSession'
  | 'TabStackLiveYoga'
  | 'TabStackWeeklyClass'
  | 'LiveYogaClassScreen'
  | 'WeeklyLiveClassScreen'
>) {
  const page: ClassPage = classPages[route.name];
  const user = useClassUser(page.kind, route.params);
  useEffect(() => void analyticsForScreen(views[page.kind], views[page.kind], osName), [page.kind]);
  if (!user) return null;
  const Page = page.asksServer ? OwnSchedule : SharedSchedule;
  return <Page page={page} user={user} />;
}

interface PageProps {
  page: ClassPage;
  user: DashboardUser;
}

const OwnSchedule = ({ page, user }: PageProps) => (
  <Classes page={page} user={user} schedule={useOwnSchedule(page.kind, user.info)} />
);

function SharedSchedule({ page, user }: PageProps) {
  useBatchChoice(page.kind, user);
  return <Classes page={page} user={user} schedule={useSharedSchedule(page.kind)} />;
}

function Classes({ page, user, schedule }: PageProps & { schedule: Schedule }) {
  const { kind, title, changesBatch = false, tab, join, recordings } = page;
  const classes = <ClassSchedule kind={kind} schedule={schedule} user={user} join={join} />;
  return (
    <SafeAreaView edges={['top', 'left', 'right', 'bottom']} style={sheet.MainConatiner}>
      {title && <BatchHeader title={title} isGuest={user.isGuest} changesBatch={changesBatch} />}
      {tab ? (
        <TabScreens
          pages={{
            [tab]: classes,
            Recording: (
              <RecordingList {...recordings} categoryKey={schedule.extras.categoryKey} user={user} />
            ),
          }}
        />
      ) : (
        classes
      )}
    </SafeAreaView>
  );
}
