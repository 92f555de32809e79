/*
 * Shows a live camera with its controls and passes the uri of a new or picked photo to
 * `FiltersScreen`. Both ways run through `edit`, which allows one at a time. The preview is
 * mounted only while access is granted, the screen is in front and the chosen camera has reported
 * no mount error. `takePhoto` reaches the preview through the shared ref, while the back button
 * depends on none of this.
 */
import { useIsFocused } from '@react-navigation/native';
import { CameraView, type CameraType } from 'expo-camera';
import { useRef, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { LightStatusBar } from '@/components/bars/LightStatusBar';
import { SafePage } from '@/components/pages/SafePage';
import type { ScreenProps } from '@/core/navigation/routes';
import { osName } from '@/platform/device';
import { pickImage } from '@/platform/pickImage';
import { useSpoken } from '@/texts/spoken';
import { AppColors } from '@/theme';
import { PhotoMemoryStyle as sheet } from '@/theme/sheets/PhotoMemoryStyle';

import { PhotoIcon } from '../icons';
import { CameraActionButtons } from './CameraActionButtons';
import { takePhoto } from './takePhoto';
import { useCameraAccess } from './useCameraAccess';

/** Enough for a phone's screen; a camera without this size takes the next smaller one. At its full size a small phone runs out of memory. */
const pictureSize = osName === 'android' ? '2048x1536' : undefined;

/** Takes a photo, or picks one, and hands it to the editor. */
export default function CameraScreen({ navigation }: ScreenProps<'CameraScreen'>) {
  const spoken = useSpoken();
  const mayUseCamera = useCameraAccess();
  // The camera rests while the editor lies over it.
  const isFocused = useIsFocused();
  // Null whenever the preview is unmounted; `takePhoto` looks at it before each try and stops when
  // it is gone.
  const camera = useRef<CameraView>(null);
  // A ref rather than state, because it changes at once: a second press that comes before the next
  // render is stopped too.
  const isBusy = useRef(false);
  const [facing, setFacing] = useState<CameraType>('back');
  const [missing, setMissing] = useState<CameraType | null>(null);
  const [isTorchOn, setTorch] = useState(false);

  // Takes the source as a function, so that nothing is started when another photo is still on its
  // way. A result of null, as when all tries of `takePhoto` fail, leaves her on this screen.
  const edit = async (take: () => Promise<{ uri: string } | null>) => {
    if (isBusy.current) return;
    isBusy.current = true;
    // A rejected promise turns into null here, so the next line frees the flag after a failure as
    // well.
    const image = (await take().catch(() => null))?.uri;
    isBusy.current = false;
    if (image) navigation.navigate('FiltersScreen', { image });
  };

  return (
    <SafePage style={sheet.cameraContainer}>
      <LightStatusBar />
      {mayUseCamera && missing !== facing && (
        <>
          {isFocused && (
            <CameraView
              ref={camera}
              style={StyleSheet.absoluteFill}
              facing={facing}
              enableTorch={isTorchOn}
              pictureSize={pictureSize}
              onMountError={() => setMissing(facing)}
            />
          )}
          <CameraActionButtons
            isTorchOn={isTorchOn}
            takePicture={() => void edit(() => takePhoto(camera))}
            chooseFromGallery={() => void edit(() => pickImage())}
            toggleFlashMode={() => setTorch(!isTorchOn)}
            toggleType={() => setFacing(facing === 'back' ? 'front' : 'back')}
          />
        </>
      )}
      <Pressable
        role="button"
        aria-label={spoken('Back')}
        style={sheet.backButton}
        onPress={() => navigation.goBack()}
      >
        <PhotoIcon name="back" size={30} color={AppColors.white_pure} />
      </Pressable>
    </SafePage>
  );
}
