/*
 * Shows the workshops open for booking and, below them, the recorded one. useWorkshops brings the
 * data for a language and user type, and useWorkshopPage turns presses on the cards into booking,
 * joining, slots or watching. A finished booking leads back to the first of these through a
 * delayed reload. LandingPage supplies the frame and receives both the loading state and the busy
 * one.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import type { ScreenProps } from '@/core/navigation/routes';
import { asLanguage } from '@/domain/language';
import { Unready } from '@/features/content/Unready';
import { RecordedWorkshop } from '@/features/workshops/RecordedWorkshop';
import { TwoToneHeading } from '@/features/workshops/TwoToneHeading';
import { useWorkshopPage } from '@/features/workshops/useWorkshopPage';
import { askBanner, useWorkshops } from '@/features/workshops/useWorkshops';
import { WorkshopCard } from '@/features/workshops/WorkshopCard';
import { useLater } from '@/lib/useLater';
import { AppColors, AppFonts, scale } from '@/theme';

import { LandingPage } from '../shared/LandingPage';
import { useLandingUser } from '../shared/useLandingUser';

/** The live workshops that she can book, and the recorded one. */
export default function LiveWorkshop({ navigation, route }: ScreenProps<'LiveWorkshop'>) {
  // The route's parameters go in here and the result serves the whole page, so the request and the
  // frame work with the same user.
  const her = useLandingUser(route.params);
  const userLang = asLanguage(her.user_lang);
  // Language and user type together form the key of the request. A further value that changes the
  // list of workshops would have to join it.
  const loaded = useWorkshops(`${userLang} ${her.user_type}`, { ask: askBanner });
  // `loaded` is kept whole besides its parts, because Unready takes it as it is and the booking
  // needs its retry.
  const { workshops, state } = loaded;
  const later = useLater();
  // Gets the workshops even while they are undefined, as the hook has to run at each render, also
  // before the answer.
  const { busy, book, join, openSlots, watch } = useWorkshopPage(workshops, {
    userLang,
    // Asks again half a second after a booking, so that the cards show what has changed.
    onBooked: () => later(500, loaded.retry),
  });
  // Without an answer the list is empty, and the heading, cards and note are left out together,
  // while the recorded section is rendered regardless.
  const events = workshops?.events ?? [];

  // The notice of a failure and the list are tested separately, so workshops still at hand stay
  // visible beside it. On a card, details and joining take the same way, `join`; a missing
  // event_key falls back to the place in the list.
  return (
    <LandingPage
      page="LiveWorkshop"
      her={her}
      navigation={navigation}
      isLoading={state === 'loading'}
      busy={busy}
    >
      {state === 'failed' && <Unready of={loaded} isSection />}
      {events.length > 0 && (
        <View style={styles.section}>
          <TwoToneHeading lead="Available">Slots</TwoToneHeading>
          <View style={styles.slots}>
            {events.map((event, index) => (
              <WorkshopCard
                key={event.event_key ?? index}
                event={event}
                index={index}
                heldIn="English"
                onBook={() => void book(event)}
                onJoin={() => join(event)}
                onDetails={() => join(event)}
              />
            ))}
          </View>
          <Text style={styles.note}>
            <Text style={styles.noteLead}>Note :</Text> Want to attend in Hindi? Change app language to hindi
            and book your spot!
          </Text>
        </View>
      )}
      <View style={styles.section}>
        <RecordedWorkshop
          recorded={workshops?.recorded}
          language={userLang}
          onSlots={openSlots}
          onWatch={watch}
        />
      </View>
    </LandingPage>
  );
}

/**
 * The cards wrap onto further rows, and the gap of 12 parts them both sideways and downwards.
 */
const styles = StyleSheet.create({
  section: { marginHorizontal: 15, marginBottom: 12 },
  slots: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginTop: 14 },
  note: {
    marginTop: 14,
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: scale(12.5),
    lineHeight: scale(19),
    color: AppColors.LIGHT_GRAY,
  },
  noteLead: { fontFamily: AppFonts.FONT_FAMILY_EN_700, color: AppColors.THEME_PINK },
});
