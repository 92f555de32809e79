/*
 * Lets her pick a day, a language where none was passed in, and a time, and then either books that
 * time or starts the recording at once. useSlots supplies the times for a day and tells which day
 * they belong to; useBooking carries out the submission. This component holds the chosen time and
 * language between the two and clears the time when a new list comes in. `submit` is where they
 * meet: it checks both choices and decides which of the two actions runs.
 */
import { useEffect, useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { Loader } from '@/components/overlays/Loader';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { Text } from '@/components/Text';
import { analyticsForScreen } from '@/core/analytics';
import type { ScreenProps } from '@/core/navigation/routes';
import { whenOnline } from '@/core/whenOnline';
import { localDay, type Day } from '@/domain/day';
import { asLanguage, LANGUAGES } from '@/domain/language';
import { slotChips } from '@/domain/workshops';
import { Unready } from '@/features/content/Unready';
import { DayChips } from '@/features/workshops/DayChips';
import { LanguageChips } from '@/features/workshops/LanguageChips';
import { useNow } from '@/lib/useNow';
import { osName } from '@/platform/device';
import { vibrate } from '@/platform/vibration';
import { AppColors, AppFonts, height_layout, lifted, scale } from '@/theme';
import { EventDetailsStyle as sheet } from '@/theme/sheets/EventDetailsStyle';

import { useBooking } from './useBooking';
import { NOW, useSlots } from './useSlots';

/** She books the time at which she watches the recorded workshop, or watches it at once. */
export default function BookRequestedRecording({ navigation, route }: ScreenProps<'BookRequestedRecording'>) {
  // The page may be opened without params; each of these is then undefined, and the lines below
  // allow for that.
  const { recordedEvent, user_lang } = route.params ?? {};
  // Worked out at each render and not stored, so a page left open past midnight moves on to the
  // new day when `useNow` gives a new time.
  const today = localDay(useNow(60_000));
  // Empty while nothing is chosen; otherwise one of the listed times or NOW.
  const [time, setTime] = useState('');
  // useSlots hands the callback to useAnswer as `onValue`. It drops the chosen time, since a time
  // picked from one list need not be offered in the next.
  const slots = useSlots(recordedEvent?.event_key, today, () => setTime(''));
  // `shownDay` is the day asked for while its times are on their way, and afterwards the day of
  // the list on screen. If a day can't be had, the marked chip therefore goes back to the day
  // whose times are still shown, and that is also the day that gets booked.
  const { shownDay, isAsking } = slots;
  // A language passed in settles the matter and hides the chips below; otherwise it starts as null
  // and she has to choose.
  const [language, setLanguage] = useState(user_lang ? asLanguage(user_lang) : null);
  const { busy, watchNow, book } = useBooking(navigation, route);
  // The empty list makes it run once for the page. `void` drops the call's result, because React
  // would take a returned value for a cleanup function.
  useEffect(() => void analyticsForScreen('recorded_event_book', 'recorded_event_book', osName), []);

  // A press on the day already shown isn't filtered out: `slots.choose` makes a new record each
  // time, so it fetches that day's times again.
  const chooseDay = (day: Day) => {
    vibrate();
    slots.choose(day);
  };
  const submit = () =>
    whenOnline(() => {
      // The language comes first because both ways of going on need it, watching at once as well
      // as booking.
      if (!language) return fireSnackbar('Please choose language');
      // While another day's times are on their way, the chosen one is of the day before.
      if (!time || isAsking || !slots.value) return fireSnackbar('Please choose time slot');
      // NOW is a marker in the list of times and no hour, so it must not reach `book`, which would
      // send it as `slot_time`. Any other time goes out together with `shownDay`, the day it was
      // listed under.
      return time === NOW ? watchNow(language) : book(shownDay, time, language);
    });

  // The times are hidden while another day is being asked for, so the old ones can't be pressed
  // under the new date. After a failure the error and the last list can stand together, since the
  // list depends only on there being a value. The loader covers the first fetch, a change of day
  // and the submission.
  return (
    <SafeAreaView edges={['top', 'left', 'right', 'bottom']} style={styles.page}>
      <ToolBarNew titleName="Slot Booking" onLeftImagePress={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        {!!recordedEvent?.large_image && (
          <Image source={{ uri: recordedEvent.large_image }} style={styles.banner} resizeMode="cover" />
        )}
        <View style={styles.card}>
          <Text style={sheet.selectSlotDateText} role="heading">
            Choose your prefered date
          </Text>
          <DayChips chips={slotChips(today)} shown={shownDay} onChoose={chooseDay} />
        </View>
        {!user_lang && (
          <View style={styles.languages}>
            <LanguageChips languages={[...LANGUAGES]} chosen={language} onChoose={setLanguage} />
          </View>
        )}
        {slots.state === 'failed' && <Unready of={slots} isSection />}
        {!isAsking && slots.value && (
          <>
            <Text style={[sheet.selectSlotDateText, styles.slotHeading]} role="heading">
              AVAILABLE SLOT
            </Text>
            <Text style={styles.hint}>(choose any one)</Text>
            <View style={styles.slots} role="radiogroup">
              {slots.value.times.map((slot) => (
                <Pressable
                  key={slot}
                  role="radio"
                  aria-checked={slot === time}
                  style={[styles.slot, slot === time && styles.slotChosen]}
                  onPress={() => setTime(slot)}
                >
                  <Text style={[styles.slotText, slot === time && styles.slotTextChosen]}>{slot}</Text>
                </Pressable>
              ))}
            </View>
          </>
        )}
      </ScrollView>
      <View style={styles.footer}>
        <Pressable role="button" style={sheet.requestRecordSubmitBtn} onPress={() => void submit()}>
          <Text style={sheet.liveLabelText}>SUBMIT</Text>
        </Pressable>
      </View>
      <Loader isLoading={slots.state === 'loading' || isAsking || busy} />
    </SafeAreaView>
  );
}

const { FONT_FAMILY_EN_400: regular, FONT_FAMILY_EN_700: bold } = AppFonts;

/**
 * Two slots of 48.5% fill 97% of a row and a third doesn't fit, so they wrap in pairs;
 * `space-between` leaves the remaining 3% as the gap. An odd last one stands at the left.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.WHITE },
  content: { paddingBottom: 24 },
  banner: { width: '100%', height: height_layout(28) },
  card: {
    margin: scale(16),
    marginBottom: 0,
    padding: scale(14),
    borderRadius: 18,
    backgroundColor: AppColors.white_pure,
    ...lifted(2),
  },
  languages: { marginHorizontal: scale(16) },
  slotHeading: { marginTop: 22, marginHorizontal: scale(16) },
  hint: {
    marginHorizontal: scale(16),
    fontFamily: regular,
    fontSize: scale(12),
    color: AppColors.LIGHT_GRAY,
  },
  slots: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 10,
    marginTop: 12,
    marginHorizontal: scale(16),
  },
  slot: {
    width: '48.5%',
    minHeight: 46,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: AppColors.VERY_LIGHT_GRAY,
    borderRadius: 14,
    backgroundColor: AppColors.white_pure,
  },
  slotChosen: { borderColor: AppColors.THEME_PINK, backgroundColor: AppColors.THEME_PINK },
  slotText: { fontFamily: regular, fontSize: scale(14), color: AppColors.DARL_GRAY },
  slotTextChosen: { fontFamily: bold, color: AppColors.white_pure },
  footer: { alignItems: 'center', paddingVertical: 10, backgroundColor: AppColors.white_pure, ...lifted(6) },
});
