/*
 * Holds the app's line drawings as path data and strokes them in one colour. `LineIcon` looks a
 * path up by its name and hands it to `Outline`, which can also be used directly with a path that
 * isn't in the table. Full circles are drawn as two half arcs, since an arc that ends where it
 * starts draws nothing. Dots, as in `alert`, are very short lines that their round caps make
 * visible.
 */
import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';

/** Outlines on a square of 24. */
const outlines = {
  left: 'M15 5L8 12L15 19',
  right: 'M9 5L16 12L9 19',
  down: 'M6 9.5L12 15.5L18 9.5',
  search: 'M10.5 4A6.5 6.5 0 1 1 10.5 17A6.5 6.5 0 1 1 10.5 4M15.2 15.2L20.5 20.5',
  check: 'M5 12.5L10 17.5L19.5 7',
  shield: 'M12 3L19.5 6V11.5C19.5 16 16.4 19.6 12 21C7.6 19.6 4.5 16 4.5 11.5V6ZM8.8 12L11.2 14.4L15.4 9.8',
  alert: 'M12 3A9 9 0 1 1 12 21A9 9 0 1 1 12 3M12 7.5V13M12 16.4V16.5',
  clock: 'M12 3A9 9 0 1 1 12 21A9 9 0 1 1 12 3M12 7V12L15.5 14',
  calendar:
    'M6.5 5H17.5A2.5 2.5 0 0 1 20 7.5V18A2.5 2.5 0 0 1 17.5 20.5H6.5A2.5 2.5 0 0 1 4 18V7.5A2.5 2.5 0 0 1 6.5 5M8 3V7M16 3V7M4 10.5H20',
  globe: 'M12 3A9 9 0 1 1 12 21A9 9 0 1 1 12 3M3.3 12H20.7M12 3C8.4 7 8.4 17 12 21M12 3C15.6 7 15.6 17 12 21',
  bulb: 'M9.5 18H14.5M10.5 21H13.5M9.5 18C9.5 15.2 6 13.8 6 9.5A6 6 0 0 1 18 9.5C18 13.8 14.5 15.2 14.5 18',
  hand: 'M9 12V4.6A1.6 1.6 0 0 1 12.2 4.6V10.4A1.6 1.6 0 0 1 15.3 10.6V11.4A1.5 1.5 0 0 1 18.3 11.6V15.5A5.8 5.8 0 0 1 12.5 21.2A6 6 0 0 1 7.6 18.6L4.9 14.6A1.5 1.5 0 0 1 7.3 12.8L9 14.8V12',
  flask: 'M9 3H15M10 3V9L4.8 18A2 2 0 0 0 6.5 21H17.5A2 2 0 0 0 19.2 18L14 9V3M7.3 14.5H16.7',
  book: 'M12 6.5C10 4.8 6.5 4.3 3 4.8V18.6C6.5 18.1 10 18.6 12 20.3C14 18.6 17.5 18.1 21 18.6V4.8C17.5 4.3 14 4.8 12 6.5V20.3',
  day: 'M4 4H20M4 20H20M6 8H18A2 2 0 0 1 20 10V14A2 2 0 0 1 18 16H6A2 2 0 0 1 4 14V10A2 2 0 0 1 6 8',
  meditation:
    'M12 3.1A2.1 2.1 0 1 1 12 7.3A2.1 2.1 0 1 1 12 3.1M4.6 15.2L7.9 14L8.6 11.5Q9.1 9.7 10.8 9.7H13.2Q14.9 9.7 15.4 11.5L16.1 14L19.4 15.2M9.8 12.8V15.9L5.6 17.6Q4.1 18.3 4.5 19.5Q4.9 20.6 6.4 20.6H17.6Q19.1 20.6 19.5 19.5Q19.9 18.3 18.4 17.6L14.2 15.9V12.8M9.4 20.4L14.6 18.2',
  star: 'M12 3.5Q12.9 11.1 20.5 12Q12.9 12.9 12 20.5Q11.1 12.9 3.5 12Q11.1 11.1 12 3.5Z',
  target:
    'M12 3A9 9 0 1 1 12 21A9 9 0 1 1 12 3M12 7.5A4.5 4.5 0 1 1 12 16.5A4.5 4.5 0 1 1 12 7.5M12 11.9V12.1',
  loop: 'M4 11A8 8 0 0 1 18 7M18.5 3V7.5H14M20 13A8 8 0 0 1 6 17M5.5 21V16.5H10',
  phone:
    'M8 3H16A1.5 1.5 0 0 1 17.5 4.5V19.5A1.5 1.5 0 0 1 16 21H8A1.5 1.5 0 0 1 6.5 19.5V4.5A1.5 1.5 0 0 1 8 3M11 18H13',
  copy: 'M10 8.5H18.5A1.5 1.5 0 0 1 20 10V19A1.5 1.5 0 0 1 18.5 20.5H10A1.5 1.5 0 0 1 8.5 19V10A1.5 1.5 0 0 1 10 8.5M5.5 15.5A1.5 1.5 0 0 1 4 14V5A1.5 1.5 0 0 1 5.5 3.5H14A1.5 1.5 0 0 1 15.5 5',
  share:
    'M6.5 9.5A2.5 2.5 0 1 1 6.5 14.5A2.5 2.5 0 1 1 6.5 9.5M17 3.5A2.5 2.5 0 1 1 17 8.5A2.5 2.5 0 1 1 17 3.5M17 15.5A2.5 2.5 0 1 1 17 20.5A2.5 2.5 0 1 1 17 15.5M8.7 10.8L14.8 7.3M8.7 13.2L14.8 16.7',
  bell: 'M6 16V10.5A6 6 0 0 1 18 10.5V16L19.8 18H4.2L6 16M10 21H14M12 4.5V2.8',
  megaphone:
    'M4 10A1 1 0 0 1 5 9H8L17 4.5V18.5L8 14H5A1 1 0 0 1 4 13V10M8 14L9.5 20H12L10.6 15.3M20 9.2A3 3 0 0 1 20 13.8',
  pencil:
    'M4 20L5 15.5L16 4.5A1.8 1.8 0 0 1 18.5 4.5L19.5 5.5A1.8 1.8 0 0 1 19.5 8L8.5 19L4 20M14 6.5L17.5 10',
  bin: 'M4.5 7H19.5M9 7V4.5H15V7M6.5 7L7.5 20H16.5L17.5 7M10.5 11V16M13.5 11V16',
  mail: 'M5 5.5H19A1.5 1.5 0 0 1 20.5 7V17A1.5 1.5 0 0 1 19 18.5H5A1.5 1.5 0 0 1 3.5 17V7A1.5 1.5 0 0 1 5 5.5M4.2 7L12 13L19.8 7',
  play: 'M8 5.5L18.5 12L8 18.5Z',
  chat: 'M4 5H20V16.5H11L6.5 20V16.5H4V5M8 10.7H8.1M12 10.7H12.1M16 10.7H16.1',
  plus: 'M12 4.5V19.5M4.5 12H19.5',
  minus: 'M4.5 12H19.5',
  close: 'M6 6L18 18M18 6L6 18',
  send: 'M20.5 3.5L10.5 13.5M20.5 3.5L14 20.5L10.5 13.5L3.5 10L20.5 3.5',
  picture:
    'M5.5 4H18.5A1.5 1.5 0 0 1 20 5.5V18.5A1.5 1.5 0 0 1 18.5 20H5.5A1.5 1.5 0 0 1 4 18.5V5.5A1.5 1.5 0 0 1 5.5 4M4 16L9 11L18 20M13.5 15.5L16 13L20 17M15 8.2H15.1',
  info: 'M12 3A9 9 0 1 1 12 21A9 9 0 1 1 12 3M12 11V16.5M12 7.5V7.6',
};

/**
 * Taken from the table's keys, so a new outline is a valid name at once and a removed one fails
 * type checking wherever it is used. Annotating the table as a record of strings would lose this.
 */
export type LineIconName = keyof typeof outlines;

/**
 * Shared by both components; each adds its own way to say which path is drawn.
 */
interface LineProps {
  color: string;
  /**
   * Width and height alike, 24 unless told. The drawing scales with it, line included.
   */
  size?: number;
  strokeWidth?: number;
}

/** A line drawing on a square of 24. */
export function Outline({ d, color, size = 24, strokeWidth = 2 }: LineProps & { d: string }) {
  // Hidden from screen readers, so the button or text around it must carry the meaning. Without a
  // fill, closed shapes stay hollow.
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" fill="none" style={styles.sign} aria-hidden>
      <Path d={d} stroke={color} strokeWidth={strokeWidth} strokeLinecap="round" strokeLinejoin="round" />
    </Svg>
  );
}

/** A small sign beside a text or in a button, which say what it means. */
export function LineIcon({ name, ...line }: LineProps & { name: LineIconName }) {
  return <Outline d={outlines[name]} {...line} />;
}

// Also beside a text of several lines, where a browser would make room with it.
const styles = StyleSheet.create({ sign: { flexShrink: 0 } });
