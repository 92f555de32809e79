/*
 * Shows the focus card and, below it, one card for each activity of the shown day. The user comes
 * from a hook and the day's items from another one that needs that user, so the list is a
 * component of its own, mounted only once there is a user.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { useDashboardUser, type DashboardUser } from '@/core/session/useDashboardUser';
import type { Language } from '@/domain/language';
import { useShownDay } from '@/features/activities/dayList';
import { useOpenActivity } from '@/features/activities/openActivity';
import { useDayLoads } from '@/features/activities/useDayLoads';
import { FocusCard } from '@/scenes/dashboard/HomeScreen/FocusCard';
import { ActivityListCard } from '@/scenes/dashboard/TodaysActivityDash/ActivityListCard';
import { AppColors } from '@/theme';

import type { UnconnectedProps } from './table';

/** The card that turns, and the day of whoever is signed in as a list. */
export default function HomeCards({ navigation, language }: UnconnectedProps) {
  const user = useDashboardUser();
  return (
    <SafeAreaView style={styles.screen}>
      <ToolBarNew titleName="Cards for the home screen" onLeftImagePress={() => navigation.goBack()} />
      <ScrollView contentContainerStyle={styles.page}>
        <FocusCard />
        {user && <HerDay user={user} language={language} />}
      </ScrollView>
    </SafeAreaView>
  );
}

/**
 * Kept apart from HomeCards because hooks can't be called conditionally: here the user is certain
 * to exist when the day is loaded.
 */
function HerDay({ user: { info, isGuest }, language }: { user: DashboardUser; language: Language }) {
  // The cards follow items, so an empty array draws nothing. An item whose module_key is null or
  // undefined falls back to its position as the React key.
  const { items } = useDayLoads(info, useShownDay(), { after: 0 });
  // Obtained once for the list, since a hook can't be called inside the map; each card's press
  // then hands over its own item.
  const open = useOpenActivity();
  return items.map((item, index) => (
    <ActivityListCard
      key={item.module_key ?? index}
      {...{ item, index, language, isGuest }}
      onPress={() => open(item)}
    />
  ));
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.white_pure },
  page: { paddingBottom: 24 },
});
