/*
 * Draws one banner as a pressable picture and, for an event, lays its state over it. The overlay
 * gets a phase from the start time and a ticking clock, and from it shows at most one strip: a way
 * to join, a countdown, or the date and times. The overlay lies beside the Pressable in the tree
 * and on top of it on the screen, so the strips must let through the touches that are meant for
 * the banner.
 */
import type { ReactNode } from 'react';
import { Image, Platform, Pressable, StyleSheet, View } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { NamedAnimation } from '@/components/motion/NamedAnimation';
import { Text } from '@/components/Text';
import { localDay, showDay } from '@/domain/day';
import { liveLabel, livePhase, parseStart, wordedClock } from '@/domain/live';
import type { WorkshopEvent } from '@/domain/records/classes';
import { hasSeat } from '@/domain/workshops';
import { enterWorkshop } from '@/features/workshops/joinWorkshop';
import { useNow } from '@/lib/useNow';
import { zoneLabel } from '@/platform/zoneLabel';
import { useSpoken } from '@/texts/spoken';
import { AppColors, AppFonts, height_layout, normalize, width_layout } from '@/theme';
import { HomeStyle } from '@/theme/sheets/HomeStyle';

import { LiveBadge } from '../pieces';

interface Props {
  banner: WorkshopEvent;
  width: number;
  /** It tells the day of its workshop, and counts down only on that day. */
  hasDate: boolean;
  onPress(): void;
}

/** A banner; that of a workshop tells when it is, and lets her in once it is live. */
export function BannerSlide({ banner, width, hasDate, onPress }: Props) {
  const spoken = useSpoken();
  return (
    <View style={[styles.frame, { width }]}>
      <Pressable role="button" aria-label={banner.title || spoken('Banner')} onPress={onPress}>
        <BannerPicture uri={banner.small_image} />
      </Pressable>
      {banner.main_type === 'event' && <Overlay event={banner} hasDate={hasDate} />}
    </View>
  );
}

/**
 * The height comes from the style, so the frame keeps its size while the picture loads or when
 * there is no uri. 'stretch' fills it without keeping the picture's proportions.
 */
export const BannerPicture = ({ uri }: { uri?: string }) => (
  <Image source={{ uri }} resizeMode="stretch" style={styles.picture} />
);

function Overlay({ event, hasDate }: { event: WorkshopEvent; hasDate: boolean }) {
  // The clock runs here and not in BannerSlide, so a tick renders the overlay alone, and banners
  // other than events run no clock.
  const now = useNow(1000);
  const start = parseStart(event.start_date);
  // The phase and the time left come from the same now, so the countdown and the change to live
  // stay in step.
  const { phase, msToOpen } = livePhase(start, now);

  // This comes before any look at the seat, so the join strip shows with or without one, and the
  // tap is left to enterWorkshop.
  if (phase === 'live') {
    return (
      <>
        <LiveBadge text={liveLabel(start, event.event_start_time, now, '⦿')} style={styles.live} />
        <View style={[styles.strip, styles.joinStrip]}>
          <Pressable
            role="button"
            style={styles.joinTarget}
            onPress={() => void enterWorkshop(event, { log: 'screen' })}
          >
            <Text style={styles.join}>Click here to join</Text>
          </Pressable>
        </View>
      </>
    );
  }

  // False without a start time. Both sides are turned into local days first, so the hour plays no
  // part.
  const isToday = !!start && localDay(start) === localDay(now);
  // With hasDate, a booked workshop of tomorrow shows its date, and the countdown takes over on
  // the day itself. Without hasDate, a booked one counts down however far off it is, and one
  // without a seat gets no strip at all, only the animation.
  const countsDown = phase === 'ahead' && hasSeat(event) && (isToday || !hasDate);
  return (
    <>
      {!hasSeat(event) && (
        <View style={styles.bookNow}>
          <NamedAnimation name="BookNowAnimation" autoPlay style={styles.bookNowPicture} />
        </View>
      )}
      {countsDown && (
        <Strip>
          <Text style={HomeStyle.dateText}>Event will be live in : {wordedClock(msToOpen)}</Text>
        </Strip>
      )}
      {!countsDown && hasDate && (
        <Strip>
          <LineIcon name="calendar" size={18} color={AppColors.WHITE} />
          <Text style={[HomeStyle.dateText, styles.date]}>
            {showDay(event.event_start_date, 'DD/MM/YYYY')}
          </Text>
          <LineIcon name="clock" size={18} color={AppColors.WHITE} />
          <Text style={[HomeStyle.dateText, styles.time]}>
            {event.event_start_time} To {event.event_end_time} {zoneLabel(now)}
          </Text>
        </Strip>
      )}
    </>
  );
}

/**
 * Used for the countdown and for the date. styles.told turns its touches off, so a tap on the
 * words still presses the banner below.
 */
const Strip = ({ children }: { children: ReactNode }) => (
  <View style={[HomeStyle.dateStripView, styles.strip, styles.told]}>{children}</View>
);

/**
 * 'box-none' on joinStrip lets a tap beside the join text fall through to the banner, while
 * joinTarget still takes its own. The height of bookNowPicture keeps the proportion of 512 to 270:
 * a width of 128 gives 67.5.
 */
const styles = StyleSheet.create({
  frame: { alignSelf: 'center', overflow: 'hidden', borderRadius: 10 },
  picture: { width: '100%', height: height_layout(25) },
  live: { position: 'absolute', top: 3, right: 3 },
  bookNow: { position: 'absolute', top: -6, right: 2, pointerEvents: 'none' },
  bookNowPicture: { width: width_layout(30), height: (width_layout(30) * 270) / 512 },
  strip: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  told: {
    paddingHorizontal: 5,
    paddingBottom: Platform.select({ ios: 10, default: 8 }),
    pointerEvents: 'none',
  },
  date: { marginRight: 10 },
  time: { flexShrink: 1 },
  joinStrip: { alignItems: 'center', backgroundColor: `${AppColors.BLACK}CC`, pointerEvents: 'box-none' },
  joinTarget: { minHeight: 44, justifyContent: 'center' },
  join: {
    paddingHorizontal: 15,
    paddingVertical: 5,
    overflow: 'hidden',
    borderRadius: 5,
    backgroundColor: AppColors.THEME_PINK,
    fontFamily: AppFonts.FONT_FAMILY_BOLD,
    fontSize: normalize(13),
    color: AppColors.WHITE,
  },
});
