import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

import type { PickedFile } from './formFile';

/** A picture that fits a square of this side, compressed again: quick to send where the connection is slow. */
export async function shrinkImage(picture: PickedFile, side: number): Promise<PickedFile> {
  const whole = await ImageManipulator.manipulate(picture.uri).renderAsync();
  const { width, height } = whole;
  if (Math.max(width, height) <= side) return picture;
  const small = await ImageManipulator.manipulate(whole)
    .resize(width > height ? { width: side } : { height: side })
    .renderAsync();
  const format = picture.type === 'image/png' ? SaveFormat.PNG : SaveFormat.JPEG;
  const { uri } = await small.saveAsync({ compress: 0.8, format });
  return { ...picture, uri };
}
