/*
 * Draws a left-pointing chevron on a disc, a square whose corner radius is half its side. Size and
 * other defaults give way to the caller's props.
 */
import Svg, { Path, Rect, type SvgProps } from 'react-native-svg';

import { AppColors } from '@/theme';

/** The way back, on a white disc. */
export function RoundBackIcon(props: SvgProps) {
  return (
    <Svg width={40} height={40} viewBox="0 0 40 40" fill="none" {...props}>
      <Rect width={40} height={40} rx={20} fill={AppColors.white_pure} />
      <Path
        d="M22.5 26.6L17.067 21.167A1.655 1.655 0 0 1 17.067 18.834L22.5 13.4"
        stroke="#171717"
        strokeWidth={1.5}
        strokeMiterlimit={10}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
