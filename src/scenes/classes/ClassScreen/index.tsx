/*
 * Shows the classes of one kind under seven route names, whose differences all come from
 * `classPages`. The route picks the page, the page picks where the schedule comes from, and
 * `Classes` lays out the result, alone or in a tab beside the recordings. Nothing is drawn until
 * the user is known.
 */
import { useEffect, useState } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';

import { TabScreens } from '@/components/pages/TabScreens';
import { analyticsForScreen } from '@/core/analytics';
import type { ScreenProps } from '@/core/navigation/routes';
import type { DashboardUser } from '@/core/session/useDashboardUser';
import { RecordingList } from '@/features/video/RecordingList';
import { osName } from '@/platform/device';
import { LiveDailyYogaStyle as sheet } from '@/theme/sheets/LiveDailyYogaStyle';

import { ClassHeader } from './ClassHeader';
import { ClassSchedule } from './ClassSchedule';
import { classPages, type ClassPage } from './pages';
import { useOwnSchedule, useSharedSchedule, type Schedule } from './schedules';
import { useBatchChoice } from './useBatchChoice';
import { greyTabs, whiteTabs } from '../shared/tabLooks';
import { useClassUser } from '../shared/useClassUser';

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
  // The page is a constant of its module, so the views are reported once for each mounting, not at
  // each render. A name listed twice, as `weekly_class` is for WeeklyExpertSession, is reported
  // twice. The effect must stay above the early return, since hooks have to run in the same order
  // at each render.
  useEffect(() => page.views.forEach((view) => void analyticsForScreen(view, view, osName)), [page]);
  if (!user) return null;
  // Two components stand here because each calls a schedule hook of its own, and a hook must not
  // be called under a condition. Choosing the component keeps the order of hooks fixed within
  // each.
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
  // Only the pages that show the dashboard's schedule lead her to choose a batch; `OwnSchedule`
  // does not.
  useBatchChoice(page.kind, user);
  return <Classes page={page} user={user} schedule={useSharedSchedule(page.kind, user.info)} />;
}

function Classes({ page, user, schedule }: PageProps & { schedule: Schedule }) {
  const { header, tabs } = page;
  // A later schedule may not name it.
  const { categoryKey } = schedule.extras;
  const [knownKey, setKnownKey] = useState(categoryKey);
  // Setting state while rendering is sound only because of the comparison: the next pass finds
  // both keys equal and stops. If the key goes from 5 to undefined, the recordings keep 5.
  if (categoryKey && categoryKey !== knownKey) setKnownKey(categoryKey);
  const classes = <ClassSchedule page={page} schedule={schedule} user={user} />;
  return (
    <SafeAreaView edges={['top', 'left', 'right', 'bottom']} style={sheet.MainConatiner}>
      {header && <ClassHeader {...header} isGuest={user.isGuest} />}
      {tabs ? (
        <TabScreens
          look={tabs.isGrey ? greyTabs : whiteTabs}
          backLeadsToFirst={tabs.isGrey}
          pages={{
            [tabs.schedule]: classes,
            Recording: <RecordingList {...tabs.recordings} categoryKey={knownKey} user={user} />,
          }}
        />
      ) : (
        classes
      )}
    </SafeAreaView>
  );
}
