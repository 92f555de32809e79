/*
 * Lays out the camera's controls: the shutter in the middle, the gallery on one side, flash and
 * camera switch on the other. It keeps no state; the parent passes in whether the torch is on and
 * gets each press back through a callback.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { osName } from '@/platform/device';
import { useSpoken } from '@/texts/spoken';
import { AppColors } from '@/theme';
import { PhotoMemoryStyle as sheet } from '@/theme/sheets/PhotoMemoryStyle';

import { PhotoIcon, type PhotoIconName } from '../icons';

interface Props {
  isTorchOn: boolean;
  takePicture(): void;
  chooseFromGallery(): void;
  toggleFlashMode(): void;
  toggleType(): void;
}

/**
 * A plain function that returns an element, so it can't use hooks, and its label has to arrive
 * already translated. The button shows nothing but an icon, which makes `label` its only name for
 * a screen reader.
 */
const button = (icon: PhotoIconName, label: string, onPress: () => void) => (
  <Pressable role="button" aria-label={label} style={styles.button} onPress={onPress}>
    <PhotoIcon name={icon} size={30} color={AppColors.white_pure} />
  </Pressable>
);

export function CameraActionButtons(props: Props) {
  const spoken = useSpoken();
  const { isTorchOn, takePicture, chooseFromGallery, toggleFlashMode, toggleType } = props;
  // The flash icon shows the present state and its label says what a press will do: with the torch
  // on, `flashOn` goes with 'Turn flash off'.
  return (
    <View style={sheet.actionButtonsContainer}>
      <View style={styles.side}>{button('gallery', spoken('Choose from gallery'), chooseFromGallery)}</View>
      <Pressable
        role="button"
        aria-label={spoken('Take photo')}
        style={sheet.captureButton}
        onPress={takePicture}
      >
        <PhotoIcon name="camera" size={35} color={AppColors.BLACK} />
      </Pressable>
      <View style={styles.side}>
        {button(
          isTorchOn ? 'flashOn' : 'flashOff',
          spoken(isTorchOn ? 'Turn flash off' : 'Turn flash on'),
          toggleFlashMode,
        )}
        {button(osName === 'ios' ? 'flipIos' : 'flip', spoken('Switch camera'), toggleType)}
      </View>
    </View>
  );
}

/**
 * Both sides take an equal share of the room, so the shutter stays in the middle although one side
 * holds one button and the other two.
 */
const styles = StyleSheet.create({
  side: { flex: 1, flexDirection: 'row', justifyContent: 'center', gap: 8 },
  button: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
