import { Image, Pressable, View } from 'react-native';

import { LineIcon } from '@/components/illustrations/LineIcon';
import { Text } from '@/components/Text';
import { AppColors } from '@/theme';
import { WaterCalculatorStyle as sheet } from '@/theme/sheets/WaterCalculatorStyle';

import { GLASS_IMAGE } from '../shared/images';

interface Props {
  title: string;
  /** Stands on the glass. */
  number?: number;
  fewer: { label: string; disabled?: boolean; onPress: () => void };
  more: { label: string; onPress: () => void };
}

/** A glass between its minus and its plus. */
export const GlassStepper = ({ title, number, fewer, more }: Props) => (
  <View style={sheet.setTargetContainer}>
    <Text style={sheet.setTargetText}>{title}</Text>
    <View style={sheet.updateTarget}>
      <RoundButton icon="minus" {...fewer} />
      <View style={sheet.glassText}>
        <Image source={GLASS_IMAGE} style={sheet.glassNumber} resizeMode="contain" />
        {number !== undefined && <Text style={sheet.glassTarget}>{String(number).padStart(2, '0')}</Text>}
      </View>
      <RoundButton icon="plus" {...more} />
    </View>
  </View>
);

interface ButtonProps {
  icon: 'minus' | 'plus';
  label: string;
  disabled?: boolean;
  onPress: () => void;
}

const RoundButton = ({ icon, label, disabled, onPress }: ButtonProps) => (
  <Pressable
    role="button"
    aria-label={label}
    disabled={disabled}
    hitSlop={8}
    style={({ pressed }) => [sheet.circleObject, { opacity: disabled ? 0.4 : pressed ? 0.8 : 1 }]}
    onPress={onPress}
  >
    <LineIcon name={icon} size={18} color={AppColors.white_pure} />
  </Pressable>
);
