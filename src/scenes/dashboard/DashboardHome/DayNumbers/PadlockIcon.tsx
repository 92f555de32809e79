/*
 * Draws a grey padlock from two vector paths, hidden from screen readers because it is decoration.
 */
import Svg, { G, Path, type SvgProps } from 'react-native-svg';

import { AppColors } from '@/theme';

/**
 * The second string cuts the openings of bow and case out of the outline, which works through the
 * evenodd fill rule.
 */
const body =
  'M.26 .66V.46a.46 .46 0 0 1 .92 0V.66H1.26a.18 .18 0 0 1 .18 .18V1.56a.18 .18 0 0 1-.18 .18H.18A.18 .18 0 0 1 0 1.56V.84A.18 .18 0 0 1 .18 .66Z' +
  'M.4 .66H1.04V.46a.32 .32 0 0 0-.64 0ZM.14 .8V1.6H1.3V.8Z';
const keyhole = 'M.72 1a.14 .14 0 0 1 .06 .27V1.44H.66V1.27A.14 .14 0 0 1 .72 1Z';

/**
 * The props come last, so a caller's width and height replace 25 and 30.
 */
export const PadlockIcon = (props: SvgProps) => (
  <Svg width={25} height={30} viewBox="0 0 1.44 1.74" aria-hidden {...props}>
    <G fill={AppColors.LIGHT_GRAY} fillRule="evenodd">
      <Path d={body} />
      <Path d={keyhole} />
    </G>
  </Svg>
);
