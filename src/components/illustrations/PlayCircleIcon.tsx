import Svg, { Path, Rect, type SvgProps } from 'react-native-svg';

import { AppColors } from '@/theme';

/** A white ring with a pink triangle: what it stands on starts a video. */
export const PlayCircleIcon = (props: SvgProps) => (
  <Svg width={25.28} height={25.28} viewBox="0 0 53.26 53.26" fill="none" aria-hidden {...props}>
    <Rect
      x={1.35}
      y={1.35}
      width={50.57}
      height={50.57}
      rx={25.28}
      stroke={AppColors.white_pure}
      strokeWidth={2.7}
    />
    <Path
      d="M22.79 38.99L37.27 26.68L22.73 14.27Z"
      fill="#e64f78"
      stroke={AppColors.white_pure}
      strokeWidth={4.04}
    />
  </Svg>
);
