/*
 * Draws the ring and heart that the filled and the outlined icon share; they differ only in the
 * fill.
 */
import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';

import { AppColors } from '@/theme';

/** A heart in a ring; `heart` is its fill. */
export function RingedHeart({ heart, ...props }: SvgProps & { heart: string }) {
  // At the default size the line is about 19.68 × 23.155 / 602.8 = 0.76 wide. The ring's radius
  // leaves room for half of it.
  const line = { stroke: AppColors.THEME_PINK, strokeWidth: 19.68, strokeMiterlimit: 22.9256 };
  return (
    <Svg
      width={23.155}
      height={23.155}
      viewBox="0 0 602.8 602.8"
      fillRule="evenodd"
      clipRule="evenodd"
      {...props}
    >
      <Circle cx={301.4} cy={301.4} r={291.57} fill="none" {...line} />
      <Path
        d="M301.4 472C220 412 136 346 136 258C136 202 178 164 226 164C258 164 286 181 301.4 210C316.8 181 344.8 164 376.8 164C424.8 164 466.8 202 466.8 258C466.8 346 382.8 412 301.4 472Z"
        fill={heart}
        {...line}
      />
    </Svg>
  );
}
