/*
 * Holds the fixed batches offered by the schedule screen, each with its heading, its colours and
 * three classes. The colours sit flat beside the other fields so that an entry can be spread
 * straight into BatchCard.
 */
import { AppColors } from '@/theme';

import { morningColors, type BatchColors } from '../shared/BatchCard';

interface SampleBatch extends BatchColors {
  /**
   * Serves as React key and as the mark of the ticked and the unfolded batch, so it must be
   * unique.
   */
  id: number;
  header: string;
  /**
   * Read by position, so the order counts; the weekday is the key of a line and may occur once per
   * batch.
   */
  scheduleDetails: [teacher: string, weekday: string, role: string, time: string][];
}

const [kavita, farhan, meera] = ['Mrs. Kavita Joshi', 'Mr. Farhan Shaikh', 'Ms. Meera Desai'];
const expert = 'Pre & Postnatal Yoga Expert';
const fromMonday = 'Starts on Monday,Pre & Postnatal Yoga Expert';
const [atSix, atEight, atFive] = [
  '6:00 PM to 07:00 PM ( IST )',
  '8:00 AM to 09:00 AM ( IST )',
  '5:00 PM to 06:00 PM ( IST )',
];

export const dataList: SampleBatch[] = [
  {
    id: 1,
    header: 'MORNING ( 7:30 AM - 08:30 AM )',
    ...morningColors,
    scheduleDetails: [
      [kavita, 'Monday', expert, atSix],
      [farhan, 'Tuesday', 'Fitness Trainer', atEight],
      [meera, 'Wednesday', 'Pilates Instructor', atFive],
    ],
  },
  {
    id: 2,
    header: 'EVENING ( 6:00 PM - 07:00 PM )',
    headerColor: AppColors.accent15,
    color: ['#CDBCDC61', '#CDBCDC14'],
    linerColor: [AppColors.accent15, AppColors.accent15],
    scheduleDetails: [
      [kavita, 'Monday', expert, atSix],
      [kavita, 'Tuesday', fromMonday, atEight],
      [meera, 'Wednesday', fromMonday, atFive],
    ],
  },
];
