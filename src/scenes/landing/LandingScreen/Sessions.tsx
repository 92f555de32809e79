/*
 * Shows the first workshop, if there is one, and below it a card each for the yoga and the weekly
 * class. The times and live labels are worked out from the user's record against a ticking now.
 * Presses on the workshop go through join, presses on a class through joinClass.
 */
import { StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import type { DashboardUser } from '@/core/session/useDashboardUser';
import { asLanguage } from '@/domain/language';
import { dayOff, findLive, findNext, type Kind } from '@/domain/liveClasses';
import { listOf } from '@/domain/records/listOf';
import type { UserContextParams } from '@/domain/records/user';
import { ClassCard, classTime } from '@/features/classes/ClassCard';
import { joinClass } from '@/features/classes/joinClass';
import { useWorkshopActions } from '@/features/workshops/useWorkshopActions';
import { WorkshopCard } from '@/features/workshops/WorkshopCard';
import { useNow } from '@/lib/useNow';
import { getString } from '@/texts/classes';

import { classesOf, liveClassOf } from './liveClassOf';
import { ownClass } from './useLandingLinks';
import { openFromLanding } from '../shared/openFromLanding';

/** The next workshop, the daily yoga and the weekly expert class. */
export function Sessions({ user, her }: { user: DashboardUser; her: UserContextParams }) {
  // Language and user type are read from info here, while her is only passed on when the
  // workshop's page opens.
  const { info, isGuest } = user;
  const language = asLanguage(info.user_lang);
  const isPlanner = info.user_type === 'planner';
  const now = useNow(1000);
  const { yoga, weekly } = classesOf(info);
  // Either may be missing when no class is ahead; its card then gets an empty text for the next
  // time.
  const nextYoga = findNext('yoga', yoga, now);
  const nextWeekly = findNext('weekly', weekly, now);
  // liveClassOf runs at the press and not while drawing, so it is asked about the class at the
  // moment she wants in.
  const openClass = (kind: Kind) => void joinClass(kind, liveClassOf(kind, info), user, ownClass);

  const { join } = useWorkshopActions({ isGuest, userLang: language });
  // Only the first event counts. With an empty list workshop is undefined, its card is not drawn
  // and openWorkshop does nothing.
  const [workshop] = listOf(info.eventDetail);
  // Serves booking, joining and details alike: join is told what to do in each case, so the card
  // need not know whether the workshop is live.
  const openWorkshop = () =>
    workshop &&
    void join(workshop, {
      guests: 'askFirst',
      // Leads to the workshop page instead, with an empty title if the record has none.
      notLive: () => openFromLanding('LiveWorkshop', her, workshop.title ?? ''),
      log: 'event',
    });

  // The two class cards differ in more than their texts. Yoga takes its time from starttime, asks
  // findLive for held classes only and passes on a day off; weekly uses start_date and has
  // neither. The class cards stay on the page even when nothing is live or planned, whereas the
  // workshop needs a record.
  return (
    <>
      {workshop && (
        <View style={styles.workshop}>
          <WorkshopCard
            event={workshop}
            index={0}
            title={workshop.title}
            onBook={openWorkshop}
            onJoin={openWorkshop}
            onDetails={openWorkshop}
          />
        </View>
      )}
      <ClassCard
        language={language}
        picture={isPlanner ? pictures.Planner_Yoga : pictures.Pregnant_Yoga}
        title={getString(language, 'live_class_yoga_title')}
        description={getString(language, 'live_class_yoga_desc')}
        next={nextYoga ? classTime(nextYoga.starttime, nextYoga) : ''}
        dayOff={dayOff(yoga, now)}
        liveLabel={findLive('yoga', yoga, now, { heldOnly: true })?.label ?? ''}
        onPress={() => openClass('yoga')}
      />
      <ClassCard
        language={language}
        picture={isPlanner ? pictures.Planner_Weekly : pictures.Pregnant_Weekly}
        title={getString(language, 'live_class_weekly_title')}
        description={getString(language, 'live_class_weekly_desc')}
        next={nextWeekly ? classTime(nextWeekly.start_date, nextWeekly) : ''}
        liveLabel={findLive('weekly', weekly, now)?.label ?? ''}
        onPress={() => openClass('weekly')}
      />
    </>
  );
}

const styles = StyleSheet.create({
  workshop: { flexDirection: 'row', marginHorizontal: 15, marginTop: 20 },
});
