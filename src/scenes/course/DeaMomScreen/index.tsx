import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { dearMomAPILocal } from '@/api';
import { pictures } from '@/assets/pictures';
import { ToolBarMainSvgNew } from '@/components/bars/ToolBarMainSvgNew';
import { Loader } from '@/components/overlays/Loader';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { analyticsForScreen } from '@/core/analytics';
import type { ScreenProps } from '@/core/navigation/routes';
import type { ModuleLaunchParams } from '@/domain/records/activities';
import type { ActivityDetailItem } from '@/domain/records/content';
import { hasHelp, HelpWindow } from '@/features/activities/HelpWindow';
import NoData from '@/features/content/NoData';
import { useDayContent } from '@/features/content/useDayContent';
import { useLater } from '@/lib/useLater';
import { osName } from '@/platform/device';
import { scale } from '@/theme';
import { DearMomStyle as sheet } from '@/theme/sheets/DearMomStyle';

import { Letter } from './Letter';
import { ActivityFooter } from '../shared/activity/ActivityFooter';
import { ActivityProvider } from '../shared/activity/ActivityProvider';
import { ActivityScroll } from '../shared/activity/ActivityScroll';
import { DiaryProvider, useDiary } from '../shared/activity/DiaryProvider';
import { ResponseArea } from '../shared/activity/ResponseArea';

/** The baby's letter of the day, and her reply. */
export default function DeaMomScreen({ navigation, route: { params: launch } }: ScreenProps<'DeaMomScreen'>) {
  const { answer, items, isLoading, hasFailed, load } = useDayContent(launch, dearMomAPILocal);
  const later = useLater();

  const open = useEffectEvent(async () => {
    void analyticsForScreen('dearmom', 'dearmom', osName);
    const result = await load();
    if (result && result.status === undefined) later(200, () => fireSnackbar(result.message));
  });
  useEffect(() => void open(), []);

  return (
    <ActivityProvider launch={launch} entries={answer?.data}>
      <DiaryProvider diaryDetails={answer?.diaryDetails}>
        <SafeAreaView edges={['top']} style={sheet.container}>
          <Bar launch={launch} onBack={() => navigation.goBack()} />
          {hasFailed && <NoData statusCode={0} currentDay={launch.current_day} segment="dear_mom" />}
          {items[0] && <LetterPage letter={items[0]} language={launch.user_lang} />}
          {!isLoading && <ActivityFooter />}
          <Loader isLoading={isLoading} />
        </SafeAreaView>
      </DiaryProvider>
    </ActivityProvider>
  );
}

function Bar({ launch, onBack }: { launch: ModuleLaunchParams; onBack(): void }) {
  const { openDiary } = useDiary();
  const [isHelpShown, setHelpShown] = useState(false);
  return (
    <>
      <ToolBarMainSvgNew
        titleName={launch.module_name}
        leftImage={pictures.arrow_left}
        onLeftImagePress={onBack}
        rightSecondImage={pictures.book}
        rightSecondLabel="Diary"
        onRightSecondImagePress={openDiary}
        rightFirstImage={pictures.ic_question}
        rightFirstLabel="Help"
        onRightFirstImagePress={hasHelp(launch.tutorialsInfo) ? () => setHelpShown(true) : null}
      />
      <HelpWindow
        visible={isHelpShown}
        tutorials={launch.tutorialsInfo}
        onClose={() => setHelpShown(false)}
      />
    </>
  );
}

function LetterPage({ letter, language }: { letter: ActivityDetailItem; language?: string }) {
  const { isAnswered } = useDiary();
  return (
    <ActivityScroll style={[styles.page, isAnswered && styles.centred]}>
      <Letter letter={letter} language={language} />
      <ResponseArea style={styles.reply} />
    </ActivityScroll>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  centred: { justifyContent: 'center' },
  reply: { marginTop: 14, marginHorizontal: scale(20) },
});
