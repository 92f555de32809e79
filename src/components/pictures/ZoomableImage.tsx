import { useState } from 'react';
import { Image, StyleSheet, View, type ColorValue } from 'react-native';

import { AppColors, screenWidth } from '@/theme';

import { Zoomable } from './Zoomable';
import { Spinner } from '../Spinner';

interface Props {
  uri: string;
  label: string;
  /** Of the spinner that turns until the picture is there. */
  color?: ColorValue;
  onZoom?: (isLarge: boolean) => void;
  onSwipeDown?: () => void;
}

/** A whole picture, as wide as the window and as high as its place allows; she can enlarge it. */
export function ZoomableImage({ uri, label, color = AppColors.THEME_PINK, onZoom, onSwipeDown }: Props) {
  const [height, setHeight] = useState(0);
  const [isLoading, setLoading] = useState(false);
  return (
    <View style={styles.place} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      <Zoomable onZoom={onZoom} onSwipeDown={onSwipeDown}>
        <Image
          source={{ uri }}
          aria-label={label}
          resizeMode="contain"
          style={{ width: screenWidth, height }}
          onLoadStart={() => setLoading(true)}
          onLoadEnd={() => setLoading(false)}
        />
      </Zoomable>
      {isLoading && <Spinner size="large" color={color} style={styles.spinner} />}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, width: screenWidth, overflow: 'hidden' },
  spinner: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
