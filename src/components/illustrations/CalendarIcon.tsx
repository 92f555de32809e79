/*
 * Draws a small calendar in two stroked paths, the page first and the days after it. The caller's
 * props come after the defaults and so can replace the size.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';

import { AppColors } from '@/theme';

/** A calendar page with its rings, a header line and three days. */
export default function CalendarIcon(props: SvgProps) {
  // Each day is a line only 0.01 long; its round caps make it a visible dot.
  return (
    <Svg width={16} height={16} viewBox="0 0 16 16" fill="none" {...props}>
      <Path
        d="M4.5 2.8H11.5A2.2 2.2 0 0 1 13.7 5V12A2.2 2.2 0 0 1 11.5 14.2H4.5A2.2 2.2 0 0 1 2.3 12V5A2.2 2.2 0 0 1 4.5 2.8ZM5.2 1.5V4M10.8 1.5V4M2.3 6.5H13.7"
        stroke={AppColors.borderP}
        strokeMiterlimit={10}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M5.3 10.2H5.31M8 10.2H8.01M10.7 10.2H10.71"
        stroke={AppColors.borderP}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
