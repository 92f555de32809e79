import type { View } from 'react-native';

import { fireSnackbar } from '@/components/overlays/snackbar';
import { wait } from '@/lib/wait';
import { keepPicture, mayKeepPictures } from '@/platform/gallery';
import { quietly } from '@/platform/quietly';
import { snapshot } from '@/platform/snapshot';

import { addPhoto } from '../photos';

const album = 'Tavomi App';
/** Until the texts on the photo have lost their frames. */
const settling = 100;

/** Gives what went wrong; "" once the photo is kept. */
async function keepPhoto(view: View): Promise<string> {
  const mayKeep = await quietly(mayKeepPictures);
  if (mayKeep === undefined) return 'Unexpected error occurred.';
  if (!mayKeep) return 'Permission denied. Please enable storage permission.';
  await wait(settling);
  const picture = await quietly(() => snapshot(view, 'png'));
  if (!picture) return 'Failed to capture image';
  const isListed = await quietly(async () => addPhoto(await keepPicture(picture, album)));
  return isListed ? '' : 'Error saving image.';
}

/** Puts the composed photo into the gallery and among the memories; tells her how it went. */
export async function saveImage(view: View): Promise<boolean> {
  const failure = await keepPhoto(view);
  fireSnackbar(failure || 'Image saved successfully!');
  return !failure;
}
