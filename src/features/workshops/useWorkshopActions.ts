import { useEffect, useEffectEvent } from 'react';

import { bookSeatAPIMain } from '@/api';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { analyticsForScreen } from '@/core/analytics';
import { useGlobal, type GuestIntents } from '@/core/globalState';
import { openOverDashboard } from '@/core/navigation/navigationRef';
import { askSignIn, keepIntent, useIntentReplay } from '@/core/session/guest';
import { useAccountCall } from '@/core/session/session';
import { readUser } from '@/core/session/user';
import { whenOnline } from '@/core/whenOnline';
import type { Language } from '@/domain/language';
import { livePhase, parseStart } from '@/domain/live';
import type { MaybeRecordedEvent, WorkshopEvent } from '@/domain/records/classes';
import type { Num } from '@/domain/records/envelope';
import { hasSeat } from '@/domain/workshops';
import { remindOfWorkshops } from '@/features/reminders/reminders';
import { osName } from '@/platform/device';

import { enterWorkshop, watchRecorded, type WorkshopEntry } from './joinWorkshop';

export const SEAT_HELD = 'Seat already booked. You will be notified with the link';

type BookingTap = GuestIntents['isFromBookEventAction'];

interface Host {
  isGuest: boolean;
  userLang: Language;
  /** Where a guest's tap is done after she has signed in. */
  parentScreen?: string;
  /** Of the schedule's answer; a screen that leaves it out never plays a workshop in the app. */
  redirectWebinarUrl?: Num;
  /** All that are known: once she has booked a seat, they tell which workshop she is reminded of. */
  events?: WorkshopEvent[];
}

interface JoinChoice extends Pick<WorkshopEntry, 'log'> {
  /** Whether a guest signs in before she joins, before she sees anything, or not at all. */
  guests?: 'ask' | 'askFirst' | 'join';
  /** In place of the workshop's page, for one that is not live. */
  notLive?: () => void;
}

const isLive = (event: WorkshopEvent) => livePhase(parseStart(event.start_date), new Date()).phase === 'live';

/** All that she can do about a workshop, and about the recorded one. */
export function useWorkshopActions({
  isGuest,
  userLang,
  parentScreen = 'LandingScreen',
  redirectWebinarUrl,
  events = [],
}: Host) {
  const { busy, run } = useAccountCall();

  /** True when she holds the seat now, and the screen goes on. `intent`: what a guest's tap adds for later. */
  const book = async (
    event: WorkshopEvent,
    { refuseLive = false, intent }: { refuseLive?: boolean; intent?: Partial<BookingTap> } = {},
  ): Promise<boolean> => {
    const booked = await whenOnline(async () => {
      if (isGuest) {
        const tap = { parentScreen, sectionName: 'booknow', item: event, ...intent } as const;
        return void askSignIn({ isFromBookEventAction: tap });
      }
      if (refuseLive && isLive(event)) {
        return fireSnackbar('This event is currently live. Please skip and join from next screen.');
      }
      if (hasSeat(event)) return fireSnackbar(SEAT_HELD);
      const answer = await run(({ token }) => bookSeatAPIMain(token, event.event_key));
      if (!answer) return false;
      void analyticsForScreen('event_details_book', 'event_details_book', osName);
      const isHers = ({ event_key }: WorkshopEvent) => event_key === event.event_key;
      const liveEvent = events.map((each) => (isHers(each) ? { ...each, is_notify: 1 } : each));
      void remindOfWorkshops({ liveEvent }).catch(() => undefined);
      return true;
    });
    return booked === true;
  };

  const openDetails = ({ event_key }: WorkshopEvent) =>
    openOverDashboard('EventDetailScreen', { event_key, list_type: 'event', user_lang: userLang });

  const join = (event: WorkshopEvent, { guests = 'ask', notLive, log }: JoinChoice = {}) =>
    whenOnline(() => {
      const intent = (sectionName: BookingTap['sectionName']) => ({
        isFromBookEventAction: { parentScreen, sectionName, item: event },
      });
      const live = isLive(event);
      if (isGuest && (guests === 'askFirst' || (guests === 'ask' && live))) return askSignIn(intent('live'));
      if (live) return enterWorkshop(event, { redirectWebinarUrl, log });
      if (isGuest && guests === 'ask') keepIntent(intent('viewdetail'));
      return notLive ? notLive() : openDetails(event);
    });

  /** Leads to the times of the recorded workshop: "Yes" changes the one that she has. */
  const openSlots = (
    recordedEvent: MaybeRecordedEvent | undefined,
    isFromUpdate: 'Yes' | 'No',
    more?: object,
  ) =>
    whenOnline(async () => {
      if (isGuest) {
        const tap = { parentScreen, sectionName: 'recordedevent', isFromUpdate };
        return askSignIn({ isFromRecordedEventAction: tap });
      }
      return openOverDashboard('BookRequestedRecording', {
        recordedEvent: recordedEvent ?? undefined,
        user_lang: userLang,
        user_key: (await readUser())?.user_key,
        isFromUpdate,
        isFromIntermidiate: 'no',
        ...more,
      });
    });

  const watch = (link?: string) => (isGuest ? void askSignIn() : watchRecorded(link));

  return { busy, book, join, openSlots, watch, openDetails };
}

interface Replayed {
  /** The workshops as they are now; null until they are known. */
  events: WorkshopEvent[] | null;
  book(event: WorkshopEvent): unknown;
  join(event: WorkshopEvent): unknown;
  openDetails(event: WorkshopEvent): unknown;
  openSlots(isFromUpdate: 'Yes' | 'No'): unknown;
  parentScreen?: string;
}

/** Does once what a guest had tapped on a page of workshops, when she has signed in and is back at one. */
export function useWorkshopReplay({ events, parentScreen = 'LandingScreen', ...does }: Replayed) {
  const intent = useGlobal('isFromBookEventAction');
  const isReady = events !== null;
  // The workshop's own page goes on from there.
  const handsOver = intent?.sectionName === 'viewdetail' && intent.parentScreen === parentScreen;
  const nowOf = ({ item, event_key }: BookingTap) => {
    const tapped = { event_key, ...Object(item) } as WorkshopEvent;
    return events?.find((event) => event.event_key === tapped.event_key) ?? tapped;
  };

  const handOver = useEffectEvent(() => intent && does.openDetails(nowOf(intent)));
  useEffect(() => {
    if (isReady && handsOver) void handOver();
  }, [isReady, handsOver]);

  useIntentReplay(
    'isFromBookEventAction',
    isReady && !handsOver,
    (tap) => (tap.sectionName === 'booknow' ? does.book : does.join)(nowOf(tap)),
    parentScreen,
  );
  useIntentReplay(
    'isFromRecordedEventAction',
    isReady,
    ({ isFromUpdate }) => does.openSlots(isFromUpdate),
    parentScreen,
  );
}
