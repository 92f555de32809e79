/*
 * Shows one activity on a page that is the same for all kinds, with the differences taken from the
 * kind that the launch parameters select. The kind says how to ask for the content; the answer
 * goes through useDayContent into the providers, and Bar and Page read it back with useActivity.
 * Page also gets the answer itself as `besides`, for what came along with the items. It waits for
 * an answer, then draws the first entry.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import type { ScreenProps } from '@/core/navigation/routes';
import { activityAt } from '@/domain/activities';
import { AppKeys } from '@/domain/appKeys';
import { Unready } from '@/features/content/Unready';
import { useDayContent } from '@/features/content/useDayContent';
import { keepAwake } from '@/platform/keepAwake';
import { ModuleDetailStyle as sheet } from '@/theme/sheets/ModuleDetailStyle';

import { ExploreMore, HabitDays } from './ExploreMore';
import { kindOf, type Kind } from './kinds';
import { hasPlayer } from './media';
import { MediaHeader } from './MediaHeader';
import type { Besides } from './part';
import { Words } from './Words';
import { ActivityBar } from '../shared/activity/ActivityBar';
import { ActivityFooter } from '../shared/activity/ActivityFooter';
import { ActivityProvider, useActivity } from '../shared/activity/ActivityProvider';
import { ActivityScroll } from '../shared/activity/ActivityScroll';
import { DiaryProvider, useDiary } from '../shared/activity/DiaryProvider';
import { OpinionPoll } from '../shared/activity/OpinionPoll';
import { PartnerLink } from '../shared/activity/PartnerLink';
import { ResponseArea } from '../shared/activity/ResponseArea';
import { useScreenVisits } from '../shared/activity/useScreenView';

/** One activity of a day: a story, a prayer, a task for two, a practice, a recipe… */
export default function ModuleDetails({
  route: { params: launch },
}: ScreenProps<'ModuleDetailsScreen' | 'ModuleDetailsScreenOuter' | 'ModuleDetailsScreenExplore'>) {
  // The launch must name an activity that has an entry in `kinds`, for the lines below read the
  // kind without a check.
  const kind = kindOf(launch);
  const waits = { opening: launch.user_type === 'planner' ? 300 : 500, onFocus: 500 };
  // For a given kind, ask resolves at once to the itemData of the launch, or to an empty list with
  // status 200 if there is none.
  const content = useDayContent(launch, kind.ask(launch), kind.isGiven ? { isGiven: true } : waits);
  const answer = content.value;
  useScreenVisits(kind.page);

  // An empty link counts as none. A tutorial in the launch is enough, so this can be true before
  // the answer is here.
  const hasVideo = !!(answer?.data?.[0]?.file_url || launch.tutorialsInfo?.[0]?.url);
  // keepAwake returns its own release, which React runs as the cleanup when the video goes or the
  // page unmounts.
  useEffect(() => (hasVideo ? keepAwake() : undefined), [hasVideo]);

  // Bar calls both useActivity and useDiary, so it has to stand inside both providers. A given
  // item has no footer, and its safe area takes in the bottom edge instead.
  return (
    <ActivityProvider launch={launch} content={content} type={kind.isHtml ? '' : undefined}>
      <DiaryProvider content={content}>
        <SafeAreaView edges={kind.isGiven ? ['top', 'bottom'] : ['top']} style={sheet.MainConatiner}>
          <Bar />
          {answer && <Page kind={kind} besides={answer} />}
          <Unready of={content} />
          {answer && !kind.isGiven && <ActivityFooter />}
        </SafeAreaView>
      </DiaryProvider>
    </ActivityProvider>
  );
}

/** The activities of a pregnant user that keep a diary. */
const withDiary: (string | undefined)[] = [AppKeys.story, AppKeys.biography];

function Bar() {
  const { launch } = useActivity();
  const { openDiary } = useDiary();
  // The list is typed to admit undefined, so a launch without a known activity can be looked up
  // too.
  const keepsDiary = withDiary.includes(activityAt(launch.user_type, launch.screenPosition)?.code);
  return <ActivityBar onDiary={keepsDiary ? openDiary : undefined} />;
}

interface PageProps {
  kind: Kind;
  besides: Besides;
}

function Page({ kind, besides }: PageProps) {
  // With an empty list, as for a given kind opened without itemData, the page stays blank between
  // the bar and the bottom.
  const [item] = useActivity().entries;
  if (!item) return null;

  const { isGiven = false, days, Actions, Below } = kind;
  const part = { item, besides };
  // hasPlayer decides the frame of the actions: without a player they get the sheet's style, with
  // one the style is `false`, which React Native ignores.
  const head = (
    <>
      <MediaHeader item={item} isGiven={isGiven} />
      <View style={!hasPlayer(item, isGiven) && sheet.ScreenDetail}>
        <Actions {...part} />
      </View>
    </>
  );
  // A habit has no `days` of its own, so ExploreMore is left out there; HabitDays gets its days
  // from `besides`.
  return (
    <ActivityScroll head={head} hasTips={!isGiven}>
      {kind.isForTwo && <PartnerLink style={styles.partner} />}
      <Words item={item} kind={kind} />
      <View style={styles.poll}>
        <OpinionPoll entry={item} />
      </View>
      {!isGiven && <ResponseArea style={styles.response} />}
      {Below && <Below {...part} />}
      {days && <ExploreMore ask={days} />}
      <HabitDays besides={besides} />
    </ActivityScroll>
  );
}

const styles = StyleSheet.create({
  partner: { marginTop: 4, marginHorizontal: 20 },
  poll: { marginHorizontal: 20, marginBottom: 24 },
  response: { marginHorizontal: 20, marginBottom: 28 },
});
