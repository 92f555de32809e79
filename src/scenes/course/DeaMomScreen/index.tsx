/*
 * Loads the day's content and shows its first item as the letter, with the reply area below it.
 * One content object feeds both providers, Unready and the letter, so they all follow the same
 * load. Bar and LetterPage are components of their own because they call useDiary, which has to
 * happen below DiaryProvider; DeaMomScreen renders that provider and so stands above it.
 */
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { dearMomAPILocal } from '@/api';
import type { ScreenProps } from '@/core/navigation/routes';
import { unlessAnswered } from '@/core/useAnswer';
import type { ActivityDetailItem } from '@/domain/records/content';
import { Unready } from '@/features/content/Unready';
import { useDayContent } from '@/features/content/useDayContent';
import { scale } from '@/theme';
import { DearMomStyle as sheet } from '@/theme/sheets/DearMomStyle';

import { Letter } from './Letter';
import { ActivityBar } from '../shared/activity/ActivityBar';
import { ActivityFooter } from '../shared/activity/ActivityFooter';
import { ActivityProvider } from '../shared/activity/ActivityProvider';
import { ActivityScroll } from '../shared/activity/ActivityScroll';
import { DiaryProvider, useDiary } from '../shared/activity/DiaryProvider';
import { ResponseArea } from '../shared/activity/ResponseArea';
import { useScreenView } from '../shared/activity/useScreenView';

/** The baby's letter of the day, and her reply. */
export default function DeaMomScreen({ route: { params: launch } }: ScreenProps<'DeaMomScreen'>) {
  const content = useDayContent(launch, dearMomAPILocal, { say: unlessAnswered });
  // Only the first item counts. With an empty list letter is undefined and the page is left out,
  // but the footer doesn't depend on it: that one appears as soon as the state is no longer
  // 'loading'.
  const [letter] = content.items;
  useScreenView('dearmom');

  return (
    <ActivityProvider launch={launch} content={content}>
      <DiaryProvider content={content}>
        <SafeAreaView edges={['top']} style={sheet.container}>
          <Bar />
          <Unready of={content} />
          {letter && <LetterPage letter={letter} language={launch.user_lang} />}
          {content.state !== 'loading' && <ActivityFooter />}
        </SafeAreaView>
      </DiaryProvider>
    </ActivityProvider>
  );
}

function Bar() {
  return <ActivityBar onDiary={useDiary().openDiary} />;
}

function LetterPage({ letter, language }: { letter: ActivityDetailItem; language?: string }) {
  // Read from the provider and not kept here, so the layout turns to centred by itself once the
  // diary counts as answered.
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
