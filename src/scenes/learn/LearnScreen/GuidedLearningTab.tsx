/*
 * Two cards stand side by side, one for a free workshop and one for a masterclass. The workshop
 * card has fixed content, while the masterclass card switches between an offer and the booking she
 * already holds, depending on the record passed in. Nothing is fetched or stored here: the booking
 * arrives as a prop, and presses leave through two callbacks. Both cards are built from the same
 * frame, slots and button, so a change to one of these shows in both. Only the booking reads the
 * clock, which keeps its ticks from redrawing the cards around it.
 */
import dayjs from 'dayjs';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { GradientButton } from '@/components/GradientButton';
import { MenuIcon, type MenuIconName } from '@/components/illustrations/MenuIcon';
import { Text } from '@/components/Text';
import { letteredClock, livePhase, parseStart } from '@/domain/live';
import type { WorkshopEvent } from '@/domain/records/classes';
import { useNow } from '@/lib/useNow';
import { moderateScale as m, scale as h, verticalScale as v, width_layout } from '@/theme';
import { COLORS, FONTS, RADIUS, sharedStyles, SHADOW } from '@/theme/sheets/LearnStyle';

import { GhostButton } from './kit';

interface Props {
  /** The one in which she holds a seat. */
  masterclass: WorkshopEvent | null;
  onReserveSeat(): void;
  /**
   * Serves both states of the masterclass card, the first booking as well as a change of time.
   */
  onJoinSession(): void;
}

/** Two free ways to learn with our experts. */
export const GuidedLearningTab = ({ masterclass, onReserveSeat, onJoinSession }: Props) => (
  <View style={styles.cards}>
    <WorkshopCard onReserve={onReserveSeat} />
    <MasterclassCard masterclass={masterclass} onJoin={onJoinSession} />
  </View>
);

/**
 * The times are plain text and name their own time zone; they are not converted to that of the
 * phone.
 */
const WorkshopCard = ({ onReserve }: { onReserve(): void }) => (
  <Card icon="calendar" title="5‑Day Free Workshop" subtitle="Live • Q&A">
    <Slot text="2–3 PM IST" />
    <Slot text="9–10 PM IST(repeat)" />
    <Action title="Reserve seat" onPress={onReserve} />
  </Card>
);

/**
 * The record alone decides the body: null gives two gray slots and the booking button, anything
 * else gives the booking and the button to change it. Both buttons call the same onJoin without an
 * argument, so the receiver can't tell from the call which one was pressed.
 */
const MasterclassCard = ({ masterclass, onJoin }: Pick<Props, 'masterclass'> & { onJoin(): void }) => (
  <Card icon="clock" title="1‑Hour Masterclass" subtitle="Free • Daily slots">
    {masterclass ? (
      <>
        <Booking masterclass={masterclass} />
        <GhostButton fullWidth style={styles.change} onPress={onJoin}>
          Change Time
        </GhostButton>
      </>
    ) : (
      <>
        <Slot isGray text="4 PM" />
        <Slot isGray text="9 PM" />
        <Action title="Book Free Seat" onPress={onJoin} />
      </>
    )}
  </Card>
);

interface CardProps {
  icon: MenuIconName;
  title: string;
  subtitle: string;
  children: ReactNode;
}

/**
 * The cards share a row and are stretched to the same height. The area for the children grows to
 * fill what the shorter card has left over, which gives Action room to push its button down.
 */
const Card = ({ icon, title, subtitle, children }: CardProps) => (
  <View style={styles.card}>
    <MenuIcon name={icon} size={m(20)} color={COLORS.pink600} />
    <Text numberOfLines={2} style={styles.title}>
      {title}
    </Text>
    <Text style={styles.subtitle}>{subtitle}</Text>
    <View style={styles.slots}>{children}</View>
  </View>
);

/**
 * Only a label, it can't be pressed. The gray styles come later in their arrays and so override
 * the pink border and text.
 */
const Slot = ({ text, isGray }: { text: string; isGray?: boolean }) => (
  <View style={[styles.slot, isGray && styles.graySlot]}>
    <Text style={[styles.slotText, isGray && styles.graySlotText]}>{text}</Text>
  </View>
);

/**
 * Takes the height left under the slots and sets the button at its lower end, so that the buttons
 * of both cards line up even if one header is taller.
 */
const Action = (props: { title: string; onPress(): void }) => (
  <View style={styles.action}>
    <GradientButton {...props} style={styles.button} textStyle={sharedStyles.primaryButtonText} />
  </View>
);

/**
 * The day comes from start_date, and so does the time when event_start_time is empty: a start at
 * 16:00 then reads "4:00 PM". The second line counts down only in the phase 'ahead'; every other
 * phase reads "Live now".
 */
function Booking({ masterclass: { start_date, event_start_time } }: { masterclass: WorkshopEvent }) {
  const start = parseStart(start_date);
  const { phase, msToOpen } = livePhase(start, useNow(1000));
  const day = dayjs(start);
  return (
    <View style={styles.booked}>
      <Text style={styles.bookedText}>
        Booked for {day.format('D MMMM')}, {event_start_time || day.format('h:mm A')}
      </Text>
      <Text style={styles.bookedText}>
        {phase === 'ahead' ? `Live in ${letteredClock(msToOpen)}` : 'Live now'}
      </Text>
    </View>
  );
}

/**
 * Half of the screen without the outer padding and the gap, which must match those in
 * styles.cards. If width_layout(100) is 390 and h and m change nothing, this is (390 - 32 - 10) /
 * 2 = 174, and the button inside the card's padding is 174 - 24 = 150 wide.
 */
const cardWidth = (width_layout(100) - 2 * h(16) - h(10)) / 2;

/**
 * Shared by the slots and the booked box, which spreads it first and then overrides the side
 * padding and border colour. Without "as const" the value 'center' would widen to string and no
 * longer fit the style types.
 */
const slot = {
  justifyContent: 'center',
  paddingVertical: v(7),
  paddingHorizontal: h(4),
  borderWidth: 1,
  borderColor: COLORS.pink200,
  borderRadius: RADIUS.sm,
} as const;
/**
 * Has no colour of its own; each style that spreads it adds one.
 */
const slotText = {
  fontFamily: FONTS.semibold,
  fontSize: m(11),
  lineHeight: m(16),
  textAlign: 'center',
} as const;

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', gap: h(10), paddingHorizontal: h(16), marginTop: v(8) },
  card: {
    flex: 1,
    padding: m(12),
    borderRadius: RADIUS.xxl,
    backgroundColor: COLORS.white,
    ...SHADOW.light,
  },
  title: {
    marginTop: v(6),
    fontFamily: FONTS.semibold,
    fontSize: m(13),
    lineHeight: m(18),
    color: COLORS.gray900,
  },
  subtitle: { marginTop: v(2), fontFamily: FONTS.regular, fontSize: m(11), color: COLORS.gray500 },
  slots: { flexGrow: 1, gap: v(6), marginTop: v(12) },
  slot,
  graySlot: { borderColor: COLORS.gray200 },
  slotText: { ...slotText, color: COLORS.pink700 },
  graySlotText: { color: COLORS.gray700 },
  action: { flexGrow: 1, justifyContent: 'flex-end', marginTop: v(8) },
  button: {
    width: cardWidth - 2 * m(12),
    paddingHorizontal: 0,
    minHeight: 44,
    marginTop: 0,
    marginBottom: 0,
    borderRadius: m(16),
  },
  change: { marginTop: v(6) },
  booked: {
    ...slot,
    flexGrow: 1,
    gap: v(8),
    paddingHorizontal: h(6),
    borderColor: COLORS.emerald600,
    backgroundColor: COLORS.emerald50,
  },
  bookedText: { ...slotText, color: COLORS.emerald600 },
});
