/*
 * Offers the first of the given events, the recorded workshop or both, and leads away by one of
 * three paths: skip, book the event, or choose a time for the recording. Each path keeps the
 * intermidiate_option flag before it navigates, and booking does so only after the request has
 * succeeded. The stored language decides when the offers appear; until it is there, the Loader
 * covers the wait. The card for the event and the card for the recording share the same picture
 * and recording elements.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { bookSeatAPIMain } from '@/api';
import { pictures } from '@/assets/pictures';
import { Loader } from '@/components/overlays/Loader';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text } from '@/components/Text';
import { analyticsForScreen } from '@/core/analytics';
import { goToDashboardDrawer } from '@/core/navigation/navHelpers';
import type { ScreenProps } from '@/core/navigation/routes';
import { announce, useAccountCall } from '@/core/session/session';
import { whenOnline } from '@/core/whenOnline';
import { AppKeys } from '@/domain/appKeys';
import { showDay } from '@/domain/day';
import { bookedSlot, hasSeat } from '@/domain/workshops';
import { keep } from '@/lib/kept';
import { useStoredLanguage } from '@/lib/language';
import { useHardwareBack } from '@/lib/useHardwareBack';
import { useLater } from '@/lib/useLater';
import { osName } from '@/platform/device';
import { getString } from '@/texts/workshopChoice';
import { AppColors, AppFonts, facesOf, height_layout, lifted, normalize, width_layout } from '@/theme';

/** Asked once: a seat in the live workshop, an hour for the recorded one, or straight on to the dashboard. */
export default function IntermidiateOptionScreen({
  navigation,
  route,
}: ScreenProps<'IntermidiateOptionScreen'>) {
  // All of it may be missing: without an event and a recording only the heading and the skip
  // button remain.
  const { filteredEvents, recordedEvent, user_key } = route.params ?? {};
  // Empty until it has been read; the 'english' fallbacks below only keep the lookups valid
  // meanwhile, as the texts aren't rendered before a language is there.
  const language = useStoredLanguage();
  const { w400, w700 } = facesOf(language ?? 'english');
  const [isExpandRecorded, setExpandRecorded] = useState(false);
  // run supplies the account's token to the booking call, and busy feeds the Loader at the foot of
  // the page.
  const { busy, run } = useAccountCall();
  const later = useLater();
  // Further events in the list are not offered here.
  const event = filteredEvents?.[0];
  // A recording that already has a booked slot isn't offered a second time, neither under the
  // event nor on its own.
  const offersRecording = !!recordedEvent && !bookedSlot(recordedEvent);

  // Returning true tells React Native that the press is dealt with, so the hardware back button
  // doesn't leave the page; she goes on by one of its buttons.
  useHardwareBack(() => true);

  const _skipToDashboard = () =>
    void whenOnline(async () => {
      // Awaited first: if the flag can't be kept, the error ends the function and she stays here,
      // with nothing announced.
      await keep(AppKeys.intermidiate_option, 'yes');
      announce.noSeat();
      goToDashboardDrawer(navigation);
    });

  // Books the seat, then records, announces and leaves, in that order.
  const _callBookSeatAPI = async () => {
    // A falsy result stops everything after it: no flag is kept and no seat announced, so she
    // remains on the page and can press Book again or skip.
    if (!(await run(({ token }) => bookSeatAPIMain(token, event?.event_key)))) return;
    await keep(AppKeys.intermidiate_option, 'yes');
    announce.seat();
    // Not awaited, so a slow analytics call doesn't hold up the way to the dashboard.
    void analyticsForScreen('event_details_book', 'event_details_book', osName);
    later(500, () => goToDashboardDrawer(navigation));
  };
  // An event whose isLive is the number 1 gets a message instead of a booking request; nothing is
  // kept then, and Skip is still the way on.
  const _redirectToBookEvent = () =>
    void whenOnline(() =>
      event?.isLive === 1
        ? fireSnackbar('This event is currently live. Please skip and join from next screen.')
        : _callBookSeatAPI(),
    );

  const _redirectToBookRecordedEvent = () =>
    void whenOnline(async () => {
      // Two independent flags, written side by side; the navigation waits for both, and a failure
      // of either keeps her here.
      await Promise.all([keep(AppKeys.call_dash, 'yes'), keep(AppKeys.intermidiate_option, 'yes')]);
      // The null values become undefined, which is what optional route parameters accept.
      const params = {
        recordedEvent: recordedEvent ?? undefined,
        user_lang: language ?? undefined,
        user_key,
        isFromUpdate: 'No',
        isFromIntermidiate: 'yes',
      };
      // Going to the root first takes this screen off the stack, so that going back from the
      // booking page leads to the root and not to a question already answered.
      navigation.popToTop();
      navigation.push('BookRequestedRecording', params);
    });

  // The key type is taken from getString itself, so a key that the texts don't have fails to
  // compile.
  const text = (key: Parameters<typeof getString>[1]) => getString(language ?? 'english', key);
  // Built once and placed in one of two spots: under the event's buttons when she expands it, or
  // in a card of its own when there is no event left to book.
  const recording = (
    <>
      <Text style={[styles.text, { fontFamily: w400 }]}>{text('intermidiate_4')}</Text>
      <View style={styles.row}>
        <Filled label="Book at your time" onPress={_redirectToBookRecordedEvent} />
      </View>
    </>
  );
  const picture = (
    <View style={styles.picture}>
      <Image source={pictures.ic_pn_course_banner} resizeMode="stretch" style={styles.fill} />
      <Text style={[styles.title, { fontFamily: w700 }]}>{text('live')}</Text>
    </View>
  );

  // An event without a seat wins over the recording, which then hides behind the Outlined button.
  // If she has a seat or there is no event, the recording gets its own card, provided
  // offersRecording holds.
  return (
    <SafeAreaView style={styles.page}>
      {language && (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          <Text role="heading" style={[styles.heading, { fontFamily: w700 }]}>
            {text('intermidiate_1')}
          </Text>
          {event && !hasSeat(event) ? (
            <View style={styles.card}>
              {picture}
              <View style={styles.inside}>
                <Text style={[styles.text, { fontFamily: w400 }]}>{text('intermidiate_2')}</Text>
                <View style={styles.times}>
                  <Text style={styles.time}>{showDay(event.event_start_date, 'DD/MM/YYYY')}</Text>
                  <Text
                    style={styles.time}
                  >{`${event.event_start_time ?? ''} To ${event.event_end_time ?? ''}`}</Text>
                </View>
                <View style={styles.row}>
                  {offersRecording && (
                    <Outlined
                      label={text('intermidiate_3')}
                      isOpen={isExpandRecorded}
                      onPress={() => setExpandRecorded(!isExpandRecorded)}
                    />
                  )}
                  <Filled label="Book" onPress={_redirectToBookEvent} />
                </View>
                {isExpandRecorded && (
                  <>
                    <View style={styles.line} />
                    {recording}
                  </>
                )}
              </View>
            </View>
          ) : (
            offersRecording && (
              <View style={styles.card}>
                {picture}
                <View style={styles.inside}>{recording}</View>
              </View>
            )
          )}
        </ScrollView>
      )}
      <View style={styles.bar}>
        <Outlined label="Skip for now" isPink onPress={_skipToDashboard} />
      </View>
      <Loader isLoading={!language || busy} />
    </SafeAreaView>
  );
}

interface ButtonProps {
  label: string;
  onPress(): void;
}

/**
 * The three colours spread evenly from y 0 to y 2, so the second sits at y 1, the lower edge. What
 * shows is the blend from light to full violet; the rest of the gradient lies below the button.
 */
const Filled = ({ label, onPress }: ButtonProps) => (
  <Pressable
    role="button"
    style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    onPress={onPress}
  >
    <LinearGradient
      colors={['#BA85E3', '#9223E7', '#9223E7']}
      start={{ x: 0.5, y: 0 }}
      end={{ x: 0.5, y: 2 }}
      style={StyleSheet.absoluteFill}
    />
    <Text style={[styles.label, styles.filledLabel]}>{label}</Text>
  </Pressable>
);

/**
 * Without isOpen the aria-expanded attribute stays undefined, so Skip isn't announced as something
 * that unfolds; only the button for the recording passes it.
 */
const Outlined = ({
  label,
  onPress,
  isPink,
  isOpen,
}: ButtonProps & { isPink?: boolean; isOpen?: boolean }) => (
  <Pressable
    role="button"
    aria-expanded={isOpen}
    style={({ pressed }) => [
      styles.button,
      styles.outlined,
      isPink && styles.pink,
      pressed && styles.pressed,
    ]}
    onPress={onPress}
  >
    <Text style={[styles.label, isPink && styles.pinkLabel]}>{label}</Text>
  </Pressable>
);

const violet = '#9223E7';

/**
 * The button's hidden overflow clips the gradient to the rounded corners. The bar's automatic top
 * margin holds it at the bottom even while no ScrollView is rendered above it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.white_pure },
  content: { paddingTop: 20, paddingBottom: 15, alignItems: 'center' },
  heading: {
    width: width_layout(93),
    fontSize: normalize(20),
    lineHeight: normalize(30),
    color: AppColors.THEME_PINK,
  },
  card: { width: width_layout(93), marginTop: 20, borderRadius: 23, backgroundColor: '#F2E0FF' },
  picture: {
    height: height_layout(25),
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 15,
    ...lifted(5, '#00000055'),
  },
  fill: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  title: { width: '52%', marginLeft: 16, fontSize: 17, lineHeight: 27, color: violet },
  inside: { padding: 15 },
  text: { fontSize: 15, lineHeight: 23, color: AppColors.BLACK },
  times: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 8 },
  time: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: 14, color: AppColors.BLACK },
  row: { flexDirection: 'row', justifyContent: 'center', gap: 15, marginTop: 15 },
  line: { height: 1, marginVertical: 15, backgroundColor: violet },
  button: {
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    paddingHorizontal: 25,
    borderRadius: 10,
  },
  outlined: { paddingHorizontal: 14, borderWidth: 1, borderColor: violet },
  pink: { borderColor: AppColors.THEME_PINK },
  pressed: { opacity: 0.75 },
  label: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: 13, color: violet },
  filledLabel: { color: AppColors.white_pure },
  pinkLabel: { fontFamily: AppFonts.FONT_FAMILY_BOLD, color: AppColors.THEME_PINK },
  bar: { marginTop: 'auto', padding: 15, backgroundColor: '#fff9f9', ...lifted(5, '#00000055') },
});
