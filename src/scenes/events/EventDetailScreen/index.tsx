/*
 * Shows one workshop, found by its key in the list that useWorkshops loads, with a countdown
 * panel, its description and a button to invite friends. Booking goes through bookSeat, whether
 * she pressed the button or a press made as a guest is replayed once she is signed in. A seat
 * booked here is remembered in local state instead of being read from the list again. Booking,
 * sharing and the first second after loading share one Loader. If the key is not in the list, the
 * panel still shows, without the parts that need the workshop.
 */
import { StackActions, useIsFocused, useNavigationState } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Image, Platform, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { pictures } from '@/assets/pictures';
import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { Loader } from '@/components/overlays/Loader';
import { fireSnackbar } from '@/components/overlays/snackbar';
import CustomWebView from '@/components/pages/CustomWebView';
import { Text } from '@/components/Text';
import { analyticsForScreen } from '@/core/analytics';
import { useGlobal } from '@/core/globalState';
import type { ScreenProps } from '@/core/navigation/routes';
import { askSignIn, useIntentReplay } from '@/core/session/guest';
import { useIsGuest } from '@/core/session/useIsGuest';
import { unlessAnswered } from '@/core/useAnswer';
import { usePress } from '@/core/usePress';
import { showDay } from '@/domain/day';
import { asLanguage } from '@/domain/language';
import { hoursOf, parseStart } from '@/domain/live';
import type { WorkshopEvent } from '@/domain/records/classes';
import { hasSeat } from '@/domain/workshops';
import { Unready } from '@/features/content/Unready';
import { downloadPage } from '@/features/support/support';
import { useWorkshopActions } from '@/features/workshops/useWorkshopActions';
import { useWorkshopLanguage, useWorkshops } from '@/features/workshops/useWorkshops';
import { useHardwareBack } from '@/lib/useHardwareBack';
import { useLater } from '@/lib/useLater';
import { osName } from '@/platform/device';
import { openOutside } from '@/platform/links';
import { shareText } from '@/platform/share';
import { pictureToShare } from '@/platform/sharePicture';
import { zoneLabel } from '@/platform/zoneLabel';
import { SOMETHING_WENT_WRONG } from '@/texts/messages';
import { getString } from '@/texts/workshops';
import { AppColors, facesOf, height_layout } from '@/theme';
import { EventDetailsStyle as sheet } from '@/theme/sheets/EventDetailsStyle';

import { SeatPanel } from './SeatPanel';

/**
 * Goes to both the booking actions and the replay of an intent, so that the two name the same
 * screen.
 */
const parentScreen = 'LandingScreen';

/** True for the first second after the workshop has come: the page shows with the first tick of its countdown. */
function useSettling(hasCome: boolean) {
  // Remembers just that the second is over and is never set back, so a later reload does not hide
  // the page again.
  const [hasSettled, setSettled] = useState(false);
  // Depends on a boolean and not on the workshop itself, so a new object for the same workshop
  // doesn't restart the second. If the workshop goes away before it is over, the timer is dropped.
  useEffect(() => {
    if (!hasCome) return;
    const timer = setTimeout(() => setSettled(true), 1000);
    return () => clearTimeout(timer);
  }, [hasCome]);
  // Worked out during render, so it is already true in the render that brings the workshop; set
  // from an effect, it would let the page flash up first.
  return hasCome && !hasSettled;
}

/** The page of one workshop: what it is about, how long until it opens, and her seat. */
export function EventDetailScreen({ navigation, route: { params = {} } }: ScreenProps<'EventDetailScreen'>) {
  const { event_key } = params;
  const language = asLanguage(params.user_lang);
  // Booking takes her for a guest unless this is exactly false, and the replay waits for exactly
  // false. An answer that is not known yet therefore never counts as signed in for either.
  const isGuest = useIsGuest();
  // The list is loaded in this language, which can differ from `language`, the one for texts and
  // typeface.
  const [workshopLanguage] = useWorkshopLanguage(language);
  const loaded = useWorkshops(workshopLanguage, { say: unlessAnswered, reminds: false, after: 500 });
  const { workshops } = loaded;
  const { busy, book } = useWorkshopActions({
    isGuest: isGuest !== false,
    userLang: language,
    parentScreen,
    events: workshops?.events,
  });
  const { busy: isSharing, press } = usePress();
  const later = useLater();
  // At index 0 there is nothing beneath to pop to, so the back handler answers false and leaves
  // the press to whatever comes next.
  const isOverOthers = useNavigationState(({ index }) => index > 0);
  // The list was loaded before the booking and may still show no seat; this flag overrules it in
  // the panel.
  const [isBookedHere, setBookedHere] = useState(false);
  const { w700 } = facesOf(language);
  useEffect(() => void analyticsForScreen('event_details', 'event_details', osName), []);
  // Past the list of workshops, to the dashboard.
  useHardwareBack(
    () => (isOverOthers ? navigation.dispatch(StackActions.popToTop()) : false),
    useIsFocused(),
  );

  // Undefined while the list loads and also when it lacks the key. In the second case useSettling
  // stays false, so the page does not wait.
  const event = workshops?.events.find((each) => each.event_key === event_key);
  const isSettling = useSettling(!!event);
  const time = hoursOf(event?.event_start_time, event?.event_end_time, 'To');
  const day = showDay(event?.event_start_date, 'DD/MM/YYYY');

  // Needs no more than an event_key, which is all the replay can give. The section names in the
  // intent must match those the replay checks below, or a booking begun as a guest is not taken up
  // again.
  const bookSeat = async (wanted: WorkshopEvent) => {
    const intent = {
      sectionName: 'viewdetail',
      sectionNameSub: 'viewdetailbook',
      event_key: wanted.event_key,
    } as const;
    if (!(await book(wanted, { intent }))) return;
    // A replayed booking can be for another workshop than the one on the page. The flag would then
    // mark the wrong seat, so the list is loaded again instead.
    if (wanted.event_key === event_key) setBookedHere(true);
    else loaded.retry();
  };
  const tapped = useGlobal('isFromBookEventAction');
  // Waits for the list, because the booking actions get their events from it, and for the tapped
  // section to be this page's own.
  useIntentReplay(
    'isFromBookEventAction',
    workshops !== null && isGuest === false && tapped?.sectionName === 'viewdetail',
    (intent) => intent.sectionNameSub === 'viewdetailbook' && bookSeat({ event_key: intent.event_key }),
    parentScreen,
  );

  // Signing in is asked for without an intent, so nothing is noted for a replay and she presses
  // again afterwards. Without a link the press does nothing.
  const join = () => {
    if (isGuest) return void askSignIn();
    if (event?.event_link) void openOutside(event.event_link);
  };
  const invite = () =>
    void press(async () => {
      // Four lines: title, day with time, invitation and download page. A missing title leaves its
      // line empty, as join writes undefined as nothing.
      const message = [event?.title, `${day} ${time}`, getString(language, 'invite_msg'), downloadPage].join(
        '\n',
      );
      const picture = { url: event?.large_image ?? '', title: 'Share', subject: 'Kindora', message };
      // A picture that can't be prepared becomes null, and the words go out alone.
      const share = await pictureToShare(picture).catch(() => null);
      const shareWords = async () => (await shareText(message)) || fireSnackbar(SOMETHING_WENT_WRONG);
      // The share starts half a second later and is not awaited, so its own catch has to handle a
      // failure; it then falls back on the words too.
      if (share) later(500, () => share().catch(shareWords));
      else await shareWords();
    });

  // After a booking here, a second press passes the workshop on with is_notify set to 1, since the
  // loaded copy is older than the booking. Without a workshop, the bare key is passed. The zone
  // label is taken at the start of the workshop, or at the current time if that can't be read.
  return (
    <SafeAreaView style={styles.screen}>
      <ToolBarNew titleName="Workshop Details" onLeftImagePress={navigation.goBack} />
      <Unready of={loaded} />
      {workshops && !isSettling && (
        <>
          {event && (
            <View>
              <Image source={{ uri: event.large_image }} style={styles.banner} />
              <View style={sheet.dateStripView}>
                <Image source={pictures.ic_booking_seat} style={sheet.dateImg} />
                <Text style={sheet.dateText}>{day}</Text>
                <View style={styles.gap} />
                <LineIcon name="clock" size={18} color={AppColors.white_pure} />
                <Text style={[sheet.dateText, styles.time]}>
                  {time} {zoneLabel(parseStart(event.start_date) ?? new Date())}
                </Text>
              </View>
            </View>
          )}
          <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
            <SeatPanel
              start={event && parseStart(event.start_date)}
              isBooked={isBookedHere || (!!event && hasSeat(event))}
              onBook={() =>
                void bookSeat(isBookedHere ? { ...event, is_notify: 1 } : (event ?? { event_key }))
              }
              onJoin={join}
            />
            {event && (
              <View style={sheet.detailsContainer}>
                <Text role="heading" style={[sheet.eventHeading, { fontFamily: w700 }]}>
                  {event.title}
                </Text>
                <CustomWebView html={event.content ?? ''} />
              </View>
            )}
          </ScrollView>
          {event && (
            <View style={styles.foot}>
              <Pressable role="button" style={sheet.inviteFriendButton} onPress={invite}>
                <Text style={sheet.liveLabelText}>INVITE YOUR FRIENDS</Text>
              </Pressable>
            </View>
          )}
        </>
      )}
      <Loader isLoading={busy || isSettling || isSharing} />
    </SafeAreaView>
  );
}

export default EventDetailScreen;

/**
 * The foot's shadow has a negative offset, so it falls upwards onto the page that scrolls above
 * it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.WHITE },
  page: { paddingBottom: 40 },
  banner: {
    width: '100%',
    height: height_layout(Platform.select({ ios: 32, default: 28 })),
    backgroundColor: AppColors.LIGHT_PINK,
  },
  time: { flexShrink: 1 },
  gap: { width: 18 },
  foot: {
    alignItems: 'center',
    paddingVertical: 12,
    backgroundColor: AppColors.white_pure,
    boxShadow: '0 -2px 8px #0000001F',
  },
});
