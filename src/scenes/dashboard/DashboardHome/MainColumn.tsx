/*
 * Lays out the home page as one scrolling column and holds the state that its sections share. The
 * shown day, the banners, the class status and the index of the banner in view are worked out here
 * once and handed down as props. EventSlot writes that index through onPage, and it is read back
 * here to decide whether RequestRecording stands further down. A scroll and the grid of the
 * activities both call look, which comes from the same hook as the rows in view.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Refreshable } from '@/components/pages/Refreshable';
import { recordedPhase } from '@/domain/workshops';
import { useShownDay } from '@/features/activities/dayList';
import { tellTabs } from '@/features/live/useLiveNow';
import { useNow } from '@/lib/useNow';

import { Activities } from './Activities';
import { BabyCard } from './BabyCard';
import { EventSlot } from './banners/EventSlot';
import { FlatListSliderNewEvent } from './banners/FlatListSliderNewEvent';
import { RequestRecording } from './banners/RequestRecording';
import { isLiveEvent, useBanners } from './banners/useBanners';
import { useClassStatus } from './classes/useClassStatus';
import { DayNumbers } from './DayNumbers';
import { IntroDashboard, IntroOpener } from './IntroDashboard';
import { GiftCodeCard, ParentingBanner } from './Kindora';
import { TipsBanner } from './TipsBanner';
import { ToolCards } from './ToolCards';
import { useCodes } from './useCodes';
import { useIntro } from './useIntro';
import { useRowsInView } from './useRowsInView';
import type { HomeUser } from '../shared/homeUser';
import { QuizBanner } from '../shared/QuizBanner';
import type { SectionProps } from '../shared/sections';

interface Props extends SectionProps {
  /** The banners and classes are asked for anew with each one. */
  answered: HomeUser;
  refreshing: boolean;
  onRefresh(): void;
}

/** The page from top to bottom. */
export function MainColumn({ user, answered, navigation, refreshing, onRefresh }: Props) {
  const shownDay = useShownDay();
  const now = useNow(5000);
  const banners = useBanners(answered);
  const classes = useClassStatus(answered, now);
  const intro = useIntro(user, shownDay);
  // page sits on the outer View, which has collapsable={false} so that Android keeps a native view
  // behind the ref instead of flattening it away.
  const { page, grid, rowsInView, look } = useRowsInView();
  const [bannerInView, setBannerInView] = useState(0);
  useCodes(user, navigation, banners, classes);

  // Worked out at each render from now, so a start or an end can change it without new data. The
  // recorded workshop counts in its 'running' phase alone, not while she waits for it.
  const isLive =
    classes.isLive ||
    banners.list.some((banner) => isLiveEvent(banner, now)) ||
    recordedPhase(banners.recorded, now).phase === 'running';
  // Runs after the first render and then when the boolean flips, not at each new now. React takes
  // what tellTabs returns as the effect's cleanup, so it has to return a function or nothing.
  useEffect(() => tellTabs(isLive), [isLive]);

  const section = { user, navigation, shownDay };
  const isPregnant = user.info.user_type === 'pregnant';
  return (
    <View ref={page} collapsable={false} style={styles.page}>
      <Refreshable {...{ refreshing, onRefresh }} onScroll={look} contentContainerStyle={styles.column}>
        <EventSlot {...{ user, banners }} page={bannerInView} onPage={setBannerInView} />
        <DayNumbers {...section} />
        {banners.list[bannerInView]?.main_type === 'event' && (
          <RequestRecording key={bannerInView} {...{ user, banners }} />
        )}
        {user.status === 'planner' && <QuizBanner {...section} />}
        <TipsBanner {...section} />
        <GiftCodeCard user={user} />
        {isPregnant && <BabyCard {...section} />}
        {user.status !== 'planner' && !intro.item && <IntroOpener intro={intro} />}
        <ToolCards user={user} />
        {isPregnant && <IntroDashboard {...{ user, intro }} />}
        <Activities {...section} {...{ classes, grid, rowsInView }} onGrid={look} />
        <ParentingBanner user={user} />
        <FlatListSliderNewEvent data={banners.list} user={user} />
      </Refreshable>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, column: { paddingBottom: 30 } });
