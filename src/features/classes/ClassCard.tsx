/*
 * Draws one card for a kind of class: picture, title, time of the next class, description and a
 * button. The `liveLabel` decides the lower half: with text in it the card shows the gradient join
 * button and a badge on its upper edge, and with "" it shows the schedule button and no badge. The
 * card doesn't know what a press leads to, since its body and whichever button is shown call the
 * same `onPress`. `classTime` makes the string that callers can pass as `next`; it returns "" when
 * there is no usable start, and the card then leaves that line out.
 */
import dayjs from 'dayjs';
import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { pictures } from '@/assets/pictures';
import { GradientButton } from '@/components/GradientButton';
import { TapArea } from '@/components/TapArea';
import { Text } from '@/components/Text';
import type { Language } from '@/domain/language';
import { hoursOf, parseStart } from '@/domain/live';
import type { YogaClassItem } from '@/domain/records/classes';
import { AppColors, AppFonts, facesOf, lifted, scale, screenWidth } from '@/theme';
import { HomeStyle as sheet } from '@/theme/sheets/HomeStyle';

interface Props {
  language: Language;
  /**
   * Drawn at a fixed square of scale(52), whatever its own size.
   */
  picture: ImageSourcePropType;
  title: string;
  /**
   * Set in the face that `facesOf` gives for `language`, as the title is, so both must be written
   * in that language.
   */
  description: string;
  /** When the next class is. */
  next: string;
  /** Why there is none today. */
  dayOff?: string;
  /** "" unless a class is live. */
  liveLabel: string;
  /**
   * Called by the tap area and by the button alike, without saying which. The caller has to decide
   * between joining and showing the schedule, and must use the same live state that it gave as
   * `liveLabel`.
   */
  onPress(): void;
  /** Stands under the description. */
  children?: ReactNode;
  /** Stands under the button. */
  footer?: ReactNode;
}

/** "05/03/2025 • 07:00 AM - 08:00 AM" */
export function classTime(start: string | undefined, item: Pick<YogaClassItem, 'start_time' | 'end_time'>) {
  // The day comes from `start` alone, the hours from the item's `start_time` and `end_time`. They
  // are passed apart because the kinds keep their start under different names: `starttime` for
  // yoga, `start_date` for the weekly class.
  const date = parseStart(start);
  // A start that can't be parsed gives "" even if the hours are known, so a time never stands
  // without its day.
  return date ? `${dayjs(date).format('DD/MM/YYYY')} • ${hoursOf(item.start_time, item.end_time, '-')}` : '';
}

/** One kind of live class: when it is, and the way in. */
export function ClassCard(props: Props) {
  const { language, title, liveLabel, onPress } = props;
  // Only the title and the description use these faces. The button labels are fixed English text
  // and take the English font from the styles.
  const { w400, w700 } = facesOf(language);
  return (
    <View style={styles.card} role="group" aria-label={title}>
      <TapArea style={({ pressed }) => pressed && styles.pressed} onPress={onPress}>
        <View style={styles.head}>
          <Image source={props.picture} style={styles.picture} />
          <Text role="heading" style={[styles.title, { fontFamily: w700 }]}>
            {title}
          </Text>
        </View>
        {!!props.next && <Text style={styles.next}>{props.next}</Text>}
        <Text style={[styles.description, { fontFamily: w400 }]}>{props.description}</Text>
        {props.children}
        {!!props.dayOff && (
          <View style={[sheet.liveNowButtonView, styles.dayOff]}>
            <Text style={sheet.liveNowText}>{props.dayOff}</Text>
          </View>
        )}
      </TapArea>
      {liveLabel ? (
        <GradientButton
          title="Click here to join"
          style={[styles.button, styles.join]}
          textStyle={styles.buttonText}
          onPress={onPress}
        />
      ) : (
        <Pressable
          role="button"
          style={({ pressed }) => [styles.button, styles.schedule, pressed && styles.pressed]}
          onPress={onPress}
        >
          <Text style={[styles.buttonText, styles.scheduleText]}>View Class Schedule</Text>
        </Pressable>
      )}
      {props.footer}
      {!!liveLabel && (
        <View style={[sheet.liveNowButtonView, styles.live]}>
          <Image source={pictures.ic_live_now} style={styles.liveMark} />
          <Text style={sheet.liveNowText}>{liveLabel}</Text>
        </View>
      )}
    </View>
  );
}

/**
 * The 16 and 14 in `join` repeat the card's side margin and padding, so change them together: if
 * `scale` left numbers as they are, a screen 360 wide would give 360 - 2 * 30 = 300. The badge in
 * `live` is lifted scale(11) above the card, which fits into the card's top margin of scale(20).
 * `dayOff` and `live` come after the shared sheet style in their arrays, so their `width: 'auto'`
 * wins.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: scale(16),
    marginTop: scale(20),
    padding: scale(14),
    borderRadius: scale(18),
    backgroundColor: AppColors.white_pure,
    ...lifted(4),
  },
  pressed: { opacity: 0.75 },
  head: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
  picture: { width: scale(52), height: scale(52) },
  title: { flex: 1, fontSize: scale(16), lineHeight: scale(23), color: AppColors.headerColorP },
  next: {
    marginTop: scale(10),
    paddingHorizontal: scale(8),
    paddingVertical: scale(5),
    borderRadius: scale(8),
    textAlign: 'center',
    backgroundColor: AppColors.LIGHT_PINK,
    fontFamily: AppFonts.FONT_FAMILY_EN_500,
    fontSize: scale(11),
    lineHeight: scale(17),
    color: AppColors.DEEP_PINK,
  },
  description: {
    marginTop: scale(10),
    fontSize: scale(13),
    lineHeight: scale(20),
    color: AppColors.LIGHT_GRAY,
  },
  dayOff: { alignSelf: 'flex-start', width: 'auto', marginTop: scale(8), paddingHorizontal: scale(10) },
  button: {
    alignSelf: 'stretch',
    minHeight: 46,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: scale(12),
    marginBottom: 0,
    borderRadius: scale(14),
  },
  // as wide as the card's content
  join: { width: screenWidth - 2 * scale(16 + 14), paddingHorizontal: 0 },
  schedule: { backgroundColor: AppColors.LIGHT_PINK },
  buttonText: { fontFamily: AppFonts.FONT_FAMILY_EN_500, fontSize: scale(14) },
  scheduleText: { color: AppColors.DEEP_PINK },
  live: {
    backgroundColor: AppColors.ERROR_COLOR,
    position: 'absolute',
    top: -scale(11),
    right: scale(16),
    width: 'auto',
    paddingRight: scale(10),
  },
  liveMark: { width: 18, height: 18 },
});
