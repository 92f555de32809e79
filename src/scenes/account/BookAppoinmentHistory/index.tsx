/*
 * Lists her booked appointments and lets her cancel or move those that stand at 'Accepted'. The
 * list is loaded through useAnswer, which gives both its state and the two ways to alter it:
 * change edits the rows at hand, retry asks the server again. A cancellation is sent through the
 * account call, then written into the loaded rows, and half a second later the list is fetched
 * anew. Moving is not done here: the booking screen is opened with the key of the appointment.
 * Rows hold no state of their own and only report presses upward.
 */
import { FlatList, StyleSheet, View } from 'react-native';

import { cancelAppoinmentAPI, getMyBookingList } from '@/api';
import { pictures } from '@/assets/pictures';
import { ToolBarMain } from '@/components/bars/ToolBarMain';
import { Loader } from '@/components/overlays/Loader';
import { fireSnackbar } from '@/components/overlays/snackbar';
import { PinkButton } from '@/components/PinkButton';
import { Text } from '@/components/Text';
import type { ScreenProps } from '@/core/navigation/routes';
import { useAccountCall } from '@/core/session/session';
import { useAnswer, whenOffline } from '@/core/useAnswer';
import { whenOnline } from '@/core/whenOnline';
import { showDay } from '@/domain/day';
import type { BookedAppointment } from '@/domain/records/content';
import { Unready } from '@/features/content/Unready';
import { inTurn } from '@/lib/inTurn';
import { useLanguage } from '@/lib/language';
import { useLater } from '@/lib/useLater';
import { getString } from '@/texts/profile';
import { AppColors, AppFonts, lifted } from '@/theme';

import { AgentCard } from '../shared/AgentCard';
import { Page } from '../shared/Page';

/** Her appointments with her referral agent. */
export default function BookAppoinmentHistory({ navigation }: ScreenProps<'BookAppoinmentHistory'>) {
  const language = useLanguage();
  // The empty job is queued under 'appointments', the same name under which useBooking sends a
  // booking. Both names must stay equal, or the list could be fetched before a booking still on
  // its way is done and would lack it.
  const bookings = useAnswer(getMyBookingList, ({ data }) => data, {
    opening: 500,
    onFocus: 500,
    // What she has just booked is told to the server first.
    after: () => inTurn('appointments', async () => undefined),
    say: whenOffline,
  });
  // While busy is true the Loader at the end of the page is shown.
  const { busy, run } = useAccountCall();
  const later = useLater();

  // Without an answer it stops at once, so the row keeps its old status and its buttons. With one,
  // the row is matched by user_appointment_key and copied with the new status, while the others
  // are passed on as they are.
  const _cancelAppoinment = async ({ user_appointment_key }: BookedAppointment) => {
    const answer = await run(({ token }) => cancelAppoinmentAPI(user_appointment_key, token));
    if (!answer) return;
    setTimeout(() => fireSnackbar(answer.message), 100);
    // It is cancelled even if the list can't be had anew.
    bookings.change((all) =>
      all.map((each) =>
        each.user_appointment_key === user_appointment_key ? { ...each, status: 'Cancelled' } : each,
      ),
    );
    // Comes after the local change, so the row already reads 'Cancelled' while the server is asked
    // for the true state.
    later(500, bookings.retry);
  };
  // 'schedule' is the exact word that BookAppoinmentHome compares with to treat the visit as a
  // move. With another word the key would be ignored there and a new appointment would be made.
  const _rescheduleAppoinment = ({ user_appointment_key }: BookedAppointment) =>
    void whenOnline(() =>
      navigation.navigate('BookAppoinmentHome', { isFromScreen: 'schedule', user_appointment_key }),
    );

  // Unready is given the whole answer and the text for an empty list; the FlatList is drawn only
  // in the 'ready' state, when there is a value to show.
  return (
    <Page
      name="appoinment_history"
      toolbar={
        <ToolBarMain
          titleName="view appoinment"
          leftImage={pictures.ic_back}
          onLeftImagePress={() => navigation.goBack()}
        />
      }
    >
      <Unready of={bookings} empty={getString(language, 'no_appointments')} />
      {bookings.state === 'ready' && (
        <FlatList
          data={bookings.value}
          keyExtractor={({ user_appointment_key }, place) => String(user_appointment_key ?? place)}
          renderItem={({ item }) => (
            <Booking
              booking={item}
              onCancel={() => void _cancelAppoinment(item)}
              onMove={() => _rescheduleAppoinment(item)}
            />
          )}
          contentContainerStyle={styles.list}
        />
      )}
      <Loader isLoading={busy} />
    </Page>
  );
}

interface BookingProps {
  booking: BookedAppointment;
  onCancel(): void;
  onMove(): void;
}

/**
 * The status alone decides what stands below the agent: 'Accepted' brings the two buttons,
 * 'Cancelled' the tag, and any other status just the card. So a cancelled row loses its buttons as
 * soon as the list is changed locally.
 */
const Booking = ({ booking, onCancel, onMove }: BookingProps) => (
  <View style={styles.card}>
    <AgentCard
      picture={booking.logo_name}
      name={booking.full_name}
      lines={[
        { icon: 'calendar', text: showDay(booking.appointment_date, 'DD/MM/YYYY') },
        { icon: 'clock', text: booking.appointment_time },
      ]}
    />
    {booking.status === 'Accepted' && (
      <View style={styles.buttons}>
        <PinkButton style={styles.button} textStyle={styles.label} title="Cancel" onPress={onCancel} />
        <PinkButton style={styles.button} textStyle={styles.label} title="Re-schedule" onPress={onMove} />
      </View>
    )}
    {booking.status === 'Cancelled' && <Text style={styles.tag}>cancelled</Text>}
  </View>
);

/**
 * The tag lies in the top right corner outside the flow; overflow 'hidden' on the card cuts it to
 * the card's rounding of 18.
 */
const styles = StyleSheet.create({
  list: { gap: 14, padding: 16 },
  card: {
    padding: 16,
    paddingTop: 8,
    borderRadius: 18,
    overflow: 'hidden',
    backgroundColor: AppColors.white_pure,
    ...lifted(2),
  },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 16 },
  button: { flex: 1, borderWidth: 0, backgroundColor: AppColors.OFF_WHITE },
  label: { fontSize: 14, color: AppColors.DARL_GRAY },
  tag: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderBottomLeftRadius: 12,
    fontFamily: AppFonts.FONT_FAMILY_EN_500,
    fontSize: 12,
    color: AppColors.white_pure,
    backgroundColor: AppColors.ERROR_COLOR,
  },
});
