/*
 * Draws a page, a header band, two rings and a heart, each painted over the ones before it, so
 * their order matters.
 */
import Svg, { Path, Rect, type SvgProps } from 'react-native-svg';

import { AppColors } from '@/theme';

/** A calendar page with a heart for the day, for the pregnancy-day tool. */
export default function PregnancyDayToolIcon(props: SvgProps) {
  // The band repeats the page's corner radius of 9 to cover its top edge exactly. The heart spans
  // 15.5 to 42.5, which centres it on 29, half the width.
  return (
    <Svg width={58} height={58} viewBox="0 0 58 58" {...props}>
      <Rect x={4} y={8} width={50} height={46} rx={9} fill="#FFE6ED" />
      <Path d="M4 17A9 9 0 0 1 13 8H45A9 9 0 0 1 54 17V22H4Z" fill={AppColors.GOODIES_PREGNANCY_BROWN} />
      <Path d="M17 4V13M41 4V13" stroke={AppColors.borderP} strokeWidth={4} strokeLinecap="round" />
      <Path
        d="M29 48.5C20 42.2 15.5 37.8 15.5 32.5A6.9 6.9 0 0 1 29 30.4A6.9 6.9 0 0 1 42.5 32.5C42.5 37.8 38 42.2 29 48.5Z"
        fill={AppColors.THEME_PINK}
      />
    </Svg>
  );
}
