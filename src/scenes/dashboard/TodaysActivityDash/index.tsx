/*
 * Builds the page of activities for the shown course day. The default export waits for a user and
 * then mounts Today, which takes the day from useShownDay and the list from useDayLoads. Each
 * loaded list renews the reminders and, half a second later, lets a remembered activity be
 * replayed. The category selection decides between the full grid and a strip of one quotient,
 * while the loading, failed and course-over cases decide which of the surrounding parts are drawn.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import type { Navigation, ScreenProps } from '@/core/navigation/routes';
import { useIntentReplay } from '@/core/session/guest';
import { useDashboardUser, type DashboardUser } from '@/core/session/useDashboardUser';
import { activityAt, itemsOfQuotient } from '@/domain/activities';
import { asLanguage } from '@/domain/language';
import type { UserInfo } from '@/domain/records/user';
import { wholeNumber } from '@/domain/records/values';
import { isCourseOver, isPaused } from '@/domain/userInfo';
import { useShownDay } from '@/features/activities/dayList';
import { DayPage } from '@/features/activities/DayPage';
import type { DayPageProps } from '@/features/activities/dayPages';
import { useOpenActivity } from '@/features/activities/openActivity';
import { useDayLoads } from '@/features/activities/useDayLoads';
import { ClassCards } from '@/features/classes/ClassCards';
import { remindDaily } from '@/features/reminders/dailyReminders';
import { SignInPrompt } from '@/features/signIn/SignInPrompt';
import { useLater } from '@/lib/useLater';
import { quietly } from '@/platform/quietly';
import { AppColors, AppFonts, scale, verticalScale } from '@/theme';

import { DailyUpdates } from './DailyUpdates';
import { DayCards, EmptyCards } from './DayCards';
import { FadeTextRotator } from './FadeTextRotator';
import { TipCard } from './TipCard';
import { BabyCalling } from '../shared/BabyCalling';
import { CategoryMap, useSelection } from '../shared/CategoryMap';
import { LoadFailed } from '../shared/LoadFailed';
import { useNewActivity } from '../shared/useNewActivity';

/**
 * Entries may be plain strings or objects with a description, and empty texts are dropped: 'A', an
 * object without a description and an object with 'B' give A and B. A missing list gives an empty
 * one, which hides the rotator.
 */
const newsOf = ({ inSectionAnnouncement = [] }: UserInfo) =>
  inSectionAnnouncement
    .map((one) => (typeof one === 'string' ? one : one.description))
    .filter((text): text is string => !!text);

/** The activities of a course day, and all that belongs to them. */
function Today({ user, navigation }: { user: DashboardUser; navigation: Navigation }) {
  const { info, isGuest } = user;
  const language = asLanguage(info.user_lang);
  const isPregnant = info.user_type === 'pregnant';
  // The day on show can differ from info.current_day. The list, the heading and the tip follow the
  // shown day; the new-activity mark and the daily updates box follow her own.
  const day = useShownDay();
  /** The first list has stood for a moment. */
  const [isSettled, setSettled] = useState(false);
  const later = useLater();
  const { answer, items, failed, load } = useDayLoads(info, day, {
    onLoaded: (loaded) => {
      // Runs after each load with the list just received, not with items, which belongs to the
      // render that created this callback.
      void quietly(() => remindDaily(info, day, loaded));
      // Nothing sets this back to false, so later loads don't hold up a replay again.
      later(500, () => setSettled(true));
    },
  });
  const { selection, select } = useSelection();
  const isNew = useNewActivity(info.current_day);
  // The rotator below gets 2500 ms for each text and adds two fades of 600 ms, so a text's turn
  // lasts 3700 ms. A single text comes and stays.
  const news = newsOf(info);

  const openActivity = useOpenActivity();
  useIntentReplay(
    'isFromActivityModuleAction',
    isSettled,
    ({ code }) => {
      // The remembered code is matched against the activity that her user type has at the item's
      // list_index, not against a field of the item. If the day has no such activity, nothing
      // opens.
      const own = items.find(({ list_index }) => activityAt(info.user_type, list_index)?.code === code);
      if (own) openActivity(own);
    },
    'HomeScreen',
  );

  // With the course over, a missing answer doesn't count as loading, so neither the placeholders
  // nor the space held for the heading appear on its account. After a failure this stays true,
  // which is why the placeholders also check failed.
  const isMissing = !answer && !isCourseOver(info);
  // The page keeps its height while the day loads: what stands below must not slip from under her finger.
  const isWhole = selection === 'all' && (isMissing || items.length > 0);

  // Passes the shown day, so the tip belongs to the day she is looking at.
  const openTip = () =>
    navigation.navigate('TodayTipsScreen', {
      user_key: info.user_key,
      current_day: day,
      user_lang: info.user_lang,
    });

  // The heading is drawn without an answer too, but at opacity 0, so it holds its place without
  // showing a count. The key on DayCards remounts it between grid and strip; going from one
  // quotient to another keeps the same strip mounted.
  return (
    <>
      {isNew && news.length > 0 && <FadeTextRotator data={news} duration={2500} />}
      {isPregnant && !failed && <CategoryMap {...{ items, selection, language }} onSelect={select} />}
      {isWhole && (
        <Text role="heading" style={[styles.count, !answer && styles.unknown]}>
          {`Your ${items.length} activities for day ${day}`}
        </Text>
      )}
      {failed && <LoadFailed language={language} onRetry={() => void load()} />}
      {isMissing && !failed && <EmptyCards userType={info.user_type} />}
      <DayCards
        key={selection === 'all' ? 'grid' : 'strip'}
        items={itemsOfQuotient(items, selection)}
        language={language}
        isStrip={selection !== 'all'}
      />
      {isWhole && (
        <>
          <View style={styles.classes}>
            <View style={styles.rule} />
            <Text role="heading" style={styles.classesText}>
              Live Classes(2)
            </Text>
            <View style={styles.rule} />
          </View>
          <ClassCards user={user} />
        </>
      )}
      {isGuest && !isPaused(info) && <SignInPrompt />}
      <TipCard language={language} onOpen={openTip} />
      {isPregnant && language === 'english' && (isMissing || items.length > 0) && (
        <DailyUpdates day={wholeNumber(info.current_day)} />
      )}
      <BabyCalling language={language} />
    </>
  );
}

/** The page under the home screen's day strip; it is also a route of its own. */
export default function TodaysActivityDash({
  navigation,
  screenProps,
  setContainerHeight,
  currentRoute,
}: ScreenProps<'TodaysActivityDash'> & Partial<DayPageProps>) {
  // Until there is a user, DayPage is drawn without content; Today can therefore rely on user.info
  // from its first render.
  const user = useDashboardUser();
  // Inside the home screen the navigation comes through screenProps and takes precedence; as a
  // route of its own, the page falls back on the navigation it was given.
  const opener = screenProps?.navigation ?? navigation;
  return (
    <DayPage name="Today’s Activity" setContainerHeight={setContainerHeight} currentRoute={currentRoute}>
      {user && (
        <View style={styles.column}>
          <Today user={user} navigation={opener} />
        </View>
      )}
    </DayPage>
  );
}

const styles = StyleSheet.create({
  column: { paddingBottom: verticalScale(20) },
  count: {
    marginTop: verticalScale(14),
    marginBottom: verticalScale(6),
    fontFamily: AppFonts.FONT_FAMILY_EN_700,
    fontSize: scale(14),
    textAlign: 'center',
    color: AppColors.THEME_PINK,
  },
  unknown: { opacity: 0 },
  classes: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(10),
    marginHorizontal: scale(16),
    marginTop: verticalScale(20),
  },
  rule: { flex: 1, height: 1, backgroundColor: '#E0E0E0' },
  classesText: { fontFamily: AppFonts.FONT_FAMILY_EN_700, fontSize: scale(14), color: AppColors.THEME_PINK },
});
