import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { Loader } from '@/components/overlays/Loader';
import { Text } from '@/components/Text';
import { bqLogEvent } from '@/core/analytics';
import { goToDashboardDrawerActual } from '@/core/navigation/navHelpers';
import { navigationRef } from '@/core/navigation/navigationRef';
import type { ScreenProps } from '@/core/navigation/routes';
import { AppKeys } from '@/domain/appKeys';
import { localDay, type Day } from '@/domain/day';
import { asLanguage } from '@/domain/language';
import type { WorkshopEvent } from '@/domain/records/classes';
import { dayChips, eventsOfDay, shownDay } from '@/domain/workshops';
import { LanguageChips } from '@/features/workshops/LanguageChips';
import { RecordedWorkshop } from '@/features/workshops/RecordedWorkshop';
import { TwoToneHeading } from '@/features/workshops/TwoToneHeading';
import { useJoinedMoms } from '@/features/workshops/useJoinedMoms';
import { WorkshopCard } from '@/features/workshops/WorkshopCard';
import { useLater } from '@/lib/useLater';
import { LocalStore } from '@/platform/stores';
import { zoneLabel } from '@/platform/zoneLabel';
import { AppColors, AppFonts } from '@/theme';
import { EventDetailsStyle as sheet } from '@/theme/sheets/EventDetailsStyle';

import { DayChips } from './DayChips';
import { SeatConfirmed } from './SeatConfirmed';
import { WorkshopBanner } from './WorkshopBanner';
import { useBooking } from '../shared/useBooking';

/** Books a seat in a live workshop, from the dashboard or as the first step of a new user. */
export default function BookWorkshopNew({
  navigation,
  route: { params = {} },
}: ScreenProps<'BookWorkshopNew'>) {
  const { isFromOnboardingChoose = '' } = params;
  const userLang = asLanguage(params.user_lang);
  const [bookedItem, setBookedItem] = useState<WorkshopEvent | null>(null);
  const [chosenDay, setChosenDay] = useState<Day | null>(null);
  const joinedMom = useJoinedMoms('@my_value');
  const later = useLater();
  useEffect(() => void bqLogEvent('workshop_screen_viewed', { flow_name: 'dash_flow' }), []);

  const goOn = async (event: WorkshopEvent) => {
    if (isFromOnboardingChoose === 'yes') {
      await LocalStore.set(AppKeys.onboardingchoose_option, 'yes').catch(() => undefined);
      return goToDashboardDrawerActual(navigationRef);
    }
    setBookedItem(event);
    later(3500, () => {
      setBookedItem(null);
      navigation.goBack();
    });
  };
  const booking = useBooking({
    userLang,
    ownLanguage: userLang === 'marathi' ? 'hindi' : userLang,
    opensToAll: true,
    slotParams: { isFromOnboardingChoose },
    onBooked: (event) => void goOn(event),
  });

  const { workshops, isLoading, busy } = booking;
  const now = new Date();
  const events = workshops?.events ?? [];
  const day = chosenDay ?? localDay(now);
  const slots = eventsOfDay(events, day);

  return (
    <SafeAreaView style={styles.screen}>
      <ToolBarNew titleName="Book Free Workshop" onLeftImagePress={navigation.goBack} />
      {(workshops || !isLoading) && (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
          <View style={[sheet.secondContainerWorkshop, styles.panel]}>
            <WorkshopBanner language={userLang} joinedMom={joinedMom} />
            <DayChips chips={dayChips(events, now)} shown={shownDay(events, day)} onChoose={setChosenDay} />
          </View>

          <TwoToneHeading lead="Choose">Workshop Language</TwoToneHeading>
          <LanguageChips
            languages={['english', 'hindi', 'gujarati']}
            chosen={booking.language}
            onChoose={booking.chooseLanguage}
          />

          <TwoToneHeading lead="Available">{`Slots ${zoneLabel(now)}`}</TwoToneHeading>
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
          {slots.length === 0 && <Text style={styles.none}>Slot will be available soon.</Text>}

          <View style={sheet.underline} />
          <RecordedWorkshop
            recorded={workshops?.recorded}
            language={userLang}
            onSlots={booking.openSlots}
            onWatch={booking.watch}
          />
        </ScrollView>
      )}
      <SeatConfirmed event={bookedItem} language={userLang} />
      <Loader isLoading={busy || (isLoading && !workshops)} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.WHITE },
  page: { padding: 16, paddingBottom: 40 },
  panel: { padding: 12 },
  slots: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginTop: 14 },
  none: {
    paddingVertical: 16,
    textAlign: 'center',
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: 14,
    color: AppColors.LIGHT_GRAY,
  },
});
