/*
 * Turns the user's record and the current time into the session part of the page: a live strip,
 * one large card, a row with the remaining sessions and a row that explains the series. sessionsOf
 * and entriesOf are worked out from the same moment, and all the cards draw from those entries.
 * Presses meet in open and act, which send a workshop to join, a class to openClass, and a guest
 * who wants to book to the sign-in.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Text } from '@/components/Text';
import { askSignIn } from '@/core/session/guest';
import type { DashboardUser } from '@/core/session/useDashboardUser';
import { asLanguage } from '@/domain/language';
import type { UserContextParams } from '@/domain/records/user';
import { useWorkshopActions } from '@/features/workshops/useWorkshopActions';
import { useNow } from '@/lib/useNow';
import { zoneLabel } from '@/platform/zoneLabel';
import { LandingScreenStyle } from '@/theme/sheets/LandingScreenStyle';

import { LiveRow } from './LiveRow';
import { PictureCard } from './PictureCard';
import { SessionCard } from './SessionCard';
import { actionOf, canChangeTime, entriesOf, openClass, sessionsOf, type SessionEntry } from './sessions';
import { openFromLanding } from '../shared/openFromLanding';

/**
 * A text is shown only while entries holds a session of its kind, because the date and the button
 * come from that session.
 */
const promotions = [
  {
    kind: 'yoga',
    picture: pictures.Session_three,
    text: 'Daily live yoga sessions with India’s top instructors (in hindi). Yoga, Pranayam, Meditation, Tratak, Yog Nindra, Ball Yoga, Chakra & Mudra Therapy, Face Yoga.',
  },
  {
    kind: 'weekly',
    picture: pictures.Session_two,
    text: 'Weekly expert class (in hindi) by domain experts like Doctors, Dodador Gurus, Physiotherapists, Yoga Gurus, Dietitians, etc.',
  },
];

/**
 * The title is also the key of its card, so the titles must differ.
 */
const samples = [
  ['Live work shop', pictures.Session_one],
  ['Live Expert session', pictures.Session_two],
  ['Live yoga class', pictures.Session_three],
] as const;

/** The next workshop, the daily yoga and the weekly expert classes; then what these series are about. */
export function SessionCards({ user, her }: { user: DashboardUser; her: UserContextParams }) {
  // One value of now feeds the sessions, the zone and the entries, so that they cannot disagree
  // within a render.
  const now = useNow(1000);
  const sessions = sessionsOf(user.info, now);
  const { workshop } = sessions;
  const zone = zoneLabel(now);
  const entries = entriesOf(sessions, now);
  // The large card is for what she can join now, else for the first.
  const first = entries.find(({ isLive }) => isLive) ?? entries[0];
  // Compared by identity, so the large card's entry is not repeated in the first row. If workshop,
  // yoga and weekly come in this order and only yoga is live, yoga is large and workshop and
  // weekly remain. With no entries, first is undefined and this list is empty.
  const others = entries.filter((entry) => entry !== first);

  const { join } = useWorkshopActions({ isGuest: user.isGuest, userLang: asLanguage(her.user_lang) });
  const joinWorkshop = () =>
    workshop &&
    void join(workshop, {
      guests: 'askFirst',
      // The way out for a workshop that cannot be joined yet: its page opens, with an empty title
      // if the record has none. Without a workshop, joinWorkshop does nothing.
      notLive: () => openFromLanding('LiveWorkshop', her, workshop.title ?? ''),
      log: 'event',
    });
  // A class that is not live is opened with "schedule"; a live one, like a press in the live
  // strip, goes without it.
  const open = ({ kind, isLive }: SessionEntry) =>
    kind === 'workshop' ? joinWorkshop() : void openClass(kind, user, isLive ? undefined : 'schedule');
  // The page of workshops books the seat, also the one that a guest wanted before she signed in.
  const act = (entry: SessionEntry) => {
    // Only a guest's press on a workshop that is not live goes on to the sign-in. A live workshop
    // goes to join even for a guest, where "askFirst" applies, and classes go straight to
    // openClass.
    if (entry.kind !== 'workshop' || entry.isLive || !user.isGuest) return open(entry);
    const intent = { parentScreen: 'LandingScreen', sectionName: 'booknow', item: workshop } as const;
    // The workshop travels with the request, so that what she wanted to book is still known after
    // the sign-in.
    return void askSignIn({ isFromBookEventAction: intent });
  };

  // In the first row the button uses act but the card's face uses open, so a guest can look at a
  // workshop without being asked to sign in by act. The second row searches all entries, so a
  // class on the large card can appear there again with its description.
  return (
    <>
      <LiveRow sessions={sessions} onWorkshop={joinWorkshop} onClass={(kind) => void openClass(kind, user)} />
      {first && (
        <PictureCard
          entry={first}
          isPlanner={her.user_type === 'planner'}
          zone={zone}
          onAct={() => act(first)}
          onChangeTime={joinWorkshop}
        />
      )}
      <Row>
        {others.map((entry, place) => (
          <SessionCard
            key={place}
            {...entry}
            hours={entry.isOff || !entry.hours ? '' : entry.hours + zone}
            picture={pictures.workshop_img_new}
            offersOtherTime={canChangeTime(entry)}
            button={{ title: actionOf(entry), onPress: () => act(entry) }}
            onPress={() => open(entry)}
          >
            {entry.by}
          </SessionCard>
        ))}
      </Row>
      <Row>
        {promotions.map(({ kind, picture, text }) => {
          const entry = entries.find((one) => one.kind === kind);
          // Leaves a hole in the list, which React skips.
          if (!entry) return null;
          const button = { title: actionOf(entry), ground: 'black', onPress: () => open(entry) } as const;
          return (
            <SessionCard key={kind} {...entry} {...{ picture, button }}>
              {text}
            </SessionCard>
          );
        })}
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
      </Row>
    </>
  );
}

/**
 * With a single list as its child, children is that list itself, so an empty one draws no row. The
 * second use passes two lists, which makes children an array of length 2, and that row is drawn
 * even if no promotion remains.
 */
const Row = ({ children }: { children: ReactNode[] }) =>
  children.length > 0 && (
    <ScrollView
      horizontal
      tabIndex={0}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {children}
    </ScrollView>
  );

const styles = StyleSheet.create({ row: { paddingLeft: 15, paddingTop: 8 } });
