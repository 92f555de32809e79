import type { View } from 'react-native';

import { fireSnackbar } from '@/components/overlays/snackbar';
import { keepPicture, mayKeepPictures } from '@/platform/gallery';
import { snapshot } from '@/platform/snapshot';

import { addPhoto } from '../photos';

const album = 'Tavomi App';
/** Until the texts on the photo have lost their frames. */
const settling = 100;

/** Puts the composed photo into the gallery and among the memories; tells her how it went. */
export async function saveImage(view: View): Promise<boolean> {
  try {
    if (!(await mayKeepPictures())) {
      fireSnackbar('Permission denied. Please enable storage permission.');
      return false;
    }
    await new Promise((resolve) => setTimeout(resolve, settling));
    const picture = await snapshot(view, 'png').catch(() => '');
    if (!picture) {
      fireSnackbar('Failed to capture image');
      return false;
    }
    await addPhoto(await keepPicture(picture, album));
    fireSnackbar('Image saved successfully!');
    return true;
  } catch {
    fireSnackbar('Error saving image.');
    return false;
  }
}
