/*
 * Measures a picture, or cuts a region out of it, by rendering it through the image manipulator.
 */
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

export interface Region {
  originX: number;
  originY: number;
  width: number;
  height: number;
}

export async function imageSize(uri: string): Promise<{ width: number; height: number }> {
  const { width, height } = await ImageManipulator.manipulate(uri).renderAsync();
  return { width, height };
}

/** The part of a picture, as a file of its own. */
export async function cropImage(uri: string, region: Region): Promise<string> {
  const part = await ImageManipulator.manipulate(uri).crop(region).renderAsync();
  // JPEG has no transparency, and each further crop of the result loses a little more detail.
  return (await part.saveAsync({ compress: 0.95, format: SaveFormat.JPEG })).uri;
}
