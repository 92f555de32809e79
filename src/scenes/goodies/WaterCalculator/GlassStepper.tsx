/*
 * Draws a titled glass with a button on either side. It keeps no count itself: the caller passes
 * the number and changes it in the two `onPress` handlers.
 */
import { Image, View } from 'react-native';

import { IconButton } from '@/components/IconButton';
import { Text } from '@/components/Text';
import { twoDigits } from '@/domain/clock';
import { GLASS_IMAGE } from '@/features/tools/images';
import { WaterCalculatorStyle as sheet } from '@/theme/sheets/WaterCalculatorStyle';

/**
 * A `number` of 0 is still drawn; only an undefined one leaves the glass bare.
 */
interface Props {
  title: string;
  /** Stands on the glass. */
  number?: number;
  /**
   * Only this side can be disabled, for a caller whose count has a lowest value. Label, state and
   * handler are spread onto the button as they are.
   */
  fewer: { label: string; disabled?: boolean; onPress: () => void };
  more: { label: string; onPress: () => void };
}

/** A glass between its minus and its plus. */
export const GlassStepper = ({ title, number, fewer, more }: Props) => (
  <View style={sheet.setTargetContainer}>
    <Text style={sheet.setTargetText}>{title}</Text>
    <View style={sheet.updateTarget}>
      <IconButton size={18} disc={sheet.circleObject} icon="minus" {...fewer} />
      <View style={sheet.glassText}>
        <Image source={GLASS_IMAGE} style={sheet.glassNumber} resizeMode="contain" />
        {number !== undefined && <Text style={sheet.glassTarget}>{twoDigits(number)}</Text>}
      </View>
      <IconButton size={18} disc={sheet.circleObject} icon="plus" {...more} />
    </View>
  </View>
);
