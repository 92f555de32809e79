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
  /** Stands at the top of its place, not in the middle; on a phone only, a browser doesn't tell its size. */
  atTop?: boolean;
  onZoom?: (isLarge: boolean) => void;
  onSwipeDown?: () => void;
}

/** A whole picture, as wide as the window and as high as its place allows; she can enlarge it. */
export function ZoomableImage({
  uri,
  label,
  color = AppColors.THEME_PINK,
  atTop,
  onZoom,
  onSwipeDown,
}: Props) {
  const [height, setHeight] = useState(0);
  const [own, setOwn] = useState({ width: 0, height: 0 });
  const whole = atTop && own.width ? Math.min(height, (screenWidth * own.height) / own.width) : height;
  const [isLoading, setLoading] = useState(false);
  return (
    <View style={styles.place} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      <Zoomable onZoom={onZoom} onSwipeDown={onSwipeDown} style={{ height }}>
        <Image
          source={{ uri }}
          aria-label={label}
          resizeMode="contain"
          style={{ width: screenWidth, height: whole }}
          onLoadStart={() => setLoading(true)}
          onLoad={({ nativeEvent }) => atTop && setOwn(nativeEvent.source)}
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
