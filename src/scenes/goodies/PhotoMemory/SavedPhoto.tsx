/*
 * Turns a saved photo's gallery reference into a uri it can draw, and renders nothing until, or
 * unless, that lookup succeeds.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet } from 'react-native';

import { keptPictureUri } from '@/platform/gallery';

/** A photo from the gallery; it fills its frame. */
export function SavedPhoto({ image = '' }: { image?: string }) {
  const [uri, setUri] = useState('');
  useEffect(() => {
    // Cleared on unmount or a new `image`, so a slow earlier lookup can't overwrite the later
    // photo.
    let isWanted = true;
    keptPictureUri(image).then(
      (found) => isWanted && setUri(found),
      () => undefined,
    );
    return () => {
      isWanted = false;
    };
  }, [image]);
  return uri ? <Image source={{ uri }} style={StyleSheet.absoluteFill} resizeMode="cover" /> : null;
}
