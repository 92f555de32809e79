/*
 * Shows the upcoming appointment, if there is one, with links to change it, add a note or see the
 * history. The card passes `isDisabled` and the booking action to Covered, which wraps the
 * content. Details renders the doctor, time and note, leaving out what is empty.
 */
import { StyleSheet, View } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { Text } from '@/components/Text';
import { showDay } from '@/domain/day';
import type { Doctor, UpcomingAppointment } from '@/domain/records/healthHub';
import { AppColors } from '@/theme';

import { choiceOf } from './choice';
import { Covered } from './Covered';
import { LinkButton } from './LinkButton';
import { sheet } from './sheet';
import { useHubTexts } from './useHubTexts';

interface Props {
  /**
   * Null removes the details and the change and note links; the history link stays.
   */
  appointment: UpcomingAppointment | null;
  doctor?: Doctor;
  /**
   * Matters only without an appointment: one that is at hand is shown offline too.
   */
  isOffline: boolean;
  isDisabled: boolean;
  onBook: () => void;
  onChange: () => void;
  onNote: () => void;
  onHistory: () => void;
}

export function AppointmentCard({ appointment, doctor, isOffline, isDisabled, ...on }: Props) {
  const { say, faces } = useHubTexts();
  const text = [sheet.text, { fontFamily: faces.regular }];
  return (
    <Covered isCovered={isDisabled} label={say('book')} onPress={on.onBook}>
      {appointment && <Details appointment={appointment} doctor={doctor} />}
      {!appointment && isOffline && <Text style={text}>{say('loads_online')}</Text>}
      <View style={styles.foot}>
        {appointment && <LinkButton label={say('change')} onPress={on.onChange} />}
        {appointment && <LinkButton label={say('note')} onPress={on.onNote} />}
        <View style={styles.last}>
          <LinkButton label={say('history')} onPress={on.onHistory} />
        </View>
      </View>
    </Covered>
  );
}

function Details({ appointment, doctor }: { appointment: UpcomingAppointment; doctor?: Doctor }) {
  const { faces } = useHubTexts();
  // A time of '14:30:00' is cut to '14:30'. Empty parts are filtered out before joining, so a
  // missing time leaves no stray comma after the day.
  const { day, time, note } = choiceOf(appointment);
  const text = [sheet.text, { fontFamily: faces.regular }];
  return (
    <>
      {!!doctor?.doctor_name && (
        <Text style={[sheet.title, { fontFamily: faces.bold }]}>{doctor.doctor_name}</Text>
      )}
      <View style={sheet.row}>
        <LineIcon name="clock" size={18} color={AppColors.THEME_PINK} />
        <Text style={text}>{[showDay(day, 'DD-MM-YYYY'), time.slice(0, 5)].filter(Boolean).join(', ')}</Text>
      </View>
      {!!note && <Text style={text}>{note}</Text>}
    </>
  );
}

/**
 * The automatic left margin pushes the history link to the far end of the row, also when it stands
 * there alone.
 */
const styles = StyleSheet.create({
  foot: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, marginBottom: -8 },
  last: { marginLeft: 'auto' },
});
