/*
 * Shows a dialog as long as it is given an event and hides it on null. It keeps no state or timer,
 * so its parent decides how long it stays. The start date is cut to its day and formatted twice,
 * without the year in the last line and with it beside the hour. Title and lines follow the given
 * language, while the note at the foot is fixed English.
 */
import { StyleSheet, View } from 'react-native';

import CalendarIcon from '@/components/illustrations/CalendarIcon';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { DialogCard } from '@/components/overlays/DialogCard';
import { Text } from '@/components/Text';
import { showDay } from '@/domain/day';
import type { Language } from '@/domain/language';
import type { WorkshopEvent } from '@/domain/records/classes';
import { getWorkshopBookingString } from '@/texts/workshops';
import { AppColors, AppFonts, facesOf } from '@/theme';

/** Tells her for a moment that the seat is hers. */
export function SeatConfirmed({ event, language }: { event: WorkshopEvent | null; language: Language }) {
  const { w400, w700 } = facesOf(language);
  // Ten characters are the length of a day written YYYY-MM-DD, so a time that follows it is cut
  // off. Without an event or a start date this is undefined, and showDay is called with that.
  const day = event?.start_date?.slice(0, 10);
  const title = getWorkshopBookingString(language, 'seat_confirmed');
  // The text of a line is also its key in the list below, so the three must differ from each other
  // in every language.
  const lines = [
    getWorkshopBookingString(language, 'whatsapp_link'),
    getWorkshopBookingString(language, 'set_reminder'),
    getWorkshopBookingString(language, 'see_you', { date: showDay(day, 'MMM DD') }),
  ];
  // The children are built even while the dialog is hidden, hence the optional chaining on the
  // event's hour.
  return (
    <DialogCard visible={event !== null} label={title} veilColor="#00000080">
      <Text style={styles.party}>🎉</Text>
      <Text role="heading" style={[styles.title, { fontFamily: w700 }]}>
        {title}
      </Text>
      <View style={styles.when}>
        <CalendarIcon />
        <Text style={styles.date}>
          {showDay(day, 'MMM DD, YYYY')} | {event?.event_start_time}
        </Text>
      </View>
      {lines.map((line) => (
        <View key={line} style={styles.line}>
          <LineIcon name="check" size={18} color={AppColors.GREEN} />
          <Text style={[styles.text, { fontFamily: w400 }]}>{line}</Text>
        </View>
      ))}
      <Text style={styles.note}>Updating dashboard...</Text>
    </DialogCard>
  );
}

/**
 * The title and the lines name no font family here, because it depends on the language and is
 * added at render. A line's text takes the width left beside its check mark, so a long translation
 * wraps.
 */
const styles = StyleSheet.create({
  party: { fontFamily: AppFonts.FONT_FAMILY_REGULAR, fontSize: 40, lineHeight: 54, textAlign: 'center' },
  title: { fontSize: 20, lineHeight: 30, textAlign: 'center', color: '#E91E63' },
  when: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    marginTop: 8,
    marginBottom: 14,
  },
  date: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: 14, color: AppColors.borderP },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 4 },
  text: { flex: 1, fontSize: 15, lineHeight: 24, color: AppColors.headerColorP },
  note: {
    marginTop: 16,
    textAlign: 'center',
    fontFamily: AppFonts.FONT_FAMILY_EN_400,
    fontSize: 12,
    color: AppColors.LIGHT_GRAY,
  },
});
