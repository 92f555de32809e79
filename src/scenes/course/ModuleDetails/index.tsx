import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { pictures } from '@/assets/pictures';
import { ToolBarMainSvgNew } from '@/components/bars/ToolBarMainSvgNew';
import { Loader } from '@/components/overlays/Loader';
import { analyticsForScreen } from '@/core/analytics';
import type { ScreenProps } from '@/core/navigation/routes';
import { activityAt } from '@/domain/activities';
import { AppKeys } from '@/domain/appKeys';
import { hasHelp, HelpWindow } from '@/features/activities/HelpWindow';
import NoData from '@/features/content/NoData';
import { useDayContent } from '@/features/content/useDayContent';
import { useLater } from '@/lib/useLater';
import { useReloadOnFocus } from '@/lib/useReloadOnFocus';
import { osName } from '@/platform/device';
import { ModuleDetailStyle as sheet } from '@/theme/sheets/ModuleDetailStyle';

import { ExploreMore, HabitDays } from './ExploreMore';
import { kindOf, type Kind } from './kinds';
import { hasPlayer } from './media';
import { MediaHeader } from './MediaHeader';
import type { Besides } from './part';
import { Words } from './Words';
import { ActivityFooter } from '../shared/activity/ActivityFooter';
import { ActivityProvider, useActivity } from '../shared/activity/ActivityProvider';
import { ActivityScroll } from '../shared/activity/ActivityScroll';
import { DiaryProvider, useDiary } from '../shared/activity/DiaryProvider';
import { OpinionPoll } from '../shared/activity/OpinionPoll';
import { ResponseArea } from '../shared/activity/ResponseArea';

/** One activity of a day: a story, a prayer, a task for two, a practice, a recipe… */
export default function ModuleDetails({
  navigation,
  route: { params: launch },
}: ScreenProps<'ModuleDetailsScreen' | 'ModuleDetailsScreenOuter' | 'ModuleDetailsScreenExplore'>) {
  const kind = kindOf(launch);
  const { answer, isLoading, hasFailed, load } = useDayContent(launch, kind.ask(launch));
  const later = useLater();

  useReloadOnFocus(() => {
    if (kind.isGiven) return void load();
    later(launch.user_type === 'planner' ? 300 : 500, load);
    if (kind.page) void analyticsForScreen(kind.page, kind.page, osName);
  });

  return (
    <ActivityProvider launch={launch} entries={answer?.data} type={kind.isHtml ? '' : undefined}>
      <DiaryProvider diaryDetails={answer?.diaryDetails}>
        <SafeAreaView edges={['top']} style={sheet.MainConatiner}>
          <Bar onBack={() => navigation.goBack()} />
          {answer && <Page kind={kind} besides={answer} />}
          {hasFailed && (
            <NoData
              statusCode={0}
              currentDay={launch.current_day}
              segment={activityAt(launch.user_type, launch.screenPosition)?.moduleName}
            />
          )}
          {answer && !kind.isGiven && <ActivityFooter />}
          <Loader isLoading={isLoading} />
        </SafeAreaView>
      </DiaryProvider>
    </ActivityProvider>
  );
}

/** The activities of a pregnant user that keep a diary. */
const withDiary: (string | undefined)[] = [AppKeys.story, AppKeys.biography];

function Bar({ onBack }: { onBack(): void }) {
  const { launch } = useActivity();
  const { openDiary } = useDiary();
  const [isHelpShown, setHelpShown] = useState(false);
  const keepsDiary = withDiary.includes(activityAt(launch.user_type, launch.screenPosition)?.code);
  return (
    <>
      <ToolBarMainSvgNew
        titleName={launch.module_name?.trim()}
        leftImage={pictures.arrow_left}
        onLeftImagePress={onBack}
        rightFirstImage={pictures.ic_question}
        rightFirstLabel="Help"
        onRightFirstImagePress={hasHelp(launch.tutorialsInfo) ? () => setHelpShown(true) : null}
        rightSecondImage={keepsDiary ? pictures.book : null}
        rightSecondLabel="Diary"
        onRightSecondImagePress={openDiary}
      />
      <HelpWindow
        visible={isHelpShown}
        tutorials={launch.tutorialsInfo}
        onClose={() => setHelpShown(false)}
      />
    </>
  );
}

interface PageProps {
  kind: Kind;
  besides: Besides;
}

function Page({ kind, besides }: PageProps) {
  const [item] = useActivity().entries;
  if (!item) return null;

  const { isGiven = false, days, Actions, Above, Below } = kind;
  const part = { item, besides };
  const head = (
    <>
      <MediaHeader item={item} isGiven={isGiven} />
      <View style={!hasPlayer(item, isGiven) && sheet.ScreenDetail}>
        <Actions {...part} />
      </View>
    </>
  );
  return (
    <ActivityScroll head={head} hasTips={!isGiven}>
      {Above && <Above {...part} />}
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
  poll: { marginHorizontal: 20, marginBottom: 24 },
  response: { marginHorizontal: 20, marginBottom: 28 },
});
