/*
 * Draws the row of buttons for cropping, stickers, text and reset, and sets the height of that
 * row. It keeps no state: a press goes straight to the function the parent passed in, and the
 * parent decides what happens next. The exported height is also used for the sticker strip, so a
 * change here resizes both.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { AppColors, scaleSize } from '@/theme';

import { PhotoIcon, type PhotoIconName } from '../icons';
import { usePhotoTexts } from '../usePhotoTexts';

/** The bar under the photo is as high as the strip of stickers: both modes show the same part of the photo. */
export const barHeight = scaleSize(84);

interface Props {
  imageCropper(): void;
  toggleStickerPicker(): void;
  addText(): void;
  resetImage(): void;
}

export function FilterActionButtons({ imageCropper, toggleStickerPicker, addText, resetImage }: Props) {
  const { say, faces } = usePhotoTexts();
  // Called as a plain function, not rendered as a component: a component defined in here would be
  // a new type at each render, and its buttons would be mounted afresh.
  const button = (icon: PhotoIconName, label: string, onPress: () => void) => (
    <Pressable
      role="button"
      style={({ pressed }) => [styles.button, pressed && { opacity: 0.6 }]}
      onPress={onPress}
    >
      <PhotoIcon name={icon} size={28} color={AppColors.white_pure} />
      <Text style={[styles.label, { fontFamily: faces.w700 }]}>{label}</Text>
    </Pressable>
  );
  return (
    <View style={styles.bar}>
      {button('crop', say('cropButton'), imageCropper)}
      {button('sticker', say('stickerButton'), toggleStickerPicker)}
      {button('text', say('addTextButton'), addText)}
      {button('reset', say('resetButton'), resetImage)}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: barHeight, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
  button: {
    width: scaleSize(75),
    height: scaleSize(55),
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
  },
  label: { fontSize: 13, color: AppColors.white_pure },
});
