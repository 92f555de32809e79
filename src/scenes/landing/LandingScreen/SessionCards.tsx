import { ScrollView, StyleSheet } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Text } from '@/components/Text';
import { askSignIn } from '@/core/session/guest';
import type { DashboardUser } from '@/core/session/useDashboardUser';
import { showDay } from '@/domain/day';
import { asLanguage } from '@/domain/language';
import { hoursOf } from '@/domain/live';
import { dayOff, type Kind } from '@/domain/liveClasses';
import type { UserContextParams } from '@/domain/records/user';
import { useWorkshopActions } from '@/features/workshops/useWorkshopActions';
import { useNow } from '@/lib/useNow';
import { zoneLabel } from '@/platform/zoneLabel';
import { LandingScreenStyle } from '@/theme/sheets/LandingScreenStyle';

import { LiveRow } from './LiveRow';
import { SessionCard } from './SessionCard';
import { openClass, sessionsOf, YOGA_TITLE } from './sessions';
import { WorkshopPicture } from './WorkshopPicture';
import { openFromLanding } from '../shared/openFromLanding';

const promotions = {
  yoga: 'Daily live yoga sessions with India’s top instructors (in hindi). Yoga, Pranayam, Meditation, Tratak, Yog Nindra, Ball Yoga, Chakra & Mudra Therapy, Face Yoga.',
  weekly:
    'Weekly expert class (in hindi) by domain experts like Doctors, Dodador Gurus, Physiotherapists, Yoga Gurus, Dietitians, etc.',
};

const samples = [
  ['Live work shop', pictures.Session_one],
  ['Live Expert session', pictures.Session_two],
  ['Live yoga class', pictures.Session_three],
] as const;

/** The next workshop, the daily yoga and the weekly expert classes; then what these series are about. */
export function SessionCards({ user, her }: { user: DashboardUser; her: UserContextParams }) {
  const now = useNow(1000);
  const sessions = sessionsOf(user.info, now);
  const { workshop, yoga, weekly, live } = sessions;
  const zone = zoneLabel(now);
  const off = dayOff(yoga.slice(0, 1), now);

  const { join } = useWorkshopActions({ isGuest: user.isGuest, userLang: asLanguage(her.user_lang) });
  const joinWorkshop = () =>
    workshop &&
    void join(workshop, {
      guests: 'askFirst',
      notLive: () => openFromLanding('LiveWorkshop', her, workshop.title ?? ''),
      log: 'event',
    });
  // The page of workshops books the seat, also the one that a guest wanted before she signed in.
  const bookWorkshop = () => {
    if (!user.isGuest) return joinWorkshop();
    const intent = { parentScreen: 'LandingScreen', sectionName: 'booknow', item: workshop };
    return void askSignIn({ isFromBookEventAction: intent });
  };

  const ofKind = (kind: Kind, isLive: boolean) => ({
    kind,
    picture: kind === 'yoga' ? pictures.Session_three : pictures.Session_two,
    badge: isLive ? live[kind]?.label : undefined,
    button: isLive ? 'Click here to join' : 'View Class Schedule',
    onPress: () => void openClass(kind, user),
  });
  const classes = [
    ...yoga.map((item, place) => ({
      ...ofKind('yoga', item === live.yoga?.item),
      ...(place === 0 && off && { badge: off }),
      item,
      title: YOGA_TITLE,
      date: showDay(item.starttime, 'DD/MM/YYYY'),
      isOff: place === 0 && off !== '',
    })),
    ...weekly.map((item) => ({
      ...ofKind('weekly', item === live.weekly?.item),
      item,
      title: item.description ?? '',
      date: showDay(item.start_date, 'DD/MM/YYYY'),
      isOff: false,
    })),
  ].map(({ item, ...card }) => ({
    ...card,
    teacher: item.teacher_name,
    hours: hoursOf(item.start_time, item.end_time, 'To'),
  }));
  const series = classes.filter(({ kind }, place) => classes[place - 1]?.kind !== kind);

  return (
    <>
      <LiveRow sessions={sessions} onWorkshop={joinWorkshop} onClass={(kind) => void openClass(kind, user)} />
      {workshop && (
        <WorkshopPicture
          workshop={workshop}
          isLive={live.workshop !== ''}
          zone={zone}
          onBook={bookWorkshop}
          onJoin={joinWorkshop}
        />
      )}
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {classes.map(({ kind: _, teacher, hours, isOff, ...card }, place) => (
          <SessionCard key={place} {...card} hours={isOff ? '' : hours + zone}>
            {teacher && `By ${teacher}`}
          </SessionCard>
        ))}
      </ScrollView>
      <ScrollView
        horizontal
        tabIndex={0}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      >
        {series.map(({ kind, ...card }) => (
          <SessionCard key={kind} {...card} isPromotion>
            {promotions[kind]}
          </SessionCard>
        ))}
        {samples.map(([title, picture]) => (
          <SessionCard
            key={title}
            title={title}
            picture={picture}
            date="05-02-2025 "
            hours="04:00 PM- 05:00 PM"
          >
            Expert tips, real-time guidance, and support for a joyful pregnancy.{' '}
            <Text style={LandingScreenStyle.SessionHighlight}>Join now!</Text>
          </SessionCard>
        ))}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({ row: { paddingLeft: 15, paddingTop: 8 } });
