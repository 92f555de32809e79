/*
 * Lays out the body of a class screen for one kind of class. The page settles the wording and the
 * options, the schedule brings the classes and their state, and the user is passed on for joining.
 * Once the state allows a list, the notes lead it and the cards follow; otherwise Unready takes
 * its place. A press in the notes sets isWatching, which the video window reads, and a press on a
 * card goes to joinClass.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { Text } from '@/components/Text';
import type { DashboardUser } from '@/core/session/useDashboardUser';
import { whenOnline } from '@/core/whenOnline';
import { asLanguage } from '@/domain/language';
import { videoLink } from '@/domain/videoLink';
import { HelpWindow } from '@/features/activities/HelpWindow';
import { joinClass } from '@/features/classes/joinClass';
import { openYogaCommunity } from '@/features/classes/openYogaCommunity';
import { Unready } from '@/features/content/Unready';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts, height_layout } from '@/theme';
import { WeeklyScheduleStyle } from '@/theme/sheets/WeeklyScheduleStyle';
import { YogaScheduleStyle as sheet } from '@/theme/sheets/YogaScheduleStyle';

import { ClassNotes } from './ClassNotes';
import { HealthDeclaration } from './HealthDeclaration';
import type { ClassPage } from './pages';
import { ScheduleCard } from './ScheduleCard';
import type { Schedule } from './schedules';

/**
 * The place in the list is the trimester's number, with 0 for all of them, so the order must not
 * change.
 */
const trimesters = [
  'yoga for all trimester',
  'yoga for trimester one',
  'yoga for trimester two',
  'yoga for trimester three',
];
const frames = { yoga: sheet.MainContiner, weekly: WeeklyScheduleStyle.MainContiner };

interface Props {
  page: ClassPage;
  schedule: Schedule;
  user: DashboardUser;
}

/** The coming classes of a kind; she joins the first one from here. */
export function ClassSchedule({ page, schedule, user }: Props) {
  const { kind, card, teachers } = page;
  const spoken = useSpoken();
  const { state, classes, extras } = schedule;
  const { info } = user;
  const navigation = useNavigation();
  const [isWatching, setWatching] = useState(false);
  // Only the first instruction video counts. If its link is a Vimeo one and the page has a
  // demoVideo, that one is played instead; a Vimeo link on a page without demoVideo is kept as it
  // is. When video ends up empty, the notes get no onWatch and hide their buttons.
  const named = extras.commonInstructionsVideo?.[0]?.media_url;
  const video = (videoLink(named)?.kind === 'vimeo' && page.demoVideo) || named;
  // The planner's title needs both the page's consent and a user of that type. Otherwise the
  // trimester is an index: "2" gives "yoga for trimester two", a missing one counts as 0, and a
  // number outside the list, such as 7, finds nothing and falls back to the first title.
  const yogaTitle =
    card.namesPlanner && info.user_type === 'planner'
      ? 'yoga for planner'
      : (trimesters[Number(schedule.trimester ?? 0)] ?? trimesters[0]);
  const askTeachers = () => void openYogaCommunity(navigation, info);
  // An empty schedule is listed too, because the list is what draws the notes and the page's
  // noClass text.
  const isListed = state === 'ready' || state === 'empty';

  // The index is part of each key, so two classes with the same class_key still get different
  // keys. A weekly card gets no title and falls back to its own description. The chat button, the
  // video window and the declaration hang on one condition, so a change to it affects all three.
  return (
    <View style={frames[kind]}>
      {isListed ? (
        <FlatList
          tabIndex={0}
          contentContainerStyle={styles.list}
          data={classes}
          keyExtractor={(item, index) => `${index} ${item.class_key}`}
          ListHeaderComponent={
            <View style={kind === 'weekly' && styles.notes}>
              <ClassNotes
                form={page.notes}
                kind={kind}
                language={asLanguage(info.user_lang)}
                onWatch={video ? () => void whenOnline(() => setWatching(true)) : undefined}
                onSupport={askTeachers}
              />
            </View>
          }
          ListEmptyComponent={<Text style={styles.none}>{page.noClass}</Text>}
          renderItem={({ item, index }) => (
            <ScheduleCard
              {...card}
              kind={kind}
              item={item}
              title={kind === 'yoga' ? yogaTitle : undefined}
              isFirst={index === 0}
              onJoin={() => void joinClass(kind, item, user, page.join)}
            />
          )}
        />
      ) : (
        <Unready of={schedule} />
      )}
      {(teachers === 'always' || (teachers === 'withClasses' && isListed)) && (
        <>
          <Pressable
            role="button"
            aria-label={spoken('Ask the yoga teachers')}
            style={[sheet.fabIconChat, styles.chat]}
            onPress={askTeachers}
          >
            <LineIcon name="chat" size={28} color={AppColors.white_pure} />
          </Pressable>
          <HelpWindow
            visible={isWatching}
            tutorials={[{ url: video }]}
            hasHeading={false}
            onClose={() => setWatching(false)}
          />
          <HealthDeclaration info={info} extras={extras} />
        </>
      )}
    </View>
  );
}

/**
 * The padding at the end of the list leaves room for the chat button that floats over it.
 */
const styles = StyleSheet.create({
  list: { paddingTop: 4, paddingBottom: 100 },
  notes: { marginBottom: 7 },
  none: {
    paddingVertical: 50,
    textAlign: 'center',
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: 14,
    color: AppColors.LIGHT_GRAY,
  },
  chat: { bottom: height_layout(3) },
});
