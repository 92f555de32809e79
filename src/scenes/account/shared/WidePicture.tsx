import { useEffect, useState } from 'react';
import { Image, StyleSheet } from 'react-native';

/** A whole picture of the server, as wide as its place; it stands there once its shape is known. */
export function WidePicture({ uri, label }: { uri: string; label: string }) {
  const [ratio, setRatio] = useState(0);
  useEffect(() => {
    let wanted = true;
    Image.getSize(
      uri,
      (width, height) => wanted && height > 0 && setRatio(width / height),
      () => undefined,
    );
    return () => {
      wanted = false;
    };
  }, [uri]);

  if (!ratio) return null;
  return (
    <Image
      source={{ uri }}
      aria-label={label}
      resizeMode="contain"
      style={[styles.picture, { aspectRatio: ratio }]}
    />
  );
}

const styles = StyleSheet.create({ picture: { width: '100%', borderRadius: 12 } });
