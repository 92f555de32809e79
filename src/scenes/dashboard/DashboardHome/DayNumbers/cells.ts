import { courseLength, dayWindow, type Status } from '@/domain/pregnancy';

const CELLS = 7;
const MIDDLE = 3;

export interface DayStripItem {
  day: number;
  /** How many places it stands from the middle, which makes its number smaller; 0 where that is not shown. */
  distance: number;
}

/** The seven days around her own, as far as her course has them. */
export function cellsAround(ownDay: number, status: Status): DayStripItem[] {
  const { from, to } = dayWindow(ownDay, courseLength(status), CELLS);
  const isNearEnd = ownDay >= (status === 'pregnant' ? 277 : 88);
  return Array.from({ length: to - from + 1 }, (_, place) => ({
    day: from + place,
    distance: isNearEnd || from + place === ownDay ? 0 : Math.abs(place - MIDDLE),
  }));
}
