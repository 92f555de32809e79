/*
 * Lets her pick a language and a day, lists the workshops of that day and books one. useBooking
 * holds the workshops and the language; this component adds the chosen day and the booked event,
 * and works out the slots anew at each render from the events and the current time. A finished
 * booking comes back through goOn, which either keeps a flag and goes straight to the dashboard,
 * or shows the confirmation for a moment and then leaves.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { Loader } from '@/components/overlays/Loader';
import { bqLogEvent } from '@/core/analytics';
import { goToDashboardDrawerActual, leave } from '@/core/navigation/navHelpers';
import { navigationRef } from '@/core/navigation/navigationRef';
import type { ScreenProps } from '@/core/navigation/routes';
import { AppKeys } from '@/domain/appKeys';
import { localDay, type Day } from '@/domain/day';
import { asLanguage } from '@/domain/language';
import type { WorkshopEvent } from '@/domain/records/classes';
import { dayChips, eventsOfDay, shownDay } from '@/domain/workshops';
import { Unready } from '@/features/content/Unready';
import { DayChips } from '@/features/workshops/DayChips';
import { LanguageChips } from '@/features/workshops/LanguageChips';
import { RecordedWorkshop } from '@/features/workshops/RecordedWorkshop';
import { TwoToneHeading } from '@/features/workshops/TwoToneHeading';
import { useJoinedMoms } from '@/features/workshops/useJoinedMoms';
import { WorkshopCard } from '@/features/workshops/WorkshopCard';
import { keep } from '@/lib/kept';
import { useLater } from '@/lib/useLater';
import { useNow } from '@/lib/useNow';
import { zoneLabel } from '@/platform/zoneLabel';
import { EventDetailsStyle as sheet } from '@/theme/sheets/EventDetailsStyle';
import { SmartToolsStyle } from '@/theme/sheets/SmartToolsStyle';

import { SeatConfirmed } from './SeatConfirmed';
import { WorkshopBanner } from './WorkshopBanner';
import { InLanguage } from '../shared/InLanguage';
import { NoSlot } from '../shared/NoSlot';
import { useBooking } from '../shared/useBooking';

/** Books a seat in a live workshop, from the dashboard or as the first step of a new user. */
export default function BookWorkshopNew({ navigation, route }: ScreenProps<'BookWorkshopNew'>) {
  // The default object keeps the reads below from throwing when the screen is opened without
  // parameters.
  const { params = {} } = route;
  const { isFromOnboardingChoose = '' } = params;
  const userLang = asLanguage(params.user_lang);
  // Doubles as the switch of the confirmation: null keeps the dialog hidden.
  const [bookedItem, setBookedItem] = useState<WorkshopEvent | null>(null);
  // Null until she presses a chip. The press is stored as it is; `day` below decides whether it
  // still counts.
  const [chosenDay, setChosenDay] = useState<Day | null>(null);
  const joinedMom = useJoinedMoms('@my_value');
  const later = useLater();
  // Logged once per mount. The void matters: React would take a returned promise for a cleanup
  // function.
  useEffect(() => void bqLogEvent('workshop_screen_viewed', { flow_name: 'dash_flow' }), []);

  // The flag is awaited, so it is stored before the dashboard opens. The focus is checked after
  // that wait, because she can leave meanwhile and would otherwise be pulled away from the screen
  // she went to.
  const goOn = async (event: WorkshopEvent) => {
    const isNew = isFromOnboardingChoose === 'yes';
    if (isNew) await keep(AppKeys.onboardingchoose_option, 'yes');
    // She may have gone on without waiting.
    if (!navigation.isFocused()) return;
    // Returns before the booked event is set, so a new user gets no dialog.
    if (isNew) return goToDashboardDrawerActual(navigationRef);
    setBookedItem(event);
    // The dialog is cleared before leaving, so it can't stay up if this screen remains mounted.
    later(3500, () => {
      setBookedItem(null);
      leave(navigation, route);
    });
  };
  // Marathi has no chip on this page, so a Marathi reader starts with the Hindi workshops, while
  // userLang keeps her own language for the texts.
  const booking = useBooking({
    userLang,
    ownLanguage: userLang === 'marathi' ? 'hindi' : userLang,
    opensToAll: true,
    slotParams: { isFromOnboardingChoose },
    onBooked: (event) => void goOn(event),
  });

  const { workshops, busy } = booking;
  // Asking for the time by the minute lets the chips and the slots move on when midnight passes
  // with the page open.
  const now = useNow(60_000);
  const events = workshops?.events ?? [];
  const today = localDay(now);
  // A chosen day counts just while it lies ahead. If she picks the 12th on the 10th, the 12th is
  // shown; from the 13th on, the old choice gives way to the current day without being cleared.
  const day = chosenDay && chosenDay > today ? chosenDay : today;
  // NoSlot hangs on this day's slots and not on the whole list, so it can show while other days
  // have workshops.
  const slots = eventsOfDay(events, day);

  // The confirmation stands outside the check for workshops, so a reload of the list can't take it
  // down.
  return (
    <SafeAreaView style={SmartToolsStyle.MainConatiner}>
      <ToolBarNew titleName="Book Free Workshop" onLeftImagePress={navigation.goBack} />
      <Unready of={booking} />
      {workshops && (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
          <View style={[sheet.secondContainerWorkshop, styles.panel]}>
            <WorkshopBanner language={booking.userLang} joinedMom={joinedMom} />
            <DayChips chips={dayChips(events, now)} shown={shownDay(events, day)} onChoose={setChosenDay} />
          </View>

          <TwoToneHeading lead="Choose">Workshop Language</TwoToneHeading>
          <LanguageChips
            languages={['english', 'hindi', 'gujarati']}
            chosen={booking.language}
            onChoose={booking.chooseLanguage}
          />

          <TwoToneHeading lead="Available">{`Slots ${zoneLabel(now)}`}</TwoToneHeading>
          <InLanguage of={booking}>
            <View style={styles.slots}>
              {slots.map((event, index) => (
                <WorkshopCard
                  key={event.event_key ?? index}
                  event={event}
                  index={index}
                  onBook={() => void booking.book(event)}
                  onJoin={() => booking.join(event)}
                />
              ))}
            </View>
            {slots.length === 0 && <NoSlot />}
          </InLanguage>

          <View style={sheet.underline} />
          <RecordedWorkshop
            recorded={workshops.recorded}
            language={booking.userLang}
            onSlots={booking.openSlots}
            onWatch={booking.watch}
          />
        </ScrollView>
      )}
      <SeatConfirmed event={bookedItem} language={booking.userLang} />
      <Loader isLoading={busy} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, paddingBottom: 40 },
  panel: { padding: 12 },
  slots: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginTop: 14 },
});
