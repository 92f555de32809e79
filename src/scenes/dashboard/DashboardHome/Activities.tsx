/*
 * Shows the activities of one day inside the home page, between the live-class views, and keeps
 * the page scrolled to them when asked. The day loader yields an answer, from which come the
 * items, the done and total figures and, through the chosen category, the part that the grid gets.
 * The grid's ref, its size callback and the rows in view belong to the parent and pass straight
 * through. Spinner, error and grid depend on separate conditions, so an answer without items shows
 * none of the three.
 */
import { useEffect, useEffectEvent, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { useScrollPageTo } from '@/components/pages/PageContent';
import { Spinner } from '@/components/Spinner';
import { Text } from '@/components/Text';
import { EventBus } from '@/core/events';
import { itemsOfQuotient, progress } from '@/domain/activities';
import { AppKeys } from '@/domain/appKeys';
import { isCourseOver } from '@/domain/userInfo';
import { useOpenActivity, type OpenOptions } from '@/features/activities/openActivity';
import { useDayLoads } from '@/features/activities/useDayLoads';
import { remindDaily } from '@/features/reminders/dailyReminders';
import { quietly } from '@/platform/quietly';
import { HomeStyle } from '@/theme/sheets/HomeStyle';

import { ActivityGrid } from './ActivityGrid';
import { ClassPictures } from './classes/ClassPictures';
import { NextClasses } from './classes/NextClasses';
import type { ClassStatus } from './classes/useClassStatus';
import { TabSwitch } from './TabSwitch';
import type { Rows } from './useRowsInView';
import { BabyCalling } from '../shared/BabyCalling';
import { CategoryMap, useSelection } from '../shared/CategoryMap';
import type { HomeUser } from '../shared/homeUser';
import { LoadFailed } from '../shared/LoadFailed';
import type { DaySectionProps } from '../shared/sections';

/** How this page opens an activity: with a short buzz, without questions, and the diet in its tabs. */
export const openingOf = ({ status }: HomeUser): OpenOptions => ({
  checks: false,
  vibrate: true,
  dietRoute: status === 'planner' ? 'TabStackDietPlanner' : 'TabStackDiet',
});

interface Props extends DaySectionProps {
  classes: ClassStatus;
  grid: Ref<View>;
  rowsInView: Rows;
  /** The grid has a new size. */
  onGrid(): void;
}

/** The activities of the shown day in the order of the server, with the live classes around them. */
export function Activities({ user, shownDay, classes, grid, rowsInView, onGrid }: Props) {
  const { info, language } = user;
  const [isUspTabActivity, setUspTabActivity] = useState(true);
  const { selection, select } = useSelection();
  const open = useOpenActivity(openingOf(user));
  // Her own day is loaded with 500 as `after`, another day with 300. Each finished load puts the
  // category back to 'all', so that a choice made for the previous day can't hide items of the new
  // one, and then sets the reminder from the freshly loaded data.
  const { answer, failed, load } = useDayLoads(info, shownDay, {
    after: shownDay === user.day ? 500 : 300,
    onLoaded: (loaded) => {
      select('all');
      void quietly(() => remindDaily(info, shownDay, loaded));
    },
  });
  // Until an answer is there the list is empty; a total of 0 then keeps the heading and the grid
  // away.
  const items = answer?.data ?? [];
  const { done, total } = progress(items);

  // The ref needs a real native view to scroll to. Android may flatten a view that does nothing
  // but layout, which is why the outer View sets collapsable to false.
  const section = useRef<View>(null);
  const scrollPageTo = useScrollPageTo();
  const scrollHere = () => scrollPageTo(section.current, 0);
  // The effect below subscribes once, and the effect event lets that one subscription call the
  // scrollHere of the latest render. What EventBus.on returns goes to React as the effect's
  // cleanup.
  const generated = useEffectEvent(scrollHere);
  useEffect(() => EventBus.on(AppKeys.GENERATED_ACTIVITY, () => generated()), []);

  return (
    <View ref={section} collapsable={false}>
      <TabSwitch {...{ user, isUspTabActivity }} isLive={classes.isLive} onChange={setUspTabActivity} />
      {!isUspTabActivity && <ClassPictures {...{ user, classes }} />}
      {total > 0 && (
        <>
          {info.user_type === 'pregnant' && (
            <CategoryMap {...{ items, selection, language }} onSelect={select} />
          )}
          <Text role="heading" style={[HomeStyle.cateUpperHeadingText, styles.count]}>
            {"your today's "}
            <Text
              style={[HomeStyle.cateUpperHeadingTextTheme, styles.figures]}
            >{`${done}/${total}`}</Text>{' '}
            activities
          </Text>
          <ActivityGrid
            ref={grid}
            {...{ user, rowsInView }}
            items={itemsOfQuotient(items, selection)}
            onLayout={onGrid}
            onOpen={open}
          />
        </>
      )}
      {failed && <LoadFailed language={language} onRetry={() => void load()} />}
      {!answer && !failed && !isCourseOver(info) && <Spinner style={styles.waiting} />}
      {isUspTabActivity && <NextClasses {...{ user, classes }} />}
      <BabyCalling language={language} opening={openingOf(user)} onAnswered={scrollHere} />
    </View>
  );
}

const styles = StyleSheet.create({
  count: { marginVertical: 14, textAlign: 'center' },
  figures: { marginLeft: 0 },
  waiting: { height: 400 },
});
