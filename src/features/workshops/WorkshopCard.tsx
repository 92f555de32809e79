/*
 * Draws one workshop as a tile with a badge on top, its facts in the middle and its buttons at the
 * foot. The start time and the clock give the phase, the event tells whether she has a seat, and
 * these two choose the badge and the main button. What a press does is left to the parent's
 * callbacks. Optional props add a title, a language, or the day and a link to the details, so the
 * same card serves in a list and on its own.
 */
import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { GradientButton } from '@/components/GradientButton';
import CalendarIcon from '@/components/illustrations/CalendarIcon';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { Text } from '@/components/Text';
import { showDay } from '@/domain/day';
import { clock, hoursOf, livePhase, parseStart } from '@/domain/live';
import type { WorkshopEvent } from '@/domain/records/classes';
import { hasSeat } from '@/domain/workshops';
import { useNow } from '@/lib/useNow';
import { zoneLabel } from '@/platform/zoneLabel';
import { AppColors, scale } from '@/theme';
import { LandingScreenStyle as sheet } from '@/theme/sheets/LandingScreenStyle';
import { SmartToolsStyle as tools } from '@/theme/sheets/SmartToolsStyle';

interface Props {
  event: WorkshopEvent;
  /** Its place in the list; the first one counts down or says that it is live. */
  index: number;
  /**
   * Called from "Book Now" and also from "booked", so the receiver must handle an event in which
   * she already has a seat.
   */
  onBook(): void;
  /**
   * Called only while the event is live, but whether or not she has a seat: the card doesn't check
   * that here.
   */
  onJoin(): void;
  /** With it the card shows its day, too, and leads to its page. */
  onDetails?: () => void;
  /** Where its name isn't told around it. */
  title?: string;
  /** The language in which it is held. */
  heldIn?: string;
}

/**
 * Turns the space in a time such as "10:30 AM" into a no-break one, so that a line can't end
 * between the two parts. Only the first space is replaced, and a missing time stays undefined.
 */
const unbroken = (time?: string) => time?.replace(' ', '\u00A0');
/** Dark enough to be read on the tile's blue. */
const liveRed = '#B00000';
/**
 * Shared by the clock and the globe so that both line icons match.
 */
const sign = { size: 16, strokeWidth: 1.6, color: AppColors.borderP };

/** A workshop in which she can book a seat, and which she joins once it is live. */
export function WorkshopCard({ event, index, onBook, onJoin, onDetails, title, heldIn }: Props) {
  const now = useNow(1000);
  const start = parseStart(event.start_date);
  // The phase is worked out anew on each render, so badge and button change together when the
  // event goes live.
  const { phase, msToOpen } = livePhase(start, now);
  const isLive = phase === 'live';
  const isBooked = hasSeat(event);

  // The order matters: live comes before the countdown, and the countdown before the number. A
  // first card that is neither live nor booked falls through to "Slot 1", and the card at index 2
  // shows "Slot 3" even when it is live. A card with a title gets no number.
  const badge = () => {
    if (index === 0 && isLive) return <LiveBadge />;
    // Only a booked seat has a countdown, and it runs to the opening, `msToOpen`, as `livePhase`
    // gives it.
    if (index === 0 && isBooked)
      return <Text style={[sheet.eventTimerText, styles.timer]}>{clock(msToOpen)}</Text>;
    return !title && <SlotNumber number={index + 1} />;
  };

  // The zone is shown only along with the details link, and `start ?? now` still gives the label a
  // moment to go by when the start can't be read. At the foot "booked" needs a seat and an event
  // that isn't live yet; once it is live the same place holds "Join Now", so a booked user can get
  // in.
  return (
    <View style={[tools.eventSlotItemOverlay, styles.tile]}>
      {badge()}
      <View style={[tools.eventSlotItem, styles.card]}>
        {!!title && <Text style={[sheet.EventHeaderText, styles.title]}>{title}</Text>}
        <View style={[sheet.eventSloteDashedView, styles.facts]}>
          <Fact icon={<LineIcon name="clock" {...sign} />}>
            {hoursOf(unbroken(event.event_start_time), unbroken(event.event_end_time), 'To')}
            {onDetails && ` ${zoneLabel(start ?? now)}`}
          </Fact>
          {onDetails && (
            <Fact icon={<CalendarIcon />}>{showDay(event.event_start_date, 'DD/MM/YYYY, ddd')}</Fact>
          )}
          {heldIn && <Fact icon={<LineIcon name="globe" {...sign} />}>{heldIn}</Fact>}
        </View>
        <View style={styles.foot}>
          {onDetails && (
            <Pressable role="link" style={styles.details} onPress={onDetails}>
              <Text style={[sheet.eventSlotViewDetailText, styles.label]}>View Details</Text>
            </Pressable>
          )}
          {isBooked && !isLive ? (
            <Pressable
              role="button"
              style={[sheet.eventSlotBookNowBtn, styles.button, styles.booked]}
              onPress={onBook}
            >
              <Text style={[sheet.eventBookNowText, styles.label]}>booked</Text>
            </Pressable>
          ) : (
            <GradientButton
              title={isLive ? 'Join Now' : 'Book Now'}
              style={[sheet.eventSlotBookNowBtn, styles.button]}
              textStyle={[sheet.eventBookNowText, styles.label]}
              onPress={isLive ? onJoin : onBook}
            />
          )}
        </View>
      </View>
    </View>
  );
}

/**
 * The picture is tinted with the same red as the words.
 */
const LiveBadge = () => (
  <View style={[sheet.eventTimeView, styles.badge]}>
    <Image source={pictures.ic_live_now} style={sheet.eventLivenowImg} tintColor={liveRed} />
    <Text style={[sheet.eventTimeText, styles.label, styles.live]}>Live Now</Text>
  </View>
);

/**
 * Expects the number as it is shown, counted from 1; the caller has already added one to the
 * index.
 */
const SlotNumber = ({ number }: { number: number }) => (
  <View style={[sheet.eventSlotIndicationView, styles.badge]}>
    <Text style={[sheet.eventHeaderSlotText, styles.label]}>Slot </Text>
    <View style={[sheet.eventSlotNumberView, styles.number]}>
      <Text style={sheet.eventSlotNumberText}>{number}</Text>
    </View>
  </View>
);

/**
 * One line of the facts: an icon with its text beside it. `flexShrink` on the text lets a long one
 * wrap within the tile instead of running past its edge.
 */
const Fact = ({ icon, children }: { icon: ReactNode; children: ReactNode }) => (
  <View style={styles.fact}>
    <View>{icon}</View>
    <Text style={[sheet.eventSloteDateTimeText, styles.factText]}>{children}</Text>
  </View>
);

/** The tiles wrap in rows of two, and one that is left over takes the whole row: each is as high as what it holds. */
const ownHeight = { flex: undefined, flexGrow: 1 };

/**
 * Two tiles of 45% fit in a row and a third would make 135%, so it wraps. The timer's line height
 * of 38 equals the badges' least height, so a tile that counts down starts its card level with a
 * neighbour whose badge is no higher than that. The foot may wrap too, as the details link and a
 * button at least 116 wide can be too much for a narrow tile.
 */
const styles = StyleSheet.create({
  tile: { ...ownHeight, flexBasis: '45%', margin: 0, padding: 2 },
  card: ownHeight,
  badge: { minHeight: 38 },
  timer: { lineHeight: 38, padding: 0, textAlign: 'center' },
  live: { color: liveRed },
  number: { marginBottom: 0, marginLeft: -4, marginRight: 8 },
  title: { marginBottom: 8, lineHeight: scale(21) },
  facts: { ...ownHeight, gap: 4 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  factText: { flexShrink: 1, fontSize: scale(12), lineHeight: scale(18) },
  foot: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-around', marginTop: 8 },
  details: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 8 },
  button: { minHeight: 44, minWidth: 116, justifyContent: 'center', marginTop: 0, marginBottom: 0 },
  booked: { backgroundColor: AppColors.GREEN },
  label: { fontSize: scale(12) },
});
