/*
 * Lays out an activity whose content is split over tabs: a toolbar on top, the pill tabs in a
 * scroll area and one footer below, all inside one provider that gets the launch and the day's
 * content. A second component stands before it: it waits until the launch parameters of the route
 * are read and hands them to a render function, so the code that builds the tabs runs only with a
 * launch in hand. Both use the same page frame, which keeps the toolbar and its way back in view
 * during the wait.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { pictures } from '@/assets/pictures';
import { ToolBarMainSvgNew } from '@/components/bars/ToolBarMainSvgNew';
import { PillTabs } from '@/components/pages/PillTabs';
import { Unopened } from '@/components/pages/Unopened';
import type { Navigation } from '@/core/navigation/routes';
import type { ModuleLaunchParams } from '@/domain/records/activities';
import type { TabbedRoute } from '@/features/activities/openActivity';
import { AppColors } from '@/theme';

import { ActivityFooter } from './ActivityFooter';
import { ActivityProvider, type DayContent } from './ActivityProvider';
import { ActivityScroll } from './ActivityScroll';
import { useLaunch } from './useLaunch';

interface Props {
  navigation: Navigation;
  launch: ModuleLaunchParams;
  content: DayContent;
  tabs: Record<string, ReactNode>;
  onTab?: (name: string) => void;
  canSwipe?: boolean;
  /** Whether the footer tells what waits tomorrow. */
  hasNote?: boolean;
}

/** An activity of several pages with one "done" for all of them. */
export function TabbedActivity({ navigation, launch, content, tabs, onTab, canSwipe, hasNote }: Props) {
  return (
    <ActivityProvider launch={launch} content={content}>
      <Page navigation={navigation} title={launch.module_name}>
        <ActivityScroll>
          <PillTabs pages={tabs} onPage={onTab} canSwipe={canSwipe} />
        </ActivityScroll>
        <ActivityFooter hasNote={hasNote} />
      </Page>
    </ActivityProvider>
  );
}

interface LaunchedProps {
  navigation: Navigation;
  route: TabbedRoute;
  children: (launch: ModuleLaunchParams) => ReactNode;
}

/** Shows an activity with tabs once it is read what it was opened with; without that there is only the way back. */
export function Launched({ navigation, route, children }: LaunchedProps) {
  // The launch has three states, and null must be tested before the truthiness check. Null means
  // that nothing was found and leads to its own page; undefined means that the read still runs and
  // leaves the bare frame. Merged into one falsy test, the "unopened" page would flash up during
  // each read.
  const launch = useLaunch(route);
  if (launch === null) return <Unopened onBack={navigation.goBack} />;
  return launch ? children(launch) : <Page navigation={navigation} />;
}

/**
 * Title and children are optional because the frame is also drawn before the launch is known. Only
 * the top inset is kept here; the bottom edge is left to what stands in the page.
 */
function Page({
  navigation,
  title,
  children,
}: {
  navigation: Navigation;
  title?: string;
  children?: ReactNode;
}) {
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <ToolBarMainSvgNew
        titleName={title}
        leftImage={pictures.arrow_left}
        onLeftImagePress={() => navigation.goBack()}
      />
      {children}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: AppColors.WHITE } });
