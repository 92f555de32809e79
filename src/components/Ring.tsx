import { StyleSheet, View, type ViewProps } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

interface Props extends ViewProps {
  /** How much of it is filled, from 0 to 1. */
  part: number;
  size: number;
  widths: [arc: number, track: number];
  colors: [arc: string, track: string];
  /** Where the arc begins, in degrees clockwise from the top. */
  startAngle?: number;
}

/** An arc that runs clockwise on its track, around what it holds. */
export function Ring({ part, size, widths, colors, startAngle = 0, style, children, ...view }: Props) {
  const middle = size / 2;
  const radius = (size - widths[0]) / 2;
  const around = 2 * Math.PI * radius;
  const circle = { cx: middle, cy: middle, r: radius, fill: 'none' };
  return (
    <View style={[styles.ring, { width: size, height: size }, style]} {...view}>
      <Svg width={size} height={size} style={StyleSheet.absoluteFill} aria-hidden>
        <Circle {...circle} stroke={colors[1]} strokeWidth={widths[1]} />
        {part > 0 && (
          <Circle
            {...circle}
            stroke={colors[0]}
            strokeWidth={widths[0]}
            strokeLinecap="round"
            strokeDasharray={[around * Math.min(part, 1), around]}
            transform={`rotate(${startAngle - 90} ${middle} ${middle})`}
          />
        )}
      </Svg>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ ring: { alignItems: 'center', justifyContent: 'center' } });
