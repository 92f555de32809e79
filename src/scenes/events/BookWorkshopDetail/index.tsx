/*
 * Lists workshops in one language at a time on top of the booking object from useBooking, which
 * holds the loaded workshops, the chosen language and the busy flag. The route feeds the first
 * language in; presses on the chips and cards go back into the same object, and its next state
 * redraws the page. The events are mapped as they come, with no choice of day. Until workshops is
 * filled, just the tool bar and what Unready and Loader make of the state are rendered.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ToolBarNew } from '@/components/bars/ToolBarNew';
import { Loader } from '@/components/overlays/Loader';
import type { ScreenProps } from '@/core/navigation/routes';
import { asLanguage, LANGUAGES } from '@/domain/language';
import { Unready } from '@/features/content/Unready';
import { LanguageChips } from '@/features/workshops/LanguageChips';
import { RecordedWorkshop } from '@/features/workshops/RecordedWorkshop';
import { TwoToneHeading } from '@/features/workshops/TwoToneHeading';
import { WorkshopCard } from '@/features/workshops/WorkshopCard';
import { useLater } from '@/lib/useLater';
import { SmartToolsStyle } from '@/theme/sheets/SmartToolsStyle';

import { InLanguage } from '../shared/InLanguage';
import { NoSlot } from '../shared/NoSlot';
import { useBooking } from '../shared/useBooking';

/** Every coming workshop in one list, each with its day and the way to its page. */
export default function BookWorkshopDetail({
  navigation,
  route: { params },
}: ScreenProps<'BookWorkshopDetail'>) {
  // Route parameters may be absent; asLanguage then gets undefined. Its answer serves both as the
  // language of the texts and as the first workshop language.
  const userLang = asLanguage(params?.user_lang);
  const later = useLater();
  const booking = useBooking({
    userLang,
    ownLanguage: userLang,
    // Calls retry half a second after a booking, so that the cards can catch up with the new seat.
    // The arrow reads `booking` while that constant is still being declared, so useBooking must
    // not call it during its own run, just later.
    onBooked: () => later(500, () => booking.retry()),
  });
  const { workshops, busy } = booking;

  // An empty events list still counts as loaded: the chips stay, so that she can try another
  // language, and NoSlot takes the place of the cards.
  return (
    <SafeAreaView style={SmartToolsStyle.MainConatiner}>
      <ToolBarNew titleName="Book Free Workshop" onLeftImagePress={navigation.goBack} />
      <Unready of={booking} />
      {workshops && (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
          <TwoToneHeading lead="Choose">Workshop Language</TwoToneHeading>
          <LanguageChips
            languages={[...LANGUAGES]}
            chosen={booking.language}
            onChoose={booking.chooseLanguage}
          />
          <TwoToneHeading lead="Available">Slots</TwoToneHeading>
          <InLanguage of={booking}>
            {workshops.events.length === 0 && <NoSlot />}
            <View style={styles.slots}>
              {workshops.events.map((event, index) => (
                <WorkshopCard
                  key={event.event_key ?? index}
                  event={event}
                  index={index}
                  onBook={() => void booking.book(event)}
                  onJoin={() => booking.join(event)}
                  onDetails={() => booking.join(event)}
                />
              ))}
            </View>
          </InLanguage>
          <RecordedWorkshop
            recorded={workshops.recorded}
            language={booking.userLang}
            onSlots={booking.openSlots}
            onWatch={booking.watch}
          />
        </ScrollView>
      )}
      <Loader isLoading={busy} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 16, paddingBottom: 40 },
  slots: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginVertical: 16 },
});
