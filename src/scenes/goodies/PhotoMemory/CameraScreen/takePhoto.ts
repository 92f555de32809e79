import type { CameraView } from 'expo-camera';

import { wait } from '@/lib/wait';

const tries = 15;

/** A camera that has only just opened refuses: the photo is taken as soon as it can. */
export async function takePhoto(camera: { current: CameraView | null }): Promise<{ uri: string } | null> {
  for (let count = 0; count < tries && camera.current; count++) {
    const photo = await camera.current.takePictureAsync({ quality: 0.9 }).catch(() => null);
    if (photo) return photo;
    await wait(200);
  }
  return null;
}
