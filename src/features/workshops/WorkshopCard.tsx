import { Image, Pressable, StyleSheet, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { GradientButton } from '@/components/GradientButton';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { Text } from '@/components/Text';
import { showDay } from '@/domain/day';
import { clock, livePhase, parseStart } from '@/domain/live';
import type { WorkshopEvent } from '@/domain/records/classes';
import { hasSeat } from '@/domain/workshops';
import { useNow } from '@/lib/useNow';
import { zoneLabel } from '@/platform/zoneLabel';
import { AppColors, AppFonts, lifted, scale } from '@/theme';

interface Props {
  event: WorkshopEvent;
  /** Its place in the list; the first one counts down or says that it is live. */
  index: number;
  onBook(): void;
  onJoin(): void;
  /** With it the card shows its day, too, and leads to its page. */
  onDetails?: () => void;
  /** Where its name isn't told around it. */
  title?: string;
  /** The language in which it is held. */
  heldIn?: string;
}

const unbroken = (time = '') => time.replace(' ', '\u00A0');

/** A workshop in which she can book a seat, and which she joins once it is live. */
export function WorkshopCard({ event, index, onBook, onJoin, onDetails, title, heldIn }: Props) {
  const now = useNow(1000);
  const start = parseStart(event.start_date);
  const { phase, msToOpen } = livePhase(start, now);
  const isLive = phase === 'live';
  const isBooked = hasSeat(event);
  const isFirst = index === 0;

  const badgeText = () => {
    if (isFirst && isLive) return 'Live Now';
    if (isFirst && isBooked) return clock(msToOpen);
    return title ? '' : `Slot ${index + 1}`;
  };
  const badge = badgeText();
  const button = isLive ? 'Join Now' : isBooked ? 'booked' : 'Book Now';

  return (
    <View style={[styles.card, !!title && styles.alone]}>
      {!!badge && (
        <View style={[styles.badge, isFirst && isLive && styles.live]}>
          {isFirst && isLive && <Image source={pictures.ic_live_now} style={styles.liveIcon} />}
          <Text style={styles.badgeText}>{badge}</Text>
        </View>
      )}
      {!!title && <Text style={styles.title}>{title}</Text>}
      <View style={styles.line}>
        <LineIcon name="clock" size={16} strokeWidth={1.6} color={AppColors.borderP} />
        <Text style={styles.time}>
          {unbroken(event.event_start_time)} To {unbroken(event.event_end_time)}
          {onDetails && ` ${zoneLabel(start ?? now)}`}
        </Text>
      </View>
      {onDetails && (
        <Text style={[styles.time, styles.day]}>{showDay(event.event_start_date, 'DD/MM/YYYY, ddd')}</Text>
      )}
      {heldIn && <Text style={[styles.time, styles.day]}>{heldIn}</Text>}
      <View style={styles.foot}>
        {isBooked && !isLive ? (
          <Pressable role="button" style={[styles.button, styles.booked]} onPress={onBook}>
            <Text style={styles.buttonText}>{button}</Text>
          </Pressable>
        ) : (
          <GradientButton
            title={button}
            style={styles.button}
            textStyle={styles.buttonText}
            onPress={isLive ? onJoin : onBook}
          />
        )}
        {onDetails && (
          <Pressable role="link" style={styles.details} onPress={onDetails}>
            <Text style={styles.detailsText}>View Details</Text>
          </Pressable>
        )}
      </View>
    </View>
  );
}

const { FONT_FAMILY_EN_400: regular, FONT_FAMILY_EN_500: medium, FONT_FAMILY_EN_700: bold } = AppFonts;

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    flexBasis: '45%',
    maxWidth: '48.5%',
    paddingHorizontal: 12,
    paddingBottom: 12,
    borderRadius: 18,
    backgroundColor: AppColors.white_pure,
    ...lifted(2),
  },
  alone: { maxWidth: '100%' },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 5,
    minHeight: 28,
    paddingHorizontal: 14,
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
    backgroundColor: AppColors.LIGHT_PINK,
  },
  live: { backgroundColor: '#FFE1E1' },
  liveIcon: { width: 16, height: 16, tintColor: '#D32F2F' },
  badgeText: { fontFamily: medium, fontSize: scale(12), color: AppColors.LinerSecound },
  title: {
    marginTop: 12,
    fontFamily: bold,
    fontSize: scale(15),
    lineHeight: scale(22),
    color: AppColors.headerColorP,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 12 },
  time: {
    flexShrink: 1,
    fontFamily: regular,
    fontSize: scale(12.5),
    lineHeight: scale(19),
    color: AppColors.headerColorP,
  },
  day: { marginTop: 4, marginLeft: 22, fontFamily: medium },
  foot: { marginTop: 'auto', paddingTop: 12, alignItems: 'center' },
  button: {
    minHeight: 44,
    minWidth: 116,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 0,
    marginBottom: 0,
    paddingVertical: 8,
    paddingHorizontal: 20,
    borderRadius: 22,
  },
  booked: { backgroundColor: AppColors.GREEN },
  buttonText: { fontFamily: bold, fontSize: scale(13), color: AppColors.white_pure },
  details: { minHeight: 44, justifyContent: 'center' },
  detailsText: {
    fontFamily: medium,
    fontSize: scale(12.5),
    textDecorationLine: 'underline',
    color: AppColors.THEME_PINK,
  },
});
