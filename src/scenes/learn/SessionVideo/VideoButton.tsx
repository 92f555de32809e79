/*
 * A button of the bar under the video: a drawn sign, with or without its name beside it.
 */
import { Pressable, StyleSheet } from 'react-native';

import { Outline } from '@/components/illustrations/LineIcon';
import { Text } from '@/components/Text';
import { AppColors, AppFonts } from '@/theme';

interface Props {
  /**
   * Read out as the button's name in either case, so it is needed even where isNamed is off and no
   * text is seen.
   */
  label: string;
  /** Its sign, as lines on a square of 24. */
  d: string;
  /** The label is shown beside the sign. */
  isNamed?: boolean;
  onPress(): void;
}

/**
 * isNamed also picks the colour: pink for sign and text together, black for a sign alone.
 */
export const VideoButton = ({ label, d, isNamed, onPress }: Props) => (
  <Pressable
    role="button"
    aria-label={label}
    onPress={onPress}
    style={({ pressed }) => [styles.button, pressed && { opacity: 0.7 }]}
  >
    <Outline d={d} size={20} color={isNamed ? AppColors.THEME_PINK : AppColors.BLACK} />
    {isNamed && <Text style={styles.text}>{label}</Text>}
  </Pressable>
);

/**
 * minWidth and height keep a sign without text at least 44 by 44 to touch.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minWidth: 44,
    height: 44,
    paddingHorizontal: 12,
    borderRadius: 12,
    borderWidth: 0.8,
    borderColor: AppColors.borderP,
    backgroundColor: AppColors.white_pure,
  },
  text: { fontFamily: AppFonts.FONT_FAMILY_EN_700, fontSize: 13, color: AppColors.THEME_PINK },
});
