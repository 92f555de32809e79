import { courseLength, type Status } from '@/domain/pregnancy';

const CELLS = 7;
const MIDDLE = 3;

export interface DayStripItem {
  day: number;
  /** How many places it stands from the middle, which makes its number smaller; 0 where that is not shown. */
  distance: number;
}

/** The seven days around her own, as far as her course has them. */
export function cellsAround(ownDay: number, status: Status): DayStripItem[] {
  const first = Math.max(ownDay - MIDDLE, 1);
  const count = Math.min(CELLS, courseLength(status) - first + 1);
  const isNearEnd = ownDay >= (status === 'pregnant' ? 277 : 88);
  return Array.from({ length: count }, (_, place) => ({
    day: first + place,
    distance: isNearEnd || first + place === ownDay ? 0 : Math.abs(place - MIDDLE),
  }));
}
