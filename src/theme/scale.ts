import { Dimensions, PixelRatio, Platform, type ScaledSize } from 'react-native';

const upright = ({ width, height }: ScaledSize) => ({
  width: Math.min(width, height),
  height: Math.max(width, height),
});

// Read once, since style sheets keep their sizes: a message may start the script while the phone lies on its side. In a
// browser the screen would be the monitor, so the window stands for it.
const { width, height } =
  Platform.OS === 'web' ? Dimensions.get('window') : upright(Dimensions.get('screen'));

export const screenWidth = width;

/** The phone on which design lengths show as they are. */
const DESIGN_PHONE = { width: 360, height: 800 };

/** Design sizes of text inputs and button labels; sheets pass them through `normalize`. */
export const TEXTINPUT_SIZE_COMMON = 14;
export const BUTTONTEXT_SIZE_COMMON = 13;

/** A text size that follows the window's width and ignores the user's font-size setting. */
export const normalize = (size: number): number =>
  Math.round(PixelRatio.roundToNearestPixel((size * width) / 320)) - 2;

export const scaleSize = (size: number): number => (width / 375) * size;

/** A text size that follows the user's font-size setting. */
export const scaleFont = (size: number): number => size * PixelRatio.getFontScale();

export type Percent = number | `${number}` | `${number}%`;

const share = (whole: number, percent: Percent): number =>
  PixelRatio.roundToNearestPixel((whole * parseFloat(String(percent))) / 100);

export const width_layout = (percent: Percent): number => share(width, percent);
export const height_layout = (percent: Percent): number => share(height, percent);

/** Design lengths that grow with the window's width, with its height, and half as fast as its width. */
export const scale = (length: number): number => (width / DESIGN_PHONE.width) * length;
export const verticalScale = (length: number): number => (height / DESIGN_PHONE.height) * length;
export const moderateScale = (length: number): number => (length + scale(length)) / 2;

export const margin = (top: number, right = top, bottom = top, left = right) => ({
  marginTop: top,
  marginRight: right,
  marginBottom: bottom,
  marginLeft: left,
});

export const padding = (top: number, right = top, bottom = top, left = right) => ({
  paddingTop: top,
  paddingRight: right,
  paddingBottom: bottom,
  paddingLeft: left,
});

export const boxShadow = (color: string, offset = { width: 2, height: 2 }, radius = 3, opacity = 0.2) => ({
  shadowColor: color,
  shadowOffset: offset,
  shadowOpacity: opacity,
  shadowRadius: radius,
  elevation: radius,
});

export const hitSlop = (top = 10, right = 10, bottom = 10, left = 10) => ({ top, right, bottom, left });
