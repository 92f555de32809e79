/*
 * Builds a drop from stacked flat shapes: the dark outline first, then the body, the shading and
 * the highlights, each covering part of those before it. Moving a path changes what stays visible.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';

import { AppColors } from '@/theme';

/** A drop, for the water counter. */
export default function WaterToolIcon(props: SvgProps) {
  // The paths use a grid about nine times the default size: 351.17 / 39 and 494.09 / 54.873 are
  // both close to 9, so nothing is stretched. A caller's width and height replace the defaults, as
  // the props come after them. The two round highlights at the end are each made of two half arcs,
  // because SVG draws nothing for an arc that ends where it starts.
  return (
    <Svg
      width={39}
      height={54.873}
      viewBox="0 0 351.17 494.09"
      fillRule="evenodd"
      clipRule="evenodd"
      {...props}
    >
      <Path
        fill="#007ca6"
        d="M175.6 4C158 60 8 214 8 324C8 420 82 490 175.6 490C269 490 343 420 343 324C343 214 193 60 175.6 4Z"
      />
      <Path
        fill="#24aed9"
        d="M175.6 34C156 92 26 226 26 322C26 410 92 470 172 470C252 470 318 408 318 322C318 226 195 92 175.6 34Z"
      />
      <Path fill="#55d6ec" d="M172 62C150 122 44 232 44 320C44 380 78 424 122 442C70 330 122 190 172 62Z" />
      <Path
        fill="#004b75"
        d="M343 324C343 420 269 490 175.6 490C118 490 68 464 38 422C84 458 150 474 214 458C288 440 332 380 340 288C342 300 343 312 343 324Z"
      />
      <Path
        fill="#007ca6"
        d="M318 322C318 408 252 470 172 470C146 470 121 464 100 452C196 462 286 404 300 250C312 276 318 300 318 322Z"
      />
      <Path
        fill="#55d6ec"
        d="M232 408C258 394 276 370 284 342C288 328 304 332 301 346C293 382 270 410 242 424C229 430 220 415 232 408Z"
      />
      <Path
        fill={AppColors.buttonTextP}
        d="M74 330C74 286 96 240 124 200C133 188 148 196 141 210C118 250 102 290 101 330C100 348 74 348 74 330Z"
      />
      <Path fill={AppColors.buttonTextP} d="M74 378A14 14 0 1 0 102 378A14 14 0 1 0 74 378Z" />
      <Path fill={AppColors.buttonTextP} d="M150 160A10 10 0 1 0 170 160A10 10 0 1 0 150 160Z" />
    </Svg>
  );
}
