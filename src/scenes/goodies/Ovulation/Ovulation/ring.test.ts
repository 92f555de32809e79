/*
 * Checks that `dayAt` finds the day whose number `labelOf` placed, by touching points on the line
 * from the centre through each number.
 */
import { centre, dayAt, labelOf } from './ring';

test.each([28, 30, 31])(
  'in a month of %i days a touch on a number, or beside the ring, picks that day',
  (month) => {
    for (let day = 1; day <= month; day++) {
      const { x, y } = labelOf(day, month);
      // Numbers stand 142.5 from the centre: half of that, about 71, is inside the limit of 105,
      // while 0.8 gives 114, beyond it.
      const along = (part: number) =>
        dayAt(centre + (x - centre) * part, centre + (y - centre) * part, month);
      expect([along(0.5), along(0.8), along(1), along(1.2)]).toEqual([null, day, day, day]);
    }
  },
);
