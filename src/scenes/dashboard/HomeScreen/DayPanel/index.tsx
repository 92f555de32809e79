/*
 * Puts the day strip, a heading and the activity tabs under one another on a coloured band. A pick
 * in the strip goes out through the global state, and the day to show comes in as a prop, so the
 * panel keeps no copy of it. The strip is left out once the course is over.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useScrollPageTo } from '@/components/pages/PageContent';
import { Text } from '@/components/Text';
import { setLoadActivityModule } from '@/core/globalState';
import { isCourseOver } from '@/domain/userInfo';
import { useStandingList } from '@/features/activities/dayList';
import type { DayPages } from '@/features/activities/dayPages';
import { getString } from '@/texts/home';
import { AppColors, facesOf, scale, verticalScale } from '@/theme';
import { HomeScreenStyle as styles } from '@/theme/sheets/HomeScreenStyle';

import { DashboardTabs } from './DashboardTabs';
import { DayStrip } from './DayStrip';
import type { DaySectionProps } from '../../shared/sections';

interface Props extends DaySectionProps {
  pages: DayPages;
}

/** The days of the course, and the activities and classes of the one that she has picked. */
export function DayPanel({ user, navigation, shownDay, pages }: Props) {
  const { language, status } = user;
  // Without an answer the tabs get that empty value in place of a number, and the count of items
  // only once there is one.
  const { answer, items } = useStandingList(shownDay);
  const viewRefDay = useRef<View>(null);
  const scrollPageTo = useScrollPageTo();

  // Sets the day first, then scrolls to the tabs, whose wrapper holds the ref.
  const pick = (day: number) => {
    setLoadActivityModule(day);
    scrollPageTo(viewRefDay.current, 5);
  };

  return (
    <View style={[styles.linearGradientViewHome, own.panel]}>
      <LinearGradient colors={['#9AB2D461', AppColors.white_pure]} style={own.band} />
      {!isCourseOver(user.info) && <DayStrip user={user} shownDay={shownDay} onPick={pick} />}
      <Text style={[styles.todayScheduleText, { fontFamily: facesOf(language).w400 }]}>
        {getString(language, status === 'planner' ? 'your_schedule_tag_1_planner' : 'your_schedule_tag_1')}
      </Text>
      <View ref={viewRefDay} style={own.tabs}>
        <DashboardTabs parentNavigation={navigation} totalCount={answer && items.length} pages={pages} />
      </View>
    </View>
  );
}

/**
 * The band is absolute and takes no room, and as the first child it lies behind the rest.
 */
const own = StyleSheet.create({
  panel: { marginTop: scale(5) },
  band: { position: 'absolute', top: 0, left: 0, right: 0, height: verticalScale(100) },
  tabs: { marginTop: 5 },
});
