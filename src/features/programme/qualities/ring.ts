import { AppColors } from '@/theme';

/** So many wishes fill the ring. */
export const FULL = 4;

const [pink, grey, white] = [AppColors.THEME_PINK, '#d6d2d2', AppColors.white_pure];
const rings = [
  [white, white, white, white, white],
  [grey, grey, grey, grey, pink],
  [grey, pink, pink, grey, pink],
  [pink, pink, grey, pink, pink],
  [pink, pink, pink, pink, pink],
] as const;

/** The colours of the ring, from its lower right to its upper left. */
export const ringOf = (picked: number) => rings[Math.min(picked, FULL)] ?? rings[0];
