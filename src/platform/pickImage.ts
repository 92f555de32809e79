import { launchImageLibraryAsync, UIImagePickerPreferredAssetRepresentationMode } from 'expo-image-picker';

import type { PickedFile } from './formFile';

/** A picture that she chooses on her phone; null when she chooses none. */
export async function pickImage(): Promise<PickedFile | null> {
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: ['images'],
    // An iPhone keeps its photos in a format that few others read.
    preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
  });
  const picture = assets?.[0];
  if (!picture) return null;
  const { uri, fileName, mimeType } = picture;
  return { uri, name: fileName || 'picture.jpg', type: mimeType || 'image/jpeg' };
}
