import { LinearGradient } from 'expo-linear-gradient';
import { Fragment } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { twoDigits } from '@/domain/clock';
import { livePhase, timeParts } from '@/domain/live';
import { useNow } from '@/lib/useNow';
import { AppColors } from '@/theme';
import { EventDetailsStyle as sheet } from '@/theme/sheets/EventDetailsStyle';

interface Props {
  /** Null when it can't be read; left out without a workshop. */
  start?: Date | null;
  isBooked: boolean;
  onBook(): void;
  onJoin(): void;
}

const labels = { days: 'Days', hours: 'Hrs', minutes: 'Min', seconds: 'Sec' };
type Part = keyof typeof labels;
const pink = [AppColors.LinerFirst, AppColors.LinerSecound] as const;
const green = ['#6aa84f', '#4C9A3A'] as const;

/** How long until the workshop opens, and her seat in it; once it has opened, the way in. */
export function SeatPanel({ start, isBooked, onBook, onJoin }: Props) {
  const { phase, msToOpen } = livePhase(start ?? null, useNow(1000));
  const isLiveNow = start !== undefined && phase !== 'ahead';
  const left = timeParts(msToOpen);
  const seat = isBooked
    ? { label: 'Seat Booked', note: 'You will be notified with the link', colours: green }
    : { label: 'Book My Seat', note: "I'm intersted", colours: pink };

  return (
    <View style={[sheet.secondContainerWorkshop, styles.panel]}>
      <Text style={[sheet.liveEventStartIn, styles.lead]}>Live event start in...</Text>
      <View role="timer" style={styles.cells}>
        {(Object.keys(labels) as Part[]).map((part, index) => (
          <Fragment key={part}>
            {index > 0 && <Text style={sheet.countTimerText}>:</Text>}
            <View style={[sheet.timeOuterBack, styles.cell]}>
              <Text style={[sheet.countTimerText, styles.number]}>{twoDigits(left[part])}</Text>
              <Text style={sheet.dayTimerText}>{labels[part]}</Text>
            </View>
          </Fragment>
        ))}
      </View>
      {isLiveNow ? (
        <View style={styles.live}>
          <Text style={styles.liveLabel}>Live now</Text>
          <Pressable role="button" style={[sheet.joinNowButtonRed, styles.button]} onPress={onJoin}>
            <Text style={sheet.liveLabelText}>Join Now</Text>
          </Pressable>
        </View>
      ) : (
        <>
          <Pressable role="button" onPress={onBook}>
            <LinearGradient colors={seat.colours} style={[sheet.bookedSeatButton, styles.button]}>
              <Text style={sheet.liveLabelText}>{seat.label}</Text>
            </LinearGradient>
          </Pressable>
          <Text style={[sheet.interstedLabelText, styles.note]}>{seat.note}</Text>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { alignItems: 'center', margin: 15, padding: 18 },
  lead: { fontSize: 15 },
  cells: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 10, marginBottom: 16 },
  cell: { minWidth: 54, borderColor: AppColors.VERY_LIGHT_GRAY, elevation: 0, boxShadow: 'none' },
  number: { fontSize: 20, color: AppColors.THEME_PINK },
  live: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  liveLabel: { fontSize: 15, color: AppColors.ERROR_COLOR },
  button: { minHeight: 46, minWidth: 170, borderRadius: 23 },
  note: { marginTop: 8, fontSize: 13, color: AppColors.LIGHT_GRAY },
});
