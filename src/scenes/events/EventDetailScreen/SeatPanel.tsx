/*
 * Shows a countdown in four cells beside the button for the seat, or a live mark and a join button
 * once the phase is no longer 'ahead'. It keeps no state of its own: the clock from useNow drives
 * it, livePhase turns start and time into a phase and the milliseconds left, and timeParts splits
 * those for the cells. Whether she has a seat, and what a press does, is up to the parent.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Fragment } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Text } from '@/components/Text';
import { twoDigits } from '@/domain/clock';
import { livePhase, timeParts } from '@/domain/live';
import { useNow } from '@/lib/useNow';
import { AppColors } from '@/theme';
import { EventDetailsStyle as sheet } from '@/theme/sheets/EventDetailsStyle';

interface Props {
  /** Null when it can't be read; left out without a workshop. */
  start?: Date | null;
  /**
   * Changes the words and colours of the button but does not disable it: a press calls onBook
   * either way.
   */
  isBooked: boolean;
  onBook(): void;
  /**
   * Can be called just in the live state, where its button replaces the one for the seat.
   */
  onJoin(): void;
}

/**
 * The order of these keys is the order of the cells, and each key must also be a part that
 * timeParts returns. Object.keys gives plain strings in its type, hence the cast at the loop.
 */
const labels = { days: 'Days', hours: 'Hrs', minutes: 'Min', seconds: 'Sec' };
type Part = keyof typeof labels;
/**
 * `as const` keeps these as pairs; the type of a plain array would no longer tell that there are
 * at least two colours.
 */
const pink = [AppColors.LinerFirst, AppColors.LinerSecound] as const;
const green = ['#6aa84f', '#76C562'] as const;

/** How long until the workshop opens, and her seat in it; once it has opened, the way in. */
export function SeatPanel({ start, isBooked, onBook, onJoin }: Props) {
  const { phase, msToOpen } = livePhase(start ?? null, useNow(1000));
  // A missing start became null for livePhase one line up, so the two are told apart again here:
  // without a workshop the panel is never live, whatever the phase says.
  const isLiveNow = start !== undefined && phase !== 'ahead';
  const left = timeParts(msToOpen);
  const seat = isBooked
    ? { label: 'Seat Booked', note: 'You will be notified with the link', colours: green }
    : { label: 'Book My Seat', note: "I'm intersted", colours: pink };

  // A colon goes before each cell except the first, which makes three for four cells. The key sits
  // on the Fragment because colon and cell share no view.
  return (
    <View style={[sheet.secondContainerWorkshop, sheet.timerContainerMain, styles.panel]}>
      <View>
        <Text style={[sheet.liveEventStartIn, styles.lead]}>Live event start in...</Text>
        <View role="timer" style={styles.cells}>
          {(Object.keys(labels) as Part[]).map((part, index) => (
            <Fragment key={part}>
              {index > 0 && <Text style={sheet.countTimerText}>:</Text>}
              <View style={[sheet.timeOuterBack, styles.cell]}>
                <Text style={sheet.countTimerText}>{twoDigits(left[part])}</Text>
                <Text style={sheet.dayTimerText}>{labels[part]}</Text>
              </View>
            </Fragment>
          ))}
        </View>
      </View>
      <View style={styles.seat}>
        {isLiveNow ? (
          <>
            <View style={[sheet.liveButtonRed, styles.live]}>
              <Text style={sheet.liveLabelText}>Live now</Text>
            </View>
            <Pressable role="button" style={[sheet.joinNowButtonRed, styles.join]} onPress={onJoin}>
              <Text style={sheet.liveLabelText}>Join Now</Text>
            </Pressable>
          </>
        ) : (
          <>
            <Pressable role="button" onPress={onBook}>
              <LinearGradient colors={seat.colours} style={[sheet.bookedSeatButton, styles.book]}>
                <Image source={pictures.ic_booking_seat} style={[sheet.seatBookImg, styles.sign]} />
                <Text style={[sheet.liveLabelText, styles.label]}>{seat.label}</Text>
              </LinearGradient>
            </Pressable>
            <Text style={sheet.interstedLabelText}>{seat.note}</Text>
          </>
        )}
      </View>
    </View>
  );
}

/**
 * The cell's styles come after the sheet's in the array, so they switch off a shadow set there.
 */
const styles = StyleSheet.create({
  panel: { gap: 10, margin: 12, padding: 12 },
  lead: { fontSize: 15 },
  cells: { flexDirection: 'row', alignItems: 'center', gap: 2, marginTop: 8 },
  cell: { minWidth: 34, elevation: 0, boxShadow: 'none' },
  seat: { flex: 1, gap: 6 },
  live: { paddingHorizontal: 4 },
  join: { alignSelf: 'flex-end' },
  book: { paddingHorizontal: 6 },
  sign: { width: 20, height: 20, marginRight: 6 },
  label: { flexShrink: 1 },
});
