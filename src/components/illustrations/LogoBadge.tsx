/*
 * Sets the logo on a disc with a margin of 16 on each side. The disc is 87 high, so the lowest 20
 * of the 107 stay empty.
 */
import Svg, { Image, Rect, type SvgProps } from 'react-native-svg';

import { pictures } from '@/assets/pictures';

/** The logo on a pale pink disc. */
export default function SvgComponent(props: SvgProps) {
  return (
    <Svg width={91} height={107} viewBox="0 0 91 107" fill="none" {...props}>
      <Rect width={91} height={87} rx={43.5} fill="#F9E4EC" />
      <Image x={16} y={16} width={59} height={55} href={pictures.logo_pn} />
    </Svg>
  );
}
