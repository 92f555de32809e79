/*
 * Shows the glasses drunk and the glasses left, together with a picture of the water. While
 * pouring is set, the animation plays. When it is null, a still drop with the same style takes its
 * place. Nothing is kept here: the caller decides when a pour begins and ends.
 */
import { Image, View } from 'react-native';

import { Text } from '@/components/Text';
import { WATER_DROP_IMAGE } from '@/features/tools/images';
import { WaterCalculatorStyle as sheet } from '@/theme/sheets/WaterCalculatorStyle';

import { GlassAnimationLottie } from './GlassAnimation';

interface Props {
  count: number;
  remaining: number;
  /**
   * press becomes the React key, so a second press during a running animation mounts a fresh one
   * from its start.
   */
  pouring: { isIncreasing: boolean; press: number } | null;
}

/** What she has drunk and what is left; a glass that fills or empties with every change. */
export const WaterRemaining = ({ count, remaining, pouring }: Props) => (
  <View style={sheet.waterRemainingContainer}>
    <View style={sheet.addition}>
      <View>
        <Text style={sheet.glassDescription}>You drink</Text>
        <Text style={sheet.glassCountDescription}>{count} glass</Text>
      </View>
      <View>
        <Text style={sheet.glassDescription}>Remain</Text>
        <Text style={sheet.glassCountDescription}>{remaining} glass</Text>
      </View>
    </View>
    {pouring ? (
      <GlassAnimationLottie key={pouring.press} isIncreasing={pouring.isIncreasing} style={sheet.waterDrop} />
    ) : (
      <Image source={WATER_DROP_IMAGE} style={sheet.waterDrop} resizeMode="contain" />
    )}
    <Text style={sheet.waterRemainingText}>Water</Text>
  </View>
);
