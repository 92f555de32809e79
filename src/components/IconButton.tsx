import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { AppColors } from '@/theme';

import { LineIcon, type LineIconName } from './illustrations/LineIcon';

interface Props {
  icon: LineIconName;
  label: string;
  color?: string;
  size?: number;
  /** What the icon stands on; the button around it is large enough for a finger however small that is. */
  disc?: StyleProp<ViewStyle>;
  disabled?: boolean;
  onPress(): void;
}

/** A line icon to press. */
export const IconButton = ({
  icon,
  label,
  color = AppColors.white_pure,
  size = 20,
  disc,
  disabled,
  onPress,
}: Props) => (
  <Pressable
    role="button"
    aria-label={label}
    disabled={disabled}
    style={({ pressed }) => [styles.centred, styles.target, { opacity: disabled ? 0.4 : pressed ? 0.8 : 1 }]}
    onPress={onPress}
  >
    <View style={[styles.centred, disc]}>
      <LineIcon name={icon} size={size} color={color} />
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  target: { minWidth: 44, minHeight: 44 },
});
