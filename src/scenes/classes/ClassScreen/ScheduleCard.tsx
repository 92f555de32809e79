/*
 * Draws one class of the schedule, or a bare "Weekly Break" for a day without one. The kind, the
 * item and the current time go into classOpening, and the phase that comes back decides over the
 * countdown, the badge, the short holiday form and the join button. The countdown and joining are
 * kept for the first card. Sizes and colours that differ by kind come from cardLooks, and the
 * page's options adjust the rest.
 */
import dayjs from 'dayjs';
import { Image, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import CalendarIcon from '@/components/illustrations/CalendarIcon';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { PinkButton } from '@/components/PinkButton';
import { Text } from '@/components/Text';
import { hoursOf, parseStart, wordedClock } from '@/domain/live';
import { classOpening, type ClassItem, type Kind } from '@/domain/liveClasses';
import type { WeeklyClassItem, YogaClassItem } from '@/domain/records/classes';
import { useNow } from '@/lib/useNow';
import { zoneLabel } from '@/platform/zoneLabel';
import { AppColors, lifted, scale } from '@/theme';
import { YogaScheduleStyle as sheet } from '@/theme/sheets/YogaScheduleStyle';

import { cardLooks } from './cardLooks';
import type { CardOptions } from './pages';

interface Props extends CardOptions {
  kind: Kind;
  item: ClassItem;
  /** Of the yoga classes; a weekly class has a title of its own. */
  title?: string;
  /** The first class counts down, and she joins it from here. */
  isFirst: boolean;
  onJoin(): void;
}

/** A class of the schedule: who holds it, and when. */
export function ScheduleCard({ kind, item, title, isFirst, onJoin, ...options }: Props) {
  const { countdownLead, showsMaterial, holiday } = options;
  // The page's own designation goes before the one of the class, which is used only when the page
  // gives null or undefined.
  const designation = options.designation ?? item.designation;
  const { joinColor = AppColors.GOODIES_WATER_BLUE } = options;
  // Only the first card asks for a regular tick, as the others show neither a countdown nor a join
  // button. Being a hook, it has to stay above the early return for a weekly break.
  const now = useNow(isFirst ? 1000 : null);
  const { phase, msToOpen } = classOpening(kind, item, now);
  // The type joins both kinds so that the fields of either can be read from one item. A field that
  // the item's own kind lacks comes out undefined, so choose by kind before relying on one.
  const { starttime, start_date, holiday_tag, material, description }: YogaClassItem & WeeklyClassItem = item;
  // Each kind keeps its start in a different field and writes the day differently: 5 March 2024
  // reads 05/03/2024 for yoga and 05-03-2024 for a weekly class. If no start can be read, day is
  // empty and the card leaves out its date line.
  const start = parseStart(kind === 'yoga' ? starttime : start_date);
  const day = start ? dayjs(start).format(kind === 'yoga' ? 'DD/MM/YYYY' : 'DD-MM-YYYY') : '';
  // Number lets both 1 and "1" match. This comes before the phase is used, so a break shows no
  // countdown or join button even as the first card.
  if (Number(item.is_day_holiday) === 1) return <WeeklyBreak day={day} />;

  const look = cardLooks[kind];
  const name = title ?? description;
  const hours = hoursOf(item.start_time, item.end_time, 'to');
  const isLive = isFirst && phase === 'live';
  // A class that is off shrinks only where the page sets holiday: the photo, designation and hours
  // go. Without that option the full card stays and just carries the "Holiday" badge. The reason
  // is added only for 'withReason'.
  const isBrief = phase === 'off' && !!holiday;
  const note = (lead: string, value?: string) => (
    <Text style={look.note}>
      {lead} <Text style={look.noteValue}>{value}</Text>
    </Text>
  );

  // On the first card "ahead" brings the countdown, and "live" brings both the badge and the join
  // button. A later card that is live shows neither, while "Holiday" can appear on any card. The
  // zone label is taken for the start of the class, and for the present moment only if that start
  // is unknown.
  return (
    <View style={[look.card, styles.card]} role="group" aria-label={name}>
      <View style={[look.band, styles.band]}>
        <View style={styles.fill}>
          <Text style={look.title}>{name}</Text>
          {isFirst && phase === 'ahead' && (
            <Text style={look.countdown}>
              {countdownLead}
              {wordedClock(msToOpen)}{' '}
            </Text>
          )}
        </View>
        {(isLive || phase === 'off') && (
          <View style={sheet.liveNowView}>
            <Text style={sheet.liveNowText}>{isLive ? 'Live now' : 'Holiday'}</Text>
          </View>
        )}
      </View>
      <View style={look.body}>
        {!isBrief && (
          <View style={look.photo}>
            <Image
              source={item.profile_image ? { uri: item.profile_image } : pictures.ic_yoga_expert}
              style={styles.photo}
            />
          </View>
        )}
        <View style={[look.details, isBrief && styles.alone]}>
          <Text style={look.teacher}>{item.teacher_name}</Text>
          {!isBrief && <Text style={look.designation}>{designation}</Text>}
          {!!day && (
            <View style={look.line}>
              <CalendarIcon />
              <Text style={look.lineText}>{day}</Text>
            </View>
          )}
          {!isBrief && !!hours && (
            <View style={look.line}>
              <LineIcon name="clock" size={16} strokeWidth={1.6} color={AppColors.borderP} />
              <Text style={[look.lineText, styles.fill]}>
                {hours} {zoneLabel(start ?? now)}
              </Text>
            </View>
          )}
          {isBrief && holiday === 'withReason' && note('Reason for holiday :', holiday_tag)}
          {showsMaterial && !!material && note('Material :', material)}
        </View>
      </View>
      {isLive && (
        <PinkButton
          title="Click to Join"
          style={[styles.join, { backgroundColor: joinColor }]}
          textStyle={styles.joinText}
          onPress={onJoin}
        />
      )}
    </View>
  );
}

const WeeklyBreak = ({ day }: { day: string }) => (
  <View style={sheet.ListHeaderConatiner} role="group" aria-label="Weekly Break">
    <Text style={sheet.ListHeaderheaderText}>Weekly Break</Text>
    <View style={sheet.ListHeaderDataConatiner}>
      <CalendarIcon />
      <Text style={sheet.ListHeaderDataText}>{day}</Text>
    </View>
  </View>
);

/**
 * The photo fills the frame around it because React Native can't size a remote image by itself.
 * When the photo is left out, alone gives the details a left margin.
 */
const styles = StyleSheet.create({
  card: lifted(2),
  fill: { flex: 1 },
  band: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  photo: { width: '100%', height: '100%' },
  alone: { marginLeft: scale(12) },
  join: {
    alignSelf: 'center',
    marginBottom: scale(14),
    borderWidth: 0,
    borderRadius: 22,
    paddingHorizontal: 36,
  },
  joinText: { fontSize: scale(14) },
});
