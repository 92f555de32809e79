/*
 * Stacks the class cards, a prompt to sign in and the day's activities inside the frame of a day
 * page. The user from the session feeds all three; the prompt is only for a guest whose
 * information does not say paused.
 */
import { StyleSheet, View } from 'react-native';

import { useDashboardUser } from '@/core/session/useDashboardUser';
import { isPaused } from '@/domain/userInfo';
import { DayPage } from '@/features/activities/DayPage';
import type { DayPageProps } from '@/features/activities/dayPages';
import { ClassCards } from '@/features/classes/ClassCards';
import { SignInPrompt } from '@/features/signIn/SignInPrompt';
import { scale } from '@/theme';

import { DayActivities } from './DayActivities';

/** The live classes, and under them the activities of her day. It is also a route of its own. */
export default function LiveClassesDash({ setContainerHeight, currentRoute }: Partial<DayPageProps>) {
  // Without a user the frame still stands, only empty, so `DayPage` gets its height callback and
  // route from the first render on.
  const user = useDashboardUser();
  return (
    <DayPage name="Live Classes" setContainerHeight={setContainerHeight} currentRoute={currentRoute}>
      {user && (
        <View style={styles.page}>
          <ClassCards user={user} listsBatches />
          {user.isGuest && !isPaused(user.info) && <SignInPrompt />}
          <DayActivities info={user.info} />
        </View>
      )}
    </DayPage>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: scale(20) },
});
