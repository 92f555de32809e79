import { scale } from '@/theme';

export const gap = scale(6);
/** Before the first cell; after the last one with its own gap. */
export const edge = scale(13);
const small = scale(41);
const large = scale(70);

/** Her own day and the days beside it are named and larger. */
export const isLargeItem = (day: number, ownDay: number) => Math.abs(day - ownDay) <= 1;

/** Length of a day's cell and its place in the strip, gaps included. The strip reckons with them and measures nothing. */
export function cellOf(day: number, ownDay: number) {
  const largeBefore = [ownDay - 1, ownDay, ownDay + 1].filter((other) => other > 0 && other < day).length;
  return {
    length: (isLargeItem(day, ownDay) ? large : small) + gap,
    offset: edge + (day - 1) * (small + gap) + largeBefore * (large - small),
  };
}
