import type { CameraView } from 'expo-camera';

const tries = 15;

/** A camera that has only just opened refuses: the photo is taken as soon as it can. */
export async function takePhoto(camera: { current: CameraView | null }): Promise<{ uri: string } | null> {
  for (let count = 0; count < tries && camera.current; count++) {
    const photo = await camera.current.takePictureAsync({ quality: 0.9 }).catch(() => null);
    if (photo) return photo;
    await new Promise((resolve) => setTimeout(resolve, 200));
  }
  return null;
}
