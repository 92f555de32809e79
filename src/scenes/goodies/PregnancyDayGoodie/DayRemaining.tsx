/*
 * Shows the current day of pregnancy as an ordinal, the days left and the picture of the day. It
 * calculates nothing itself: both numbers are printed as they come in, so the parent has to keep
 * `remainingDays` from going below zero.
 */
import { Image, View } from 'react-native';

import { Text } from '@/components/Text';
import { PregnancyDayStyle as sheet } from '@/theme/sheets/PregnancyDayStyle';

import { ordinal } from '../shared/ordinal';

interface Props {
  currentPregnancyDay: number;
  remainingDays: number;
  /** An address; "" for none. */
  pregnancyDayImage: string;
}

/** Where she stands, and how far it still is. */
export function DayRemaining({ currentPregnancyDay, remainingDays, pregnancyDayImage }: Props) {
  // The image is rendered without an address too, with no source instead of an empty uri, so its
  // style still takes part in the layout.
  return (
    <View style={sheet.dayRemainingContainer}>
      <View style={sheet.addition}>
        <View>
          <Text style={sheet.dayCountDescription}>{ordinal(currentPregnancyDay)} day</Text>
          <Text style={sheet.dayDescription}>today</Text>
        </View>
        <View>
          <Text style={sheet.dayCountDescription}>{remainingDays} days</Text>
          <Text style={sheet.dayDescription}>to go</Text>
        </View>
      </View>
      <Image
        source={pregnancyDayImage ? { uri: pregnancyDayImage } : undefined}
        style={sheet.pregnantImage}
      />
      <Text style={sheet.dayRemainingText}>Pregnancy Day</Text>
    </View>
  );
}
