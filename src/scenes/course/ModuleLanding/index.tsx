import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { guidedMeditationAPI, plannerYogaAPI, veduvasamvadAPILocal, yogaAPILocal } from '@/api';
import { ToolBarMainSvg } from '@/components/bars/ToolBarMainSvg';
import type { Navigation, ScreenProps } from '@/core/navigation/routes';
import { warnIfOffline } from '@/core/whenOnline';
import { activityAt } from '@/domain/activities';
import { AppKeys } from '@/domain/appKeys';
import type { ActivityDetailItem } from '@/domain/records/content';
import { Unready } from '@/features/content/Unready';
import { useDayContent } from '@/features/content/useDayContent';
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

const samvad = { ask: veduvasamvadAPILocal, page: 'veduvasamvad', isYoga: false };
const guided = { ask: guidedMeditationAPI, page: 'guided_meditation', isYoga: false };
const yoga = { ask: yogaAPILocal, page: 'pregnant_yoga', isYoga: true };
const plannerYoga = { ask: plannerYogaAPI, page: 'planner_yoga', isYoga: true };

function kindOf(code?: string) {
  if (code === AppKeys.guided_meditation) return guided;
  if (code === AppKeys.yoga) return yoga;
  return code === AppKeys.yoga_planner ? plannerYoga : samvad;
}

/** The activities that offer several pieces a day: Veduva Samvad, yoga and guided meditation. */
export default function ModuleLanding({
  navigation,
  route: { params: launch },
}: ScreenProps<'ModuleLandingScreen'>) {
  const kind = kindOf(activityAt(launch.user_type, launch.screenPosition)?.code);
  const content = useDayContent(launch, kind.ask, { onFocus: true });
  useScreenVisits(kind.page);
  useReloadOnFocus(warnIfOffline);

  return (
    <ActivityProvider launch={launch} content={content}>
      <SafeAreaView edges={['top']} style={styles.page}>
        <ActivityBar Toolbar={ToolBarMainSvg} />
        <Unready of={content} />
        {content.state === 'ready' && (
          <Pieces navigation={navigation} isSamvad={kind === samvad} isYoga={kind.isYoga} />
        )}
        {content.state !== 'loading' && <ActivityFooter />}
      </SafeAreaView>
    </ActivityProvider>
  );
}

interface PiecesProps {
  navigation: Navigation;
  isSamvad: boolean;
  isYoga: boolean;
}

function Pieces({ navigation, isSamvad, isYoga }: PiecesProps) {
  const { launch, entries, like } = useActivity();
  const { user_lang, user_type } = launch;

  const open = (item: ActivityDetailItem) =>
    navigation.navigate('ModuleDetailsScreenOuter', { ...launch, module_name: item.title, itemData: item });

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
