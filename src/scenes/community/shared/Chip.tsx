/*
 * Draws one choice of a group as a radio button and keeps no state of its own: a press only calls
 * onPress, and the look changes once the caller passes a new isChosen.
 */
import { Pressable, StyleSheet, type LayoutChangeEvent, type StyleProp, type ViewStyle } from 'react-native';

import { Text } from '@/components/Text';
import { AppColors } from '@/theme';
import { PostStyle } from '@/theme/sheets/PostStyle';

interface Props {
  label?: string;
  isChosen: boolean;
  /** Its size, and its ground while it is not the chosen one. */
  style: StyleProp<ViewStyle>;
  onPress(): void;
  onLayout?(event: LayoutChangeEvent): void;
}

/** One category among others. */
export const Chip = ({ label, isChosen, style, onPress, onLayout }: Props) => (
  <Pressable
    role="radio"
    aria-checked={isChosen}
    style={[PostStyle.ListConatiner, style, isChosen ? styles.chosen : styles.plain]}
    onPress={onPress}
    onLayout={onLayout}
  >
    <Text style={[PostStyle.ListText, styles.text]}>{label}</Text>
  </Pressable>
);

/**
 * Both states come after the caller's style in the array, so chosen covers a background given
 * there, while plain sets only the border and lets it show.
 */
const styles = StyleSheet.create({
  plain: { borderColor: AppColors.headerColorP },
  chosen: { borderColor: AppColors.accent28, backgroundColor: AppColors.accent28 },
  text: { color: AppColors.BLACK },
});
