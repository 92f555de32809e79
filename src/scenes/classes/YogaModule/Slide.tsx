/*
 * Draws one picture of a slider, with a spinner over it until loading ends. An item may be a bare
 * address or a full banner; both are brought to the banner's shape first, and what lies over the
 * picture then follows from the banner's fields. The strip with day and hours and the live label
 * are independent, so a banner may have both, one or neither.
 */
import { useState } from 'react';
import {
  Image,
  StyleSheet,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { pictures } from '@/assets/pictures';
import { LineIcon } from '@/components/illustrations/LineIcon';
import { Blinking } from '@/components/motion/Blinking';
import { Spinner } from '@/components/Spinner';
import { TapArea } from '@/components/TapArea';
import { Text } from '@/components/Text';
import { showDay } from '@/domain/day';
import { hoursOf } from '@/domain/live';
import type { WorkshopEvent } from '@/domain/records/classes';
import { zoneLabel } from '@/platform/zoneLabel';
import { AppColors } from '@/theme';
import { HomeStyle as sheet } from '@/theme/sheets/HomeStyle';

/**
 * An interface cannot widen a field that it inherits, so `small_image` is left out of the event's
 * type and declared anew to admit a picture of the app as well.
 */
interface Banner extends Omit<WorkshopEvent, 'small_image'> {
  /** Its address, or a picture of the app. */
  small_image: string | ImageSourcePropType;
  /**
   * The label shows only for the number 1; with 0, or when it is left out, there is none.
   */
  isLive?: number;
  /**
   * The text that blinks in the live label; it is not shown unless `isLive` is 1.
   */
  eventLiveMsg?: string;
}

/** The address of a picture, or a banner. */
export type SliderItem = string | Banner;

/**
 * Kept apart from the item and the press, so that whoever holds the slides can take the look as
 * one set and pass it on.
 */
export interface SlideLook {
  sliderBoxHeight: number;
  ImageComponentStyle?: StyleProp<ViewStyle>;
  /** Of the spinner that stands until the picture has come. */
  imageLoadingColor?: string;
}

interface Props extends SlideLook {
  item: SliderItem;
  onPress?(): void;
}

/** A picture of the slider; that of an event tells when it is, and that it is live. */
export function Slide({
  item,
  onPress,
  sliderBoxHeight,
  ImageComponentStyle,
  imageLoadingColor = '#E91E63',
}: Props) {
  // Starts true so that the spinner stands from the first render. `onLoadEnd` comes after a
  // failure as well as a success, so a picture that cannot be loaded does not leave it turning.
  const [isLoading, setLoading] = useState(true);
  // A bare address has neither `main_type` nor `isLive` once wrapped, so it shows as a picture
  // alone, without further checks below.
  const banner: Banner = typeof item === 'string' ? { small_image: item } : item;
  // Text is taken as an address and wrapped in `uri`; anything else is a picture of the app, which
  // `Image` takes as it is.
  const { small_image: picture } = banner;
  return (
    <TapArea style={[styles.box, { height: sliderBoxHeight }, ImageComponentStyle]} onPress={onPress}>
      <Image
        source={typeof picture === 'string' ? { uri: picture } : picture}
        style={styles.picture}
        onLoadEnd={() => setLoading(false)}
      />
      {banner.main_type === 'event' && (
        <View style={[sheet.dateStripView, styles.strip]}>
          <Image source={pictures.ic_booking_seat} style={styles.icon} />
          <Text style={[sheet.dateText, styles.day]}>{showDay(banner.event_start_date, 'DD/MM/YYYY')}</Text>
          <LineIcon name="clock" size={20} color={AppColors.WHITE} />
          <Text style={[sheet.dateText, styles.hours]}>
            {hoursOf(banner.event_start_time, banner.event_end_time, 'To')} {zoneLabel(new Date())}
          </Text>
        </View>
      )}
      {banner.isLive === 1 && (
        <View style={sheet.liveYogaButtonsView}>
          <View style={sheet.liveNowView}>
            <Blinking half={800} lasts={Infinity}>
              <Text style={sheet.liveNowText}>{banner.eventLiveMsg}</Text>
            </Blinking>
          </View>
        </View>
      )}
      {isLoading && <Spinner size="large" color={imageLoadingColor} style={StyleSheet.absoluteFill} />}
    </TapArea>
  );
}

/**
 * `box` comes first in its array, so the height and then the caller's style can override it, even
 * its width of 92%. The strip is placed against the lower edge of the box and covers that part of
 * the picture instead of adding to the height. `hours` may shrink, so that a long time with its
 * zone wraps within the strip.
 */
const styles = StyleSheet.create({
  box: { alignSelf: 'center', width: '92%', overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  strip: { position: 'absolute', right: 0, bottom: 0, left: 0, paddingHorizontal: 5 },
  icon: { width: 20, height: 20 },
  day: { marginRight: 10 },
  hours: { flexShrink: 1 },
});
