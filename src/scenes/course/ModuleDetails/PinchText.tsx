import { useRef, useState, type ReactNode } from 'react';
import { View, type GestureResponderEvent } from 'react-native';

const spread = ({ nativeEvent: { touches } }: GestureResponderEvent) => {
  const [a, b] = touches;
  return a && b ? Math.hypot(a.pageX - b.pageX, a.pageY - b.pageY) : 0;
};
const isPinch = (event: GestureResponderEvent) => event.nativeEvent.touches.length === 2;

const largest = 1.8;
const step = 0.05;

/** Two fingers make its letters larger; the lines break anew, so that they stay within the page. */
export function PinchText({ children }: { children: (zoom: number) => ReactNode }) {
  const [zoom, setZoom] = useState(1);
  const start = useRef({ spread: 1, zoom });

  const pinch = (event: GestureResponderEvent) => {
    const wanted = (start.current.zoom * spread(event)) / start.current.spread;
    if (isPinch(event)) setZoom(Math.min(Math.max(Math.round(wanted / step) * step, 1), largest));
  };

  return (
    <View
      onStartShouldSetResponderCapture={isPinch}
      onMoveShouldSetResponderCapture={isPinch}
      onResponderTerminationRequest={() => false}
      onResponderGrant={(event) => {
        start.current = { spread: spread(event) || 1, zoom };
        // Or Android would scroll the page as soon as a finger moves up or down.
        return true;
      }}
      onResponderMove={pinch}
    >
      {children(zoom)}
    </View>
  );
}
