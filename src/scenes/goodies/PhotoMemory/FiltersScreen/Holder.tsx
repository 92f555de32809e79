import { useRef, type ReactNode } from 'react';
import { View, type GestureResponderEvent, type StyleProp, type ViewStyle } from 'react-native';

interface Props {
  style?: StyleProp<ViewStyle>;
  label?: string;
  /** How far the finger went since the last call. */
  onMove(dx: number, dy: number): void;
  onEnd?(): void;
  children?: ReactNode;
}

/** How far a finger wanders in a press. */
const slack = 3;

/** A browser would take a quick drag for its own gesture for going back. */
const hers = { touchAction: 'none' } as ViewStyle;

/** Can be dragged by a finger. A press without a movement goes to what it holds. */
export function Holder({ style, label, onMove, onEnd, children }: Props) {
  const last = useRef({ x: 0, y: 0 });
  const since = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) =>
    [pageX - last.current.x, pageY - last.current.y] as const;
  const remember = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    last.current = { x: pageX, y: pageY };
  };
  return (
    <View
      style={[hers, style]}
      role={label ? 'img' : undefined}
      aria-label={label}
      onStartShouldSetResponderCapture={(event) => {
        remember(event);
        return false;
      }}
      onStartShouldSetResponder={() => true}
      onMoveShouldSetResponderCapture={(event) => Math.hypot(...since(event)) > slack}
      onResponderMove={(event) => {
        onMove(...since(event));
        remember(event);
      }}
      onResponderRelease={onEnd}
      onResponderTerminate={onEnd}
    >
      {children}
    </View>
  );
}
