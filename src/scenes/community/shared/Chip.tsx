import { Pressable, StyleSheet, type LayoutChangeEvent } from 'react-native';

import { Text } from '@/components/Text';
import { AppColors, AppFonts } from '@/theme';

interface Props {
  label?: string;
  isChosen: boolean;
  onPress(): void;
  onLayout?(event: LayoutChangeEvent): void;
}

/** One category among others. */
export const Chip = ({ label, isChosen, onPress, onLayout }: Props) => (
  <Pressable
    role="radio"
    aria-checked={isChosen}
    style={[styles.chip, isChosen && styles.chosen]}
    onPress={onPress}
    onLayout={onLayout}
  >
    <Text style={styles.text}>{label}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  chip: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: AppColors.borderS,
    borderRadius: 22,
    backgroundColor: AppColors.white_pure,
  },
  chosen: { borderColor: '#A9BBD6', backgroundColor: AppColors.accent28 },
  text: { fontFamily: AppFonts.FONT_FAMILY_EN_400, fontSize: 13, lineHeight: 20, color: AppColors.BLACK },
});
