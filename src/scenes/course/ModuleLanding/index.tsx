/*
 * Lists the pieces of one activity for the day and opens the tapped one on the details page. The
 * launch parameters select a kind, whose `ask` feeds useDayContent; the content goes into
 * ActivityProvider, and Pieces takes the entries and `like` from there. A tapped item travels
 * whole in the navigation parameters, so the details page can show it without asking the server
 * again.
 */
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { guidedMeditationAPI, plannerYogaAPI, veduvasamvadAPILocal, yogaAPILocal } from '@/api';
import { ToolBarMainSvg } from '@/components/bars/ToolBarMainSvg';
import type { Navigation, ScreenProps } from '@/core/navigation/routes';
import { warnIfOffline } from '@/core/whenOnline';
import { activityAt, type CodeOn } from '@/domain/activities';
import type { ActivityDetailItem } from '@/domain/records/content';
import { Unready } from '@/features/content/Unready';
import { useDayContent, type AskContent } from '@/features/content/useDayContent';
import { useReloadOnFocus } from '@/lib/useReloadOnFocus';
import { AppColors } from '@/theme';

import { ItemCard } from './ItemCard';
import { RoutineToolsSection } from './RoutineToolsSection';
import { VeduvasamvadSuggestions } from './VeduvasamvadSuggestions';
import { YogaNote } from './YogaNote';
import { ActivityBar } from '../shared/activity/ActivityBar';
import { ActivityFooter } from '../shared/activity/ActivityFooter';
import { ActivityProvider, useActivity } from '../shared/activity/ActivityProvider';
import { ActivityScroll } from '../shared/activity/ActivityScroll';
import { useScreenVisits } from '../shared/activity/useScreenView';

interface Kind {
  ask: AskContent<ActivityDetailItem>;
  /** Its name in the analytics. */
  page: string;
  /**
   * Shows the entries in groups for the day and the month, in place of the cards with hearts.
   */
  isSamvad?: boolean;
  /**
   * Adds the note and the routine tools below the cards.
   */
  isYoga?: boolean;
}

/**
 * The Record type demands an entry for each activity that opens on this screen, so a new one
 * without its kind does not compile.
 */
const kinds: Record<CodeOn<'ModuleLandingScreen'>, Kind> = {
  veduva_samvad: { ask: veduvasamvadAPILocal, page: 'veduvasamvad', isSamvad: true },
  guided_meditation: { ask: guidedMeditationAPI, page: 'guided_meditation' },
  yoga: { ask: yogaAPILocal, page: 'pregnant_yoga', isYoga: true },
  yoga_planner: { ask: plannerYogaAPI, page: 'planner_yoga', isYoga: true },
};

/** The activities that offer several pieces a day: Veduva Samvad, yoga and guided meditation. */
export default function ModuleLanding({
  navigation,
  route: { params: launch },
}: ScreenProps<'ModuleLandingScreen'>) {
  // The cast hides a failed lookup: the launch must name one of the activities above, for the kind
  // is read without a check.
  const kind = kinds[activityAt(launch.user_type, launch.screenPosition)?.code as keyof typeof kinds];
  const content = useDayContent(launch, kind.ask, { onFocus: true });
  useScreenVisits(kind.page);
  useReloadOnFocus(warnIfOffline);

  // The pieces wait for `ready`, but the footer needs only the end of loading, so it also stands
  // below what Unready shows in the other states.
  return (
    <ActivityProvider launch={launch} content={content}>
      <SafeAreaView edges={['top']} style={styles.page}>
        <ActivityBar Toolbar={ToolBarMainSvg} />
        <Unready of={content} />
        {content.state === 'ready' && <Pieces navigation={navigation} {...kind} />}
        {content.state !== 'loading' && <ActivityFooter />}
      </SafeAreaView>
    </ActivityProvider>
  );
}

/**
 * Has to stand inside ActivityProvider, since the entries come from there and not through props.
 */
function Pieces({ navigation, isSamvad, isYoga }: Kind & { navigation: Navigation }) {
  const { launch, entries, like } = useActivity();
  const { user_lang, user_type } = launch;

  // The launch is spread first so that the item's title replaces its module_name. Its user_type
  // and screenPosition go along unchanged, and by them the details page finds the same activity.
  const open = (item: ActivityDetailItem) =>
    navigation.navigate('ModuleDetailsScreenOuter', { ...launch, module_name: item.title, itemData: item });

  // With no entries, Samvad shows its own notice, while yoga still has its note and tools.
  return (
    <ActivityScroll>
      {isSamvad ? (
        <VeduvasamvadSuggestions items={entries} language={user_lang} onPressItem={open} />
      ) : (
        entries.map((item, place) => (
          <ItemCard
            key={item.key ?? place}
            item={item}
            language={user_lang}
            onPress={() => open(item)}
            onLike={() => void like(item)}
          />
        ))
      )}
      {isYoga && (
        <>
          <YogaNote language={user_lang} />
          <RoutineToolsSection
            navigation={navigation}
            language={user_lang}
            isPlanner={user_type === 'planner'}
          />
        </>
      )}
    </ActivityScroll>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.white_pure },
});
